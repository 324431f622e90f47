/*
 * Starts a sign-in with the login alone, without a password field, and links to CompanyUrlScreen
 * for people who would rather name their company. useLoginEntry holds the typed text and the busy
 * flag and does the work when the button or the go key calls handleLogin. A refusal appears as a
 * toast with a fixed id, and the next edit of the field takes it away.
 */
import { StyleSheet } from 'react-native';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import { InputFieldPlain } from '@/components/fields/InputField/InputFieldPlain';
import { toastFailure } from '@/components/messages/toastFailure';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useLoginEntry } from '@/data/session/signIn/useLoginEntry';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Toast } from '@/design-system/Toast/Toast';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { AuthFrame } from './AuthFrame';
import { AuthTitle } from './AuthTitle';
import { signInStyles } from './signInStyles';
import { TextLink } from './TextLink';

/** The id of the toast about a refused login. It stays until the login is corrected. */
const REFUSAL = 'login-refusal';

export default function LoginContainer() {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const navigation = useAuthNavigation();
  // The id comes after the spread, so it replaces an id that the fallback may carry. Without this
  // known id, the field below couldn't name the toast it has to dismiss.
  const entry = useLoginEntry((failure, fallback) =>
    toastFailure(failure, { ...fallback, id: REFUSAL }),
  );
  const { urlTitle, submitBtn } = signInStyles(theme);

  return (
    <AuthFrame>
      <AuthTitle text={t('label.log_in')} style={urlTitle} />
      <InputFieldPlain
        label={entry.label}
        labelStyle={TextStyles(theme).textMediumDarkGray14}
        value={entry.typed}
        placeHolder={entry.placeholder}
        keyboardTypeInput={entry.isPhoneLoginEnabled ? 'default' : 'email-address'}
        autoComplete="username"
        autoCapitalize="none"
        autoCorrect={false}
        enterKeyHint="go"
        onChange={(text) => {
          // The refusal spoke of the text before this edit, so one changed character is enough to
          // remove it.
          Toast.dismiss(REFUSAL);
          entry.change(text);
        }}
        onSubmitEditing={entry.handleLogin}
        style={styles.field}
        // Only the display is in lower case: the text is sent as typed.
        textStyle={entry.typed !== '' && styles.lowerCase}
      />
      <TextLink
        text={t('label.log_in_with_organization_name')}
        onPress={() => navigation.navigate('CompanyUrlScreen')}
      />
      <CustomButton
        text={t('label.login')}
        isLoading={entry.isBusy}
        onPress={entry.handleLogin}
        style={submitBtn}
      />
    </AuthFrame>
  );
}

/**
 * The lowerCase style is applied only once something is typed, so the placeholder of the empty
 * field is drawn without it.
 */
const styles = StyleSheet.create({
  field: { marginTop: 32 },
  lowerCase: { textTransform: 'lowercase' },
});
