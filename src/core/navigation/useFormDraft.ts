import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { keepDraft, namePart, recallDraft } from '../session/drafts';
import { useReturningDraft } from '../session/useReturningDraft';
import type { LooseMove } from './createMoves';
import { useOpenForm } from './openForms';
import { useAppNavigation } from './useAppNavigation';

function useRecalled<Values extends object>(name: string, start: Values): Values {
  const [kept] = useState(() => recallDraft<Partial<Values>>(name));
  // Taken over: from now on it lives and ends with the form.
  useEffect(() => keepDraft(name, undefined), [name]);
  return kept ? { ...start, ...kept } : start;
}

/**
 * What a form begins with: `start`, and over it what the same person had changed when the session expired,
 * or when they left to look whether it had arrived. The form hands its values to `useKeptForm`, under the
 * same name.
 */
export function useFormDraft<Values extends object>(name: string, start: Values): Values {
  const navigation = useAppNavigation();
  const { name: screen, params } = useRoute();
  useReturningDraft(name, () => {
    if (navigation.isFocused()) (navigation.replace as LooseMove)(screen, params);
  });
  return useRecalled(name, start);
}

type Entered<Values> = {
  name: string;
  start: Values;
  getValues: () => Values;
  isOpen?: boolean;
  /** Fields that mean something else without each other: a change to one keeps them all. */
  together?: readonly (keyof Values & string)[];
  /** Asked when it is left: whether what was changed waits for the next opening. */
  isLeftForLater?: () => boolean;
};

/** Says that the form is open, and keeps what was changed in it should the session expire. */
export function useKeptForm<Values extends object>(form: Entered<Values>): void {
  const getDrafts = () => {
    const { name, start, getValues, together = [] } = form;
    const values = getValues();
    const isChanged = (field: string) =>
      JSON.stringify(values[field as keyof Values]) !==
      JSON.stringify(start[field as keyof Values]);
    const isAnyChanged = together.some(isChanged);
    const changes = Object.entries(values).filter(
      ([field]) => isChanged(field) || (isAnyChanged && together.some((one) => one === field)),
    );
    return { [name]: changes.length > 0 ? Object.fromEntries(changes) : undefined };
  };
  useOpenForm(form.isOpen, getDrafts, form.isLeftForLater);
}

/** `useState` for a record that is entered beside the values of the form, and sent with them. */
export function useKeptState<Value extends object>(form: string, part: string, start: Value) {
  const name = namePart(form, part);
  const [value, setValue] = useState(useRecalled(name, start));
  useKeptForm({ name, start, getValues: () => value });
  return [value, setValue] as const;
}
