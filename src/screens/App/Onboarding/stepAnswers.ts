import { recallDraft } from '@/core/session/drafts';
import type { StepAnswers } from '@/data/onboarding/createValidationParams';
import { CALLING_CODE } from './StepField';
import type { FormStep } from './useOnboardingForm';

/** An answer stays on the device until the company lets the person in: a step may come back to be corrected. */
export const nameAnswer = (step: string, field: string) => `onboarding ${step}.${field}`;

/** What was entered in a step, now or before a break; only what the step asks for. */
export function recallAnswers({ key, fields }: FormStep): StepAnswers {
  const entries = fields.flatMap(({ name, kind }) => {
    const answer = recallDraft(nameAnswer(key, name)) ?? (kind === 'choices' ? [] : '');
    return kind === 'phone'
      ? [
          [name, answer],
          [CALLING_CODE, recallDraft(nameAnswer(key, CALLING_CODE)) ?? ''],
        ]
      : [[name, answer]];
  });
  return Object.fromEntries(entries);
}
