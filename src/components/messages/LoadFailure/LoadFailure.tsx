import { StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { Empty } from '@/design-system/Empty/Empty';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getErrorMessage } from '@/utils/errorMessages';

type Props = {
  error: unknown;
  onRetry: () => void;
  /** For one part of a screen: shows only the reason and the button. */
  isSmall?: boolean;
};

/** Shown in place of content that couldn't be loaded: the reason and a retry button. */
export function LoadFailure({ error, onRetry, isSmall = false }: Props) {
  const { t } = useTranslation();
  const reason = getErrorMessage(error) || t('something_went_wrong_try_again');
  if (isSmall) {
    return (
      <View style={styles.part}>
        <Typography appearance="secondary" align="center">
          {reason}
        </Typography>
        <Button variant="secondary" size="s" text={t('start.retry')} onPress={onRetry} />
      </View>
    );
  }
  return (
    <Empty
      avatarIcon={IconEnum.TriangleExclamation}
      title={t('label.404_title')}
      description={reason}
      primaryActionText={t('start.retry')}
      onPrimaryActionPress={onRetry}
      style={styles.whole}
    />
  );
}

const styles = StyleSheet.create({
  part: { alignItems: 'center', gap: 12, padding: 16 },
  // Leaves the title a single line on pages that have a margin already.
  whole: { paddingHorizontal: 24 },
});
