/*
 * Fills the available space with a centred spinner. It takes no props and keeps no state, so it
 * can stand in for any screen.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

export function ScreenFallback() {
  return (
    <View style={styles.screen}>
      <ActivityIndicator />
    </View>
  );
}
