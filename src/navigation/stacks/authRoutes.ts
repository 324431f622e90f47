import type { AuthStackParams } from '@/core/navigation/RouteParams';
import { lazyScreen } from './lazyScreen';
import { placeholder } from './placeholder';
import type { RouteTable } from './RouteStack';

const signIn = lazyScreen(() => import('./SignInPlaceholder'));

/** Signing in. A route with `redesign` exists in two generations. */
export const AUTH_ROUTES: RouteTable<AuthStackParams> = {
  LoginContainer: { screen: signIn },
  TwoFactorAuthentication: { screen: placeholder, redesign: placeholder },
  CompanyUrlScreen: { screen: placeholder, redesign: placeholder },
  SignInScreen: { screen: signIn },
  EmailSentScreen: { screen: placeholder },
  ForgetPasswordScreen: { screen: placeholder, redesign: placeholder },
  CreateNewPasswordScreen: { screen: placeholder },
  ChangeNewPasswordScreen: { screen: placeholder },
  OTPScreen: { screen: placeholder },
  OrganisationListScreen: { screen: placeholder, redesign: placeholder },
  WebViewScreen: {
    screen: lazyScreen(() => import('@/screens/App/WebViewScreen/WebViewScreen')),
  },
  ResetPassOtpScreen: { screen: placeholder },
};
