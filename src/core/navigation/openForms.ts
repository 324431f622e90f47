import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { type Drafts, keepDraft, whenSessionExpires } from '../session/drafts';
import { leaveDrafts } from '../session/sentDrafts';
import { getStorage } from '../storage/getStorage';

let count = 0;

/** Functions that end the forms of a screen, by the key of its route. */
const endings = new Map<string, Set<() => void>>();

/**
 * Whether a form with input is open. A missing permission for another request must not close its
 * screen.
 */
export const isFormOpen = () => count > 0;

/**
 * Called when the service has accepted what was entered on a screen, with the key of its route:
 * deletes the drafts of its forms, and keeps nothing when they close.
 */
export function endForms(screen: string): void {
  for (const end of endings.get(screen) ?? []) end();
  endings.delete(screen);
}

function whenScreenEnds(screen: string, end: () => void): () => void {
  const ofScreen = endings.get(screen) ?? new Set();
  endings.set(screen, ofScreen.add(end));
  return () => {
    ofScreen.delete(end);
    if (ofScreen.size === 0) endings.delete(screen);
  };
}

/** Stores the input of a form that somebody left open below and that was closed from above. */
function keepForLater(drafts: Drafts): void {
  if (getStorage().accessToken === undefined) return;
  for (const [name, value] of Object.entries(drafts)) if (value) keepDraft(name, value);
}

/**
 * Registers a form while it has input that could be lost. `getDrafts` returns the values to store
 * when the session expires, when the person leaves without knowing whether the form was received,
 * or when the screen is closed together with those above it. With `isLeftForLater`, they are stored
 * whenever the person leaves.
 */
export function useOpenForm(
  isOpen = true,
  getDrafts: () => Drafts = () => ({}),
  isLeftForLater = () => false,
): void {
  const navigation = use(NavigationContext);
  const screen = use(NavigationRouteContext)?.key ?? '';
  const getNewest = useEffectEvent(getDrafts);
  const isForLater = useEffectEvent(isLeftForLater);
  const isClosedFromAbove = useRef(false);
  useEffect(
    () =>
      navigation?.addListener('beforeRemove', () => {
        isClosedFromAbove.current = !navigation.isFocused();
      }),
    [navigation],
  );
  useEffect(() => {
    if (!isOpen) return undefined;
    count += 1;
    const stop = whenSessionExpires(() => getNewest());
    // The drafts that were stored when the form closed. Undefined while it is open.
    let left: Drafts | undefined;
    const close = (): Drafts => {
      if (left) return left;
      left = getNewest();
      count -= 1;
      stop();
      return left;
    };
    let isAccepted = false;
    const forget = whenScreenEnds(screen, () => {
      isAccepted = true;
      for (const name of Object.keys(close())) keepDraft(name, undefined);
    });
    return () => {
      const drafts = close();
      if (isAccepted) return;
      // What is still being sent may be accepted later, and its draft is deleted then.
      if (isClosedFromAbove.current) return keepForLater(drafts);
      forget();
      leaveDrafts(drafts, isForLater());
    };
  }, [isOpen, screen]);
}
