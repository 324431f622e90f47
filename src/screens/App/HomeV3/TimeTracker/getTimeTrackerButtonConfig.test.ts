/*
 * Runs the real day state and button configuration together over one shift and compares the
 * resulting button labels. The moments lie before, inside and between the punching windows,
 * combined with different punches already made.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { getTimeTrackerState } from '@/data/timeTracker/getTimeTrackerState';
import { getTimeTrackerButtonConfig } from './getTimeTrackerButtonConfig';

const SHIFT = {
  id: 1,
  shift_start_time: '09:00 AM',
  shift_end_time: '05:00 PM',
  clocking_in_start_time: '08:00 AM',
  clocking_in_end_time: '09:30 AM',
  clocking_out_start_time: '04:30 PM',
  clocking_out_end_time: '07:00 PM',
  scheduled_break_duration: 30,
};
/**
 * Each variant is spread over `SHIFT`, so a later punch builds on the earlier one.
 */
const isIn = { in_time: '09:00 AM' };
const isOnBreak = { ...isIn, last_break_started_at: '2026-03-10T09:05:00+03:00' };
const isOut = { ...isIn, out_time: '05:00 PM' };

// The two 16:30 rows differ only in the break: a running one must be ended first, so "Resume work"
// replaces "Punch out".
test.each([
  ['07:00', {}, ['Record punch']],
  ['09:10', {}, ['Punch in']],
  ['10:00', {}, ['Record punch']],
  ['09:10', isIn, ['Break']],
  ['12:00', { ...isIn, actual_break_duration: 30 }, ['Record punch']],
  ['12:00', isOnBreak, ['Resume work']],
  ['16:30', isOnBreak, ['Resume work']],
  ['16:30', isIn, ['Punch out', 'Break']],
  ['17:30', isOut, ['Punch out']],
])('at %s after %o the buttons are %s', (time, punches, expected) => {
  const now = dayjs(`2026-03-10T${time}:00+03:00`);
  const shift_records = [{ employee_shifts: [{ ...SHIFT, ...punches }] }];
  const state = getTimeTrackerState({ shift_records }, true, now);
  const { primary, secondary, isOptional } = getTimeTrackerButtonConfig(state, undefined, now);
  const labels = [primary, secondary].map((button) => button?.accessibilityLabel);
  expect(labels.filter(Boolean)).toEqual(expected);
  // `isOut` is compared by identity. `Boolean` is needed because the punch-in result leaves
  // `isOptional` undefined.
  expect(Boolean(isOptional)).toBe(punches === isOut);
});
