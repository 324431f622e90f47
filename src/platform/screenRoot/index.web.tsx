import { StyleSheet, View } from 'react-native';
import type { ScreenRootComponent } from './contract';

const styles = StyleSheet.create({ root: { flex: 1 } });

/** A browser needs neither, and the libraries that a phone needs would slow every start down. */
export const ScreenRoot: ScreenRootComponent = ({ children }) => (
  <View style={styles.root}>{children}</View>
);
