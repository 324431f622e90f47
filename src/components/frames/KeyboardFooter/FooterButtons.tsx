import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { keyboard } from '@/platform/keyboard';

/** Between buttons, wherever they stand below each other. */
export const BUTTON_GAP = 12;

/**
 * Buttons below each other, the main one first. On a small phone the keyboard leaves little more than
 * the field: there only the main one stays.
 */
export function FooterButtons({ children }: { children: ReactNode }) {
  const isTyping = keyboard.useIsOpen();
  return <View style={styles.column}>{isTyping ? Children.toArray(children)[0] : children}</View>;
}

const styles = StyleSheet.create({ column: { gap: BUTTON_GAP } });
