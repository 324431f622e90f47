/*
 * Offers Microsoft, Google and single sign-on next to the password. What is available depends on
 * the company in the store and on the device, while `slug` goes into the Microsoft and Google
 * requests.
 */
import { getIsHuawei } from '@/core/device/getIsHuawei';
import { jLogger } from '@/core/logging/jLogger';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { signInWithGoogle, signInWithMicrosoft } from '../identityActions';
import { openSingleSignOn } from './openSingleSignOn';

/** The ways to sign in without a password, as far as the company and the device support them. */
export function useOtherWays(slug: string, sayNotStarted: () => void) {
  const dispatch = useAppDispatch();
  const { company, fetching } = useAppSelector(({ authUser }) => authUser);

  // Catches everything itself, because the returned action discards the promise. A browser that
  // didn't open arrives here too, since `openSingleSignOn` throws in that case.
  async function startSingleSignOn() {
    try {
      await openSingleSignOn();
    } catch (failure) {
      jLogger.error(failure, 'Single sign-on did not start');
      sayNotStarted();
    }
  }

  return {
    hasAccounts: !company.only_sso_login,
    hasGoogle: !getIsHuawei(),
    hasSingleSignOn: !!company.is_saml_account_enabled,
    isBusy: fetching,
    // `sessionAlerts` shows their failures.
    openMicrosoft: () => void dispatch(signInWithMicrosoft({ slug })),
    openGoogle: () => void dispatch(signInWithGoogle({ slug })),
    startSingleSignOn: () => void startSingleSignOn(),
  };
}
