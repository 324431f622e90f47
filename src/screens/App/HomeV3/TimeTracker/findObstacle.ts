/*
 * Checks permission, position and place in a fixed order and reports only the first obstacle, so
 * the order decides which one the employee sees.
 */
import type { GeolocationState } from '@/data/geolocation/useGeolocationStore';
import type { NearestLocation } from '@/data/timeTracker/findNearestLocation';
import type { TrackerActionType } from './trackerActions';

export type Obstacle =
  'unavailable' | 'disabled' | 'notPermitted' | 'mocked' | 'notFound' | 'noPlace' | 'outOfRange';

type Attempt = Pick<GeolocationState, 'permission' | 'mocked' | 'position'> & {
  action: TrackerActionType | undefined;
  isAnywhere: boolean;
  nearest: NearestLocation | undefined;
};

/**
 * The first reason why a punch isn't possible now. Breaks may start anywhere, other punches only at
 * permitted places.
 */
export function findObstacle(attempt: Attempt): Obstacle | undefined {
  const { permission, mocked, position, action, isAnywhere, nearest } = attempt;
  if (permission === 'unavailable' || permission === 'disabled') return permission;
  if (permission === 'denied' || permission === 'blocked') return 'notPermitted';
  // Comes before the exceptions below, so a mocked position blocks breaks too.
  if (mocked) return 'mocked';
  if (!position) return 'notFound';
  // A position is still needed up to here. Without a nearest place, starting a break passes, while
  // punching in gives 'noPlace'.
  if (isAnywhere || action === 'break_start') return undefined;
  if (!nearest) return 'noPlace';
  return nearest.inside ? undefined : 'outOfRange';
}
