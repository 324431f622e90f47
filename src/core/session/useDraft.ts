import { useMemo } from 'react';
import { createPersonalStore } from './createPersonalStore';
import { type Drafts, keepDraft, recallDraft, whenSessionExpires } from './drafts';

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
  return [value, set] as const;
}

/** For who sends it without drawing it. */
export function clearDraft(name: string): void {
  keepDraft(name, undefined);
  useDrafts.setState({ [name]: undefined });
}
