import { apiPost } from '@/core/http/handleApi';
import type { OnboardingStepSubmission } from './createValidationParams';

const post = (submission: OnboardingStepSubmission, action: string) =>
  apiPost(`/hr/onboarding_employees/${submission.id}/${action}`, submission);

/** Asks whether the service would take a step; nothing is saved yet. */
export const validateForm = (submission: OnboardingStepSubmission) =>
  post(submission, 'validate_submit_form_steps');

/** Hands all steps to the company for review. */
export const submitForm = (submission: OnboardingStepSubmission) => post(submission, 'submit');
