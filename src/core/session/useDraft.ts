import { useEffect, useMemo } from 'react';
import { createPersonalStore } from './createPersonalStore';
import { type Drafts, keepDraft, nameForm, recallDraft, whenSessionExpires } from './drafts';
import { forgetSending } from './sentDrafts';
import { useReturningDraft } from './useReturningDraft';

const useDrafts = createPersonalStore<Drafts>(() => ({}));

whenSessionExpires(useDrafts.getState);

/**
 * Like `useState` for text and files, but the value is kept when the screen closes or the session
 * expires. So it is still there if the service rejects it after the person has left. Set it to
 * `undefined` after a success.
 */
export function useDraft<Value>(name: string, initial: Value) {
  // Memoised, because each read parses a new object, which would cause another render.
  const kept = useMemo(() => recallDraft<Value>(name), [name]);
  const value = useDrafts((drafts) => ((name in drafts ? drafts[name] : kept) ?? initial) as Value);
  const set = (next: Value | undefined) => {
    if (kept !== undefined || next === undefined) keepDraft(name, undefined);
    useDrafts.setState({ [name]: next });
  };
  useReturningDraft(
    name,
    () => clearDraft(name),
    // From now on it is kept like any other draft, because the person may add to it and leave.
    () => forgetSending(name),
  );
  useEffect(() => {
    if (kept !== undefined && !(name in useDrafts.getState())) useDrafts.setState({ [name]: kept });
  }, [name, kept]);
  return [value, set] as const;
}

/** Deletes a draft, for code that sends it but doesn't render it. */
export function clearDraft(name: string): void {
  const parts = Object.keys(useDrafts.getState()).filter((part) => nameForm(part) === name);
  for (const each of [name, ...parts]) {
    keepDraft(each, undefined);
    useDrafts.setState({ [each]: undefined });
  }
}

/** Sets a draft from outside the component that shows it. */
export const putDraft = (name: string, value: unknown) => useDrafts.setState({ [name]: value });
