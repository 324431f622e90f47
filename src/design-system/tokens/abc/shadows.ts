/*
 * Builds the shadow values by passing literals through one helper and grouping the results into
 * general levels and per-component states. Everything is computed once, when the module loads.
 */
import type { ShadowToken } from '../types';

/**
 * Fills in the fixed type so callers pass only colour and geometry. The four numbers are
 * positional: 0, 1, 2, 0 means y 1 and blur 2.
 */
const shadow = (
  color: string,
  x: number,
  y: number,
  blur: number,
  spread: number,
): ShadowToken => ({ color, type: 'dropShadow', x, y, blur, spread });

/**
 * One object is shared by every state without a shadow, so mutating it through one entry would
 * change them all.
 */
const none = shadow('#00000000', 0, 0, 0, 0);

/**
 * Levels sm to l and the menu content are two-layer arrays, while other entries are single
 * objects, so readers must accept both. Selected cards use no offset or blur and a spread of 2,
 * which draws a solid ring.
 */
export const shadows = {
  sys: {
    shadow: {
      none: none,
      sm: [shadow('#0000004d', 0, 1, 2, 0), shadow('#00000026', 0, 2, 6, 2)],
      m: [shadow('#00000026', 0, 4, 8, 3), shadow('#0000004d', 0, 1, 3, 0)],
      l: [shadow('#00000026', 0, 6, 10, 4), shadow('#0000004d', 0, 2, 3, 0)],
    },
  },
  comp: {
    btn: {
      primary: { default: none, hover: none, pressed: none, disabled: none },
      secondary: { default: none, hover: none, pressed: none, disabled: none },
      tertiary: { default: none, hover: none, pressed: none, disabled: none },
      dashed: { default: none, hover: none, pressed: none, disabled: none },
    },
    switch: {
      track: { default: none, hover: none, pressed: none, disabled: none },
      thumb: { default: none, hover: none, pressed: none, disabled: none },
    },
    dropdownMenu: { content: [shadow('#0000004d', 0, 1, 2, 0), shadow('#00000026', 0, 1, 3, 1)] },
    pagination: {
      first: { default: none, hover: none, disabled: none },
      previous: { default: none, hover: none, disabled: none },
      next: { default: none, hover: none, disabled: none },
      last: { default: none, hover: none, disabled: none },
      link: { default: none, hover: none, active: none, activeHovered: none },
      ellipsis: { default: none },
    },
    input: {
      outlined: {
        default: { focused: shadow('rgba(#101014,0.16)', 0, 0, 0, 2) },
        danger: { focused: shadow('rgba(#b42318,0.16)', 0, 0, 0, 2) },
        success: { focused: shadow('rgba(#027a48,0.16)', 0, 0, 0, 2) },
      },
    },
    card: {
      interactive: {
        defaultSelected: shadow('#101014', 0, 0, 0, 2),
        hoverSelected: shadow('#101014', 0, 0, 0, 2),
        pressedSelected: shadow('#101014', 0, 0, 0, 2),
        disabledSelected: shadow('#9595a2', 0, 0, 0, 2),
      },
    },
    table: {
      footer: shadow('rgba(#000000,0.06)', 0, -8, 25, 0),
      pinRight: shadow('rgba(#000000,0.06)', -2, 0, 25, 0),
      pinLeft: shadow('rgba(#000000,0.08)', 0, 0, 25, 0),
    },
  },
};
