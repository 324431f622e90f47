import { toastFailure } from '@/components/messages/toastFailure';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getUser } from '@/data/session/getUser';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useActivateEWA, useSendOTP } from '@/data/wageAccess/ewaApi';
import { verifyNext } from '@/data/wageAccess/useEwaStore';

/** Opens wage access at once, or has a code sent first where the company wants to be sure who asks. */
export function useWageActivation(documentNumber = '') {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const needsCode = useCurrentUser((user) => user?.organization?.ewa_config?.absher_enabled);
  const sending = useSendOTP();
  const activation = useActivateEWA();

  async function activate() {
    try {
      if (needsCode) {
        await sending.mutateAsync({ iqama_id: documentNumber });
        verifyNext({ verifyEwaFromAbsher: true });
      } else {
        await activation.mutateAsync();
        void dispatch(getUser());
      }
    } catch (failure) {
      return toastFailure(failure);
    }
    // Who has left meanwhile stays where they are.
    if (navigation.isFocused())
      navigation.navigate(needsCode ? 'VerifyIdentityScreen' : 'HomeScreen');
  }

  return { activate, isBusy: sending.isPending || activation.isPending };
}
