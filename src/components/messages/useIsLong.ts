import { useLayoutEffect, useState } from 'react';

/**
 * No loading indicator is shown for a wait shorter than this (in ms), because it would only flash.
 */
const PATIENCE = 300;

/** True while React commits the update that unmounted a loading indicator. */
let hasJustEnded = false;

function sayEnd() {
  hasJustEnded = true;
  // Layout effects of the same update run before this, so the next indicator has read the flag.
  void Promise.resolve().then(() => {
    hasJustEnded = false;
  });
}

/**
 * Whether a loading indicator has been mounted long enough to be shown. One that replaces another
 * in the same update, as a screen's own does that of its fallback, is shown at once if the other
 * was.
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
