/*
 * Collects the current password and a new one typed twice, checks them on the device and sends
 * them with `changePassword`. The button and the return key of the last field both go through
 * `submit`, which puts the form's checks and the request under one lock. While the lock is held,
 * the button is disabled and a loading modal shows. On success an alert leads out of the screen;
 * on failure the person stays here.
 */
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { KeyboardDismisser } from '@/components/frames/KeyboardDismisser/KeyboardDismisser';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { sayFailure } from '@/core/http/sayFailure';
import { useInFlightLock } from '@/core/loading/useInFlightLock';
import { useFormExit } from '@/core/navigation/useFormExit';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { changePassword } from '@/data/session/passwordActions';
import { Button } from '@/design-system/Button/Button';
import { FIELD_GAP } from '@/design-system/Field/errorLine';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import { PasswordField } from '../PasswordField';

/**
 * `marginTop: 'auto'` takes up the free height of the column, which pushes the button to its lower
 * end.
 */
const styles = StyleSheet.create({
  fields: { gap: FIELD_GAP },
  button: { marginTop: 'auto', marginBottom: 16 },
});

/** Changes the password of a signed-in employee. */
export default function ChangePasswordScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // The keys are also the names in the request, because `change` passes the form's values to
  // `changePassword` as they are. Renaming a field here changes what is sent.
  const { control, handleSubmit, setFocus } = useForm({
    defaultValues: { current_password: '', password: '', password_confirmation: '' },
  });
  const { isInFlight, run } = useInFlightLock();
  const leave = useFormExit(isInFlight);

  // `handleSubmit` calls this callback only when all rules hold; otherwise it sets the errors of
  // the fields and nothing is dispatched. The promise it returns settles after the callback has
  // ended, so `run` can wait for the whole request.
  const change = handleSubmit(async (values) => {
    try {
      // `unwrap` turns a rejected action into a thrown error. Without it, a refused change would
      // go on to the success alert below.
      await dispatch(changePassword(values)).unwrap();
      // `leave` is called by the alert's button, not right after the request, so the screen stays
      // in place until the message has been answered.
      alerts.alert(t('password_changed_successfully'), undefined, [
        { text: t('ok'), onPress: () => leave() },
      ]);
    } catch (failure) {
      // The form isn't reset after a failure, so the typed passwords stay and can be corrected.
      sayFailure(failure);
    }
  });
  // The keyboard's return key submits even while the button is disabled, so `run` guards both.
  const submit = () => run(change);

  return (
    <ScreenLayout topBarLabel={t('change_password')}>
      <KeyboardDismisser style={[layoutSharedStyles.pt12, styles.fields]}>
        <View style={layoutSharedStyles.gap4}>
          <Typography variant="titleMedium">{t('label.change_your_password')}</Typography>
          <Typography variant="bodySmall" appearance="secondary">
            {t('label.once_password_updated')}
          </Typography>
        </View>
        <PasswordField
          control={control}
          name="current_password"
          label={t('current_password')}
          placeholder={t('enter_current_password')}
          required
          rules={{ required: t('current_password_is_required') }}
          autoFocus
          enterKeyHint="next"
          onSubmitEditing={() => setFocus('password')}
        />
        <PasswordField
          control={control}
          name="password"
          label={t('new_password')}
          placeholder={t('enter_new_password')}
          required
          rules={{ required: t('new_password_is_required'), deps: 'password_confirmation' }}
          autoComplete="new-password"
          enterKeyHint="next"
          onSubmitEditing={() => setFocus('password_confirmation')}
        />
        <PasswordField
          control={control}
          name="password_confirmation"
          label={t('confirm_password')}
          placeholder={t('confirm_password')}
          required
          rules={{
            required: t('password_confirmation_is_required'),
            // With `abc` above and `abd` here, the comparison is false and the rule returns the
            // message, which becomes the error; `true` lets the field pass. The `deps` of the new
            // password run this rule again when that field is checked, so a mismatch error doesn't
            // outlive a correction made there.
            validate: (text, { password }) => text === password || t('passwords_must_match'),
          }}
          autoComplete="new-password"
          enterKeyHint="go"
          onSubmitEditing={submit}
        />
        <Button
          text={t('change_password')}
          disabled={isInFlight}
          onPress={submit}
          style={styles.button}
        />
      </KeyboardDismisser>
      {isInFlight && <LoadingModal />}
    </ScreenLayout>
  );
}
