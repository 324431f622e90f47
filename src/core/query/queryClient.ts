import { MutationCache, onlineManager, QueryCache, QueryClient } from '@tanstack/react-query';
import { connectivity } from '@/platform/connectivity';
import { isOffline } from '../device/isOffline';
import { ApiFailure } from '../http/ApiFailure';
import { dropRefused } from './dropRefused';
import { handleMutationError } from './handleMutationError';

const RETRIES = 3;
const FINAL_STATUSES = [401, 403, 404];
/** Time-out, "too early" and "too many requests": a later retry may succeed. */
const PASSING_STATUSES = [408, 425, 429];
const LONGEST_PAUSE_MS = 30_000;

/** Whether a retry is pointless. It would also show the same alert again. */
export const isFinalRefusal = (failure: unknown): boolean =>
  failure instanceof ApiFailure && (failure.isSaid || FINAL_STATUSES.includes(failure.status ?? 0));

/**
 * Whether there were too many requests, and the service gives no time or too long a time to wait.
 */
const isOverAsked = (failure: unknown): boolean =>
  failure instanceof ApiFailure &&
  failure.status === 429 &&
  (failure.pause === undefined || failure.pause > LONGEST_PAUSE_MS);

/** Whether the service has given a reason. A retry would return the same one and only delay it. */
function isExplained(failure: unknown): boolean {
  if (!(failure instanceof ApiFailure) || failure.isForeign || !failure.message) return false;
  const { status = 0 } = failure;
  return status > 0 && status < 500 && !PASSING_STATUSES.includes(status);
}

export const shouldRetry = (failureCount: number, failure: unknown): boolean =>
  failureCount < RETRIES &&
  !isFinalRefusal(failure) &&
  !isExplained(failure) &&
  !isOverAsked(failure);

const getRetryDelay = (failureCount: number, failure: unknown) =>
  (failure instanceof ApiFailure && failure.pause) ||
  Math.min(1000 * 2 ** failureCount, LONGEST_PAUSE_MS);

// Outdated data is refetched when the offline cover disappears.
onlineManager.setEventListener((setOnline) =>
  connectivity.subscribe((state) => setOnline(!isOffline(state))),
);

export const queryClient = new QueryClient({
  // In the cache, because a mutation's own `onError` would replace one in the default options.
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
      // Otherwise a mutation made offline is paused and sent later, when nobody expects it.
      networkMode: 'always',
      // After a time-out the service may have done the write, and a retry would do it twice.
      retry: false,
    },
  },
});
