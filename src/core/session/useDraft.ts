import { useEffect, useMemo } from 'react';
import { createPersonalStore } from './createPersonalStore';
import { type Drafts, keepDraft, nameForm, recallDraft, whenSessionExpires } from './drafts';
import { isLeftAgain } from './sentDrafts';
import { useReturningDraft } from './useReturningDraft';

const useDrafts = createPersonalStore<Drafts>(() => ({}));

whenSessionExpires(useDrafts.getState);

/**
 * What somebody types or picks, like `useState`, but it outlives the screen: whoever left before a
 * refusal came finds it there again, and so does who has to sign in again. Clear it with `undefined`
 * once it was taken.
 */
export function useDraft<Value>(name: string, initial: Value) {
  // Each read makes another object, and with it another render.
  const kept = useMemo(() => recallDraft<Value>(name), [name]);
  const value = useDrafts((drafts) => ((name in drafts ? drafts[name] : kept) ?? initial) as Value);
  const set = (next: Value | undefined) => {
    if (kept !== undefined || next === undefined) keepDraft(name, undefined);
    useDrafts.setState({ [name]: next });
  };
  useReturningDraft(name, () => clearDraft(name));
  useEffect(() => {
    if (kept !== undefined && !(name in useDrafts.getState())) useDrafts.setState({ [name]: kept });
    return () => {
      if (isLeftAgain(name)) clearDraft(name);
    };
  }, [name, kept]);
  return [value, set] as const;
}

/** For who sends it without drawing it. Takes what was entered beside it along. */
export function clearDraft(name: string): void {
  const parts = Object.keys(useDrafts.getState()).filter((part) => nameForm(part) === name);
  for (const each of [name, ...parts]) {
    keepDraft(each, undefined);
    useDrafts.setState({ [each]: undefined });
  }
}

/** For who enters it elsewhere. */
export const putDraft = (name: string, value: unknown) => useDrafts.setState({ [name]: value });
