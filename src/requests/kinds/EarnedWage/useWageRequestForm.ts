import { usePreventRemove } from '@react-navigation/native';
import { useForm, useWatch } from 'react-hook-form';
import { toastFailure } from '@/components/messages/toastFailure';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useFormDraft, useKeptForm } from '@/core/navigation/useFormDraft';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useInitiateEWARequest } from '@/data/wageAccess/ewaApi';
import { useEwaStore } from '@/data/wageAccess/useEwaStore';
import { alerts } from '@/platform/alerts';
import type { SharedValues } from '../../form/RequestFormSettings';

const NAME = 'earned wage';
const EMPTY: SharedValues & { amount: string } = { amount: '', reason: '', kept: null, picked: [] };

/**
 * The life of this form ends elsewhere: what it sends becomes a request with the code that is asked
 * for next. Whoever comes back without one may send it again.
 */
export function useWageRequestForm() {
  // The allowance is one's own, and so is the code: nobody draws the wages of others.
  const employeeId = useCurrentUser((user) => user?.id) ?? 0;
  const navigation = useAppNavigation();
  const { setEwaPayloadInfo, setVerifyEwaFromSubmission } = useEwaStore();
  const { control, getValues, setValue } = useForm({ defaultValues: useFormDraft(NAME, EMPTY) });
  useKeptForm({ name: NAME, start: EMPTY, getValues });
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
  usePreventRemove(isPending, () => {});

  async function submit() {
    const { reason } = getValues();
    await mutate({ amount, ...(reason && { reason }) });
  }

  const progress = isPending ? ('sending' as const) : ('open' as const);
  const setAmount = (typed: string) => setValue('amount', typed);
  return { control, progress, submit, amount, setAmount };
}
