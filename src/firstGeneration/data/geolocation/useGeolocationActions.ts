import { useEffect, useState } from 'react';
import {
  checkPermission,
  createLocationWatch,
  ensureDeviceLocationEnabled,
  getCurrentPosition,
  refreshLocation,
} from './locationServices';

/**
 * The location functions for first-generation screens. The watch stops when the screen unmounts.
 */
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
