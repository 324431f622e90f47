import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type Keyboard = {
  /**
   * A box whose bottom padding follows the keyboard; `bottomInset` is kept free while there is none.
   * Pressing a control in it leaves the keyboard open.
   */
  Footer: ComponentType<{
    bottomInset: number;
    style?: StyleProp<ViewStyle>;
    children?: ReactNode;
  }>;
  /**
   * Scrolling content with fields, above the keyboard. Pressing a control leaves the keyboard open; a
   * tap beside everything closes it.
   */
  Body: ComponentType<{ style?: StyleProp<ViewStyle>; children?: ReactNode }>;
  /** As high as the keyboard, once it has finished moving. */
  Spacer: ComponentType;
};
