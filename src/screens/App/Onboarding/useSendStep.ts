import { useMutation, useQueryClient } from '@tanstack/react-query';
import { ApiFailure } from '@/core/http/ApiFailure';
import { type CompanyLists, getStepPart } from '@/data/onboarding/getStepPart';
import { submitForm, validateForm } from '@/data/onboarding/sendOnboarding';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { getErrorMessage } from '@/utils/errorMessages';
import { tidyAnswers } from './findFault';
import { recallAnswers } from './stepAnswers';
import type { FormStep } from './useOnboardingForm';

type Outcome = { onStep: (index: number) => void; onSubmitted: () => void };

const KEY = ['onboarding', 'send'];
const TOAST = 'onboarding-refusal';

/** Has a step looked at by the service, and hands everything in after the last one. */
export function useSendStep(
  steps: readonly FormStep[],
  lists: CompanyLists,
  { onStep, onSubmitted }: Outcome,
) {
  const { t } = useTranslation();
  const id = useCurrentUser((employee) => employee?.id);
  const queryClient = useQueryClient();

  const getPart = (step: FormStep) =>
    getStepPart(step.key, tidyAnswers(step.fields, recallAnswers(step)), lists);

  const mutation = useMutation({
    mutationKey: KEY,
    mutationFn: async (index: number) => {
      const step = steps[index];
      if (!step || !id) throw new Error(t('label.404_title'));
      const part = getPart(step);
      const frame = { id, step_name: step.key };
      if (Object.keys(part).length > 0) {
        const verdict = await validateForm({ ...frame, onboarding_employee: part });
        if (!verdict.success) throw new Error(verdict.error?.message || t('label.404_title'));
      }
      if (index < steps.length - 1) return onStep(index + 1);
      await submitForm({
        ...frame,
        onboarding_employee: Object.assign(
          { custom_field_employees_attributes: [] },
          ...steps.map(getPart),
        ),
      });
      onSubmitted();
    },
    // What was wrong is wrong no more, until the service says so again.
    onMutate: () => Toast.dismiss(TOAST),
    onError: (failure) => {
      if (failure instanceof ApiFailure && failure.isSaid) return;
      Toast.danger({
        id: TOAST,
        title: getErrorMessage(failure, t('label.404_title')),
        position: 'bottom',
      });
    },
  });

  return {
    isSending: mutation.isPending,
    send: (index: number) => {
      if (queryClient.isMutating({ mutationKey: KEY }) === 0) mutation.mutate(index);
    },
  };
}
