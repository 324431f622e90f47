import type { ScrollViewProps } from 'react-native';
import { create } from 'zustand';

/** Whether the button above the tabs is out of the way of who reads on. */
export const useFloatingActionStore = create(() => ({ isAway: false }));

export const showFloatingAction = () => useFloatingActionStore.setState({ isAway: false });

/** A finger that rests moves less. */
const STEP = 8;

let last = 0;

/**
 * For what scrolls in a tab: the button makes way downwards, and is back upwards and at either end,
 * where room is kept for it.
 */
export const floatingActionScroll: Pick<ScrollViewProps, 'onScroll' | 'scrollEventThrottle'> = {
  scrollEventThrottle: 50,
  onScroll: ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
    const { y } = contentOffset;
    const isAtEnd = y <= 0 || y + layoutMeasurement.height >= contentSize.height - STEP;
    if (!isAtEnd && Math.abs(y - last) < STEP) return;
    const isAway = !isAtEnd && y > last;
    last = y;
    if (isAway !== useFloatingActionStore.getState().isAway) {
      useFloatingActionStore.setState({ isAway });
    }
  },
};
