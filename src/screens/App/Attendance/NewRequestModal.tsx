import type { UseQueryResult } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { LoadedPart } from '@/components/messages/LoadedPart/LoadedPart';
import { PickerSheet } from '@/components/sheets/PickerSheet/PickerSheet';
import type { RequestKindItem } from '@/data/requests/RequestKindItem';
import { images } from '@/design-system/images/images';
import { Room } from '@/design-system/Room/Room';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestKindGrid } from '@/requests/catalogue/RequestKindGrid';

type Props = {
  showRequests: boolean;
  requestTypes: readonly RequestKindItem[];
  /** A query that the kinds depend on and that is loading or has failed. */
  missing?: Pick<UseQueryResult, 'data' | 'error' | 'refetch'>;
  onPressRequest: (kind: RequestKindItem) => void;
  onClose: () => void;
};

/** The sheet with the kinds of request that can be filed for a day. */
export function NewRequestModal(props: Props) {
  const { showRequests, requestTypes, missing, onPressRequest, onClose } = props;
  const { t, language } = useTranslation();
  return (
    <PickerSheet
      isVisible={showRequests}
      icon={images.request_icon}
      title={t('new_request')}
      onClose={onClose}
    >
      <Room isAwaited={missing !== undefined}>
        {missing ? (
          <View style={[styles.awaited, language === 'ar' && styles.awaitedArabic]}>
            <LoadedPart query={missing}>{() => null}</LoadedPart>
          </View>
        ) : (
          <View style={styles.kinds}>
            <RequestKindGrid kinds={requestTypes} onPress={onPressRequest} />
            {requestTypes.length === 0 ? (
              <Typography appearance="secondary">{t('not_available')}</Typography>
            ) : null}
          </View>
        )}
      </Room>
    </PickerSheet>
  );
}

const styles = StyleSheet.create({
  kinds: { padding: 16 },
  // As high as two rows of request kinds.
  awaited: { minHeight: 220, justifyContent: 'center' },
  // In Arabic, some names in the first row take up two lines.
  awaitedArabic: { minHeight: 248 },
});
