/*
 * Checks which places permit a punch under each kind of restriction, and what the attendance card
 * and the range check make of them. The cases share a few places around one position and differ in
 * the restriction, the punch window and the shifts of the day.
 */
import { expect, test } from 'vitest';
import type { PunchRestriction } from '@/data/punch/PunchRestriction';
import { listAllowedLocations } from './listAllowedLocations';
import { getValidLocations, isLocationInRange, isOutOfRange } from './validLocations';

const OFFICE = { id: 1, latitude: '24.7136', longitude: 46.6753, radius: 100 };
/**
 * Same spot as the office but another id, so both contain the position and the ids in a result
 * tell which list was used.
 */
const GATE = { ...OFFICE, id: 2 };
const YARD = { ...OFFICE, id: 3, latitude: 24.8 };
/**
 * A null radius converts to 0, and the distance here is 0 too, so without the check for missing
 * values this place would count as containing the position.
 */
const UNPLACED = { ...OFFICE, id: 4, radius: null as unknown as number };
const HERE = { latitude: 24.7136, longitude: 46.6753 };

/**
 * The time has no zone and is read as local noon, matching the local hours that the choice of
 * shift uses.
 */
const at = (restriction: object) =>
  getValidLocations(
    restriction as Partial<PunchRestriction>,
    HERE,
    new Date('2026-03-10T12:00'),
  ).map(({ id }) => id);

const lists = {
  locations: [YARD, UNPLACED, OFFICE],
  punch_in_locations: [OFFICE, GATE],
  punch_out_locations: [GATE],
};
const shift = (from: string, to: string, location: object) => ({
  clocking_in_start_time: from,
  clocking_out_end_time: to,
  location,
});
const MORNING = shift('08:00 AM', '12:00 PM', OFFICE);
const NOON = shift('11:00 AM', '04:00 PM', GATE);
/**
 * Starts at minute 1320 and ends at 360, so no minute lies between them and this window is never
 * the current one.
 */
const NIGHT = shift('10:00 PM', '06:00 AM', GATE);
const day = (...employee_shifts: object[]) => ({ ...lists, shift_records: [{ employee_shifts }] });

const custom = {
  key: 'shift_location',
  source_type: 'custom',
  enable_punch_in_out_config: true,
};
const byShift = { key: 'shift_location' };

// An empty result doesn't by itself mean that a punch is refused: "no_restriction" gives one as
// well. A single shift is binding whatever its window, so the night shift's place applies at noon.
// With two shifts and no current window, the places of both are accepted.
test.each([
  ['anywhere', { key: 'no_restriction', source_type: 'custom' }, lists, []],
  ['nowhere', { key: 'not_allowed' }, lists, []],
  ['at any place', { key: 'any_location' }, lists, [1]],
  ['in', custom, { ...lists, current_punch_window: 'in_punch' }, [1, 2]],
  ['out', custom, { ...lists, current_punch_window: 'out_punch' }, [2]],
  ['in or out', custom, lists, [1, 2]],
  ['on a day without shifts', byShift, day(), [1]],
  ['with one shift', byShift, day(NIGHT), [2]],
  // The window of the first shift is already over in its last minute.
  ['in the second shift', byShift, day(MORNING, NOON), [2]],
  ['between two shifts', byShift, day(MORNING, NIGHT), [1, 2]],
])('places to punch %s', (_, punch_restriction_config, others, expected) => {
  expect(at({ ...others, punch_restriction_config })).toEqual(expected);
});

// The three company lists are filled as well, so a total of 1 shows that they are left out.
test('when the shift decides on the place, the attendance card shows only that place', () => {
  const restriction = { ...day(NIGHT), punch_restriction_config: byShift } as PunchRestriction;
  const away = { ...HERE, latitude: 25 };
  const { shown, totalUnique } = listAllowedLocations(restriction, away, new Date());
  expect({ shown, totalUnique }).toMatchObject({
    shown: { id: GATE.id, is_in_range: false },
    totalUnique: 1,
  });
});

test('a place ends at its radius, and the placeholder position is never in range', () => {
  const metresAway = (metres: number) => ({ ...HERE, latitude: 24.7136 + metres / 110_771 });
  expect([99, 101].map((metres) => isLocationInRange(metresAway(metres), OFFICE))).toEqual([
    true,
    false,
  ]);
  // Centred on the placeholder itself, so the distance is 0 and only the check of the position can
  // refuse it.
  const around = { latitude: 10, longitude: 10, radius: 1000, id: 5 };
  expect(isLocationInRange({ latitude: 10, longitude: 10 }, around)).toBe(false);
});

test('a distant place is out of range only with a location restriction', () => {
  const far = { ...HERE, latitude: 25 };
  const read = (key: string) =>
    isOutOfRange({ ...lists, punch_restriction_config: { key } } as Partial<PunchRestriction>, far);
  expect([read('any_location'), read('no_restriction')]).toEqual([true, false]);
});
