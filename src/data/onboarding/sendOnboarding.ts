import { ApiFailure } from '@/core/http/ApiFailure';
import { apiPost } from '@/core/http/handleApi';
import type { OnboardingStepSubmission } from './createValidationParams';

const getUrl = ({ id }: OnboardingStepSubmission, action: string) =>
  `/hr/onboarding_employees/${id}/${action}`;

/** Lets the service validate a step without saving it. */
export async function validateForm(submission: OnboardingStepSubmission): Promise<void> {
  const url = getUrl(submission, 'validate_submit_form_steps');
  const body = await apiPost<{ error?: unknown }>(url, submission);
  // Errors in a step arrive with status 200, and not always with `success: false`.
  if (body.error) throw new ApiFailure({ url, method: 'POST', status: 200, body });
}

/** Submits all steps for review by the company. */
export const submitForm = (submission: OnboardingStepSubmission) =>
  apiPost(getUrl(submission, 'submit'), submission);
