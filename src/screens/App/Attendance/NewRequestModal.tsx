import { StyleSheet, View } from 'react-native';
import { PickerSheet } from '@/components/sheets/PickerSheet/PickerSheet';
import type { RequestKindItem } from '@/data/requests/RequestKindItem';
import { images } from '@/design-system/images/images';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestKindGrid } from '@/requests/catalogue/RequestKindGrid';

type Props = {
  showRequests: boolean;
  requestTypes: readonly RequestKindItem[];
  onPressRequest: (kind: RequestKindItem) => void;
  onClose: () => void;
};

/** The kinds of request that fit a day. */
export function NewRequestModal({ showRequests, requestTypes, onPressRequest, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <PickerSheet
      isVisible={showRequests}
      icon={images.request_icon}
      title={t('new_request')}
      onClose={onClose}
    >
      <View style={styles.kinds}>
        <RequestKindGrid kinds={requestTypes} onPress={onPressRequest} />
        {requestTypes.length === 0 ? (
          <Typography appearance="secondary">{t('not_available')}</Typography>
        ) : null}
      </View>
    </PickerSheet>
  );
}

const styles = StyleSheet.create({ kinds: { padding: 16 } });
