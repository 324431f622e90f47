/*
 * Takes the code for a password reset and follows one of two paths. Without a password in the
 * route parameters, the code is carried on to the screen where one is chosen; with both password
 * fields present, the reset is sent from here and leads back to sign-in.
 */
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { resetPasswordWithOtp } from '@/data/session/passwordActions';
import { isPhoneLogin, nameLogin } from '@/data/session/signIn/lookup';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { CodeForm } from '../CodeForm/CodeForm';
import { SentTo } from '../CodeForm/SentTo';

/**
 * Asks for the code that is needed for a new password. The password may have been chosen before.
 */
export default function ResetPassOtpScreen({ route }: ScreenProps<'ResetPassOtpScreen'>) {
  const { loginId, slug, password, password_confirmation } = route.params;
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAuthNavigation();
  // Spread into both requests: the resend sends it alone, the reset adds the code and the
  // passwords.
  const person = nameLogin(loginId, isPhoneLogin(loginId, true));

  async function submit(otp_code: string) {
    if (!password || !password_confirmation) {
      navigation.navigate('CreateNewPasswordScreen', { otpCode: otp_code, slug, loginId });
      return;
    }
    // `unwrap` throws when the action was rejected, so the lines below run only after a successful
    // reset.
    await dispatch(
      resetPasswordWithOtp({ ...person, otp_code, password, password_confirmation }),
    ).unwrap();
    // If the person left this screen during the request, neither a toast nor a jump to sign-in
    // interrupts them.
    if (!navigation.isFocused()) return;
    Toast.success({ description: t('be.employee.password_reset') });
    // Closes this screen: the code is used up.
    navigation.popTo('SignInScreen', { company_name: slug, loginId });
  }

  return (
    <ScreenLayout topBarLabel={t('back')}>
      <CodeForm
        title={t('label.enter_verification_code')}
        description={<SentTo loginId={loginId} />}
        submitText={t('label.continue')}
        onSubmit={submit}
        onResend={() => dispatch(resetPasswordWithOtp(person)).unwrap()}
        resendFailure={t('communication.failed_to_send')}
      />
    </ScreenLayout>
  );
}
