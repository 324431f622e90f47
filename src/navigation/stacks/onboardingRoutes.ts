import type { OnboardingStackParams } from '@/core/navigation/RouteParams';
import { lazyScreen } from './lazyScreen';
import type { RouteTable } from './RouteTable';

/** What a new hire sees instead of the app until the service lets them in. */
export const ONBOARDING_ROUTES: RouteTable<OnboardingStackParams> = {
  OnboardingWelcomeScreen: {
    screen: lazyScreen(() => import('@/screens/App/Onboarding/OnboardingWelcomeScreen')),
  },
  OnboardingOverviewScreen: {
    screen: lazyScreen(() => import('@/screens/App/Onboarding/OnboardingOverviewScreen')),
  },
  OnboardingFormScreen: {
    screen: lazyScreen(() => import('@/screens/App/Onboarding/OnboardingFormScreen')),
  },
  OnboardingSettings: {
    screen: lazyScreen(() => import('@/screens/App/Onboarding/OnboardingSettings')),
  },
};

const { OnboardingWelcomeScreen, OnboardingSettings } = ONBOARDING_ROUTES;

/** While the company reads what was sent. */
export const REVIEW_ROUTES = { OnboardingWelcomeScreen, OnboardingSettings };
