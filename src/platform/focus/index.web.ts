import type { ViewStyle } from 'react-native';
import type { Focus } from './contract';

export const focus: Focus = {
  // The library answers the space key for buttons only, not for check boxes, radios, switches and tabs.
  pressOnSpace: (press) => ({
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== ' ' || !press) return;
      event.preventDefault();
      press();
    },
  }),
  getFoldedStyle: (isFolded, duration) =>
    ({
      visibility: isFolded ? 'hidden' : 'visible',
      transitionProperty: 'visibility',
      transitionDuration: `${duration}ms`,
    }) as ViewStyle,
  enter: (overlay) => {
    const former = document.activeElement;
    if (overlay instanceof HTMLElement) {
      overlay.tabIndex = -1;
      overlay.style.outline = 'none';
      overlay.focus({ preventScroll: true });
    }
    return () => {
      if (former instanceof HTMLElement) former.focus({ preventScroll: true });
    };
  },
};
