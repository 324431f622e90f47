import type { UseQueryResult } from '@tanstack/react-query';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { PickerSheet } from '@/components/sheets/PickerSheet/PickerSheet';
import type { RequestKindItem } from '@/data/requests/RequestKindItem';
import { images } from '@/design-system/images/images';
import { appColors } from '@/design-system/palette/appColors';
import { Room } from '@/design-system/Room/Room';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestKindGrid } from '@/requests/catalogue/RequestKindGrid';

type Props = {
  showRequests: boolean;
  requestTypes: readonly RequestKindItem[];
  /** Without it nobody knows the kinds. */
  missing?: Pick<UseQueryResult, 'error' | 'isFetching' | 'refetch'>;
  onPressRequest: (kind: RequestKindItem) => void;
  onClose: () => void;
};

/** The kinds of request that fit a day. */
export function NewRequestModal(props: Props) {
  const { showRequests, requestTypes, missing, onPressRequest, onClose } = props;
  const { t } = useTranslation();
  const isLoading = missing !== undefined && (missing.isFetching || !missing.error);
  return (
    <PickerSheet
      isVisible={showRequests}
      icon={images.request_icon}
      title={t('new_request')}
      onClose={onClose}
    >
      <Room isAwaited={missing !== undefined}>
        {isLoading ? (
          <ActivityIndicator color={appColors.PRIMARY700} style={styles.loader} />
        ) : null}
        {missing && !isLoading ? (
          <LoadFailure isSmall error={missing.error} onRetry={() => void missing.refetch()} />
        ) : null}
        {missing ? null : (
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
  // As high as two rows of kinds.
  loader: { height: 220 },
});
