import { useCurrentUser } from '../session/useCurrentUser';
import type { ViewedEmployee } from './ViewedEmployee';

/**
 * The employee whose profile is open. Their own record comes from the session: name and photo may
 * have changed since the profile was opened with it.
 */
export function useViewedEmployee(given: ViewedEmployee | undefined): ViewedEmployee | undefined {
  const signedIn = useCurrentUser();
  return given && given.id !== signedIn?.id ? given : signedIn;
}
