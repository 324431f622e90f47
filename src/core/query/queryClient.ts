import { MutationCache, onlineManager, QueryCache, QueryClient } from '@tanstack/react-query';
import { connectivity } from '@/platform/connectivity';
import { ApiFailure } from '../http/ApiFailure';
import { dropRefused } from './dropRefused';
import { handleMutationError } from './handleMutationError';

const RETRIES = 3;
const FINAL_STATUSES = [401, 403, 404];
/** Too slow, too early, too often: that passes. */
const PASSING_STATUSES = [408, 425, 429];
const LONGEST_PAUSE_MS = 30_000;

/** A retry can't change such a refusal, and would say it once more each time. */
export const isFinalRefusal = (failure: unknown): boolean =>
  failure instanceof ApiFailure && (failure.isSaid || FINAL_STATUSES.includes(failure.status ?? 0));

/** Whoever is asked too often says when to come back, or doesn't want to be asked again. */
const isOverAsked = (failure: unknown): boolean =>
  failure instanceof ApiFailure &&
  failure.status === 429 &&
  (failure.pause === undefined || failure.pause > LONGEST_PAUSE_MS);

/** The service says why not: asking again would only keep people waiting for the same words. */
function isExplained(failure: unknown): boolean {
  if (!(failure instanceof ApiFailure) || failure.isForeign || !failure.message) return false;
  const { status = 0 } = failure;
  return status >= 400 && status < 500 && !PASSING_STATUSES.includes(status);
}

export const shouldRetry = (failureCount: number, failure: unknown): boolean =>
  failureCount < RETRIES &&
  !isFinalRefusal(failure) &&
  !isExplained(failure) &&
  !isOverAsked(failure);

const getRetryDelay = (failureCount: number, failure: unknown) =>
  (failure instanceof ApiFailure && failure.pause) ||
  Math.min(1000 * 2 ** failureCount, LONGEST_PAUSE_MS);

onlineManager.setEventListener((setOnline) =>
  connectivity.subscribe(({ isConnected }) => setOnline(isConnected !== false)),
);

export const queryClient = new QueryClient({
  // Here and not in the default options, which a write with a handler of its own replaces.
  mutationCache: new MutationCache({ onError: handleMutationError }),
  queryCache: new QueryCache({ onError: dropRefused }),
  defaultOptions: {
    queries: {
      // Otherwise a query is paused offline instead of failing.
      networkMode: 'always',
      staleTime: 240_000,
      gcTime: 300_000,
      retry: shouldRetry,
      retryDelay: getRetryDelay,
      refetchOnWindowFocus: false,
      refetchOnReconnect: true,
    },
    mutations: {
      // Otherwise a mutation made offline is paused and sent later, unasked.
      networkMode: 'always',
      // A time-out doesn't tell whether the service has done it: a retry could file it twice.
      retry: false,
    },
  },
});
