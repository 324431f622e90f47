import type { AuthStackParams } from '@/core/navigation/RouteParams';
import { lazyScreen } from './lazyScreen';
import type { RouteTable } from './RouteTable';

/**
 * The routes of a signed-out person. Those with `firstGeneration` have two screens, one for each
 * generation.
 */
export const AUTH_ROUTES: RouteTable<AuthStackParams> = {
  LoginContainer: {
    firstGeneration: lazyScreen(() => import('@/firstGeneration/Auth/LoginContainer')),
    screen: lazyScreen(() => import('@/screens/Auth/LoginContainer/LoginContainer')),
  },
  TwoFactorAuthentication: {
    firstGeneration: lazyScreen(() => import('@/firstGeneration/Auth/TwoFactorAuthentication')),
    screen: lazyScreen(
      () => import('@/screens/Auth/TwoFactorAuthentication/TwoFactorAuthentication'),
    ),
  },
  CompanyUrlScreen: {
    firstGeneration: lazyScreen(() => import('@/firstGeneration/Auth/CompanyUrlScreen')),
    screen: lazyScreen(() => import('@/screens/Auth/CompanyUrlScreen/CompanyUrlScreen')),
  },
  SignInScreen: {
    firstGeneration: lazyScreen(() => import('@/firstGeneration/Auth/SignInScreen')),
    screen: lazyScreen(() => import('@/screens/Auth/SignInScreen/SignInScreen')),
  },
  EmailSentScreen: {
    screen: lazyScreen(() => import('@/screens/Auth/EmailSentScreen/EmailSentScreen')),
  },
  ForgetPasswordScreen: {
    firstGeneration: lazyScreen(() => import('@/firstGeneration/Auth/ForgetPasswordScreen')),
    screen: lazyScreen(() => import('@/screens/Auth/ForgetPasswordScreen/ForgetPasswordScreen')),
  },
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
  OrganisationListScreen: {
    firstGeneration: lazyScreen(() => import('@/firstGeneration/Auth/OrganisationListScreen')),
    screen: lazyScreen(
      () => import('@/screens/Auth/OrganisationListScreen/OrganisationListScreen'),
    ),
  },
  WebViewScreen: {
    screen: lazyScreen(() => import('@/screens/App/WebViewScreen/WebViewScreen')),
  },
  ResetPassOtpScreen: {
    screen: lazyScreen(() => import('@/screens/Auth/ResetPassOtpScreen/ResetPassOtpScreen')),
  },
};
