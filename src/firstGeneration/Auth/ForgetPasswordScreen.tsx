/*
 * Asks for a login id and has a code sent to someone who forgot their password.
 * useForgottenPassword supplies the form, the texts and the submit action, and the button and the
 * keyboard's send key both call that action. An invalid id is reported at the field itself, while
 * the hook gets toastFailure for failures of the request.
 */
import { useController } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import { InputFieldPlain } from '@/components/fields/InputField/InputFieldPlain';
import { toastFailure } from '@/components/messages/toastFailure';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useForgottenPassword } from '@/data/session/signIn/useForgottenPassword';
import { drawings } from '@/design-system/images/drawings';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { AuthFrame } from './AuthFrame';
import { AuthTitle } from './AuthTitle';
import { signInStyles } from './signInStyles';

export default function ForgetPasswordScreen({ route }: ScreenProps<'ForgetPasswordScreen'>) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  // The params are read without a fallback, so whoever opens this screen must pass a company_name.
  // SignInScreen does so, with an empty string if it has no name itself.
  const request = useForgottenPassword(route.params.company_name, toastFailure);
  const { control, rules, submit } = request;
  // The name and the rules tie the input to the hook's form. Passing field.ref on to the input
  // matters: the form uses it to move the focus to the field when validation fails. The keyboard
  // depends on isPhoneLoginEnabled, because the id need not be an email address then.
  const { field, fieldState } = useController({ control, name: 'loginId', rules });

  return (
    <AuthFrame hasHeader>
      <AuthTitle text={t('forgot_password')} style={text.textBold24Primary} />
      <CustomText text={request.description} style={[text.textMedium16Gray500, styles.below]} />
      <InputFieldPlain
        ref={field.ref}
        label={request.label}
        labelStyle={text.textMediumDarkGray14}
        error={fieldState.error?.message}
        value={field.value}
        placeHolder={request.placeholder}
        iconLeft={drawings.letterOutline}
        keyboardTypeInput={request.isPhoneLoginEnabled ? 'default' : 'email-address'}
        autoComplete="username"
        autoCapitalize="none"
        autoCorrect={false}
        enterKeyHint="send"
        onChange={field.onChange}
        onBlur={field.onBlur}
        onSubmitEditing={submit}
        style={styles.field}
      />
      <CustomButton
        text={t('send_code')}
        isLoading={request.isBusy}
        onPress={submit}
        style={signInStyles(theme).submitBtn}
      />
    </AuthFrame>
  );
}

const styles = StyleSheet.create({ below: { marginTop: 8 }, field: { marginTop: 32 } });
