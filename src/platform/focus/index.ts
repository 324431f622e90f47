import type { Focus } from './contract';

/** The phone presses by any key, and skips what has no height. */
export const focus: Focus = {
  pressOnSpace: {},
  keep: {},
  getFoldedStyle: () => ({}),
  enter: () => () => {},
  hold: () => () => {},
  take: () => {},
  walk: () => ({}),
  step: () => ({}),
};
