/*
 * Keeps the lock in front of the person until a password or a biometric check succeeds, and offers
 * signing out to those who can't pass. The password path signs in again with the stored employee's
 * login and judges the answer, while the biometric path asks only the device. Both report success
 * through `handleBottomsheetClose(false)`. All four actions go through the same `run`, and its
 * flag disables the buttons.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardDismisser } from '@/components/frames/KeyboardDismisser/KeyboardDismisser';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { toastFailure } from '@/components/messages/toastFailure';
import { useBackHandler } from '@/components/sheets/useBackHandler';
import { callBiometricAuth, isBiometricAuthAvailable } from '@/core/biometrics/biometricAuth';
import { useInFlightLock } from '@/core/loading/useInFlightLock';
import { jLogger } from '@/core/logging/jLogger';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import type { SignInAnswer } from '@/data/session/sessionAnswers';
import { signIn } from '@/data/session/signInActions';
import { signOut } from '@/data/session/signOut';
import { Button } from '@/design-system/Button/Button';
import { Field } from '@/design-system/Field/Field';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Link } from '@/design-system/Link/Link';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { HIT_SLOP } from '@/design-system/utils/constants';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { OrSeparator } from '../OrSeparator';
import { PasswordInput } from '../PasswordInput';
import { PersonMark } from './PersonMark';

/** Milliseconds after signing out until the signed-out stack is mounted. */
const STACK_DELAY = 100;

const styles = StyleSheet.create({
  content: { paddingTop: 64 },
  link: { alignSelf: 'flex-start' },
});

/**
 * The password is also right if the service then asks for a code or a new password. The next
 * sign-in asks for those.
 */
const isPasswordRight = ({ data }: SignInAnswer) =>
  !data?.suspended_token &&
  !!(data?.access_token || data?.two_factor_required || data?.password_reset_token);

/**
 * The screen doesn't hide itself after a success. The caller has to take it away in this callback,
 * as `BioMetricRoute` does by passing `goBack`.
 */
type Props = {
  /** Takes `false` to open the lock. */
  handleBottomsheetClose: (isLocked: boolean) => void;
};

/** Locks the client until the person has entered the password or passed the biometric check. */
export default function BioMetricScreen({ handleBottomsheetClose }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { employee, company } = useAppSelector(({ authUser }) => authUser);
  // One lock is shared by all the actions, so signing out and signing in are guarded together. The
  // forgot-password link has no disabled state of its own and depends on `run`.
  const { isInFlight, run } = useInFlightLock();
  const [password, setPassword] = useState('');

  // Returning true marks the back press as handled, so the system's back button can't close the
  // lock.
  useBackHandler(() => true);

  const submitPassword = () =>
    run(async () => {
      // `||` lets an empty email fall through, which `??` wouldn't: with the email "" and the code
      // "E12" the login is "E12".
      const login = employee?.email || employee?.code || '';
      // After signing in through a link, no company has been stored.
      const slug = company.slug || employee?.organization?.slug || '';
      // The dispatched thunk resolves even when signing in fails, so the failure is read from the
      // outcome instead of being caught. An answer can also arrive without opening the lock: one
      // with a `suspended_token` doesn't pass `isPasswordRight`, even if it has an `access_token`
      // too.
      const outcome = await dispatch(signIn({ login, password, slug, type: 'android' }));
      // `toastFailure` shows only errors that `sessionAlerts` hasn't shown.
      if (signIn.rejected.match(outcome)) toastFailure(outcome.error);
      else if (isPasswordRight(outcome.payload)) handleBottomsheetClose(false);
    });

  const askForBiometrics = () =>
    run(async () => {
      // Without an available check the attempt ends here and the lock stays closed; the password
      // still works.
      if (!(await isBiometricAuthAvailable())) return;
      // A check that rejects counts as one that wasn't passed, so both end in the toast below.
      const isPassed = await callBiometricAuth().then(
        ({ success }) => success,
        () => false,
      );
      if (isPassed) handleBottomsheetClose(false);
      else toastFailure(t('label.try_again_later'));
    });

  // Doesn't navigate, because the signed-out stack is mounted after signing out. A rejection is
  // logged and goes no further.
  const leave = () =>
    run(() =>
      dispatch(signOut()).catch((failure) => jLogger.error(failure, 'Error during logout')),
    );

  const leaveToForgotPassword = () =>
    run(async () => {
      // Read first, because signing out clears the employee.
      const company_name = employee?.organization?.slug ?? '';
      try {
        await dispatch(signOut());
        // Signing out swaps the stacks, so the global ref is used instead of this screen's own
        // navigation. The target route must be mounted before it can be opened, hence the timer.
        // It starts only once signing out has resolved; a rejection skips it and is logged below.
        setTimeout(
          () => navigationRef.navigate('ForgetPasswordScreen', { company_name }),
          STACK_DELAY,
        );
      } catch (failure) {
        jLogger.error(failure, 'Error during logout to forgot screen');
      }
    });

  // An empty password disables both the login button and the keyboard's submit. After a failed try
  // the text stays in the field, so it can be corrected.
  return (
    <ScreenLayout topBarElement={false}>
      <KeyboardDismisser style={styles.content}>
        <PersonMark employee={employee} />
        <Field label={t('label.passsword')} style={layoutSharedStyles.mt32}>
          <PasswordInput
            testID="password-input"
            value={password}
            placeholder={t('enter_your_password')}
            enterKeyHint="go"
            onChangeText={setPassword}
            onSubmitEditing={password ? submitPassword : undefined}
          />
        </Field>
        <Pressable
          testID="forgot-password-button"
          accessibilityRole="button"
          hitSlop={HIT_SLOP}
          onPress={leaveToForgotPassword}
          style={[styles.link, layoutSharedStyles.mt12]}
        >
          <Link variant="labelMedium">{t('label.forgot_password')}</Link>
        </Pressable>
        <Button
          testID="login-button"
          text={t('label.login')}
          loading={isInFlight}
          disabled={isInFlight || !password}
          onPress={submitPassword}
          style={layoutSharedStyles.mt24}
        />
        <OrSeparator />
        <Button
          testID="biometric-button"
          variant="secondary"
          text={t('label.login_with_biometric')}
          iconLeading={IconEnum.Fingerprint}
          disabled={isInFlight}
          onPress={askForBiometrics}
        />
        <Button
          testID="switch-account-button"
          variant="tertiary"
          text={t('label.switch_account')}
          disabled={isInFlight}
          onPress={leave}
          style={layoutSharedStyles.mt20}
        />
      </KeyboardDismisser>
    </ScreenLayout>
  );
}
