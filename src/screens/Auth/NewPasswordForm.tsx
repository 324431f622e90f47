/*
 * Keeps two password fields in a form of its own and hands their values to the caller's
 * `onSubmit`. On the device it checks only that both are filled. Sending, locking and reporting
 * failures are the caller's part, and the caller returns the state of the work through `isBusy`.
 */
import type { ReactNode } from 'react';
import { useForm } from 'react-hook-form';
import { KeyboardDismisser } from '@/components/frames/KeyboardDismisser/KeyboardDismisser';
import { Button } from '@/design-system/Button/Button';
import { FieldGroup } from '@/design-system/Field/FieldGroup';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { PasswordField } from './PasswordField';

/**
 * These names stay inside the form. `submit` translates them into the names that `onSubmit`
 * expects.
 */
type PasswordFormValues = { newPassword: string; confirmPassword: string };

type Props = {
  submitText: string;
  /**
   * Disables the button, but the return key of the second field still calls `submit`. The caller
   * therefore needs its own guard against a second request, as `CreateNewPasswordScreen` has with
   * `run`.
   */
  isBusy: boolean;
  onSubmit: (passwords: { password: string; password_confirmation: string }) => void;
  /** Content above the fields. */
  children: ReactNode;
};

/** Asks for a new password twice. The service checks its strength and that both are the same. */
export function NewPasswordForm({ submitText, isBusy, onSubmit, children }: Props) {
  const { t } = useTranslation();
  // With `onTouched`, a field is first checked when the person leaves it and then on each change,
  // so an empty field isn't marked before it has been visited.
  const { control, handleSubmit, setFocus } = useForm<PasswordFormValues>({
    defaultValues: { newPassword: '', confirmPassword: '' },
    mode: 'onTouched',
  });
  const rules = { required: t('field_is_equired') };
  // `handleSubmit` returns a handler, which the trailing `()` calls at once. It reaches `onSubmit`
  // only if both fields are filled: `abc` and an empty second field stop here with an error.
  // `void` drops the promise, so `submit` returns nothing.
  const submit = () =>
    void handleSubmit(({ newPassword, confirmPassword }) =>
      onSubmit({ password: newPassword, password_confirmation: confirmPassword }),
    )();

  return (
    <KeyboardDismisser style={layoutSharedStyles.pt24}>
      {children}
      <FieldGroup style={layoutSharedStyles.mt24}>
        <PasswordField
          control={control}
          name="newPassword"
          label={t('new_password')}
          placeholder={t('enter_your_password')}
          rules={rules}
          autoComplete="new-password"
          autoFocus
          enterKeyHint="next"
          onSubmitEditing={() => setFocus('confirmPassword')}
        />
        <PasswordField
          control={control}
          name="confirmPassword"
          label={t('confirm_password')}
          placeholder={t('enter_your_password')}
          rules={rules}
          autoComplete="new-password"
          enterKeyHint="go"
          onSubmitEditing={submit}
        />
      </FieldGroup>
      <Button
        text={submitText}
        loading={isBusy}
        disabled={isBusy}
        onPress={submit}
        style={layoutSharedStyles.mt32}
      />
    </KeyboardDismisser>
  );
}
