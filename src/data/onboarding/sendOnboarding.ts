import { apiPost } from '@/core/http/handleApi';
import type { OnboardingStepSubmission } from './createValidationParams';

type Verdict = { success?: boolean; error?: { message?: string } | null };

const post = <Answer>(submission: OnboardingStepSubmission, action: string) =>
  apiPost<Answer>(`/hr/onboarding_employees/${submission.id}/${action}`, submission);

/** Asks whether the service would take a step; nothing is saved yet. */
export const validateForm = (submission: OnboardingStepSubmission) =>
  post<Verdict>(submission, 'validate_submit_form_steps');

/** Hands all steps to the company for review. */
export const submitForm = (submission: OnboardingStepSubmission) => post(submission, 'submit');
