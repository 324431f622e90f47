import type { ComponentRef, ComponentType, ReactNode, RefObject } from 'react';
import type {
  ScrollView,
  ScrollViewProps,
  StyleProp,
  TextInputProps,
  ViewStyle,
} from 'react-native';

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
  Body: ComponentType<{
    /** Space between the keyboard and the focused field, also after moving on to another field. */
    fieldRoom?: number;
    scrollRef?: RefObject<ComponentRef<typeof ScrollView> | null>;
    style?: StyleProp<ViewStyle>;
    children?: ReactNode;
  }>;
  /** As high as the keyboard, once it has finished moving. */
  Spacer: ComponentType;
  /** For a scroll view: a finger that scrolls closes the keyboard. */
  closedByDrag: Pick<ScrollViewProps, 'keyboardDismissMode' | 'onTouchMove'>;
  /** For a multi-line field whose return key sends the text; in a browser, Shift+Enter adds a line. */
  sendByReturn: (send: () => void) => Pick<TextInputProps, 'onSubmitEditing' | 'onKeyPress'>;
  /** Whether the keyboard is open. */
  useIsOpen: () => boolean;
};
