import { useEffect, useEffectEvent } from 'react';

type Shown = {
  key: string | number | undefined;
  /** Position in the stack; it decreases when somebody goes back. */
  index: number;
};

/** Returns the label of the pressed control. */
function readPressed({ target }: MouseEvent): string | null | undefined {
  const pressed = (target as Element).closest('[tabindex], button, a');
  return pressed?.getAttribute('aria-label') ?? pressed?.textContent;
}

/**
 * Ignores the second press of a double press when the first one has changed the screen (`key`): it
 * would hit whatever is in that place now. The exception is going back: there, a second press on
 * another "Back" counts.
 */
export function useStrayPresses(shown: Shown) {
  const getShown = useEffectEvent(() => shown);
  useEffect(() => {
    let atFirst = { ...getShown(), text: undefined as ReturnType<typeof readPressed> };
    const judge = (event: MouseEvent) => {
      const { key, index } = getShown();
      // `detail` counts clicks that follow each other quickly in the same place.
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
