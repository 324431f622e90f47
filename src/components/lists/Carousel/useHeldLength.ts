import { useEffect, useRef, useState } from 'react';

/** A row that hasn't reported its position for so long (in ms) has stopped. */
const STILL_AFTER = 150;

/**
 * How many cards a row shows: those that are added during a swipe wait until it has ended. Right to
 * left, a browser moves a row that grows during a swipe too far by the width that was added. To be
 * called with `followMove` whenever the row reports its position.
 */
export function useHeldLength(length: number) {
  const [held, setHeld] = useState<number>();
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  const followMove = () => {
    clearTimeout(rest.current);
    rest.current = setTimeout(() => setHeld(undefined), STILL_AFTER);
    setHeld((last) => last ?? length);
  };
  return { shownLength: Math.min(held ?? length, length), followMove };
}
