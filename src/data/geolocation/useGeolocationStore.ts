import { createPersonalStore } from '@/core/session/createPersonalStore';
import type { LocationPermission, Position } from '@/platform/location/contract';

/** "disabled": the device's location is switched off for every application. */
export type LocationPermissionState = LocationPermission | 'disabled';

export type FoundPosition = Pick<Position, 'latitude' | 'longitude' | 'accuracy'>;

export type GeolocationState = {
  /** None before the first check has answered. */
  permission?: LocationPermissionState;
  position?: FoundPosition;
  /** The system reports that another app made the position up. */
  mocked: boolean;
  /** Neither found yet nor given up. */
  loading: boolean;
  setPermission: (permission: LocationPermissionState) => void;
  setPosition: (position: FoundPosition, mocked?: boolean) => void;
  setLoaded: () => void;
  /** For when the device may have moved while nobody watched its position. */
  forgetPosition: () => void;
};

/** Where the device is, as long as a screen asks for it. */
export const useGeolocationStore = createPersonalStore<GeolocationState>((set, get) => ({
  mocked: false,
  loading: true,
  // Asking reveals that a refusal is final; checking alone may not know it.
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
