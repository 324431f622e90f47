/*
 * Checks a code that was sent to the person signing in. useLookupCode supplies the functions that
 * submit and resend the code, and useCodeForm wraps them with the state of the boxes and the busy
 * flag. The continue button stays disabled until isComplete is set.
 */
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import { OtpCodeInput } from '@/components/fields/OtpCodeInput/OtpCodeInput';
import { useCodeForm } from '@/components/fields/OtpCodeInput/useCodeForm';
import { toastFailure } from '@/components/messages/toastFailure';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useLookupCode } from '@/data/session/signIn/useLookupCode';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { AuthFrame } from './AuthFrame';
import { AuthTitle } from './AuthTitle';
import { signInStyles } from './signInStyles';
import { TextLink } from './TextLink';

export default function TwoFactorAuthentication({ route }: ScreenProps<'TwoFactorAuthentication'>) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  // The params go to the hook unchanged. The description below shows the loginId in lower case,
  // but that is a copy for display: a login 'ANA' reads 'ana' there and stays 'ANA' here.
  const { handleSubmitOtp, resendOTP } = useLookupCode(route.params, toastFailure);
  // The form gets both functions from the hook above, so that hook has to run first. The buttons
  // call the wrapped submit and resend, not the originals.
  const { boxes, isComplete, isBusy, submit, resend } = useCodeForm({
    onSubmit: handleSubmitOtp,
    onResend: resendOTP,
    resendFailure: t('label.404_title'),
  });
  const { authenticationTitleText, authenticationDescription, submitBtn } = signInStyles(theme);
  // Serves twice: as the visible title and as the accessibility label of the code input, which has
  // no label of its own on screen.
  const title = t('label.enter_verification_code');

  return (
    <AuthFrame hasHeader>
      <AuthTitle text={title} style={authenticationTitleText} />
      <CustomText
        text={t(
          'description.we_have_sent_you_a_temporary_4-digits_code_at_emloyee_email._please_enter_this_code_to_verify_your_account',
          { employee_email: route.params.loginId.toLowerCase() },
        ).replace('  ', ' ')}
        style={[authenticationDescription, styles.description]}
      />
      <OtpCodeInput {...boxes} accessibilityLabel={title} />
      <View style={styles.resend}>
        <CustomText
          text={t('label.code_resent_request')}
          style={TextStyles(theme).textRegular16Gray600}
        />
        <TextLink text={t('label.resend_code')} onPress={resend} style={styles.beside} />
      </View>
      <CustomButton
        text={t('label.continue')}
        disabled={!isComplete}
        isLoading={isBusy}
        onPress={submit}
        style={submitBtn}
      />
    </AuthFrame>
  );
}

/**
 * The wrap lets the resend link drop below its question when the row is too narrow. The zero
 * margin in beside cancels the top margin of forgetPass, which would otherwise upset the alignment
 * with the text next to it.
 */
const styles = StyleSheet.create({
  description: { marginTop: 8, marginBottom: 32 },
  resend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 6,
    marginTop: 24,
  },
  beside: { marginTop: 0 },
});
