import { StyleSheet, View } from 'react-native';
import { direction } from '../direction';
import type { ScreenRootComponent } from './contract';

const styles = StyleSheet.create({ root: { flex: 1 } });

/**
 * Without it the styles below take `start` and `end` for left and right. Not `lang`: the browser
 * would load its knowledge of all languages to find the direction, a tenth of the way to home.
 */
const writing = { dir: direction.isRTL ? 'rtl' : 'ltr' };

/** A browser needs neither, and the libraries that a phone needs would slow every start down. */
export const ScreenRoot: ScreenRootComponent = ({ children }) => (
  <View {...writing} style={styles.root}>
    {children}
  </View>
);
