import type { LocationObject, LocationPermissionResponse } from 'expo-location';
import type { LocationFacility, LocationPermission, Position, PositionOptions } from './contract';
import { LocationFailure } from './LocationFailure';

const loadKit = () => import('expo-location');

const { TIMED_OUT, UNAVAILABLE } = LocationFailure;

function toPermission({
  granted,
  canAskAgain,
  android,
}: LocationPermissionResponse): LocationPermission {
  // The approximate position may be a kilometre off, which is no use to anybody here.
  if (granted && android?.accuracy !== 'coarse') return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

const toPosition = ({ coords, timestamp, mocked }: LocationObject): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  accuracy: coords.accuracy,
  isMocked: mocked ?? false,
  timestamp,
});

async function toOptions({ isHighAccuracy, distanceFilter, interval }: PositionOptions) {
  const { Accuracy } = await loadKit();
  return {
    accuracy: isHighAccuracy ? Accuracy.High : Accuracy.Balanced,
    distanceInterval: distanceFilter,
    timeInterval: interval,
  };
}

function failAfter(timeout: number): Promise<never> {
  return new Promise((_resolve, reject) => {
    const failure = new LocationFailure('Finding the position took too long', TIMED_OUT);
    setTimeout(() => reject(failure), timeout);
  });
}

async function getPosition(options: PositionOptions = {}): Promise<Position> {
  const kit = await loadKit();
  if (options.maximumAge) {
    const known = await kit.getLastKnownPositionAsync({ maxAge: options.maximumAge });
    if (known) return toPosition(known);
  }
  const found = kit.getCurrentPositionAsync(await toOptions(options));
  return toPosition(
    await (options.timeout ? Promise.race([found, failAfter(options.timeout)]) : found),
  );
}

export const location: LocationFacility = {
  getPermission: async () => toPermission(await (await loadKit()).getForegroundPermissionsAsync()),
  requestPermission: async () =>
    toPermission(await (await loadKit()).requestForegroundPermissionsAsync()),
  areServicesEnabled: async () => (await loadKit()).hasServicesEnabledAsync(),
  getPosition,
  watchPosition: (onPosition, onError, options = {}) => {
    let isOver = false;
    let subscription: { remove: () => void } | undefined;
    async function start() {
      const started = await (await loadKit()).watchPositionAsync(
        await toOptions(options),
        (found) => onPosition(toPosition(found)),
        (reason) => onError(new LocationFailure(reason, UNAVAILABLE)),
      );
      if (isOver) started.remove();
      else subscription = started;
    }
    start().catch(onError);
    return () => {
      isOver = true;
      subscription?.remove();
    };
  },
  // The system marks each position that another application made up; nothing more can be asked.
  isMockingDetected: async () =>
    (await getPosition({ maximumAge: 60_000, timeout: 10_000 })).isMocked,
};
