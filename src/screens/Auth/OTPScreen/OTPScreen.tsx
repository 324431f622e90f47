/*
 * Signs in with the login and password from the route plus the code typed into `CodeForm`. A
 * rejected sign-in leads either to `ChangeNewPasswordScreen` or to a toast. The loading modal
 * follows the `fetching` flag of the store, not a state of this screen. `CodeForm` gets no
 * `onResend`, so no resend row appears.
 */
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { toastFailure } from '@/components/messages/toastFailure';
import { getBooleanConfig } from '@/core/config/remoteConfig';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getNextStep } from '@/data/session/signIn/getNextStep';
import { signIn } from '@/data/session/signInActions';
import { useTranslation } from '@/i18n/useTranslation';
import { readLogin, validateLoginInput } from '@/utils/loginIdentifiers';
import { CodeForm } from '../CodeForm/CodeForm';

/** Asks for the code of the second factor, after the password. */
export default function OTPScreen({ route }: ScreenProps<'OTPScreen'>) {
  const { login, password, company_name } = route.params;
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAuthNavigation();
  const fetching = useAppSelector(({ authUser }) => authUser.fetching);
  // Only chooses between the phone and the e-mail wording of the description. The login that is
  // sent comes from `readLogin`.
  const { isPhoneNumber } = validateLoginInput(login, getBooleanConfig('is_phone_login_enabled'));

  async function signInWithCode(otp_code: string) {
    const outcome = await dispatch(
      signIn({
        login: readLogin(login),
        password,
        slug: company_name,
        type: 'android',
        otp_code,
      }),
    );
    // After a success there is nothing left to do in this function, so it opens no screen itself.
    if (!signIn.rejected.match(outcome)) return;
    // The focus check keeps a late answer from opening a screen after the person has gone back. In
    // that case the error goes to `toastFailure`, even if the next step would be the password
    // change.
    if (navigation.isFocused() && getNextStep(outcome.error, login) === 'changePassword') {
      // The password that was just used becomes the old one on the next screen, which receives it
      // under this name.
      const old_password = password;
      navigation.navigate('ChangeNewPasswordScreen', { login, slug: company_name, old_password });
    }
    // `toastFailure` shows only errors that `sessionAlerts` hasn't shown. The typed code stays.
    else toastFailure(outcome.error);
  }

  return (
    <ScreenLayout topBarLabel={t('back')}>
      <CodeForm
        title={t('otp_code')}
        description={t(
          isPhoneNumber ? 'phone_message_has_otp_code' : 'an_email_message_has_otp_code',
        )}
        submitText={t('send')}
        onSubmit={signInWithCode}
      />
      {fetching && <LoadingModal />}
    </ScreenLayout>
  );
}
