import { useForm, useWatch } from 'react-hook-form';
import { toastFailure } from '@/components/messages/toastFailure';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useFormDraft, useKeptForm } from '@/core/navigation/useFormDraft';
import { useFormExit } from '@/core/navigation/useFormExit';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useInitiateEWARequest } from '@/data/wageAccess/ewaApi';
import { useEwaStore, WAGE_DRAFT } from '@/data/wageAccess/useEwaStore';
import { alerts } from '@/platform/alerts';
import type { SharedValues } from '../../form/RequestFormSettings';

const EMPTY: SharedValues & { amount: string } = { amount: '', reason: '', kept: null, picked: [] };

/**
 * Sending the form doesn't file the request yet: that happens on the next screen, with a code that
 * the employee receives. Until then, the employee can come back and send the form again.
 */
export function useWageRequestForm() {
  // Always the signed-in user: nobody can request the wages of somebody else.
  const employeeId = useCurrentUser((user) => user?.id) ?? 0;
  const navigation = useAppNavigation();
  const { setEwaPayloadInfo, setVerifyEwaFromSubmission } = useEwaStore();
  const { control, getValues, setValue } = useForm({
    defaultValues: useFormDraft(WAGE_DRAFT, EMPTY),
  });
  useKeptForm({ name: WAGE_DRAFT, start: EMPTY, getValues });
  const amount = useWatch({ control, name: 'amount' });
  const { mutate, isPending } = useInitiateEWARequest(employeeId, {
    onSuccess: ({ message, data }) => {
      setEwaPayloadInfo({ requestId: data?.request_id });
      setVerifyEwaFromSubmission(true);
      if (message) alerts.alert(message);
      if (navigation.isFocused()) navigation.navigate('VerifyIdentityScreen');
    },
    onError: toastFailure,
  });
  useFormExit(isPending);

  async function submit() {
    const { reason } = getValues();
    await mutate({ amount, ...(reason && { reason }) });
  }

  const progress = isPending ? ('sending' as const) : ('open' as const);
  const setAmount = (typed: string) => setValue('amount', typed);
  return { control, progress, submit, amount, setAmount };
}
