import { answerRefusal, type SessionHandlers } from '@/core/http/answerRefusal';
import { setFailureHandler } from '@/core/http/api';
import { giveUpPushToken } from '@/core/push/giveUpPushToken';
import { unRegistrationNotification } from '@/core/push/pushRegistration';
import { keepOpenDrafts } from '@/core/session/drafts';
import { getStorage } from '@/core/storage/getStorage';
import type { AppDispatch, AppState } from '@/core/store/AppState';
import { t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { shareWhileRunning } from '@/utils/shareWhileRunning';
import { setNotAuthorized, setPasswordExpired } from './authorisationActions';
import { isLoggingOut, logOut } from './logOut';

type SessionStore = { getState: () => AppState; dispatch: AppDispatch };

/**
 * Several requests may notice at the same time that the session has expired. Only the first of them
 * ends it.
 */
export const runSessionExpiryCleanupOnce = shareWhileRunning((task: () => Promise<void>) => task());

/** Lets the HTTP client end an expired session, and show alerts for refused requests. */
export function setUpInterceptor({ getState, dispatch }: SessionStore): void {
  const endSession = async () => {
    await unRegistrationNotification(getState().authUser.employee).catch(() => undefined);
    // Without a session, the service can't be asked to delete the device's registration.
    giveUpPushToken();
    const hasKept = keepOpenDrafts();
    await dispatch(logOut({ deleteSession: false }));
    alerts.alert('', t(hasKept ? 'label.session_ended_input_kept' : 'label.session_ended'));
  };
  const handlers: SessionHandlers = {
    handleSessionExpired: async (token) => {
      const { accessToken } = getStorage();
      // A late refusal of an earlier session must not end the current one.
      if (token !== accessToken || isLoggingOut()) return;
      // Nobody is signed in, so there is no session to end, and a half-finished sign-in continues.
      if (!accessToken && !getState().authUser.isLoggedIn) return;
      await runSessionExpiryCleanupOnce(endSession);
    },
    sayNotAuthorized: (text) => dispatch(setNotAuthorized(text)),
    sayPasswordExpired: (text) => dispatch(setPasswordExpired(text)),
  };
  setFailureHandler((failure, token) => answerRefusal(failure, token, handlers));
}
