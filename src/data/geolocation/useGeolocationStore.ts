import { createPersonalStore } from '@/core/session/createPersonalStore';
import type { LocationPermission, Position } from '@/platform/location/contract';

/** "disabled": location services are switched off for the whole device. */
export type LocationPermissionState = LocationPermission | 'disabled';

export type FoundPosition = Pick<Position, 'latitude' | 'longitude' | 'accuracy'>;

export type GeolocationState = {
  /** Undefined until the first check has finished. */
  permission?: LocationPermissionState;
  position?: FoundPosition;
  /** The system reports that the position was faked by another app. */
  mocked: boolean;
  /** `true` until a position was found or the search was given up. */
  loading: boolean;
  setPermission: (permission: LocationPermissionState) => void;
  setPosition: (position: FoundPosition, mocked?: boolean) => void;
  setLoaded: () => void;
  /** Called when the device may have moved while its position wasn't watched. */
  forgetPosition: () => void;
};

/** The device's position, which is updated while a screen needs it. */
export const useGeolocationStore = createPersonalStore<GeolocationState>((set, get) => ({
  mocked: false,
  loading: true,
  // Only a request reveals that the permission is blocked for good; a later check may report
  // "denied" again.
  setPermission: (permission) => {
    if (permission !== 'denied' || get().permission !== 'blocked') set({ permission });
  },
  setPosition: ({ latitude, longitude, accuracy }, mocked = false) => {
    const known = get();
    const isKnown =
      !known.loading &&
      known.mocked === mocked &&
      known.position?.latitude === latitude &&
      known.position.longitude === longitude;
    if (!isKnown) set({ position: { latitude, longitude, accuracy }, mocked, loading: false });
  },
  setLoaded: () => set({ loading: false }),
  forgetPosition: () => set({ position: undefined, mocked: false, loading: true }),
}));
