/*
 * Holds the amount and reason of a wage request, sends them, and passes the new request's id on to
 * the identity check. The amount is plain state, and the other values sit in react-hook-form under
 * the names the shared fields use.
 */
import { usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useInitiateEWARequest } from '@/data/wageAccess/ewaApi';
import { verifyNext } from '@/data/wageAccess/useEwaStore';
import { alerts } from '@/platform/alerts';
import { toastFailure } from '../../toastFailure';
import type { RequestFormProps, SharedValues } from '../RequestFormSettings';
import { useRequesterId } from '../useRequestForm';

/**
 * The life of this form ends elsewhere: what it sends becomes a request with the code that is asked
 * for next. Whoever comes back without one may send it again.
 */
export function useWageRequestForm({ params }: Pick<RequestFormProps, 'params'>) {
  const navigation = useAppNavigation();
  const [amount, setAmount] = useState('');
  const { control, getValues } = useForm<SharedValues>({
    defaultValues: { reason: '', kept: null, picked: [] },
  });
  const { mutateAsync, isPending } = useInitiateEWARequest(useRequesterId(params));
  // The screen can't be removed while the request is under way; the empty callback swallows the
  // attempt.
  usePreventRemove(isPending, () => {});

  async function submit() {
    if (isPending) return;
    const { reason } = getValues();
    try {
      // An empty reason is left out of the body altogether.
      const { message, data } = await mutateAsync({ amount, ...(reason && { reason }) });
      // Stored before the navigation, so that the next screen finds the id when it opens.
      verifyNext({
        verifyEwaFromSubmission: true,
        ewaPayloadInfo: { requestId: data?.request_id },
      });
      if (message) alerts.alert(message);
      // If another screen has come to the front meanwhile, the user is not pulled away from it.
      if (navigation.isFocused()) navigation.navigate('VerifyIdentityScreen');
    } catch (failure) {
      toastFailure(failure);
    }
  }

  const progress = isPending ? ('sending' as const) : ('open' as const);
  return { control, progress, submit, amount, setAmount };
}
