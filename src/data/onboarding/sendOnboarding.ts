import { apiPost } from '@/core/http/handleApi';

export type OnboardingSubmission = {
  /** Of the employee. */
  id: number;
  /** Where the person is. */
  step_name: string;
  onboarding_employee: Record<string, unknown>;
};

type Verdict = { success?: boolean; error?: { message?: string } | null };

const post = <Answer>(submission: OnboardingSubmission, action: string) =>
  apiPost<Answer>(`/hr/onboarding_employees/${submission.id}/${action}`, submission);

/** Asks whether the service would take a step; nothing is saved yet. */
export const validateForm = (submission: OnboardingSubmission) =>
  post<Verdict>(submission, 'validate_submit_form_steps');

/** Hands all steps to the company for review. */
export const submitForm = (submission: OnboardingSubmission) => post(submission, 'submit');
