import { jLogger } from '@/core/logging/jLogger';
import { location } from '@/platform/location';
import { LocationFailure } from '@/platform/location/LocationFailure';
import { getErrorMessage } from '@/utils/errorMessages';
import {
  offerSettings,
  openAppLocationPermissionSettings,
  openDeviceLocationSettings,
} from './offerSettings';
import { type DevicePosition, keepPosition, useLocationStore } from './useLocationStore';

export const NOT_PERMITTED = 'Location permission not granted';

const { updatePosition } = useLocationStore.getState();
const fail = (failure: unknown) =>
  updatePosition({
    isLoading: false,
    error: getErrorMessage(failure) || 'Unknown geolocation error',
  });

export async function isDeviceLocationServicesEnabled(): Promise<boolean> {
  try {
    return await location.areServicesEnabled();
  } catch {
    return false;
  }
}

/**
 * Whether the device's location services are switched on. If they are off, an alert offers to open
 * the settings.
 */
export async function ensureDeviceLocationEnabled({ showAlert = true } = {}): Promise<boolean> {
  if (await isDeviceLocationServicesEnabled()) return true;
  if (showAlert) await offerSettings('device_location_disabled_msg', openDeviceLocationSettings);
  return false;
}

/**
 * Whether the precise position may be read. If the permission was refused for good, an alert offers
 * to open the settings.
 */
export async function checkPermission({ promptIfDenied = false } = {}): Promise<boolean> {
  const refuse = async () => {
    await offerSettings('location_permssion_msg', openAppLocationPermissionSettings);
    return false;
  };
  try {
    let permission = await location.getPermission();
    if (permission === 'blocked') return await refuse();
    if (permission === 'denied') {
      if (!promptIfDenied) return false;
      permission = await location.requestPermission();
      if (permission !== 'granted') return await refuse();
    }
    const hasPermission = permission === 'granted';
    updatePosition({ hasPermission });
    return hasPermission;
  } catch (failure) {
    updatePosition({ error: getErrorMessage(failure) });
    return false;
  }
}

const PRECISE = { isHighAccuracy: true, timeout: 20_000, maximumAge: 0 };
const ROUGH = { isHighAccuracy: false, timeout: 10_000, maximumAge: 0 };

async function findPosition() {
  try {
    return await location.getPosition(PRECISE);
  } catch (failure) {
    const isLate = failure instanceof LocationFailure && failure.code === LocationFailure.TIMED_OUT;
    if (!isLate) throw failure;
    return location.getPosition(ROUGH);
  }
}

/** Requests the device's current position and never returns a cached one. */
export async function getCurrentPosition({ promptIfDenied = true } = {}): Promise<DevicePosition> {
  if (!(await checkPermission({ promptIfDenied }))) throw new Error(NOT_PERMITTED);
  updatePosition({ isLoading: true, error: null });
  try {
    return keepPosition(await findPosition());
  } catch (failure) {
    fail(failure);
    throw failure;
  }
}

/**
 * Like `getCurrentPosition`, but for background refreshes: it never prompts, and returns null
 * instead of throwing.
 */
export async function refreshLocation(): Promise<DevicePosition | null> {
  try {
    return await getCurrentPosition({ promptIfDenied: false });
  } catch (failure) {
    jLogger.warn(failure, 'Error refreshing location');
    return null;
  }
}

const WATCH = { isHighAccuracy: true, distanceFilter: 5, maximumAge: 0 };

/** Keeps the position up to date between `startWatching` and `stopWatching`. */
export function createLocationWatch() {
  let watch: { end: () => void } | undefined;
  return {
    /** Returns false when the watch runs already or the permission is missing. */
    startWatching: async (): Promise<boolean> => {
      if (watch) return false;
      const started = { end: () => {} };
      watch = started;
      const isPermitted = await checkPermission();
      // `stopWatching` was called while the permission was being checked.
      if (watch !== started) return false;
      if (!isPermitted) {
        watch = undefined;
        return false;
      }
      updatePosition({ isLoading: true, error: null });
      started.end = location.watchPosition(keepPosition, fail, WATCH);
      return true;
    },
    stopWatching: () => {
      watch?.end();
      watch = undefined;
    },
  };
}
