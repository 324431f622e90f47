/*
 * Asks for confirmation before `signOut` is dispatched, and reports through `isSigningOut` that it
 * is still running. Cancelling leaves the session and the flag as they are.
 */
import { useState } from 'react';
import { jLogger } from '@/core/logging/jLogger';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import { signOut } from './signOut';

export function useSigningOut() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [isSigningOut, setIsSigningOut] = useState(false);

  async function leave() {
    setIsSigningOut(true);
    // The failure is caught here, so the next line resets the flag after a failed sign-out too.
    await dispatch(signOut()).catch((failure) => jLogger.error(failure, 'Error during logout'));
    setIsSigningOut(false);
  }

  const askToSignOut = () =>
    alerts.alert(t('logout'), t('are_you_sure'), [
      { text: t('cancel'), style: 'cancel' },
      { text: t('ok'), style: 'destructive', onPress: () => void leave() },
    ]);

  return { isSigningOut, askToSignOut };
}
