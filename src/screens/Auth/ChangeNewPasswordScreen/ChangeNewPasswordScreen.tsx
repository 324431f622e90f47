/*
 * Sets a new password and then leads the person to the sign-in screen. The login, slug and old
 * password come from the route, the new values from `NewPasswordForm`, and one `changeNewPassword`
 * call carries them together. Success sets `isDone`, which opens the modal whose button moves on.
 */
import { useState } from 'react';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { useInFlightLock } from '@/core/loading/useInFlightLock';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { changeNewPassword } from '@/data/session/passwordActions';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { AuthHeading } from '../AuthHeading';
import { NewPasswordForm } from '../NewPasswordForm';
import { ChangePasswordSuccessModal } from './ChangePasswordSuccessModal';

/** Replaces a password with which the service no longer lets the person sign in. */
export default function ChangeNewPasswordScreen({ route }: ScreenProps<'ChangeNewPasswordScreen'>) {
  // Read without a fallback, so whoever opens this route must pass its params.
  const { login, slug, old_password } = route.params;
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAuthNavigation();
  const { isInFlight, run } = useInFlightLock();
  const [isDone, setIsDone] = useState(false);

  return (
    <ScreenLayout topBarLabel={t('back')}>
      <NewPasswordForm
        submitText={t('create_password')}
        isBusy={isInFlight}
        onSubmit={(passwords) =>
          run(async () => {
            // If this fails, `sessionAlerts` shows the error.
            await dispatch(changeNewPassword({ login, old_password, slug, ...passwords })).unwrap();
            // Reached only after a success, because `unwrap` throws if the action was rejected.
            // Without it the dispatch would resolve after a failure too, and the success modal
            // would open.
            setIsDone(true);
          })
        }
      >
        <AuthHeading>{t('create_new_password_continue')}</AuthHeading>
        <Typography appearance="secondary" style={layoutSharedStyles.mt8}>
          {t('for_your_security')}
        </Typography>
      </NewPasswordForm>
      <ChangePasswordSuccessModal
        isVisible={isDone}
        handlePress={() => {
          // Closed before moving on, so that the modal doesn't stay above the sign-in screen if
          // this screen remains mounted.
          setIsDone(false);
          // The slug is handed over as `company_name`, so the person needn't enter the company
          // again.
          navigation.navigate('SignInScreen', { company_name: slug });
        }}
      />
      {isInFlight && <LoadingModal />}
    </ScreenLayout>
  );
}
