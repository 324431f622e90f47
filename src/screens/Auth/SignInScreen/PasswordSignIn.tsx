import { useController } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { RootErrorMessage } from '@/components/messages/RootErrorMessage/RootErrorMessage';
import { getBooleanConfig } from '@/core/config/remoteConfig';
import { Button } from '@/design-system/Button/Button';
import { Field } from '@/design-system/Field/Field';
import { Input } from '@/design-system/Input/Input';
import { Link } from '@/design-system/Link/Link';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { HIT_SLOP } from '@/design-system/utils/constants';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { PasswordField } from '../PasswordField';
import type { usePasswordSignIn } from './usePasswordSignIn';

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start' } });

type Props = ReturnType<typeof usePasswordSignIn> & { onForgotPassword: () => void };

export function PasswordSignIn(props: Props) {
  const { control, setFocus, isBusy, isHeld, submit, onForgotPassword } = props;
  const { t } = useTranslation();
  const isPhoneLoginEnabled = getBooleanConfig('is_phone_login_enabled');
  const { field, fieldState } = useController({
    control,
    name: 'login',
    rules: { required: t(isPhoneLoginEnabled ? 'email_or_phone_required' : 'email_is_required') },
  });
  const error = fieldState.error?.message;
  const label = t(isPhoneLoginEnabled ? 'email_or_phone' : 'email_or_employee_ID');

  return (
    <>
      <Field label={label} errors={error} style={layoutSharedStyles.mt24}>
        <Input
          ref={field.ref}
          value={field.value}
          appearance={error ? 'danger' : 'default'}
          placeholder={isPhoneLoginEnabled ? t('email_or_phone_placeholder') : label}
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
        label={t('password')}
        placeholder={t('enter_your_password')}
        rules={{ required: t('password_is_required') }}
        enterKeyHint="go"
        onSubmitEditing={submit}
        style={layoutSharedStyles.mt24}
      />
      <Pressable
        accessibilityRole="link"
        hitSlop={HIT_SLOP}
        onPress={onForgotPassword}
        style={[styles.link, layoutSharedStyles.mt16]}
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
