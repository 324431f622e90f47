import { hooks } from '../testHooks/hooks.web';
import type { LocationFacility, LocationPermission, Position, PositionOptions } from './contract';
import { LocationFailure } from './LocationFailure';

const PERMISSIONS = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const;

async function getPermission(): Promise<LocationPermission> {
  const { locationPermission, position } = hooks?.report ?? {};
  if (locationPermission) return locationPermission;
  if (position) return 'granted';
  if (!navigator.geolocation) return 'unavailable';
  const { state } = await navigator.permissions.query({ name: 'geolocation' });
  return PERMISSIONS[state];
}

/** The position that a test has set, if any. It also replaces a late answer of the browser. */
function getReported(): Position | undefined {
  const { position, isPositionMocked = false } = hooks?.report ?? {};
  return (
    position && { accuracy: 10, ...position, isMocked: isPositionMocked, timestamp: Date.now() }
  );
}

const toPosition = ({ coords, timestamp }: GeolocationPosition): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  accuracy: coords.accuracy,
  isMocked: hooks?.report.isPositionMocked ?? false,
  timestamp,
});

/**
 * Running watches that have reported a position. Beside such a watch, a browser answers a request
 * for a new position only when the device moves; its last position is then still up to date.
 */
const liveWatches = new Set<object>();

const toOptions = ({ isHighAccuracy, timeout, maximumAge }: PositionOptions) => ({
  enableHighAccuracy: isHighAccuracy,
  timeout,
  maximumAge,
});

async function getPosition(options: PositionOptions = {}): Promise<Position> {
  const { locationPermission = 'granted' } = hooks?.report ?? {};
  if (locationPermission !== 'granted') {
    throw new LocationFailure('The location is not permitted', LocationFailure.NOT_PERMITTED);
  }
  const reported = getReported();
  if (reported) return reported;
  return new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      (found) => resolve(getReported() ?? toPosition(found)),
      ({ message, code }) => reject(new LocationFailure(message, code)),
      toOptions(liveWatches.size > 0 ? { ...options, maximumAge: Infinity } : options),
    );
  });
}

export const location: LocationFacility = {
  getPermission,
  requestPermission: async () => {
    const { locationPermissionAnswer, locationPermission } = hooks?.report ?? {};
    if (locationPermissionAnswer && locationPermission !== 'blocked') {
      hooks?.set({ locationPermission: locationPermissionAnswer });
    }
    // A browser asks for the permission only when a position is requested.
    else if ((await getPermission()) === 'denied') await getPosition().catch(() => undefined);
    return getPermission();
  },
  areServicesEnabled: async () => hooks?.report.areLocationServicesEnabled ?? true,
  getPosition,
  watchPosition: (onPosition, onError, options = {}) => {
    const report = () => {
      if (getReported()) getPosition(options).then(onPosition, onError);
    };
    const stop = hooks?.onChange.add(report);
    if (getReported()) {
      report();
      return () => stop?.();
    }
    const live = {};
    const watch = navigator.geolocation.watchPosition(
      (found) => {
        liveWatches.add(live);
        onPosition(getReported() ?? toPosition(found));
      },
      ({ message, code }) => onError(new LocationFailure(message, code)),
      toOptions(options),
    );
    return () => {
      stop?.();
      liveWatches.delete(live);
      navigator.geolocation.clearWatch(watch);
    };
  },
  isMockingDetected: async () => hooks?.report.isMockingDetected ?? false,
};
