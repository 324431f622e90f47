import { useEffect, useEffectEvent } from 'react';

type Shown = { key: string | undefined; index: number };

/**
 * The second press of a double one meant what the first has opened already: on the new screen it would
 * open what happens to lie there. A phone's stack takes none either while its screens move. The way
 * back may be pressed as fast as one likes.
 */
export function useStrayPresses(shown: Shown) {
  const getShown = useEffectEvent(() => shown);
  useEffect(() => {
    let atFirst = getShown();
    const judge = (event: MouseEvent) => {
      const { key, index } = getShown();
      // The browser counts presses of the same place that follow each other fast.
      const isFirst = event.detail < 2;
      if (isFirst) atFirst = { key, index };
      else if (key !== atFirst.key && index >= atFirst.index) {
        event.preventDefault();
        event.stopPropagation();
      }
    };
    window.addEventListener('click', judge, true);
    return () => window.removeEventListener('click', judge, true);
  }, []);
}
