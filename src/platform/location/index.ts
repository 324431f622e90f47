import type { LocationObject, LocationPermissionResponse } from 'expo-location';
import { getErrorMessage } from '@/utils/errorMessages';
import type { LocationFacility, LocationPermission, Position, PositionOptions } from './contract';
import { LocationFailure } from './LocationFailure';

const loadKit = () => import('expo-location');

const { NOT_PERMITTED, TIMED_OUT, UNAVAILABLE } = LocationFailure;

/** An approximate position may be a kilometre off: too far to punch in with. */
const isApproximate = ({ granted, android }: LocationPermissionResponse) =>
  granted && android?.accuracy === 'coarse';

function toPermission(answer: LocationPermissionResponse): LocationPermission {
  if (answer.granted && !isApproximate(answer)) return 'granted';
  return answer.canAskAgain ? 'denied' : 'blocked';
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

/** The library's error codes differ between systems, so the permission decides on the code. */
async function toFailure(reason: unknown): Promise<LocationFailure> {
  if (reason instanceof LocationFailure) return reason;
  const { granted } = await (await loadKit()).getForegroundPermissionsAsync();
  return new LocationFailure(getErrorMessage(reason), granted ? UNAVAILABLE : NOT_PERMITTED);
}

async function findPosition(options: PositionOptions): Promise<Position> {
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

async function getPosition(options: PositionOptions = {}): Promise<Position> {
  try {
    return await findPosition(options);
  } catch (reason) {
    throw await toFailure(reason);
  }
}

export const location: LocationFacility = {
  getPermission: async () => toPermission(await (await loadKit()).getForegroundPermissionsAsync()),
  requestPermission: async () => {
    const kit = await loadKit();
    const before = await kit.getForegroundPermissionsAsync();
    const answer = await kit.requestForegroundPermissionsAsync();
    // After allowing only the approximate position, people are asked for the precise one just once
    // more, but the library goes on reporting that they can be asked.
    const isFinal = isApproximate(before) && isApproximate(answer);
    return isFinal ? 'blocked' : toPermission(answer);
  },
  areServicesEnabled: async () => (await loadKit()).hasServicesEnabledAsync(),
  getPosition,
  watchPosition: (onPosition, onError, options = {}) => {
    let isOver = false;
    let subscription: { remove: () => void } | undefined;
    const report = async (reason: unknown) => onError(await toFailure(reason));
    async function start() {
      const started = await (await loadKit()).watchPositionAsync(
        await toOptions(options),
        (found) => onPosition(toPosition(found)),
        report,
      );
      if (isOver) started.remove();
      else subscription = started;
    }
    start().catch(report);
    return () => {
      isOver = true;
      subscription?.remove();
    };
  },
  // The system can't list such apps; it only marks the positions that they fake.
  isMockingDetected: async () =>
    (await getPosition({ maximumAge: 60_000, timeout: 10_000 })).isMocked,
};
