import type { StepAnswers } from '@/data/onboarding/getStepPart';
import { recallAnswer } from '@/data/onboarding/onboardingDraft';
import { getFieldNames } from './StepField';
import type { FormStep } from './useOnboardingForm';

/** What was entered in a step, now or before a break; only what the step asks for. */
export const recallAnswers = ({ key, fields }: FormStep): StepAnswers =>
  Object.fromEntries(getFieldNames(fields).map((name) => [name, recallAnswer(key, name) ?? '']));
