import { navigationRef } from '@/core/navigation/navigationRef';

let latest: AbortController | undefined;

const getScreen = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

/**
 * Runs a sign-in or the search for a company. It counts only until the next one starts, or until the
 * person leaves the screen on which it was started. Then `signal` ends its requests, which reject
 * with `GivenUp`, so that a late response changes neither the store nor the device.
 */
export async function runAttempt<Answer>(
  work: (signal: AbortSignal) => Promise<Answer>,
): Promise<Answer> {
  latest?.abort();
  const attempt = new AbortController();
  latest = attempt;
  const start = getScreen();
  const stopFollowing = navigationRef.addListener('state', () => {
    // A successful sign-in replaces all screens, which isn't leaving.
    const isStillThere = start && navigationRef.getRootState()?.routeNames.includes(start.name);
    if (isStillThere && getScreen()?.key !== start.key) attempt.abort();
  });
  try {
    return await work(attempt.signal);
  } finally {
    stopFollowing();
    if (latest === attempt) latest = undefined;
  }
}
