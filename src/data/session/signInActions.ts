import { useCompanyStore } from '@/core/company/useCompanyStore';
import { useDeviceBindingStore } from '@/core/device/useDeviceBindingStore';
import { GivenUp, takeUnsaid } from '@/core/http/ApiFailure';
import { api } from '@/core/http/api';
import { applyApiSessionDefaults, setDefaultHeader } from '@/core/http/applyApiSessionDefaults';
import { getAppVersionHeader } from '@/core/http/handleApi';
import { queryClient } from '@/core/query/queryClient';
import { getStorage } from '@/core/storage/getStorage';
import type { AppDispatch } from '@/core/store/AppState';
import { createAppThunk } from '@/core/store/createAppThunk';
import { getAppLocale, t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { getErrorMessage } from '@/utils/errorMessages';
import { describeDevice } from '../device/describeDevice';
import { runAttempt } from './attempts';
import { getUser } from './getUser';
import type { SignInAnswer } from './sessionAnswers';

export type SignInBody = {
  login: string;
  password: string;
  slug: string;
  type: 'android';
  captcha_token?: string;
  otp_code?: string;
};

type SignInRequest = { url: string; slug: string; data: unknown };
/** The attempt to which a sign-in belongs, see `runAttempt`. */
export type Attempt = { dispatch: AppDispatch; signal: AbortSignal };

async function postSession({ url, slug, data }: SignInRequest, signal: AbortSignal) {
  setDefaultHeader('locale', getAppLocale());
  setDefaultHeader('X-App-Version', getAppVersionHeader());
  const answer = await api.request<SignInAnswer>({
    url,
    method: 'POST',
    data,
    params: { slug, employee_device: await describeDevice() },
    signal,
  });
  return answer.data;
}

/** Returns a function that restores the session, or its absence, as it is on the device now. */
function rememberSession(): () => void {
  const storage = getStorage();
  const { accessToken, slug } = storage;
  return () => {
    // The person has been signed out meanwhile.
    if (!storage.accessToken) return;
    useCompanyStore.getState().setSlug(slug);
    applyApiSessionDefaults(slug);
    if (accessToken) storage.setTokens(accessToken);
    else {
      storage.clearTokens();
      // The currencies of the company were requested along with the employee.
      queryClient.removeQueries();
    }
  };
}

/** Starts a session on the device. Nothing is left of it if it is given up or has no employee. */
async function startSession(token: string, slug: string, { dispatch, signal }: Attempt) {
  const undo = rememberSession();
  const loading = dispatch(getUser({ token, slug }));
  const giveUp = () => loading.abort();
  signal.addEventListener('abort', giveUp);
  const outcome = await loading;
  signal.removeEventListener('abort', giveUp);
  // Whoever has to link a blocked device does so with this session.
  if (getUser.rejected.match(outcome) && !useDeviceBindingStore.getState().requestBlocked) undo();
  if (signal.aborted) throw new GivenUp();
  if (getUser.rejected.match(outcome) && takeUnsaid(outcome.error)) {
    alerts.alert('', getErrorMessage(outcome.error) || t('something_went_wrong'));
  }
}

/**
 * Signs in and starts the session. When that fails although the password was correct, an alert says
 * why.
 */
export async function enter(request: SignInRequest, attempt: Attempt): Promise<SignInAnswer> {
  const answer = await postSession(request, attempt.signal);
  const { message } = answer;
  const data = answer.data ?? {};
  if (data.suspended_token) {
    alerts.alert(t('suspended'), message);
    return answer;
  }
  // Without a token, no employee can be loaded yet: a code or a new password is required first.
  if (data.access_token) await startSession(data.access_token, request.slug, attempt);
  else if (!data.two_factor_required && !data.password_reset_token) {
    alerts.alert('', message || t('something_went_wrong'));
  }
  return answer;
}

export const signIn = createAppThunk('authUser/signIn', (data: SignInBody, { dispatch }) =>
  runAttempt((signal) => enter({ url: '/sessions', slug: data.slug, data }, { dispatch, signal })),
);

/** Signs in with the token that a company's single sign-on page has returned. */
export const ssoSignIn = createAppThunk(
  'authUser/ssoSignIn',
  ({ slug, access_token }: { slug: string; access_token: string }, { dispatch }) =>
    runAttempt((signal) =>
      enter({ url: '/sessions/sso_login', slug, data: { access_token } }, { dispatch, signal }),
    ),
);
