import { READY_FOR_REVIEW } from '@/data/onboarding/OnboardingTemplate';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { ONBOARDING_ROUTES, REVIEW_ROUTES } from './onboardingRoutes';
import { RouteStack } from './RouteStack';

/** After the form has been submitted, its routes are gone, so that it can't be sent twice. */
export function OnboardingStack() {
  const isInReview = useCurrentUser(
    (employee) => employee?.onboarding_employee_status === READY_FOR_REVIEW,
  );
  const routes: typeof REVIEW_ROUTES = isInReview ? REVIEW_ROUTES : ONBOARDING_ROUTES;
  return <RouteStack routes={routes} initialRouteName="OnboardingWelcomeScreen" />;
}
