import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { Button } from '@/design-system/Button/Button';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScreenGetter } from './lazyScreen';

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
});

function PlaceholderScreen() {
  const { t } = useTranslation();
  const route = useRoute();
  const navigation = useAppNavigation();
  // The route name is shown as it stands in the route table, while the button's text is
  // translated. The button appears only if there is a screen to return to.
  return (
    <View style={styles.screen}>
      <Typography variant="titleMedium">{route.name}</Typography>
      {navigation.canGoBack() && <Button text={t('back')} onPress={navigation.goBack} />}
    </View>
  );
}

/** Stands behind a route until its screen is built. */
export const placeholder: ScreenGetter = () => PlaceholderScreen;
