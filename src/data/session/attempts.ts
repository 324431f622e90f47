import { navigationRef } from '@/core/navigation/navigationRef';

let latest: AbortController | undefined;

/** The screen in front, with the navigator to which it belongs. */
const getPlace = () =>
  navigationRef.isReady()
    ? { stack: navigationRef.getRootState()?.key, screen: navigationRef.getCurrentRoute()?.key }
    : {};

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
  const start = getPlace();
  const stopFollowing = navigationRef.addListener('state', () => {
    const { stack, screen } = getPlace();
    // A successful sign-in replaces the whole navigator, which isn't leaving.
    if (stack === start.stack && screen !== start.screen) attempt.abort();
  });
  try {
    return await work(attempt.signal);
  } finally {
    stopFollowing();
    if (latest === attempt) latest = undefined;
  }
}
