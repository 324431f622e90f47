import type { AttendanceDayRecord } from '@/data/attendance/AttendanceDayRecord';
import { getDistanceTo } from '@/data/punch/getDistanceTo';
import type { PunchLocation } from '@/data/punch/PunchLocation';
import {
  type PunchRestriction,
  PunchWindow,
  RestrictionConfigEnum,
  RestrictionSourceType,
} from '@/data/punch/PunchRestriction';
import { getUniqueRows } from '@/utils/collections';
import { readClockText } from '@/utils/shiftTimes';
import { isValidPosition } from '../geolocation/useLocationStore';

type Position = { latitude: number; longitude: number };
type Restriction = Partial<PunchRestriction> | undefined;
type Locations = readonly PunchLocation[];

/**
 * 0: only the place of the first shift, 1: only that of the second, 2: the places of all shifts.
 */
export type ShiftChoice = 0 | 1 | 2;

/** Unlike `findNearestLocation`, this doesn't allow for an inaccurate position. */
const contains = (location: PunchLocation, position: Position) =>
  getDistanceTo(location, position) <= Number(location.radius);

const isPlaced = ({ latitude, longitude, radius }: PunchLocation) =>
  [latitude, longitude, radius].every((value) => value !== null && value !== undefined);

const findContaining = (locations: Locations, position: Position): PunchLocation[] =>
  isValidPosition(position)
    ? locations.filter((location) => isPlaced(location) && contains(location, position))
    : [];

export const isLocationInRange = (position: Position, location: PunchLocation): boolean =>
  isValidPosition(position) &&
  Boolean(Number(location.latitude) && Number(location.longitude) && Number(location.radius)) &&
  contains(location, position);

export const withoutRepeats = (locations: Locations): PunchLocation[] =>
  getUniqueRows(locations, ({ id }) => String(id));

export const hasSeparateLocations = (restriction: Restriction): boolean => {
  const { source_type, enable_punch_in_out_config } = restriction?.punch_restriction_config ?? {};
  return source_type === RestrictionSourceType.CUSTOM && Boolean(enable_punch_in_out_config);
};

/**
 * The places where the company permits punches now. Punches in and out may have different places.
 */
export function getCompanyLocations(restriction: Restriction): PunchLocation[] {
  const { locations = [], punch_in_locations = [], punch_out_locations = [] } = restriction ?? {};
  if (!hasSeparateLocations(restriction)) return locations;
  if (restriction?.current_punch_window === PunchWindow.IN_PUNCH) return punch_in_locations;
  if (restriction?.current_punch_window === PunchWindow.OUT_PUNCH) return punch_out_locations;
  return withoutRepeats([...punch_in_locations, ...punch_out_locations]);
}

export function checkUserAtCompany(restriction: Restriction, position: Position): PunchLocation[] {
  const key = restriction?.punch_restriction_config?.key;
  if (key === RestrictionConfigEnum.NO_RESTRICTION) return [];
  return findContaining(getCompanyLocations(restriction), position);
}

const getLocationsOfShifts = (restriction: Restriction, which: ShiftChoice): PunchLocation[] =>
  (restriction?.shift_records ?? []).flatMap(({ employee_shifts }) => {
    const shifts = employee_shifts ?? [];
    const chosen = which === 2 ? shifts : shifts.slice(which, which + 1);
    return chosen.flatMap(({ location }) => location ?? []);
  });

export const checkUserAtShiftCompany = (
  restriction: Restriction,
  position: Position,
  which: ShiftChoice,
): PunchLocation[] => findContaining(getLocationsOfShifts(restriction, which), position);

/** Uses the device's clock. A window that passes midnight is never matched. */
function chooseShift({ employee_shifts }: AttendanceDayRecord, now: Date): ShiftChoice {
  const shifts = employee_shifts ?? [];
  if (shifts.length === 1) return 0;
  const minute = now.getHours() * 60 + now.getMinutes();
  const current = shifts.slice(0, 2).findIndex((shift) => {
    const start = readClockText(shift.clocking_in_start_time) ?? Number.NaN;
    const end = readClockText(shift.clocking_out_end_time) ?? Number.NaN;
    return start < minute && minute < end;
  });
  return current === -1 ? 2 : (current as ShiftChoice);
}

/**
 * The shift whose place is required. Undefined on a day off, or when the company's own list of
 * places applies.
 */
function getBindingShift(restriction: Restriction, now: Date): ShiftChoice | undefined {
  const { key, source_type } = restriction?.punch_restriction_config ?? {};
  const today = restriction?.shift_records?.[0];
  const isByShift =
    key === RestrictionConfigEnum.SHIFT_LOCATION && source_type !== RestrictionSourceType.CUSTOM;
  if (!isByShift || !today || today.is_day_off || !today.employee_shifts?.length) return undefined;
  return chooseShift(today, now);
}

/** The permitted places that contain the position. The punch is sent with the first one. */
export function getValidLocations(
  restriction: Restriction,
  position: Position,
  now = new Date(),
): PunchLocation[] {
  const { key, source_type } = restriction?.punch_restriction_config ?? {};
  const isCustom = source_type === RestrictionSourceType.CUSTOM;
  if (isCustom || key === RestrictionConfigEnum.ANY_LOCATION) {
    return checkUserAtCompany(restriction, position);
  }
  if (key !== RestrictionConfigEnum.SHIFT_LOCATION) return [];
  const which = getBindingShift(restriction, now);
  return which === undefined
    ? checkUserAtCompany(restriction, position)
    : checkUserAtShiftCompany(restriction, position, which);
}

/** The places of the shifts if these alone are permitted now, otherwise undefined. */
export function getShiftLocations(
  restriction: Restriction,
  now: Date,
): PunchLocation[] | undefined {
  const which = getBindingShift(restriction, now);
  return which === undefined ? undefined : withoutRepeats(getLocationsOfShifts(restriction, which));
}

/** The place to show where there is room for only one. */
export function getBestLocation(locations: Locations, position: Position) {
  const inRange = locations.find((location) => isLocationInRange(position, location));
  const location = inRange ?? locations[0];
  return location && { location, isInRange: Boolean(inRange) };
}

/**
 * Whether a punch would be rejected because of the place. Only to be called once the position is
 * known.
 */
export function isOutOfRange(restriction: Restriction, position: Position): boolean {
  const { key, source_type } = restriction?.punch_restriction_config ?? {};
  if (key === RestrictionConfigEnum.NO_RESTRICTION) return false;
  if (source_type === RestrictionSourceType.CUSTOM) {
    const best = getBestLocation(getCompanyLocations(restriction), position);
    if (best) return !best.isInRange;
  }
  return getValidLocations(restriction, position).length === 0;
}
