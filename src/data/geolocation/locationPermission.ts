import { location } from '@/platform/location';
import { shareWhileRunning } from '@/utils/shareWhileRunning';
import type { LocationPermissionState } from './useGeolocationStore';

let wasAsked = false;
let asking: Promise<LocationPermissionState> | undefined;

const check = shareWhileRunning(
  async (): Promise<LocationPermissionState> =>
    (await location.areServicesEnabled()) ? location.getPermission() : 'disabled',
);

async function checkOrRequest(): Promise<LocationPermissionState> {
  const permission = await check();
  if (permission !== 'denied') return permission;
  wasAsked = true;
  return location.requestPermission();
}

/** Never asks for the permission, but waits when the system's prompt is already open. */
export const dedupedCheckLocationPermission = () => asking ?? check();

/** Asks the person for the permission where the system still allows that. */
export function dedupedCheckOrRequestLocationPermission(): Promise<LocationPermissionState> {
  asking ??= checkOrRequest().finally(() => {
    asking = undefined;
  });
  return asking;
}

/** For screens that ask without a press: asks only once until the client is restarted. */
export const checkOrRequestLocationPermissionOnce = () =>
  wasAsked ? dedupedCheckLocationPermission() : dedupedCheckOrRequestLocationPermission();
