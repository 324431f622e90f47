import { recallDraft } from '@/core/session/drafts';
import type { StepAnswers } from '@/data/onboarding/createValidationParams';
import { CALLING_CODE } from './StepField';
import type { FormStep } from './useOnboardingForm';

/**
 * Name of the draft that stores an answer. It stays until the company has approved the form,
 * because a step may have to be corrected.
 */
export const nameAnswer = (step: string, field: string) => `onboarding ${step}.${field}`;

/**
 * Whether the step has stored answers that can't be sent because the company's list hasn't loaded.
 */
export const hasStrandedAnswers = ({ key, missing, names }: FormStep): boolean =>
  missing !== undefined &&
  names.some((name) => {
    const answer = recallDraft<unknown>(nameAnswer(key, name));
    return Array.isArray(answer) ? answer.length > 0 : answer !== undefined && answer !== '';
  });

/** The calling code of the company's country, if the step asks for a phone number. */
export const getStartCode = ({ fields }: FormStep): string | undefined =>
  fields.find(({ kind }) => kind === 'phone')?.callingCode;

/** Returns the stored answers to the fields of a step. */
export function recallAnswers({ key, fields }: FormStep): StepAnswers {
  const entries = fields.flatMap(({ name, kind, callingCode = '' }) => {
    const answer = recallDraft(nameAnswer(key, name)) ?? (kind === 'choices' ? [] : '');
    return kind === 'phone'
      ? [
          [name, answer],
          [CALLING_CODE, recallDraft(nameAnswer(key, CALLING_CODE)) ?? (answer && callingCode)],
        ]
      : [[name, answer]];
  });
  return Object.fromEntries(entries);
}
