import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { keepDraft, namePart, recallDraft } from '../session/drafts';
import { isBeingSent } from '../session/sentDrafts';
import { useReturningDraft } from '../session/useReturningDraft';
import type { LooseMove } from './createMoves';
import { useOpenForm } from './openForms';
import { useAppNavigation } from './useAppNavigation';

function useRecalled<Values extends object>(name: string, start: Values): Values {
  // What is just being sent must not be offered again. It stays stored in case it is refused.
  const [isFree] = useState(() => !isBeingSent(name));
  const [kept] = useState(() => (isFree ? recallDraft<Partial<Values>>(name) : undefined));
  // The form has taken the draft over, so the stored copy is deleted.
  useEffect(() => {
    if (isFree) keepDraft(name, undefined);
  }, [name, isFree]);
  return kept ? { ...start, ...kept } : start;
}

/**
 * Returns the initial values of a form: `start`, overwritten by the stored changes of the same
 * person, from when the session expired or they left to check whether the form was received. The
 * form has to call `useKeptForm` with the same name.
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
  /** Fields that only make sense together. When one has changed, all are stored. */
  together?: readonly (keyof Values & string)[];
  /** Called when the form closes. If it returns true, the changes are stored for the next time. */
  isLeftForLater?: () => boolean;
  /** The form was sent, but there was no response. */
  isUnanswered?: boolean;
};

/** Registers an open form, and stores its changes if the session expires. */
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
  useOpenForm(form.isOpen, getDrafts, form.isLeftForLater, form.isUnanswered);
}

/**
 * `useState` for data that is entered outside the form's own values but sent with them. It is
 * stored with the form's draft.
 */
export function useKeptState<Value extends object>(form: string, part: string, start: Value) {
  const name = namePart(form, part);
  const [value, setValue] = useState(useRecalled(name, start));
  useKeptForm({ name, start, getValues: () => value });
  return [value, setValue] as const;
}
