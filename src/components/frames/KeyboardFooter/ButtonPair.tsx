import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Two buttons side by side, or one below the other when their texts are too long for that. */
export const ButtonPair = ({ children }: { children: ReactNode }) => (
  <View style={styles.pair}>{children}</View>
);

/** Style of each button in a `ButtonPair`. */
export const pairedButton = StyleSheet.create({ button: { flexGrow: 1 } }).button;

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
});
