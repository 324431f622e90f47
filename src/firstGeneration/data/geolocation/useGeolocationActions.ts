import { useEffect, useState } from 'react';
import {
  checkPermission,
  createLocationWatch,
  ensureDeviceLocationEnabled,
  getCurrentPosition,
  refreshLocation,
} from './locationServices';

/** What a first-generation screen does with the position. Its watch ends with the screen. */
export function useGeolocationActions() {
  const [watch] = useState(createLocationWatch);
  useEffect(() => watch.stopWatching, [watch]);
  return {
    ...watch,
    checkPermission,
    ensureDeviceLocationEnabled,
    getCurrentPosition,
    refreshLocation,
  };
}
