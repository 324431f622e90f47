import { useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import { getBooleanConfig } from '@/core/config/remoteConfig';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { forgetPassword, resetPasswordWithOtp } from '@/data/session/passwordActions';
import { Field } from '@/design-system/Field/Field';
import { Input } from '@/design-system/Input/Input';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { validateLoginInput } from '@/utils/loginIdentifiers';
import { AuthToast } from '../AuthToast';
import { BackAndNext } from '../BackAndNext';
import { KeyboardDismisser } from '../KeyboardDismisser';
import { LoginLayout } from '../LoginLayout';
import { useInFlightLock } from '../useInFlightLock';

/** Asks who forgot the password; an e-mail address gets instructions, a phone gets a code. */
export default function ForgetPasswordScreen({ route }: ScreenProps<'ForgetPasswordScreen'>) {
  const { company_name } = route.params;
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAuthNavigation();
  const { isInFlight, run } = useInFlightLock();
  const [loginId, setLoginId] = useState('');
  const [error, setError] = useState<string>();
  const isPhoneLoginEnabled = getBooleanConfig('is_phone_login_enabled');

  async function sendCode(phone_number: string) {
    try {
      await dispatch(resetPasswordWithOtp({ phone_number })).unwrap();
      if (!navigation.isFocused()) return;
      navigation.navigate('ResetPassOtpScreen', { loginId: phone_number, slug: company_name });
    } catch (failure) {
      toastFailure(failure, { title: t('communication.failed_to_send') });
    }
  }

  async function sendInstructions(email: string) {
    const outcome = await dispatch(forgetPassword({ email, slug: company_name }));
    // The session says what came of it.
    if (!forgetPassword.fulfilled.match(outcome) || !navigation.isFocused()) return;
    navigation.navigate('EmailSentScreen', { email_address: email, company_name });
  }

  function submit() {
    const result = validateLoginInput(loginId, isPhoneLoginEnabled);
    setError(result.errorMessage);
    const { formattedLoginId, isPhoneNumber } = result;
    if (!formattedLoginId) return;
    run(() => (isPhoneNumber ? sendCode(formattedLoginId) : sendInstructions(loginId)));
  }

  return (
    <LoginLayout label={t('label.log_in')} hideBackButton hideHelpButton>
      <KeyboardDismisser style={layoutSharedStyles.pt24}>
        <Typography variant="headlineSmall">{t('forgot_password')}</Typography>
        <Typography appearance="secondary" style={layoutSharedStyles.mt8}>
          {t(
            isPhoneLoginEnabled
              ? 'forgot_pass_desc'
              : 'we_will_send_instructions_to_change_password_on_your_registered_email_address',
          )}
        </Typography>
        <Field
          label={t(isPhoneLoginEnabled ? 'email_or_phone' : 'email_address')}
          errors={error}
          style={layoutSharedStyles.mt24}
        >
          <Input
            value={loginId}
            appearance={error ? 'danger' : 'default'}
            placeholder={t(
              isPhoneLoginEnabled ? 'email_or_phone_placeholder' : 'your_email_company_com',
            )}
            autoFocus
            keyboardType={isPhoneLoginEnabled ? 'default' : 'email-address'}
            autoComplete="username"
            autoCapitalize="none"
            autoCorrect={false}
            enterKeyHint="send"
            onChangeText={(text) => {
              setLoginId(text);
              setError(undefined);
            }}
            onSubmitEditing={submit}
          />
        </Field>
        <BackAndNext text={t('send_code')} isBusy={isInFlight} onPress={submit} />
      </KeyboardDismisser>
      <AuthToast />
    </LoginLayout>
  );
}
