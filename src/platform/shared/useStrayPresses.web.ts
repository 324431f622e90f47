import { useEffect, useEffectEvent } from 'react';

type Shown = {
  key: string | number | undefined;
  /** Smaller on the way back. */
  index: number;
};

/** What is written on what was pressed. */
function readPressed({ target }: MouseEvent): string | null | undefined {
  const pressed = (target as Element).closest('[tabindex], button, a');
  return pressed?.getAttribute('aria-label') ?? pressed?.textContent;
}

/**
 * The second press of a double one meant what the first has opened already: on what is shown now it
 * would press what happens to lie there. "Back" may be pressed as fast as one likes, as long as it meets
 * another "Back".
 */
export function useStrayPresses(shown: Shown) {
  const getShown = useEffectEvent(() => shown);
  useEffect(() => {
    let atFirst = { ...getShown(), text: undefined as ReturnType<typeof readPressed> };
    const judge = (event: MouseEvent) => {
      const { key, index } = getShown();
      // The browser counts presses of the same place that follow each other fast.
      const isFirst = event.detail < 2;
      const text = readPressed(event);
      const isWayBack = index < atFirst.index && text === atFirst.text;
      if (isFirst) atFirst = { key, index, text };
      else if (key !== atFirst.key && !isWayBack) {
        event.preventDefault();
        event.stopPropagation();
      }
    };
    window.addEventListener('click', judge, true);
    return () => window.removeEventListener('click', judge, true);
  }, []);
}
