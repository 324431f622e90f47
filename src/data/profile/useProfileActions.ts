/*
 * Joins the session, biometric, redesign and sign-out hooks into one object for the profile page,
 * and adds two functions that open the support chat and the ideas page. Both report trouble
 * through `sayFailure`, the callback that the biometric switch receives as well.
 */
import { BuildConfig } from '@/core/config/BuildConfig';
import { jLogger } from '@/core/logging/jLogger';
import { useRedesignStore } from '@/core/storage/useRedesignStore';
import { links } from '@/platform/links';
import { useBiometricSwitch } from '../session/useBiometricSwitch';
import { useCurrentUser } from '../session/useCurrentUser';
import { useSigningOut } from '../session/useSigningOut';
import { zendeskChatInit } from '../support/zendeskChatInit';

/** The actions of the profile page besides opening records, and which of them are available. */
export function useProfileActions(sayFailure: () => void) {
  const signedIn = useCurrentUser();
  const biometric = useBiometricSwitch(sayFailure);
  const { isRedesignEnabled, setIsRedesignEnabled } = useRedesignStore();
  const { isSigningOut, askToSignOut } = useSigningOut();

  async function openSupportChat() {
    try {
      // Awaited inside the `try`, so that a rejected start of the chat is logged and reported here
      // instead of reaching the caller.
      await zendeskChatInit(signedIn);
    } catch (failure) {
      jLogger.error(failure, 'Error while opening support chat');
      sayFailure();
    }
  }

  async function openIdeas() {
    // Here a falsy result tells of the failure, not an exception.
    if (!(await links.open(BuildConfig.FEATURE_REQUESTS_URL))) sayFailure();
  }

  return {
    biometric,
    redesign: {
      isOffered: BuildConfig.ENV === 'beta',
      isEnabled: isRedesignEnabled,
      toggle: () => setIsRedesignEnabled(!isRedesignEnabled),
    },
    isChatSupportEnabled: signedIn?.chat_support_config?.is_enabled === true,
    openSupportChat,
    openIdeas,
    isSigningOut,
    askToSignOut,
  };
}
