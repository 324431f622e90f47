import { ONBOARDING_ROUTES } from './onboardingRoutes';
import { RouteStack } from './RouteStack';

export function OnboardingStack() {
  return (
    <RouteStack
      routes={ONBOARDING_ROUTES}
      initialRouteName="OnboardingWelcomeScreen"
      isRedesignEnabled
    />
  );
}
