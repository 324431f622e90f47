/*
 * Fills the space it gets with a centred spinner or, when it has a retry callback, with a message
 * and a button.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
});

/** Shown while the code of a screen loads. With `onRetry`, it says that this failed. */
export function ScreenFallback({ onRetry }: { onRetry?: () => void }) {
  const { t } = useTranslation();
  // The callback alone selects the state: passing it while something still loads would show the
  // error message in place of the spinner.
  if (!onRetry) {
    return (
      <View style={styles.screen}>
        <ActivityIndicator color={appColors.PRIMARY700} />
      </View>
    );
  }
  return (
    <View style={styles.screen}>
      <Typography align="center">{t('something_went_wrong')}</Typography>
      <Button text={t('start.retry')} onPress={onRetry} />
    </View>
  );
}
