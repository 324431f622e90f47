import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { keyboard } from '@/platform/keyboard';

/** Space between buttons that stand below each other. */
export const BUTTON_GAP = 12;

/**
 * Buttons below each other, the main one first. Only the main one is shown while the keyboard is
 * open, which leaves little more than the field visible on a small phone.
 */
export function FooterButtons({ children }: { children: ReactNode }) {
  const isTyping = keyboard.useIsOpen();
  return <View style={styles.column}>{isTyping ? Children.toArray(children)[0] : children}</View>;
}

const styles = StyleSheet.create({ column: { gap: BUTTON_GAP } });
