import { useEffect, useState } from 'react';
import { keepDraft, recallDraft } from '../session/drafts';
import { useOpenForm } from './openForms';

/**
 * What a form begins with: `start`, and over it what the same person had changed when the session expired.
 * The form hands its values to `useKeptForm`, under the same name.
 */
export function useFormDraft<Values extends object>(name: string, start: Values): Values {
  const [kept] = useState(() => recallDraft<Partial<Values>>(name));
  // Taken over: from now on it lives and ends with the form.
  useEffect(() => keepDraft(name, undefined), [name]);
  return kept ? { ...start, ...kept } : start;
}

type Entered<Values> = { name: string; start: Values; getValues: () => Values; isOpen?: boolean };

/** Says that the form is open, and keeps what was changed in it should the session expire. */
export function useKeptForm<Values extends object>(form: Entered<Values>): void {
  useOpenForm(form.isOpen, () => {
    const { name, start, getValues } = form;
    const changes = Object.entries(getValues()).filter(
      ([field, value]) => JSON.stringify(value) !== JSON.stringify(start[field as keyof Values]),
    );
    return { [name]: changes.length > 0 ? Object.fromEntries(changes) : undefined };
  });
}

/** `useState` for a record that is entered beside a form's own values. */
export function useKeptState<Value extends object>(name: string, start: Value) {
  const [value, setValue] = useState(useFormDraft(name, start));
  useKeptForm({ name, start, getValues: () => value });
  return [value, setValue] as const;
}
