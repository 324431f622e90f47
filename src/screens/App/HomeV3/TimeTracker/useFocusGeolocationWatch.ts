/*
 * Keeps the location permission in the shared geolocation store and follows the position while
 * that permission is granted and the card is active. Checks on mount and on return to the
 * foreground write to the store, and the watch reacts to the stored value.
 */
import { useEffect } from 'react';
import { useAppRestoredFromBackground } from '@/core/appState/appStateRestore';
import { jLogger } from '@/core/logging/jLogger';
import { followPosition } from '@/data/geolocation/followPosition';
import {
  checkOrRequestLocationPermissionOnce,
  dedupedCheckLocationPermission,
} from '@/data/geolocation/locationPermission';
import {
  type LocationPermissionState,
  useGeolocationStore,
} from '@/data/geolocation/useGeolocationStore';

/**
 * A failed check is stored as 'unavailable', which also ends a running watch.
 */
async function keepPermission(answer: Promise<LocationPermissionState>) {
  const { setPermission } = useGeolocationStore.getState();
  try {
    setPermission(await answer);
  } catch (failure) {
    jLogger.error(failure, 'The location permission could not be checked');
    setPermission('unavailable');
  }
}

/** Keeps the device's position up to date while the card is visible. */
export function useFocusGeolocationWatch(isActive: boolean): void {
  const isPermitted = useGeolocationStore(({ permission }) => permission === 'granted');
  useEffect(() => {
    void keepPermission(checkOrRequestLocationPermissionOnce());
  }, []);
  // The permission may have been changed in the system settings meanwhile.
  useAppRestoredFromBackground(() => void keepPermission(dedupedCheckLocationPermission()));
  // When either value changes, React first runs the cleanup from `followPosition`, so two watches
  // from this hook don't overlap.
  useEffect(
    () => (isActive && isPermitted ? followPosition() : undefined),
    [isActive, isPermitted],
  );
}
