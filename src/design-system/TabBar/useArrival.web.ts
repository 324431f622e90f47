import { useTabAnimation } from '@react-navigation/material-top-tabs';
import { useEffect, useEffectEvent } from 'react';
import type { TabPageNavigation } from './TabPage';

/**
 * Calls `onArrival` when a swiped page is almost in its place. By itself, the navigator opens its tab
 * only half a second later, when the page has come to rest. A screen that was opened from the page
 * until then would lead back to the previous tab, or be closed at once.
 */
export function useArrival(
  navigation: TabPageNavigation,
  page: number,
  onArrival: () => void,
): void {
  const { position } = useTabAnimation();
  const arrive = useEffectEvent(onArrival);
  useEffect(() => {
    let listener = '';
    const stop = () => position.removeListener(listener);
    const follow = () => {
      stop();
      let last = 0;
      let time = 0;
      listener = position.addListener(({ value }) => {
        const distance = Math.abs(value - page);
        const now = performance.now();
        const speed = (last - distance) / (now - time);
        // A page that is only passed, in two quick swipes, moves more than ten times as fast.
        const isArriving = distance < 0.05 && speed > 0 && speed < 0.0005;
        last = distance;
        time = now;
        if (!isArriving) return;
        stop();
        arrive();
      });
    };
    const stops = [
      navigation.addListener('swipeStart', stop),
      navigation.addListener('swipeEnd', follow),
      stop,
    ];
    return () => {
      for (const each of stops) each();
    };
  }, [navigation, position, page]);
}
