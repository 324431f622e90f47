import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { type Drafts, keepDraft, whenSessionExpires } from '../session/drafts';
import { whenPersonLeaves } from '../session/forgetPerson';
import { leaveDrafts, markSent } from '../session/sentDrafts';
import { getStorage } from '../storage/getStorage';

type Form = { screen: string; getNames: () => string[]; end: () => void };

const forms = new Set<Form>();

/** Names of the drafts of forms that were closed from above, by the key of the screen's route. */
const left = new Map<string, string[]>();

whenPersonLeaves(() => left.clear());

/**
 * Whether a form with input is open. A missing permission for another request must not close its
 * screen.
 */
export const isFormOpen = () => forms.size > 0;

/**
 * Called when the service has accepted what was entered, with the key of the screen's route or the
 * name of the form's draft: deletes the drafts, and keeps nothing when the form closes.
 */
export function endForms(about: string): void {
  for (const form of forms) {
    if (form.screen === about || form.getNames().includes(about)) form.end();
  }
  for (const name of left.get(about) ?? []) keepDraft(name, undefined);
}

/**
 * Stores the input of a form that somebody left open below and that was closed from above. The
 * service may still accept it later, if it is being sent.
 */
function keepLeft(screen: string, drafts: Drafts, isUnanswered: boolean): void {
  if (getStorage().accessToken === undefined) return;
  const entered = Object.entries(drafts).filter(([, value]) => Boolean(value));
  for (const [name, value] of entered) {
    keepDraft(name, value);
    // Another form with this name may have been sent since, which has removed the flag.
    if (isUnanswered) markSent(name);
  }
  const names = entered.map(([name]) => name);
  if (names.length > 0) left.set(screen, [...(left.get(screen) ?? []), ...names]);
}

/**
 * Registers a form while it has input that could be lost. `getDrafts` returns the values to store
 * when the session expires, when the person leaves without knowing whether the form was received,
 * or when the screen is closed together with those above it. With `isLeftForLater`, they are stored
 * whenever the person leaves. `isUnanswered` is true after the form was sent without a response.
 */
export function useOpenForm(
  isOpen = true,
  getDrafts: () => Drafts = () => ({}),
  isLeftForLater = () => false,
  isUnanswered = false,
): void {
  const navigation = use(NavigationContext);
  const screen = use(NavigationRouteContext)?.key ?? '';
  const getNewest = useEffectEvent(getDrafts);
  const isForLater = useEffectEvent(isLeftForLater);
  const wasUnanswered = useEffectEvent(() => isUnanswered);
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
    const stop = whenSessionExpires(() => getNewest());
    const close = () => {
      forms.delete(form);
      stop();
      return getNewest();
    };
    const form: Form = {
      screen,
      getNames: () => Object.keys(getNewest()),
      end: () => {
        for (const name of Object.keys(close())) keepDraft(name, undefined);
      },
    };
    forms.add(form);
    return () => {
      if (!forms.has(form)) return;
      const drafts = close();
      if (isClosedFromAbove.current) keepLeft(screen, drafts, wasUnanswered());
      else leaveDrafts(drafts, isForLater());
    };
  }, [isOpen, screen]);
}
