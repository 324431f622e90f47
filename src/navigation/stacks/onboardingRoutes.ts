import type { OnboardingStackParams } from '@/core/navigation/RouteParams';
import { placeholder } from './placeholder';
import type { RouteTable } from './RouteStack';

/** What a new hire sees instead of the app until the service lets them in. */
export const ONBOARDING_ROUTES: RouteTable<OnboardingStackParams> = {
  OnboardingWelcomeScreen: { screen: placeholder },
  OnboardingOverviewScreen: { screen: placeholder },
  OnboardingFormScreen: { screen: placeholder },
  OnboardingSettings: { screen: placeholder },
};
