import { recallDraft } from '@/core/session/drafts';
import type { StepAnswers } from '@/data/onboarding/createValidationParams';
import { CALLING_CODE } from './StepField';
import type { FormStep } from './useOnboardingForm';

/** An answer stays on the device until the company lets the person in: a step may come back to be corrected. */
export const nameAnswer = (step: string, field: string) => `onboarding ${step}.${field}`;

/** The step has answers that can't be sent until the company's list is loaded. */
export const hasStrandedAnswers = ({ key, missing, names }: FormStep): boolean =>
  missing !== undefined &&
  names.some((name) => {
    const answer = recallDraft<unknown>(nameAnswer(key, name));
    return Array.isArray(answer) ? answer.length > 0 : answer !== undefined && answer !== '';
  });

/** That of the company's country, where the step asks for a phone number. */
export const getStartCode = ({ fields }: FormStep): string | undefined =>
  fields.find(({ kind }) => kind === 'phone')?.callingCode;

/** What was entered in a step, now or before a break; only what the step asks for. */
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
