import { Keyboard } from 'react-native';
import type { Focus } from './contract';

/**
 * Android itself presses the focused control with the space key and skips elements without height.
 */
export const focus: Focus = {
  pressOnSpace: {},
  keep: {},
  getFoldedStyle: () => ({}),
  leaveOut: () => ({}),
  enter: () => () => {},
  hold: () => {
    // Also takes the focus from the field, into which a hardware keyboard would go on typing.
    Keyboard.dismiss();
    return () => {};
  },
  take: () => {},
  walk: () => ({}),
  step: () => ({}),
};
