import { takeUnsaid } from '@/core/http/ApiFailure';
import { api } from '@/core/http/api';
import { setDefaultHeader } from '@/core/http/applyApiSessionDefaults';
import { getAppVersionHeader } from '@/core/http/handleApi';
import type { AppDispatch } from '@/core/store/AppState';
import { createAppThunk } from '@/core/store/createAppThunk';
import { getAppLocale, t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { getErrorMessage } from '@/utils/errorMessages';
import { describeDevice } from '../device/describeDevice';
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

export async function postSession(request: { url: string; slug: string; data: unknown }) {
  const { url, slug, data } = request;
  setDefaultHeader('locale', getAppLocale());
  setDefaultHeader('X-App-Version', getAppVersionHeader());
  const answer = await api.request<SignInAnswer>({
    url,
    method: 'POST',
    data,
    params: { slug, employee_device: await describeDevice() },
  });
  return answer.data;
}

/**
 * Starts the session after a successful sign-in. When that fails although the password was correct,
 * an alert says why.
 */
export async function enter(answer: SignInAnswer, slug: string, dispatch: AppDispatch) {
  const { message } = answer;
  const data = answer.data ?? {};
  if (data.suspended_token) {
    alerts.alert(t('suspended'), message);
    return answer;
  }
  // Without a token, no employee can be loaded yet: a code or a new password is required first.
  if (data.access_token) {
    const outcome = await dispatch(getUser({ token: data.access_token, slug }));
    if (getUser.rejected.match(outcome) && takeUnsaid(outcome.error)) {
      alerts.alert('', getErrorMessage(outcome.error) || t('something_went_wrong'));
    }
  } else if (!data.two_factor_required && !data.password_reset_token) {
    alerts.alert('', message || t('something_went_wrong'));
  }
  return answer;
}

export const signIn = createAppThunk('authUser/signIn', async (body: SignInBody, { dispatch }) =>
  enter(await postSession({ url: '/sessions', slug: body.slug, data: body }), body.slug, dispatch),
);

/** Signs in with the token that a company's single sign-on page has returned. */
export const ssoSignIn = createAppThunk(
  'authUser/ssoSignIn',
  async ({ slug, access_token }: { slug: string; access_token: string }, { dispatch }) => {
    const answer = await postSession({ url: '/sessions/sso_login', slug, data: { access_token } });
    return enter(answer, slug, dispatch);
  },
);
