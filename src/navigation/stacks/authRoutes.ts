import type { AuthStackParams } from '@/core/navigation/RouteParams';
import { lazyScreen, type ScreenGetter } from './lazyScreen';
import type { RouteTable } from './RouteStack';

/** Until the first generation of these screens is built, the second one stands in its place too. */
const inBoth = (screen: ScreenGetter) => ({ screen, redesign: screen });

/** Signing in. A route with `redesign` exists in two generations. */
export const AUTH_ROUTES: RouteTable<AuthStackParams> = {
  LoginContainer: inBoth(lazyScreen(() => import('@/screens/Auth/LoginContainer/LoginContainer'))),
  TwoFactorAuthentication: inBoth(
    lazyScreen(() => import('@/screens/Auth/TwoFactorAuthentication/TwoFactorAuthentication')),
  ),
  CompanyUrlScreen: inBoth(
    lazyScreen(() => import('@/screens/Auth/CompanyUrlScreen/CompanyUrlScreen')),
  ),
  SignInScreen: inBoth(lazyScreen(() => import('@/screens/Auth/SignInScreen/SignInScreen'))),
  EmailSentScreen: {
    screen: lazyScreen(() => import('@/screens/Auth/EmailSentScreen/EmailSentScreen')),
  },
  ForgetPasswordScreen: inBoth(
    lazyScreen(() => import('@/screens/Auth/ForgetPasswordScreen/ForgetPasswordScreen')),
  ),
  CreateNewPasswordScreen: {
    screen: lazyScreen(
      () => import('@/screens/Auth/CreateNewPasswordScreen/CreateNewPasswordScreen'),
    ),
  },
  ChangeNewPasswordScreen: {
    screen: lazyScreen(
      () => import('@/screens/Auth/ChangeNewPasswordScreen/ChangeNewPasswordScreen'),
    ),
  },
  OTPScreen: { screen: lazyScreen(() => import('@/screens/Auth/OTPScreen/OTPScreen')) },
  OrganisationListScreen: inBoth(
    lazyScreen(() => import('@/screens/Auth/OrganisationListScreen/OrganisationListScreen')),
  ),
  WebViewScreen: {
    screen: lazyScreen(() => import('@/screens/App/WebViewScreen/WebViewScreen')),
  },
  ResetPassOtpScreen: {
    screen: lazyScreen(() => import('@/screens/Auth/ResetPassOtpScreen/ResetPassOtpScreen')),
  },
};
