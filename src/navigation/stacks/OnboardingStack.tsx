import { useState } from 'react';
import { useAppRestoredFromBackground } from '@/core/appState/appStateRestore';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { READY_FOR_REVIEW } from '@/data/onboarding/OnboardingTemplate';
import { getUser } from '@/data/session/getUser';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useEntrance } from '../links/entrance';
import { ONBOARDING_ROUTES, REVIEW_ROUTES } from './onboardingRoutes';
import { RouteStack } from './RouteStack';

/** After the form has been submitted, its routes are gone, so that it can't be sent twice. */
export function OnboardingStack() {
  const dispatch = useAppDispatch();
  const [isUpToDate, setIsUpToDate] = useState(true);
  // While the client was in the background, the company may have let the person in or returned the
  // form.
  useAppRestoredFromBackground(
    () => void dispatch(getUser({})).finally(() => setIsUpToDate(true)),
    () => setIsUpToDate(false),
  );
  // Links lead to screens that don't exist here. They are dropped: otherwise they would open days
  // later, when the person is let in. They wait only while the client finds out whether that has
  // happened.
  useEntrance(isUpToDate);
  const isInReview = useCurrentUser(
    (employee) => employee?.onboarding_employee_status === READY_FOR_REVIEW,
  );
  const routes: typeof REVIEW_ROUTES = isInReview ? REVIEW_ROUTES : ONBOARDING_ROUTES;
  return <RouteStack routes={routes} initialRouteName="OnboardingWelcomeScreen" />;
}
