/*
 * Takes a login and hands it to `useLoginEntry`, which holds the typed text, its check and the
 * request. The screen adds the message of a refusal: the hook reports a failure through
 * `sayRefusal`, the text appears below the field, and the next change of the input clears it. Two
 * ways lead past the login: the action in the top bar and the button for the organization's name.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardDismisser } from '@/components/frames/KeyboardDismisser/KeyboardDismisser';
import { toastFailure } from '@/components/messages/toastFailure';
import { takeUnsaid } from '@/core/http/ApiFailure';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/core/store/useAppSelector';
import type { SayFailure } from '@/data/session/signIn/SayFailure';
import { useLoginEntry } from '@/data/session/signIn/useLoginEntry';
import { Button } from '@/design-system/Button/Button';
import { Field } from '@/design-system/Field/Field';
import { Input } from '@/design-system/Input/Input';
import { useTranslation } from '@/i18n/useTranslation';
import { getErrorMessage } from '@/utils/errorMessages';
import { AuthHeading } from '../AuthHeading';
import { LoginLayout } from '../LoginLayout';

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 8 },
  heading: { marginVertical: 8 },
  ways: { flex: 1, justifyContent: 'center', gap: 12, paddingBottom: 24 },
});

/** The client's first screen: asks for the login and finds the person's companies. */
export default function LoginContainer() {
  const { t } = useTranslation();
  const navigation = useAuthNavigation();
  const slug = useAppSelector(({ authUser }) => authUser.company.slug);
  // Kept apart from `entry.isWrong`. Either of them turns the input red, but only this one puts a
  // text below it.
  const [refusal, setRefusal] = useState<string>();
  // `takeUnsaid` is called only in the focused case, so a failure that goes to `toastFailure`
  // hasn't been taken here before. If it gives false, no message is set. `||` rather than `??`
  // lets the fallback's title replace an empty message too.
  const sayRefusal: SayFailure = (failure, fallback) => {
    // The error appears below the field, or as a toast if the person has left this screen.
    if (!navigation.isFocused()) toastFailure(failure, fallback);
    else if (takeUnsaid(failure)) setRefusal(getErrorMessage(failure) || fallback?.title);
  };
  const entry = useLoginEntry(sayRefusal);

  return (
    <LoginLayout
      label={t('label.log_in')}
      hideBackButton
      hideHelpButton
      actionLabel={t('sign_in')}
      onActionPress={() => {
        // The sign-in needs a company. With a stored slug such as `acme` it opens at once;
        // otherwise the person is asked for the company first. `CompanyUrlScreen` has the same
        // action but falls back to this screen.
        if (slug) navigation.navigate('SignInScreen', { company_name: slug });
        else navigation.navigate('CompanyUrlScreen');
      }}
    >
      <KeyboardDismisser style={styles.content}>
        <AuthHeading style={styles.heading}>{t('label.log_in')}</AuthHeading>
        <Field label={entry.label} errors={refusal}>
          <Input
            value={entry.typed}
            appearance={entry.isWrong || refusal ? 'danger' : 'default'}
            placeholder={entry.placeholder}
            keyboardType={entry.isPhoneLoginEnabled ? 'default' : 'email-address'}
            autoComplete="username"
            autoCapitalize="none"
            autoCorrect={false}
            enterKeyHint="go"
            onChangeText={(text) => {
              // The message was about the earlier text. Without this line, the input would stay
              // red and the old message would remain while the person corrects the login.
              setRefusal(undefined);
              entry.change(text);
            }}
            onSubmitEditing={entry.handleLogin}
          />
        </Field>
        <View style={styles.ways}>
          <Button
            text={t('label.continue')}
            loading={entry.isBusy}
            disabled={entry.isBusy}
            onPress={entry.handleLogin}
          />
          <Button
            variant="secondary"
            text={t('label.log_in_with_organization_name')}
            onPress={() => navigation.navigate('CompanyUrlScreen')}
          />
        </View>
      </KeyboardDismisser>
    </LoginLayout>
  );
}
