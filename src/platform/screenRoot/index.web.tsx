import { StyleSheet, View } from 'react-native';
import { direction } from '../direction';
import type { ScreenRootComponent } from './contract';

const styles = StyleSheet.create({ root: { flex: 1 } });

/**
 * Without `dir`, `start` and `end` mean left and right in all styles below. `lang` would do as
 * well, but then the browser loads its data for all languages to find the direction, which takes a
 * tenth of the time to the home screen.
 */
const writing = { dir: direction.isRTL ? 'rtl' : 'ltr' };

/**
 * A browser needs no providers for gestures and the keyboard, whose libraries would slow each start
 * down.
 */
export const ScreenRoot: ScreenRootComponent = ({ children }) => (
  <View {...writing} style={styles.root}>
    {children}
  </View>
);
