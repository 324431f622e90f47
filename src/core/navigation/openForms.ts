import { useEffect, useEffectEvent } from 'react';
import { type Drafts, whenSessionExpires } from '../session/drafts';
import { leaveDrafts } from '../session/sentDrafts';

let count = 0;

/**
 * Whether a form with input is open. A missing permission for another request must not close its
 * screen.
 */
export const isFormOpen = () => count > 0;

/**
 * Registers a form while it has input that could be lost. `getDrafts` returns the values to store
 * when the session expires, or when the person leaves without knowing whether the form was
 * received. With `isLeftForLater`, they are stored whenever the person leaves.
 */
export function useOpenForm(
  isOpen = true,
  getDrafts: () => Drafts = () => ({}),
  isLeftForLater = () => false,
): void {
  const getNewest = useEffectEvent(getDrafts);
  const isForLater = useEffectEvent(isLeftForLater);
  useEffect(() => {
    if (!isOpen) return undefined;
    count += 1;
    const stop = whenSessionExpires(() => getNewest());
    return () => {
      count -= 1;
      stop();
      leaveDrafts(getNewest(), isForLater());
    };
  }, [isOpen]);
}
