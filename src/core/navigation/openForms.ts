import { useEffect, useEffectEvent } from 'react';
import { type Drafts, whenSessionExpires } from '../session/drafts';
import { leaveDrafts } from '../session/sentDrafts';

let count = 0;

/** Somebody is filling something in: a refusal of something else must not take the screen away. */
export const isFormOpen = () => count > 0;

/**
 * A form says that it is there, for as long as it has something to lose, and what to keep of it should
 * the session expire meanwhile, or nobody know whether it has arrived.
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
