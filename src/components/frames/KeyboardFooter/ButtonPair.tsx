import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Buttons beside each other; below each other where their words need the room. */
export const ButtonPair = ({ children }: { children: ReactNode }) => (
  <View style={styles.pair}>{children}</View>
);

/** For each of them. */
export const pairedButton = StyleSheet.create({ button: { flexGrow: 1 } }).button;

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
});
