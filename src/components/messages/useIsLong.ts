import { useLayoutEffect, useState } from 'react';

/** What arrives within this time needs no sign that it is on its way: it would only flash. */
const PATIENCE = 300;

/** True while React draws the change with which a loading sign was unmounted. */
let hasJustEnded = false;

function sayEnd() {
  hasJustEnded = true;
  // Effects of the same change run first: the next sign has read the flag by then.
  void Promise.resolve().then(() => {
    hasJustEnded = false;
  });
}

/**
 * Whether the component has been waiting for longer than people wait unawares. One that takes over
 * from another, as a screen does from its outline, goes on where that was.
 */
export function useIsLong(): boolean {
  const [isLong, setIsLong] = useState(false);
  useLayoutEffect(() => {
    if (isLong) return sayEnd;
    if (hasJustEnded) setIsLong(true);
    const timer = setTimeout(() => setIsLong(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isLong]);
  return isLong;
}
