/*
 * Passes the current route's name and params to crash and error reporting whenever the name
 * differs from the one reported last.
 */
import { navigationRef } from '@/core/navigation/navigationRef';
import { CrashService } from '@/core/telemetry/CrashService';
import { NavigationState } from '@/core/telemetry/NavigationState';

let shown: string | undefined;

/** Tells crash and error reports which screen is shown. */
export function followNavigation(): void {
  const route = navigationRef.getCurrentRoute();
  const name = route?.name ?? '';
  // A change of params alone isn't reported.
  if (name === shown) return;
  shown = name;
  CrashService.setNavigation(name, route?.params);
  NavigationState.set(name, route?.params);
}
