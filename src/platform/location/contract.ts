/**
 * Permission for the precise position. `denied`: the person may be asked again; `blocked`: only the
 * system settings can change it.
 */
export type LocationPermission = 'granted' | 'denied' | 'blocked' | 'unavailable';

export type Position = {
  latitude: number;
  longitude: number;
  /** Radius in metres. */
  accuracy: number | null;
  /** True when the system reports that another app faked the position. */
  isMocked: boolean;
  /** Milliseconds since the epoch. */
  timestamp: number;
};

export type PositionOptions = {
  isHighAccuracy?: boolean;
  timeout?: number;
  maximumAge?: number;
  /** Metres to move before the next report of a watch. */
  distanceFilter?: number;
  /** Milliseconds between two reports of a watch. */
  interval?: number;
};

/** Positions fail with a `LocationFailure`. */
export type LocationFacility = {
  getPermission: () => Promise<LocationPermission>;
  requestPermission: () => Promise<LocationPermission>;
  areServicesEnabled: () => Promise<boolean>;
  getPosition: (options?: PositionOptions) => Promise<Position>;
  watchPosition: (
    onPosition: (position: Position) => void,
    onError: (error: Error) => void,
    options?: PositionOptions,
  ) => () => void;
  /** Whether an app on the device fakes positions. */
  isMockingDetected: () => Promise<boolean>;
};
