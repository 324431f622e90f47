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

/** 0: the first shift's place, 1: the second's, 2: those of all. */
export type ShiftChoice = 0 | 1 | 2;

/** Unlike `findNearestLocation`, makes no allowance for an inaccurate position. */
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

/** Where the company lets people punch now; those who punch in may have other places. */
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

/** By the device's own clock; a window that passes midnight holds no time. */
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

/** Whose place binds; none on a day off, or where the company's own list of places counts. */
function getBindingShift(restriction: Restriction, now: Date): ShiftChoice | undefined {
  const { key, source_type } = restriction?.punch_restriction_config ?? {};
  const today = restriction?.shift_records?.[0];
  const isByShift =
    key === RestrictionConfigEnum.SHIFT_LOCATION && source_type !== RestrictionSourceType.CUSTOM;
  if (!isByShift || !today || today.is_day_off || !today.employee_shifts?.length) return undefined;
  return chooseShift(today, now);
}

/** The permitted places at which the device is; the first one counts for the punch. */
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

/** The places of the shifts, where people may punch at no other one now. */
export function getShiftLocations(
  restriction: Restriction,
  now: Date,
): PunchLocation[] | undefined {
  const which = getBindingShift(restriction, now);
  return which === undefined ? undefined : withoutRepeats(getLocationsOfShifts(restriction, which));
}

/** The place that stands for all of them where only one is shown. */
export function getBestLocation(locations: Locations, position: Position) {
  const inRange = locations.find((location) => isLocationInRange(position, location));
  const location = inRange ?? locations[0];
  return location && { location, isInRange: Boolean(inRange) };
}

/** Whether a punch would be refused for the place, once the position is known. */
export function isOutOfRange(restriction: Restriction, position: Position): boolean {
  const { key, source_type } = restriction?.punch_restriction_config ?? {};
  if (key === RestrictionConfigEnum.NO_RESTRICTION) return false;
  if (source_type === RestrictionSourceType.CUSTOM) {
    const best = getBestLocation(getCompanyLocations(restriction), position);
    if (best) return !best.isInRange;
  }
  return getValidLocations(restriction, position).length === 0;
}
