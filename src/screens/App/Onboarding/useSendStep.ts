import { toastFailure } from '@/components/messages/toastFailure';
import { useWrite } from '@/core/query/useWrite';
import { type CompanyLists, getStepPart } from '@/data/onboarding/getStepPart';
import { submitForm, validateForm } from '@/data/onboarding/sendOnboarding';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { tidyAnswers } from './findFault';
import { recallAnswers } from './stepAnswers';
import type { FormStep } from './useOnboardingForm';

type Outcome = { onStep: (index: number) => void; onSubmitted: () => void };

const TOAST = 'onboarding-refusal';

/** Has a step looked at by the service, and hands everything in after the last one. */
export function useSendStep(
  steps: readonly FormStep[],
  lists: CompanyLists,
  { onStep, onSubmitted }: Outcome,
) {
  const { t } = useTranslation();
  const id = useCurrentUser((employee) => employee?.id);

  const getPart = (step: FormStep) =>
    getStepPart(step.key, tidyAnswers(step.fields, recallAnswers(step)), lists);

  async function send(index: number) {
    const step = steps[index];
    if (!step || !id) throw new Error(t('label.404_title'));
    // What was wrong is wrong no more, until the service says so again.
    Toast.dismiss(TOAST);
    const part = getPart(step);
    const frame = { id, step_name: step.key };
    if (Object.keys(part).length > 0) {
      const verdict = await validateForm({ ...frame, onboarding_employee: part });
      if (!verdict.success) throw new Error(verdict.error?.message || t('label.404_title'));
    }
    if (index < steps.length - 1) return;
    await submitForm({
      ...frame,
      onboarding_employee: Object.assign(
        { custom_field_employees_attributes: [] },
        ...steps.map(getPart),
      ),
    });
  }

  const { mutate, isBusy } = useWrite(
    { name: ['onboarding'], send },
    {
      onSuccess: (_, index) => (index < steps.length - 1 ? onStep(index + 1) : onSubmitted()),
      onError: (failure) =>
        toastFailure(failure, { id: TOAST, title: t('label.404_title'), position: 'bottom' }),
    },
  );
  return { isSending: isBusy, send: (index: number) => void mutate(index) };
}
