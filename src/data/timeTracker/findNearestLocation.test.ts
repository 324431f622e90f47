/*
 * Checks how the allowance for inaccurate positions, the choice of the nearest place and the
 * choice of permitted places work. Positions are built as metres due north of one office, so the
 * expected distances can be read from the test rows.
 */
import { expect, test } from 'vitest';
import type { PunchRestriction } from '@/data/punch/PunchRestriction';
import { findNearestLocation, getCandidateLocations, getMetresToEdge } from './findNearestLocation';

/**
 * Latitude is text and longitude a number, because both forms must be accepted.
 */
const OFFICE = { id: 1, latitude: '24.7136', longitude: 46.6753, radius: 100 };
const GATE = { ...OFFICE, id: 2 };
const YARD = { ...OFFICE, id: 3, latitude: 24.8 };

/**
 * Turns metres into degrees of latitude; the longitude stays the same, so the whole offset lies
 * along one line.
 */
const METRES_IN_DEGREE = 110_771;
const northOfOffice = (metres: number, accuracy: number | null) => ({
  latitude: 24.7136 + metres / METRES_IN_DEGREE,
  longitude: 46.6753,
  accuracy,
});

// The reach is the radius plus the accuracy, at most 50 m of it. At 140 m with 60 m accuracy: 140
// - (100 + 50) = -10, inside. At 151 m even 120 m accuracy adds only 50, which leaves 1 m. Without
// an accuracy nothing is added.
test.each([
  [140, 60, true, -10],
  [151, 120, false, 1],
  [107, 8, true, -1],
  [101, null, false, 1],
])('%i m from the centre, accurate to %s m, is inside: %s', (metres, accuracy, inside, toEdge) => {
  const position = northOfOffice(metres, accuracy);
  expect(findNearestLocation([OFFICE], position)).toMatchObject({ inside });
  expect(getMetresToEdge(OFFICE, position)).toBe(toEdge);
});

test('the nearest location is returned, and the first of two at the same distance', () => {
  const found = findNearestLocation([YARD, OFFICE, GATE], northOfOffice(10, 5));
  expect(found?.location).toBe(OFFICE);
});

test.each([
  ['coordinates', { latitude: undefined as unknown as number }],
  ['a radius', { radius: undefined as unknown as number }],
])('a location without %s hides no other one', (_, missing) => {
  const odd = { ...OFFICE, id: 4, ...missing };
  const position = northOfOffice(10, 5);
  // Both orders matter: a place without a radius would win the tie if it came first, and one
  // without coordinates would replace the office if it came last, since no comparison with NaN is
  // true.
  for (const candidates of [
    [odd, OFFICE],
    [OFFICE, odd],
  ]) {
    expect(findNearestLocation(candidates, position)).toMatchObject({
      location: OFFICE,
      inside: true,
    });
  }
  expect(findNearestLocation([odd], position)).toBeUndefined();
});

/**
 * The next shift's place is present in every row but may only appear when the restriction's own
 * lists give nothing.
 */
const state = { nextShift: { id: 9, location: YARD } };
const SEPARATE = { key: 'any_location', enable_punch_in_out_config: true } as const;
const places = { locations: [YARD], punch_in_locations: [OFFICE], punch_out_locations: [GATE] };

// With separate lists and no window due, both lists apply, punch-in places first. If the separate
// lists are empty, `locations` is used.
test.each([
  ['in', SEPARATE, places, 'punch_in', [OFFICE]],
  ['out', SEPARATE, places, 'punch_out', [GATE]],
  ['in or out', SEPARATE, places, undefined, [OFFICE, GATE]],
  ['in, with no place of its own', SEPARATE, { locations: [OFFICE] }, 'punch_in', [OFFICE]],
  ['in, with one list', { key: 'shift_location' }, places, 'punch_in', [YARD]],
  [
    'where only the shift has a place',
    { key: 'any_location' },
    { locations: [] },
    undefined,
    [YARD],
  ],
  ['anywhere', { key: 'no_restriction' }, places, 'punch_in', []],
] as const)('the permitted locations to punch %s', (_, config, lists, window, expected) => {
  const restriction = {
    ...lists,
    punch_restriction_config: config,
    shift_records: [],
    blocked_by_device_binding_policy: false,
  } as unknown as PunchRestriction;
  expect(getCandidateLocations(restriction, window, state)).toEqual(expected);
});
