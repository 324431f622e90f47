import type { StepAnswers } from '@/data/onboarding/createValidationParams';
import { recallAnswer } from '@/data/onboarding/onboardingDraft';
import { CALLING_CODE } from './StepField';
import type { FormStep } from './useOnboardingForm';

/** What was entered in a step, now or before a break; only what the step asks for. */
export function recallAnswers({ key, fields }: FormStep): StepAnswers {
  const entries = fields.flatMap(({ name, kind }) => {
    const answer = recallAnswer(key, name) ?? (kind === 'choices' ? [] : '');
    return kind === 'phone'
      ? [
          [name, answer],
          [CALLING_CODE, recallAnswer(key, CALLING_CODE) ?? ''],
        ]
      : [[name, answer]];
  });
  return Object.fromEntries(entries);
}
