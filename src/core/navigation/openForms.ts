import { useEffect, useEffectEvent } from 'react';
import { whenSessionExpires } from '../session/drafts';

let count = 0;

/** Somebody is filling something in: nothing may take the screen away, or restart the client. */
export const isFormOpen = () => count > 0;

/**
 * A form says that it is there, for as long as it has something to lose. `keep` runs when the session
 * expires meanwhile.
 */
export function useOpenForm(isOpen = true, keep: () => void = () => {}): void {
  const keepNow = useEffectEvent(keep);
  useEffect(() => {
    if (!isOpen) return undefined;
    count += 1;
    const stop = whenSessionExpires(() => keepNow());
    return () => {
      count -= 1;
      stop();
    };
  }, [isOpen]);
}
