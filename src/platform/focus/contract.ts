import type { ViewStyle } from 'react-native';

/** What a keyboard needs beyond what the components of the platform give it. */
export type Focus = {
  /** Inputs for a pressable area that the space key should press as well. */
  pressOnSpace: object;
  /** Inputs for a pressable area whose press leaves the focus where it is. */
  keep: object;
  /** Takes folded content out of the keyboard's way once it has closed, after so many milliseconds. */
  getFoldedStyle: (isFolded: boolean, duration: number) => ViewStyle;
  /** Takes the keyboard into something that covers the screen and keeps it there; the answer gives it back. */
  enter: (overlay: unknown) => () => void;
  /** Nothing below a cover takes keys: neither text nor presses. The answer ends that. */
  hold: (cover: unknown) => () => void;
  /** Puts the keyboard on an element that has just been mounted, or on the choice made in it. */
  take: (element: unknown) => void;
  /**
   * Inputs for a grid of buttons or choices that the arrow keys walk through. `turnPage` is asked for
   * the next or the former cells when the walk leaves the grid, and answers whether there are any.
   */
  walk: (columns: number, turnPage?: (by: 1 | -1) => boolean) => object;
  /** Inputs for a control whose value the arrow keys change. */
  step: (change: (by: 1 | -1) => void) => object;
};
