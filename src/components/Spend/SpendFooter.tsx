import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { SafeAreaKeyboardFooter } from '../KeyboardFooter/SafeAreaKeyboardFooter';

/** The buttons of a form, which stay in view above the keyboard. */
export function SpendFooter({ children }: { children: ReactNode }) {
  const { theme } = useAppContext();
  return (
    <SafeAreaKeyboardFooter containerStyle={[styles.bar, { borderColor: theme.BORDER }]}>
      {children}
    </SafeAreaKeyboardFooter>
  );
}

const styles = StyleSheet.create({ bar: { paddingTop: 12, gap: 8, borderTopWidth: 1 } });
