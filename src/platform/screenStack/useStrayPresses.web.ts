import { useEffect, useEffectEvent } from 'react';
import { DOUBLE_PRESS } from '@/utils/doublePress';

type Shown = { key: string | undefined; index: number };
type Press = Shown & { x: number; y: number; at: number };

/** As far as a finger strays between two presses of the same place. */
const REACH = 24;

/**
 * The second of two presses in a hurry meant what the first one has opened already: on the new screen
 * it would open what happens to lie there. A phone's stack takes none either while its screens move.
 * The way back may be pressed as fast as one likes.
 */
export function useStrayPresses(shown: Shown) {
  const getShown = useEffectEvent(() => shown);
  useEffect(() => {
    let last: Press | undefined;
    const judge = (event: MouseEvent) => {
      // Keys and screen readers press what has the focus, wherever it lies.
      if (event.detail === 0) return;
      const { clientX: x, clientY: y, timeStamp: at } = event;
      const { key, index } = getShown();
      const isSecond =
        last && at - last.at < DOUBLE_PRESS && Math.hypot(x - last.x, y - last.y) < REACH;
      if (last && isSecond && key !== last.key && index >= last.index) {
        event.preventDefault();
        event.stopPropagation();
        return;
      }
      last = { key, index, x, y, at };
    };
    window.addEventListener('click', judge, true);
    return () => window.removeEventListener('click', judge, true);
  }, []);
}
