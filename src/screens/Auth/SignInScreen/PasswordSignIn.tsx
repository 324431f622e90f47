/*
 * Draws the login and password form from the state that its parent got from `usePasswordSignIn`.
 * Both fields write to the same form `control`, and the password field's keyboard key and the
 * button call the same `submit`. Errors of a single field appear at that field, those of the whole
 * form below the button.
 */
import { useController } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { RootErrorMessage } from '@/components/messages/RootErrorMessage/RootErrorMessage';
import type { usePasswordSignIn } from '@/data/session/signIn/usePasswordSignIn';
import { Button } from '@/design-system/Button/Button';
import { Field } from '@/design-system/Field/Field';
import { Input } from '@/design-system/Input/Input';
import { Link } from '@/design-system/Link/Link';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { HIT_SLOP } from '@/design-system/utils/constants';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { PasswordField } from '../PasswordField';

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start' } });

/**
 * Tied to the hook's return type, so the parent can spread the hook's result and add just the
 * link's handler.
 */
type Props = ReturnType<typeof usePasswordSignIn> & { onForgotPassword: () => void };

export function PasswordSignIn(props: Props) {
  const { control, setFocus, isBusy, isHeld, submit, login, password, onForgotPassword } = props;
  const { t } = useTranslation();
  // The rules come from the hook along with the label and the placeholder, so the login field has
  // no wording or checks of its own here.
  const { field, fieldState } = useController({ control, name: 'login', rules: login.rules });
  const error = fieldState.error?.message;

  // The login is trimmed on each change, so a space added by autofill or a keyboard suggestion
  // never reaches the form. `submitBehavior="submit"` keeps the input from losing focus on its own
  // when "next" is pressed; `setFocus` then moves straight to the password and the keyboard stays
  // open.
  return (
    <>
      <Field label={login.label} errors={error} style={layoutSharedStyles.mt24}>
        <Input
          ref={field.ref}
          value={field.value}
          appearance={error ? 'danger' : 'default'}
          placeholder={login.placeholder}
          allowClear={false}
          autoComplete="username"
          autoCapitalize="none"
          autoCorrect={false}
          enterKeyHint="next"
          submitBehavior="submit"
          onChangeText={(text) => field.onChange(text.trim())}
          onBlur={field.onBlur}
          onSubmitEditing={() => setFocus('password')}
        />
      </Field>
      <PasswordField
        control={control}
        name="password"
        {...password}
        enterKeyHint="go"
        onSubmitEditing={submit}
        style={layoutSharedStyles.mt24}
      />
      <Pressable
        accessibilityRole="link"
        hitSlop={HIT_SLOP}
        onPress={onForgotPassword}
        style={[styles.link, layoutSharedStyles.mt24]}
      >
        <Link variant="labelMedium">{t('forgot_password')}</Link>
      </Pressable>
      <Button
        text={t('sign_in')}
        loading={isBusy}
        disabled={isHeld || isBusy}
        onPress={submit}
        style={layoutSharedStyles.mt32}
      />
      <RootErrorMessage control={control} style={layoutSharedStyles.mt8} />
    </>
  );
}
