/*
 * Requests a password reset for what the person typed. `submit` takes the in-flight lock, the form
 * checks its rules, and `validateLoginInput` then decides between the code for a phone number and
 * the instructions for an e-mail address. The two paths report failures differently: the first
 * through `sayFailure`, the second through the session's alerts. Both move on only while this
 * screen still has the focus.
 */
import { useForm } from 'react-hook-form';
import { getBooleanConfig } from '@/core/config/remoteConfig';
import { useInFlightLock } from '@/core/loading/useInFlightLock';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useTranslation } from '@/i18n/useTranslation';
import { validateLoginInput } from '@/utils/loginIdentifiers';
import { forgetPassword, resetPasswordWithOtp } from '../passwordActions';
import type { SayFailure } from './SayFailure';

/**
 * Looser than the validation before sending: it only distinguishes a mistyped e-mail address from a
 * phone number.
 */
const LIKE_AN_ADDRESS = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

/** Sends instructions to an e-mail address, or a code to a phone number. */
export function useForgottenPassword(company_name: string, sayFailure: SayFailure) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAuthNavigation();
  const { isInFlight, run } = useInFlightLock();
  const { control, handleSubmit } = useForm({ defaultValues: { loginId: '' }, mode: 'onTouched' });
  const isPhoneLoginEnabled = getBooleanConfig('is_phone_login_enabled');

  async function sendOtp(phone_number: string) {
    try {
      // `unwrap` turns a rejected thunk into an exception, which is what brings a refusal to the
      // `catch` below.
      await dispatch(resetPasswordWithOtp({ phone_number })).unwrap();
      if (!navigation.isFocused()) return;
      navigation.navigate('ResetPassOtpScreen', { loginId: phone_number, slug: company_name });
    } catch (failure) {
      sayFailure(failure, { title: t('communication.failed_to_send') });
    }
  }

  async function sendInstructions(email: string) {
    // Without `unwrap`, a rejected thunk resolves normally, so the outcome has to be matched
    // before moving on.
    const outcome = await dispatch(forgetPassword({ email, slug: company_name }));
    // `sessionAlerts` shows the result.
    if (!forgetPassword.fulfilled.match(outcome) || !navigation.isFocused()) return;
    navigation.navigate('EmailSentScreen', { email_address: email, company_name });
  }

  const send = handleSubmit(async ({ loginId }) => {
    const result = validateLoginInput(loginId, isPhoneLoginEnabled);
    const { formattedLoginId, isPhoneNumber } = result;
    // Nothing is sent without a formatted login. The form's rules can pass a text that this
    // stricter check refuses, above all when phone login is enabled and the field is merely
    // required. A pattern for addresses would block phone numbers there.
    if (!formattedLoginId) sayFailure(result.errorMessage);
    else if (isPhoneNumber) await sendOtp(formattedLoginId);
    else await sendInstructions(formattedLoginId);
  });

  return {
    control,
    isPhoneLoginEnabled,
    isBusy: isInFlight,
    submit: () => run(send),
    description: t(
      isPhoneLoginEnabled
        ? 'forgot_pass_desc'
        : 'we_will_send_instructions_to_change_password_on_your_registered_email_address',
    ),
    label: t(isPhoneLoginEnabled ? 'email_or_phone' : 'email_address'),
    placeholder: t(isPhoneLoginEnabled ? 'email_or_phone_placeholder' : 'your_email_company_com'),
    rules: isPhoneLoginEnabled
      ? { required: t('email_or_phone_required') }
      : {
          required: t('email_address_feild_is_required'),
          pattern: { value: LIKE_AN_ADDRESS, message: t('invalid_email') },
        },
  };
}
