import { StyleSheet, View } from 'react-native';
import { DetailRowSkeletons } from '@/components/lists/DetailRowItem/DetailRowSkeleton';
import { Empty } from '@/design-system/Empty/Empty';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useTranslation } from '@/i18n/useTranslation';
import { getErrorMessage } from '@/utils/errorMessages';

type Props = {
  onRetry?: () => void;
  /** The error of the failed load, if there is one. */
  error?: unknown;
};

/** Shown in place of a request, or a part of it, that is loading or has failed to load. */
export function DetailsFallback({ onRetry, error }: Props) {
  const { t } = useTranslation();
  if (!onRetry) {
    return (
      <View aria-busy style={styles.facts}>
        <DetailRowSkeletons />
      </View>
    );
  }
  return (
    <View style={styles.center}>
      <Empty
        avatarIcon={IconEnum.TriangleExclamation}
        avatarColor="red"
        title={t('label.404_title')}
        description={getErrorMessage(error) || t('label.please_try_again')}
        primaryActionText={t('label.reload')}
        onPrimaryActionPress={onRetry}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  center: { flex: 1, justifyContent: 'center' },
  facts: { flex: 1, overflow: 'hidden', padding: layoutPadding },
});
