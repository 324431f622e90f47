import type { OnboardingStackParams } from '@/core/navigation/RouteParams';
import { lazyScreen } from './lazyScreen';
import type { RouteTable } from './RouteTable';

/**
 * The routes of a new hire, which replace the app until the company has approved the onboarding.
 */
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

/** The routes while the company reviews the onboarding form. */
export const REVIEW_ROUTES = { OnboardingWelcomeScreen, OnboardingSettings };
