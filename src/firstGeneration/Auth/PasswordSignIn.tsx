/*
 * Draws the login and password fields of a form that its parent owns: SignInScreen calls
 * usePasswordSignIn and spreads the result into the props. The next key moves from the login to
 * the password, and from there the go key submits just as the button does. Errors of one field
 * show at that field, while errors of the whole form show below the button.
 */
import { useController } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import { InputFieldPlain } from '@/components/fields/InputField/InputFieldPlain';
import { RootErrorMessage } from '@/components/messages/RootErrorMessage/RootErrorMessage';
import type { usePasswordSignIn } from '@/data/session/signIn/usePasswordSignIn';
import { FIELD_GAP } from '@/design-system/Field/errorLine';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { signInStyles } from './signInStyles';
import { TextLink } from './TextLink';

/**
 * The type follows the hook's return value, so a change there reaches these props without an edit
 * here. Only the type is imported; calling the hook here would create a second, separate form.
 */
type Props = ReturnType<typeof usePasswordSignIn> & { onForgotPassword: () => void };

export function PasswordSignIn(props: Props) {
  // isBusy shows the button as loading, whereas isHeld disables it.
  const { control, setFocus, isBusy, isHeld, submit, login, password, onForgotPassword } = props;
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const { submitBtn } = signInStyles(theme);
  const labelStyle = TextStyles(theme).textMediumDarkGray14;
  // The login field uses submitBehavior "submit" so that the next key doesn't blur it first;
  // otherwise the keyboard could start to close before the password field gets the focus.
  // removeSpaces is set on this field alone, since a space can be part of a password.
  const loginField = useController({ control, name: 'login', rules: login.rules });
  // setFocus('password') finds the input by this name and through the ref handed over below.
  // Without that ref, the next key of the login field couldn't move the focus.
  const passwordField = useController({ control, name: 'password', rules: password.rules });
  return (
    <>
      <InputFieldPlain
        ref={loginField.field.ref}
        label={login.label}
        labelStyle={labelStyle}
        error={loginField.fieldState.error?.message}
        value={loginField.field.value}
        placeHolder={login.placeholder}
        removeSpaces
        autoComplete="username"
        autoCapitalize="none"
        autoCorrect={false}
        enterKeyHint="next"
        submitBehavior="submit"
        onChange={loginField.field.onChange}
        onBlur={loginField.field.onBlur}
        onSubmitEditing={() => setFocus('password')}
      />
      <InputFieldPlain
        ref={passwordField.field.ref}
        label={password.label}
        labelStyle={labelStyle}
        error={passwordField.fieldState.error?.message}
        value={passwordField.field.value}
        placeHolder={password.placeholder}
        showHidePassword
        autoComplete="current-password"
        autoCapitalize="none"
        autoCorrect={false}
        enterKeyHint="go"
        onChange={passwordField.field.onChange}
        onBlur={passwordField.field.onBlur}
        onSubmitEditing={submit}
        style={styles.password}
      />
      <TextLink text={t('forgot_password')} onPress={onForgotPassword} style={styles.forgotten} />
      <CustomButton
        text={t('sign_in')}
        disabled={isHeld}
        isLoading={isBusy}
        onPress={submit}
        style={submitBtn}
      />
      <RootErrorMessage control={control} style={styles.error} />
    </>
  );
}

/**
 * TextLink applies the style it is given after its own, so the margin in forgotten replaces the
 * one built into forgetPass.
 */
const styles = StyleSheet.create({
  password: { marginTop: FIELD_GAP },
  forgotten: { marginTop: FIELD_GAP },
  error: { marginTop: 16 },
});
