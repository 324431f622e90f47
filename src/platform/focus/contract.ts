import type { ViewStyle } from 'react-native';

/** Keyboard support that the platform's own components lack. */
export type Focus = {
  /** Props for a pressable area that the space key should press as well. */
  pressOnSpace: object;
  /** Props for a pressable area that doesn't take the focus when it is pressed. */
  keep: object;
  /**
   * Removes collapsed content from the tab order once it has closed, after `duration` milliseconds.
   */
  getFoldedStyle: (isFolded: boolean, duration: number) => ViewStyle;
  /**
   * Moves the focus into an overlay and keeps it there. The returned function restores the focus.
   */
  enter: (overlay: unknown) => () => void;
  /** Props for content that the keyboard can't reach while it `isHidden`. */
  leaveOut: (isHidden: boolean) => object;
  /** Blocks typing and key presses on everything below a cover. The returned function ends that. */
  hold: (cover: unknown) => () => void;
  /**
   * Focuses an element that has just been mounted, or the selected option in it, unless somebody is
   * typing.
   */
  take: (element: unknown) => void;
  /**
   * Props for a grid of buttons or options in which the arrow keys move the focus. `turnPage` is
   * called when the focus would leave the grid: it shows the next or previous cells and returns
   * whether there are any.
   */
  walk: (columns: number, turnPage?: (by: 1 | -1) => boolean) => object;
  /** Props for a control whose value the arrow keys change. */
  step: (change: (by: 1 | -1) => void) => object;
};
