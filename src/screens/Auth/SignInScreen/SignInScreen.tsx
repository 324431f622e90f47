import { KeyboardDismisser } from '@/components/frames/KeyboardDismisser/KeyboardDismisser';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/core/store/useAppSelector';
import { usePasswordSignIn } from '@/data/session/signIn/usePasswordSignIn';
import { SCREEN_HEIGHT } from '@/design-system/layout/screenSize';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { keyboard } from '@/platform/keyboard';
import { AuthHeading } from '../AuthHeading';
import { OtherWays } from './OtherWays';
import { PasswordSignIn } from './PasswordSignIn';
import { SignInTopBar } from './SignInTopBar';

/** Signs an employee in to one company, in each of the ways that the company allows. */
export default function SignInScreen({ route }: ScreenProps<'SignInScreen'>) {
  const { company_name = '' } = route.params ?? {};
  const { t } = useTranslation();
  const navigation = useAuthNavigation();
  const { company, fetching } = useAppSelector(({ authUser }) => authUser);
  // Called here and not in the password form, because single sign-on leads to the same next steps.
  const passwordSignIn = usePasswordSignIn(route.params);

  // On small phones, an open keyboard leaves room only for the fields and the button.
  const isTight = keyboard.useIsOpen() && SCREEN_HEIGHT < 700;

  return (
    <ScreenLayout topBarElement={<SignInTopBar name={company_name} logo={company.logo} />}>
      <KeyboardDismisser style={!isTight && layoutSharedStyles.pt24}>
        {isTight ? null : <AuthHeading>{t('sign_in')}</AuthHeading>}
        {company.only_sso_login ? null : (
          <PasswordSignIn
            {...passwordSignIn}
            onForgotPassword={() => navigation.navigate('ForgetPasswordScreen', { company_name })}
          />
        )}
        <OtherWays companyName={company_name} />
      </KeyboardDismisser>
      {fetching && <LoadingModal />}
    </ScreenLayout>
  );
}
