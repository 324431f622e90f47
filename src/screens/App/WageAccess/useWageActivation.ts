import { sayFailure } from '@/core/http/sayFailure';
import { jLogger } from '@/core/logging/jLogger';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useFormExit } from '@/core/navigation/useFormExit';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useActivateEWA, useSendOTP } from '@/data/wageAccess/ewaApi';
import { useEwaStore } from '@/data/wageAccess/useEwaStore';

/** Activates wage access, or first has a code sent if the company requires one. */
export function useWageActivation(documentNumber = '') {
  const navigation = useAppNavigation();
  const needsCode = useCurrentUser((user) => user?.organization?.ewa_config?.absher_enabled);
  const { setVerifyEwaFromAbsher } = useEwaStore();
  // An alert is closed before the next try; a toast might still be shown above the next screen.
  const onError = (failure: Error) => {
    jLogger.debugError(failure, 'verify error');
    sayFailure(failure);
  };
  const sending = useSendOTP({
    onSuccess: () => {
      setVerifyEwaFromAbsher(true);
      if (navigation.isFocused()) navigation.navigate('VerifyIdentityScreen');
    },
    onError,
  });
  const activation = useActivateEWA({
    onSuccess: () => leave(() => navigation.navigate('HomeScreen')),
    onError,
  });
  // Also true during the activation, because both writes have the same name.
  const { isBusy } = sending;
  const leave = useFormExit(isBusy);
  return {
    activate: () =>
      void (needsCode ? sending.mutate({ iqama_id: documentNumber }) : activation.mutate()),
    isBusy,
  };
}
