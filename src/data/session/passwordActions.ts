import { ApiFailure } from '@/core/http/ApiFailure';
import { api } from '@/core/http/api';
import { handleApi } from '@/core/http/handleApi';
import { getStorage } from '@/core/storage/getStorage';
import { createAppThunk } from '@/core/store/createAppThunk';
import { t } from '@/i18n/i18n';

type NewPassword = { password: string; password_confirmation: string };
type PasswordAnswer = { success?: boolean; message?: string };

/**
 * Without a response, the new password may have been set all the same. A second attempt would then
 * only report that the old password or the code is wrong, so the message says that the new one may
 * already be valid.
 */
async function setPassword(answer: Promise<PasswordAnswer>): Promise<PasswordAnswer> {
  try {
    return await answer;
  } catch (failure) {
    if (failure instanceof ApiFailure && failure.isUnanswered) {
      failure.message = t('label.password_may_be_set');
    }
    // A response that neither confirms nor explains says nothing about the code.
    if (failure instanceof ApiFailure && failure.status === 200) {
      failure.message ||= t('label.something_went_wrong');
    }
    throw failure;
  }
}

export const changePassword = createAppThunk(
  'authUser/changePassword',
  (employee: NewPassword & { current_password: string }) => {
    api.defaults.params = { slug: getStorage().slug };
    const answer = api.request<PasswordAnswer>({
      url: '/passwords/change',
      method: 'POST',
      data: { employee },
    });
    return setPassword(answer.then(({ data }) => data));
  },
);

/** Requests the e-mail with a link to set a new password. */
export const forgetPassword = createAppThunk(
  'forgetPassword/resetPassword',
  (params: { email: string; slug: string }) =>
    handleApi<PasswordAnswer>({ url: 'passwords', method: 'POST', params }),
);

export const createNewPassword = createAppThunk(
  'forgetPassword/createNewPassword',
  ({ token, slug, employee }: { token: string; slug: string; employee: NewPassword }) =>
    setPassword(
      handleApi({
        url: `passwords/${encodeURIComponent(token)}`,
        method: 'PUT',
        data: { employee },
        // The link names the company, which may differ from the one that this device knows.
        params: { slug },
        customHeaders: { slug },
      }),
    ),
);

/** For a sign-in that is refused until the password has been changed. */
export const changeNewPassword = createAppThunk(
  'forgetPassword/changeNewPassword',
  (params: NewPassword & { login: string; old_password: string; slug: string }) =>
    setPassword(
      handleApi({
        url: 'passwords/change_password',
        method: 'POST',
        params,
        customHeaders: { slug: params.slug },
      }),
    ),
);

/** Without a code the service sends one; with code and password it sets the password. */
export const resetPasswordWithOtp = createAppThunk(
  'authUser/resetPasswordWithOtp',
  (params: Partial<NewPassword> & { email?: string; phone_number?: string; otp_code?: string }) => {
    const answer = handleApi<PasswordAnswer>({
      url: '/passwords/reset_password_with_otp',
      method: 'POST',
      params,
      needsSuccess: Boolean(params.password),
    });
    return params.password ? setPassword(answer) : answer;
  },
);
