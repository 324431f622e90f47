/*
 * Decides which finished session actions get an alert, and shows it. The middleware lets each
 * action through first, then asks `getSessionAlert` for a text and stays silent when there is
 * none. The checks run in order: fixed outcomes first, then failures that a screen handles itself,
 * and last the rejected thunks listed in `isSaid`.
 */
import { isRejected, type Middleware } from '@reduxjs/toolkit';
import { ApiFailure, takeUnsaid } from '@/core/http/ApiFailure';
import { t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { getRejectedThunkMessage } from '@/utils/errorMessages';
import { setNotAuthorized, setPasswordExpired } from './authorisationActions';
import { getCompanyRefusal, validateCompany } from './companyActions';
import { signInWithGoogle, signInWithMicrosoft } from './identityActions';
import { changeNewPassword, createNewPassword, forgetPassword } from './passwordActions';
import { changeLanguageAPI } from './profileActions';
import { signIn, ssoSignIn } from './signInActions';

/**
 * A rejected thunk that isn't in this list gets no alert here, so its caller has to show the
 * failure, as `useForgottenPassword` does for `resetPasswordWithOtp`.
 */
const isSaid = isRejected(
  signIn,
  ssoSignIn,
  signInWithMicrosoft,
  signInWithGoogle,
  validateCompany,
  forgetPassword,
  createNewPassword,
  changeNewPassword,
  changeLanguageAPI,
);

/**
 * The sign-in screen handles these failures itself: it asks for a new password (403) or shows the
 * challenge.
 */
const isLeftToSignInScreen = (failure: Error) =>
  failure instanceof ApiFailure &&
  (failure.status === 403 || !!failure.fields.policies?.is_google_captcha_enabled);

/** The text of the alert after an action of the session; undefined when no alert is needed. */
export function getSessionAlert(action: unknown): string | undefined {
  const somethingWentWrong = t('something_went_wrong');
  if (forgetPassword.fulfilled.match(action)) return action.payload.message;
  if (createNewPassword.fulfilled.match(action)) return t('Password_changed_successfully');
  if (setNotAuthorized.fulfilled.match(action)) {
    return action.payload || t('you_are_not_authorized_to_perform_this_action');
  }
  if (setPasswordExpired.fulfilled.match(action)) return action.payload || somethingWentWrong;
  if (signIn.rejected.match(action) && isLeftToSignInScreen(action.error)) return undefined;
  // Has to come before `takeUnsaid`: the middleware runs inside the caller's dispatch, and
  // `useCompanySpaceForm` calls `takeUnsaid` on the same failure afterwards to show it in its
  // form.
  if (validateCompany.rejected.match(action) && action.meta.arg.isSaidByCaller) return undefined;
  if (!isSaid(action) || !takeUnsaid(action.error)) return undefined;
  if (validateCompany.rejected.match(action)) return getCompanyRefusal(action);
  return getRejectedThunkMessage(action, somethingWentWrong);
}

export const sessionAlerts: Middleware = () => (next) => (action) => {
  const result = next(action);
  const text = getSessionAlert(action);
  if (text) alerts.alert('', text);
  return result;
};
