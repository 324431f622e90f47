import { Children, type ReactNode } from 'react';
import { keyboard } from '@/platform/keyboard';

/**
 * Buttons below each other, the main one first. On a small phone the keyboard leaves little more than
 * the field: there only the main one stays.
 */
export function FooterButtons({ children }: { children: ReactNode }) {
  const isTyping = keyboard.useIsOpen();
  return isTyping ? Children.toArray(children)[0] : children;
}
