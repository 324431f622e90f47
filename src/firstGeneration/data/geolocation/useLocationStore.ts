import { createPersonalStore } from '@/core/session/createPersonalStore';
import type { Position } from '@/platform/location/contract';

export type DevicePosition = {
  latitude: number;
  longitude: number;
  /** The part of the map to show around the position, in degrees. */
  latitudeDelta: number;
  longitudeDelta: number;
  /** Metres. */
  accuracy?: number | null;
  /** ISO 8601, in UTC. */
  timestamp?: string;
  /** Only set on the position that `getCurrentPosition` returns, not on the stored one. */
  isMockLocation?: boolean;
};

export type PositionData = {
  position: DevicePosition;
  isLoading: boolean;
  /** The error of the last attempt to get a newer position. */
  error: string | null;
  /** True when the system reports that another app faked the position. */
  isMockLocation: boolean;
  hasPermission: boolean;
};

type LocationState = {
  positionData: PositionData;
  updatePosition: (changes: Partial<PositionData>) => void;
};

/** A placeholder until the first position is known. `isValidPosition` recognises it. */
const NOWHERE = { latitude: 10, longitude: 10, latitudeDelta: 0.001, longitudeDelta: 0.001 };

/**
 * The device's position for first-generation screens. The newer screens have a store of their own.
 */
export const useLocationStore = createPersonalStore<LocationState>((set) => ({
  positionData: {
    position: NOWHERE,
    isLoading: false,
    error: null,
    isMockLocation: false,
    hasPermission: false,
  },
  updatePosition: (changes) =>
    set(({ positionData }) => ({ positionData: { ...positionData, ...changes } })),
}));

export const useGeolocation = () => useLocationStore((state) => state.positionData);

export const isValidPosition = ({
  latitude,
  longitude,
}: Partial<Pick<DevicePosition, 'latitude' | 'longitude'>>): boolean =>
  Boolean(latitude) && longitude !== NOWHERE.longitude;

const toIsoTime = (timestamp: number) => {
  const time = new Date(timestamp);
  return (Number.isNaN(time.valueOf()) ? new Date() : time).toISOString();
};

/** Stores a position that the device has just reported. */
export function keepPosition(found: Position): DevicePosition {
  const position = {
    latitude: found.latitude,
    longitude: found.longitude,
    latitudeDelta: 0.0421,
    longitudeDelta: 0.0421,
    accuracy: found.accuracy,
    timestamp: toIsoTime(found.timestamp),
  };
  const isMockLocation = found.isMocked;
  useLocationStore
    .getState()
    .updatePosition({ position, isMockLocation, isLoading: false, error: null });
  return { ...position, isMockLocation };
}
