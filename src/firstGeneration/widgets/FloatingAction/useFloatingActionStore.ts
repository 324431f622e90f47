import type { ScrollViewProps } from 'react-native';
import { create } from 'zustand';

/** Whether the floating button above the tab bar is hidden because somebody is scrolling down. */
export const useFloatingActionStore = create(() => ({ isAway: false }));

export const showFloatingAction = () => useFloatingActionStore.setState({ isAway: false });

/** Pixels. Smaller movements are ignored, because a resting finger also moves a little. */
const STEP = 8;

let last = 0;

/**
 * For the scroll views in tabs: scrolling down hides the floating button. Scrolling up shows it
 * again, as does reaching the top or the end, where the content leaves room for it.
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
