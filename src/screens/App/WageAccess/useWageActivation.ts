import { sayFailure } from '@/core/http/sayFailure';
import { jLogger } from '@/core/logging/jLogger';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useActivateEWA, useSendOTP } from '@/data/wageAccess/ewaApi';
import { useEwaStore } from '@/data/wageAccess/useEwaStore';

/** Opens wage access at once, or has a code sent first where the company wants to be sure who asks. */
export function useWageActivation(documentNumber = '') {
  const navigation = useAppNavigation();
  const needsCode = useCurrentUser((user) => user?.organization?.ewa_config?.absher_enabled);
  const { setVerifyEwaFromAbsher } = useEwaStore();
  // Only from this screen: the person may have left it meanwhile.
  const goOn = (screen: 'VerifyIdentityScreen' | 'HomeScreen') => {
    if (navigation.isFocused()) navigation.navigate(screen);
  };
  // An alert is gone before the next try; a toast would stand above the screen that it leads to.
  const onError = (failure: Error) => {
    jLogger.debugError(failure, 'verify error');
    sayFailure(failure);
  };
  const sending = useSendOTP({
    onSuccess: () => {
      setVerifyEwaFromAbsher(true);
      goOn('VerifyIdentityScreen');
    },
    onError,
  });
  const activation = useActivateEWA({
    onSuccess: () => goOn('HomeScreen'),
    onError,
  });
  return {
    activate: () =>
      void (needsCode ? sending.mutate({ iqama_id: documentNumber }) : activation.mutate()),
    isBusy: sending.isBusy,
  };
}
