/*
 * Joins one input to `useForgottenPassword`, which supplies the form control, the rules, the
 * texts, the busy flag and the submit handler. `useController` registers the field with that
 * control, and changes and blurs go back through it. The return key and the button both call the
 * hook's `submit`, so the screen sends nothing itself.
 */
import { useController } from 'react-hook-form';
import { KeyboardDismisser } from '@/components/frames/KeyboardDismisser/KeyboardDismisser';
import { toastFailure } from '@/components/messages/toastFailure';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useForgottenPassword } from '@/data/session/signIn/useForgottenPassword';
import { Field } from '@/design-system/Field/Field';
import { Input } from '@/design-system/Input/Input';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { AuthHeading } from '../AuthHeading';
import { BackAndNext } from '../BackAndNext';
import { LoginLayout } from '../LoginLayout';

/** Asks for the login of a person who has forgotten the password. */
export default function ForgetPasswordScreen({ route }: ScreenProps<'ForgetPasswordScreen'>) {
  const { t } = useTranslation();
  // The hook reports failures through the function it is given. Here that is `toastFailure`,
  // whereas `LoginContainer` passes one that can write below the field.
  const request = useForgottenPassword(route.params.company_name, toastFailure);
  const { control, rules, submit } = request;
  // The rules have to be passed on here, since react-hook-form checks a field by the rules it is
  // registered with. `field.ref` goes to the input so that the form can focus it when a check
  // fails.
  const { field, fieldState } = useController({ control, name: 'loginId', rules });
  // Undefined while the field has no error. The message and the red look of the input both follow
  // from this one value, so they appear and vanish together.
  const error = fieldState.error?.message;

  return (
    <LoginLayout label={t('label.log_in')} hideBackButton hideHelpButton>
      <KeyboardDismisser style={layoutSharedStyles.pt24}>
        <AuthHeading>{t('forgot_password')}</AuthHeading>
        <Typography appearance="secondary" style={layoutSharedStyles.mt8}>
          {request.description}
        </Typography>
        <Field label={request.label} errors={error} style={layoutSharedStyles.mt24}>
          <Input
            ref={field.ref}
            value={field.value}
            appearance={error ? 'danger' : 'default'}
            placeholder={request.placeholder}
            autoFocus
            keyboardType={request.isPhoneLoginEnabled ? 'default' : 'email-address'}
            autoComplete="username"
            autoCapitalize="none"
            autoCorrect={false}
            enterKeyHint="send"
            onChangeText={field.onChange}
            onBlur={field.onBlur}
            onSubmitEditing={submit}
          />
        </Field>
        <BackAndNext text={t('send_code')} isBusy={request.isBusy} onPress={submit} />
      </KeyboardDismisser>
    </LoginLayout>
  );
}
