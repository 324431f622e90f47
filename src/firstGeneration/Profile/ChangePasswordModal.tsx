/*
 * Shows a sheet with three password fields and sends the change once they pass findPasswordFaults.
 * The button and the last field's keyboard key both go through submit, which takes the lock, then
 * lets handleSubmit validate, and only then dispatches the action. Success closes the sheet and
 * shows a message. A failure is reported while the sheet stays open with its values, so the
 * employee can correct them and try again.
 */
import { useEffect, useEffectEvent } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import { InputField } from '@/components/fields/InputField/InputField';
import { PickerSheet } from '@/components/sheets/PickerSheet/PickerSheet';
import { sayFailure } from '@/core/http/sayFailure';
import { useInFlightLock } from '@/core/loading/useInFlightLock';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { changePassword } from '@/data/session/passwordActions';
import { FIELD_GAP } from '@/design-system/Field/errorLine';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import { findPasswordFaults, type Passwords } from './findPasswordFaults';

type Props = { isVisible: boolean; onClose: () => void };

/** Lets a signed-in employee change the password. */
export function ChangePasswordModal({ isVisible, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <PickerSheet isVisible={isVisible} title={t('change_password')} onClose={onClose}>
      <PasswordForm onDone={onClose} />
    </PickerSheet>
  );
}

/** A component of its own, so that closing the sheet unmounts it and clears what was typed. */
function PasswordForm({ onDone }: { onDone: () => void }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { isInFlight, run } = useInFlightLock();
  // In the onTouched mode a field is first checked when it loses focus and after that on each
  // change, so no error appears during the first typing.
  const { control, getFieldState, handleSubmit, setFocus, trigger } = useForm<Passwords>({
    defaultValues: { current_password: '', password: '', password_confirmation: '' },
    mode: 'onTouched',
    // All three values are checked together, because the repetition can only be judged against the
    // new password.
    resolver: (values) => {
      const faults = Object.entries(findPasswordFaults(values));
      // Turns each fault into the shape react-hook-form expects. A fault key k for password
      // becomes the entry password with type validate and the translation of k as its message.
      const errors = faults.map(([name, fault]) => [name, { type: 'validate', message: t(fault) }]);
      // With errors present the values must be empty. With none, the values go on to the submit
      // callback.
      return faults.length > 0
        ? { values: {}, errors: Object.fromEntries(errors) }
        : { values, errors: {} };
    },
  });

  // When the new password changes, the error below its repetition may no longer apply.
  const password = useWatch({ control, name: 'password' });
  // An effect event reads the current form state without being a dependency of the effect. It
  // checks again only if an error is already shown, so an untouched repetition is not marked as
  // wrong, and the run at mount does nothing.
  const checkAgain = useEffectEvent(() => {
    if (getFieldState('password_confirmation').error) void trigger('password_confirmation');
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the new password counts
  useEffect(() => checkAgain(), [password]);

  const change = handleSubmit(async (values) => {
    try {
      // Without unwrap a rejected action would still resolve, and the lines below would report
      // success.
      await dispatch(changePassword(values)).unwrap();
      // Closing comes before the message, so the sheet is already on its way out when the alert
      // appears.
      onDone();
      alerts.alert(t('password_changed_successfully'));
    } catch (failure) {
      sayFailure(failure);
    }
  });
  // The lock is needed because the keyboard's "go" key also works while the button is disabled.
  const submit = () => run(change);

  // The const assertion keeps none as a literal type, which the autoCapitalize prop needs after
  // the spread.
  const common = { control, showHidePassword: true, autoCapitalize: 'none' } as const;
  return (
    <View style={styles.form}>
      <InputField
        {...common}
        name="current_password"
        label={t('current_password')}
        placeHolder={t('enter_current_password')}
        autoComplete="current-password"
        enterKeyHint="next"
        onSubmitEditing={() => setFocus('password')}
      />
      <InputField
        {...common}
        name="password"
        label={t('new_password')}
        placeHolder={t('enter_new_password')}
        autoComplete="new-password"
        enterKeyHint="next"
        onSubmitEditing={() => setFocus('password_confirmation')}
      />
      <InputField
        {...common}
        name="password_confirmation"
        label={t('confirm_password')}
        placeHolder={t('confirm_password')}
        autoComplete="new-password"
        enterKeyHint="go"
        onSubmitEditing={submit}
      />
      <CustomButton
        text={t('change_password')}
        isLoading={isInFlight}
        onPress={submit}
        style={styles.submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: FIELD_GAP, paddingHorizontal: layoutPadding, paddingTop: 8 },
  submit: { marginTop: 8 },
});
