import { StyleSheet, View } from 'react-native';
import { Loader } from '@/components/messages/Loader/Loader';
import { Empty } from '@/design-system/Empty/Empty';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';

/** Stands for a request, or a part of it, that is on its way or could not be had. */
export function DetailsFallback({ onRetry }: { onRetry?: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.center}>
      {onRetry ? (
        <Empty
          avatarIcon={IconEnum.TriangleExclamation}
          avatarColor="red"
          title={t('label.404_title')}
          description={t('label.please_try_again')}
          primaryActionText={t('label.reload')}
          onPrimaryActionPress={onRetry}
        />
      ) : (
        <Loader />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ center: { flex: 1, justifyContent: 'center' } });
