import { useRoute } from '@react-navigation/native';
import { Button, StyleSheet, Text, View } from 'react-native';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { ScreenGetter } from './lazyScreen';

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
});

function PlaceholderScreen() {
  const route = useRoute();
  const navigation = useAppNavigation();
  // The button is left out where there is nothing to go back to, such as the only route of a root
  // navigator. `canGoBack` is asked on each render, not on the press.
  return (
    <View style={styles.screen}>
      <Text>{route.name}</Text>
      {navigation.canGoBack() && <Button title="Back" onPress={() => navigation.goBack()} />}
    </View>
  );
}

/** Stands behind a route until its screen is built. */
export const placeholder: ScreenGetter = () => PlaceholderScreen;
