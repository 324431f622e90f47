import { StyleSheet, View } from 'react-native';
import { direction } from '../direction';
import type { ScreenRootComponent } from './contract';

const styles = StyleSheet.create({ root: { flex: 1 } });

/** Without it the styles below take `start` and `end` for left and right. */
const language = { lang: direction.isRTL ? 'ar' : 'en' };

/** A browser needs neither, and the libraries that a phone needs would slow every start down. */
export const ScreenRoot: ScreenRootComponent = ({ children }) => (
  <View {...language} style={styles.root}>
    {children}
  </View>
);
