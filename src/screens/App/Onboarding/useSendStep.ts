/*
 * Gathers the stored answers of the form, has the service validate one step and submits everything
 * after the last. The caller passes only an index, because `send` reads the answers from the
 * drafts, which must therefore be up to date. Success leads to the next step or to `onSubmitted`,
 * and a failure shows a toast and leaves the person on the step.
 */
import { toastFailure } from '@/components/messages/toastFailure';
import { sendUnlessDone } from '@/core/query/sendUnlessDone';
import { useWrite } from '@/core/query/useWrite';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import {
  createSubmission,
  createValidationParams,
  type FormValues,
  isEmptyStepData,
} from '@/data/onboarding/createValidationParams';
import { getEmployeeDocs } from '@/data/onboarding/employeeDocs';
import { READY_FOR_REVIEW } from '@/data/onboarding/OnboardingTemplate';
import { submitForm, validateForm } from '@/data/onboarding/sendOnboarding';
import { getUser } from '@/data/session/getUser';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { filterEmptyFields } from '@/utils/collections';
import { tidyAnswers } from './findFault';
import type { CompanyLists } from './getStepFields';
import { recallAnswers } from './stepAnswers';
import type { FormStep } from './useOnboardingForm';

/**
 * `onStep` receives the index of the step to show next, not of the one just validated.
 */
type Outcome = { onStep: (index: number) => void; onSubmitted: () => void };

const NAME = ['onboarding'];
/**
 * A fixed id, so that the next attempt can dismiss this toast.
 */
const TOAST = 'onboarding-refusal';

/** Has the service validate a step, and submits the whole form after the last one. */
export function useSendStep(
  steps: readonly FormStep[],
  lists: CompanyLists,
  { onStep, onSubmitted }: Outcome,
) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const id = useCurrentUser((employee) => employee?.id);

  // The drafts hold the answers as typed, so the digits are converted again here. Documents are
  // also regrouped with the help of the file types, since the form stores files and expiry dates
  // as separate answers.
  const getValue = (step: FormStep) => {
    const answers = tidyAnswers(step.fields, recallAnswers(step));
    return step.key === 'employee_docs' ? getEmployeeDocs(answers, lists.fileTypes) : answers;
  };

  /** Checks whether the form was submitted, which only the employee's record shows. */
  async function isHandedIn() {
    // `unwrap` throws if the request fails, so a failed request isn't mistaken for an answer.
    const { data } = await dispatch(getUser()).unwrap();
    const { is_onboarding_employee, onboarding_employee_status } = data?.employee ?? {};
    return !is_onboarding_employee || onboarding_employee_status === READY_FOR_REVIEW;
  }

  async function send(index: number) {
    const step = steps[index];
    // Thrown inside the mutation, so it ends in the same toast as a refusal by the service.
    if (!step || !id) throw new Error(t('label.404_title'));
    // Closes the error of the previous attempt.
    Toast.dismiss(TOAST);
    // Covers all steps even when one is validated, because the submission at the end needs the
    // whole form.
    const values: FormValues = filterEmptyFields(
      Object.fromEntries(steps.map((each) => [each.key, getValue(each)])),
    );
    // A step left empty is not sent for validation, so an optional step can be passed without
    // answers.
    const check = async () => {
      if (isEmptyStepData(step.key, values[step.key])) return;
      await validateForm(createValidationParams(id, step.key, values, lists.customFields));
    };
    // With 8 steps, the indexes 0 to 6 end here after validation, and only 7 goes on to submit.
    if (index < steps.length - 1) return check();
    // The last step is validated as preparation for the submission, and `isHandedIn` tells whether
    // the form has already arrived.
    return sendUnlessDone({
      name: NAME,
      prepare: check,
      send: () => submitForm(createSubmission(id, step.key, values, lists.customFields)),
      isDone: isHandedIn,
    });
  }

  const { mutate, isBusy } = useWrite(
    { name: NAME, isRepeatable: true, send, changes: [] },
    {
      // Uses the index given to `mutate`, so the next step follows from the one that was sent.
      onSuccess: (_, index) => (index < steps.length - 1 ? onStep(index + 1) : onSubmitted()),
      onError: (failure) => toastFailure(failure, { id: TOAST, title: t('label.404_title') }),
    },
  );
  return { isSending: isBusy, send: (index: number) => void mutate(index) };
}
