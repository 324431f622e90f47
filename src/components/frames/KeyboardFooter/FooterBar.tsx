import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { SafeAreaKeyboardFooter } from './SafeAreaKeyboardFooter';

/** A fixed bar at the bottom of a screen for the button that continues or submits. */
export function FooterBar({ children }: { children: ReactNode }) {
  const { theme } = useAppContext();
  return (
    <SafeAreaKeyboardFooter
      containerStyle={[styles.bar, { backgroundColor: theme.WHITE, borderColor: theme.BORDER }]}
    >
      {children}
    </SafeAreaKeyboardFooter>
  );
}

const styles = StyleSheet.create({ bar: { paddingTop: 12, borderTopWidth: 1 } });
