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

/** Several requests find out together that the session is over; the first of them ends it. */
export const runSessionExpiryCleanupOnce = shareWhileRunning((task: () => Promise<void>) => task());

/** Gives the HTTP client the means to end the session and to say what the service refused. */
export function setUpInterceptor({ getState, dispatch }: SessionStore): void {
  const endSession = async () => {
    await unRegistrationNotification(getState().authUser.employee).catch(() => undefined);
    // The service takes no more word of this person.
    giveUpPushToken();
    const hasKept = keepOpenDrafts();
    await dispatch(logOut({ deleteSession: false }));
    alerts.alert('', t(hasKept ? 'label.session_ended_input_kept' : 'label.session_ended'));
  };
  const handlers: SessionHandlers = {
    handleSessionExpired: async (token) => {
      const { accessToken } = getStorage();
      // A late refusal of an earlier session says nothing about the one that runs now.
      if (token !== accessToken || isLoggingOut()) return;
      // Nobody is signed in: there is nothing to end, and a half-finished sign-in goes on.
      if (!accessToken && !getState().authUser.isLoggedIn) return;
      await runSessionExpiryCleanupOnce(endSession);
    },
    sayNotAuthorized: (text) => dispatch(setNotAuthorized(text)),
    sayPasswordExpired: (text) => dispatch(setPasswordExpired(text)),
  };
  setFailureHandler((failure, token) => answerRefusal(failure, token, handlers));
}
