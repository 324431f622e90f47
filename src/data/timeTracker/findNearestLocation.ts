import type { FoundPosition } from '@/data/geolocation/useGeolocationStore';
import { getDistanceTo } from '@/data/punch/getDistanceTo';
import type { PunchLocation } from '@/data/punch/PunchLocation';
import { type PunchRestriction, RestrictionConfigEnum } from '@/data/punch/PunchRestriction';
import type { TimeTrackerState, TrackerPunchWindow } from './TimeTrackerState';

export type NearestLocation = {
  location: PunchLocation;
  inside: boolean;
  /** Metres from the device to the centre of the location. */
  distance: number;
};

/**
 * The device may be nearer than its position says. So many metres of inaccuracy are accepted at
 * most.
 */
const LARGEST_ALLOWANCE = 50;

const getReach = (location: PunchLocation, { accuracy }: FoundPosition) =>
  Number(location.radius) + Math.min(LARGEST_ALLOWANCE, accuracy ?? 0);

/**
 * Whole metres between the device and the edge of a place; 0 or less inside it. NaN for a place
 * without coordinates or radius.
 */
export const getMetresToEdge = (location: PunchLocation, position: FoundPosition): number =>
  Math.round(getDistanceTo(location, position) - getReach(location, position));

type Shifts = Pick<TimeTrackerState, 'currentTimeShift' | 'nextShift' | 'currentStateShift'>;

const getFallbackLocation = (state: Shifts) =>
  state.currentTimeShift?.location ??
  state.nextShift?.location ??
  state.currentStateShift?.location;

/** The locations where the next punch is permitted; empty when the location isn't checked. */
export function getCandidateLocations(
  restriction: PunchRestriction | undefined,
  window: TrackerPunchWindow,
  state: Shifts,
): PunchLocation[] {
  const config = restriction?.punch_restriction_config;
  const isFree =
    config?.key === RestrictionConfigEnum.NO_RESTRICTION ||
    config?.key === RestrictionConfigEnum.NOT_ALLOWED;
  if (!restriction || isFree) return [];
  const { locations, punch_in_locations = [], punch_out_locations = [] } = restriction;
  if (config?.enable_punch_in_out_config) {
    const separate = [
      ...(window === 'punch_out' ? [] : punch_in_locations),
      ...(window === 'punch_in' ? [] : punch_out_locations),
    ];
    if (separate.length > 0) return separate;
  }
  if (locations.length > 0) return locations;
  const fallback = getFallbackLocation(state);
  return fallback ? [fallback] : [];
}

/**
 * Returns the first of two locations at the same distance. Locations without coordinates or radius
 * are ignored: nobody is inside them, and they would hide the others.
 */
export function findNearestLocation(
  candidates: readonly PunchLocation[],
  position: FoundPosition | undefined,
): NearestLocation | undefined {
  if (!position) return undefined;
  let nearest: NearestLocation | undefined;
  for (const location of candidates) {
    const distance = getDistanceTo(location, position);
    const reach = getReach(location, position);
    if (Number.isNaN(distance - reach)) continue;
    if (nearest && distance >= nearest.distance) continue;
    nearest = { location, distance, inside: distance <= reach };
  }
  return nearest;
}
