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

/** Never asks, but waits for the answer to a question that is on screen. */
export const dedupedCheckLocationPermission = () => asking ?? check();

/** Asks the person where the system still lets us. */
export function dedupedCheckOrRequestLocationPermission(): Promise<LocationPermissionState> {
  asking ??= checkOrRequest().finally(() => {
    asking = undefined;
  });
  return asking;
}

/** For screens that ask by themselves: once in the client's run is enough. */
export const checkOrRequestLocationPermissionOnce = () =>
  wasAsked ? dedupedCheckLocationPermission() : dedupedCheckOrRequestLocationPermission();
