import { jLogger } from '@/core/logging/jLogger';
import { location } from '@/platform/location';
import type { Position } from '@/platform/location/contract';
import { LocationFailure } from '@/platform/location/LocationFailure';
import { useGeolocationStore } from './useGeolocationStore';

const FRESHNESS = 30_000;
const WATCH = { isHighAccuracy: true, distanceFilter: 10, maximumAge: FRESHNESS, interval: 5000 };
const ATTEMPTS = [
  { isHighAccuracy: true, maximumAge: FRESHNESS, timeout: 30_000 },
  { isHighAccuracy: false, maximumAge: 120_000, timeout: 30_000 },
];
/** Another attempt would fail in the same way. */
const isNotPermitted = (failure: unknown) =>
  failure instanceof LocationFailure && failure.code === LocationFailure.NOT_PERMITTED;

/**
 * Some devices ignore the timeout and never respond. The client gives up so many milliseconds after
 * it.
 */
const GUARD_MARGIN = 5000;

async function getCurrentPositionAsync(options: (typeof ATTEMPTS)[number]): Promise<Position> {
  const limit = options.timeout + GUARD_MARGIN;
  let guard: ReturnType<typeof setTimeout> | undefined;
  const isLate = new Promise<never>((_, reject) => {
    const failure = new Error(`Geolocation request has not finished in ${limit} ms`);
    guard = setTimeout(() => reject(failure), limit);
  });
  try {
    return await Promise.race([location.getPosition(options), isLate]);
  } finally {
    clearTimeout(guard);
  }
}

async function getCurrentPositionWithFallback(shouldContinue: () => boolean) {
  for (const options of ATTEMPTS) {
    try {
      return await getCurrentPositionAsync(options);
    } catch (cause) {
      if (!shouldContinue()) return undefined;
      jLogger.debugError(new Error('Error on geolocation get current position', { cause }));
      if (isNotPermitted(cause)) return undefined;
    }
  }
  return undefined;
}

let leftAt = 0;

/**
 * Keeps the shared position up to date until the returned function is called. A watch may take long
 * to report its first position, so single requests run beside it.
 */
export function followPosition(): () => void {
  const { setPosition, setLoaded, forgetPosition } = useGeolocationStore.getState();
  let isOver = false;
  let isFound = false;
  let isSearching = true;

  const keep = (position: Position) => {
    if (isOver) return;
    isFound = true;
    setPosition(position, position.isMocked);
  };

  if (Date.now() - leftAt > FRESHNESS) forgetPosition();
  const stopWatch = location.watchPosition(
    keep,
    (cause) => {
      if (isOver) return;
      jLogger.debugError(new Error('Error on geolocation watch position', { cause }));
      if (!isSearching) setLoaded();
    },
    WATCH,
  );
  void getCurrentPositionWithFallback(() => !isOver && !isFound).then((position) => {
    isSearching = false;
    if (position) keep(position);
    else if (!isOver) setLoaded();
  });

  return () => {
    isOver = true;
    leftAt = Date.now();
    stopWatch();
  };
}
