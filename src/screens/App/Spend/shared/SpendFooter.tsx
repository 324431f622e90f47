/*
 * Puts a form's buttons into a footer that follows the keyboard, with a line above them.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaKeyboardFooter } from '@/components/frames/KeyboardFooter/SafeAreaKeyboardFooter';
import { useAppContext } from '@/design-system/palette/appThemeContext';

/** The buttons of a form, which stay in view above the keyboard. */
export function SpendFooter({ children }: { children: ReactNode }) {
  const { theme } = useAppContext();
  // The colour of the line depends on the theme, so it is added at render; the static style sheet
  // can only hold its width.
  return (
    <SafeAreaKeyboardFooter containerStyle={[styles.bar, { borderColor: theme.BORDER }]}>
      {children}
    </SafeAreaKeyboardFooter>
  );
}

const styles = StyleSheet.create({ bar: { paddingTop: 12, gap: 8, borderTopWidth: 1 } });
