import { Keyboard } from 'react-native';
import type { Focus } from './contract';

/** The phone presses by any key, and skips what has no height. */
export const focus: Focus = {
  pressOnSpace: {},
  keep: {},
  getFoldedStyle: () => ({}),
  enter: () => () => {},
  hold: () => {
    // Takes the focus from the field as well, into which a keyboard would type on.
    Keyboard.dismiss();
    return () => {};
  },
  take: () => {},
  walk: () => ({}),
  step: () => ({}),
};
