/*
 * Takes a new password from `NewPasswordForm` and sends it in one of three ways, which `submit`
 * chooses from the route's parameters. A login with a code resets the password at once, a login
 * without a code requests one and moves on to `ResetPassOtpScreen`, and a token sets the password
 * for the company in `slug`. One lock covers whichever way runs. The two ways that finish here end
 * at the sign-in.
 */
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { toastFailure } from '@/components/messages/toastFailure';
import { getBooleanConfig } from '@/core/config/remoteConfig';
import { useInFlightLock } from '@/core/loading/useInFlightLock';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { getStorage } from '@/core/storage/getStorage';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { validateCompany } from '@/data/session/companyActions';
import { createNewPassword, resetPasswordWithOtp } from '@/data/session/passwordActions';
import { isPhoneLogin, nameLogin } from '@/data/session/signIn/lookup';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { AuthHeading } from '../AuthHeading';
import { NewPasswordForm } from '../NewPasswordForm';

/**
 * The names are those of the request, because the actions and the next route receive these values
 * unchanged.
 */
type Passwords = { password: string; password_confirmation: string };

/** Sets a new password with the token of a link, or with a code that is sent to the phone. */
export default function CreateNewPasswordScreen({ route }: ScreenProps<'CreateNewPasswordScreen'>) {
  const { token, otpCode, loginId, titile, ...params } = route.params ?? {};
  // The slug of the route wins over the stored one, so a link for another company keeps its own
  // company.
  const slug = params.slug ?? getStorage().slug ?? '';
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const dispatch = useAppDispatch();
  const company = useAppSelector(({ authUser }) => authUser.company);
  const navigation = useAuthNavigation();
  const { isInFlight, run } = useInFlightLock();

  // A request can end after the person has left this screen. The focus check keeps such a late
  // answer from pulling them to the sign-in.
  function openSignIn() {
    if (navigation.isFocused())
      navigation.navigate('SignInScreen', { company_name: slug, loginId });
  }

  // Code and passwords go out in one request. If it fails, `unwrap` throws to the `catch` in
  // `submit`, and the sign-in isn't opened.
  async function setWithCode(login: string, otp_code: string, passwords: Passwords) {
    const person = nameLogin(login, isPhoneLogin(login, true));
    await dispatch(resetPasswordWithOtp({ ...person, otp_code, ...passwords })).unwrap();
    openSignIn();
  }

  /** Passes the passwords on to the next screen, which sends them together with the code. */
  async function askForCode(phone_number: string, passwords: Passwords) {
    // The same action as in `setWithCode`, but with the number alone. The outcome is matched
    // instead of unwrapped, so that a failure gets its own title about sending rather than the
    // general one in `submit`.
    const outcome = await dispatch(resetPasswordWithOtp({ phone_number }));
    if (resetPasswordWithOtp.rejected.match(outcome)) {
      toastFailure(outcome.error, { title: t('communication.failed_to_send') });
    } else if (navigation.isFocused()) {
      navigation.navigate('ResetPassOtpScreen', { loginId: phone_number, slug, ...passwords });
    }
  }

  async function setWithToken(resetToken: string, employee: Passwords) {
    // The link may belong to a company that isn't stored on this device, possibly in another
    // region.
    if (slug !== company.slug) {
      // This has to finish before the token is used, and a failure here throws, so the token isn't
      // sent. With `acme` stored and `birch` in the link the company is validated first; with
      // `acme` in both the step is skipped.
      await dispatch(validateCompany({ company_name: slug, isSaidByCaller: true })).unwrap();
    }
    await dispatch(createNewPassword({ token: resetToken, slug, employee })).unwrap();
    openSignIn();
  }

  const submit = (passwords: Passwords) =>
    run(async () => {
      try {
        // The login is looked at before the token, so a route with both takes the login's way
        // while the flag is on and the token's way while it is off. A login with a code leads to
        // `setWithCode`, a login alone to `askForCode`. If no way fits, only the general message
        // appears.
        if (loginId && getBooleanConfig('is_phone_login_enabled')) {
          if (otpCode) await setWithCode(loginId, otpCode, passwords);
          else await askForCode(loginId, passwords);
        } else if (token && slug) await setWithToken(token, passwords);
        else toastFailure(t('label.something_went_wrong'));
      } catch (failure) {
        toastFailure(failure, { title: t('label.something_went_wrong') });
      }
    });

  return (
    <ScreenLayout topBarLabel={t('back')}>
      <NewPasswordForm submitText={t('change_password')} isBusy={isInFlight} onSubmit={submit}>
        <AuthHeading>{t('create_new_password')}</AuthHeading>
        {titile ? (
          <CustomText
            text={titile}
            style={[TextStyles(theme).textMedium14Warning, layoutSharedStyles.mt8]}
          />
        ) : null}
      </NewPasswordForm>
    </ScreenLayout>
  );
}
