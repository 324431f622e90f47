/*
 * Pins down how the time of day and a recorded punch in decide which punch and which request are
 * offered. The cases build small day records by hand and pass the time as text. Fixed shifts are
 * judged by their windows and planned end, open shifts by the minutes worked, and several cases
 * sit on the exact minute where the answer changes.
 */
import { expect, test } from 'vitest';
import { RequestsStateEnum, RequestsTypeEnum } from './RequestsStateEnum';
import { readFixedShift, readOpenShift } from './readPunchMoment';

const { PUNCHING, LEAVE_EARLY, ARRIVED_LATE, OUT_OF_WINDOW } = RequestsStateEnum;
const {
  Hide_Button: NONE,
  SUBMIT_REQUEST: REQUEST,
  SUBMIT_CORRECTION_REQUEST: CORRECTION,
  Take_THE_DAY_OFF_OR_CALL_IN_SICK: DAY_OFF,
} = RequestsTypeEnum;

/**
 * The last punctual minute is 09:15 AM: the start at minute 540 plus 10 flexible and 5 allowed
 * minutes gives 555. Punching in stays possible until 09:30 AM, but counts as late from 09:16 AM.
 */
const OFFICE = {
  id: 1,
  shift_start_time: '09:00 AM',
  shift_end_time: '05:00 PM',
  clocking_in_start_time: '08:00 AM',
  clocking_in_end_time: '09:30 AM',
  clocking_out_start_time: '04:30 PM',
  clocking_out_end_time: '07:00 PM',
  flexible_duration: 10,
  allowed_delay: 5,
};
const isIn = { in_time: '09:00 AM' };

test.each([
  ['07:59 AM', {}, OUT_OF_WINDOW, 'record_a_punch', [NONE, REQUEST]],
  ['08:00 AM', {}, PUNCHING, 'CLOCK_IN', [DAY_OFF, DAY_OFF]],
  ['09:15 AM', {}, PUNCHING, 'CLOCK_IN', [DAY_OFF, DAY_OFF]],
  ['09:16 AM', {}, ARRIVED_LATE, 'CLOCK_IN', [DAY_OFF, DAY_OFF]],
  ['09:16 AM', isIn, LEAVE_EARLY, 'CLOCK_OUT', [NONE, CORRECTION]],
  ['04:29 PM', isIn, OUT_OF_WINDOW, 'record_a_punch', [NONE, REQUEST]],
  ['04:30 PM', {}, PUNCHING, 'CLOCK_OUT', [NONE, CORRECTION]],
  ['04:30 PM', isIn, LEAVE_EARLY, 'CLOCK_OUT', [NONE, CORRECTION]],
  ['05:00 PM', isIn, PUNCHING, 'CLOCK_OUT', [NONE, CORRECTION]],
])('a fixed shift at %s', (time, punches, kind, label, requests) => {
  const moment = readFixedShift({ employee_shifts: [{ ...OFFICE, ...punches }] }, time);
  expect(moment).toMatchObject({ kind, label });
  // The first request is for a device in range, the second for one out of range.
  expect([false, true].map(moment.getRequest)).toEqual(requests);
});

// At 09:55 PM the window for punching in is still open, but 5 of the 490 minutes from the punch in
// to 06:00 AM have passed, so the employee counts as working and the window serves for punching
// out.
test('after an early punch in for a night shift, only a punch out is offered', () => {
  const night = {
    id: 1,
    in_time: '09:50 PM',
    shift_start_time: '10:00 PM',
    shift_end_time: '06:00 AM',
    clocking_in_start_time: '09:00 PM',
    clocking_in_end_time: '10:30 PM',
  };
  const expected = { kind: LEAVE_EARLY, label: 'CLOCK_OUT', isEarly: true };
  expect(readFixedShift({ employee_shifts: [night] }, '09:55 PM')).toMatchObject(expected);
});

// The window for punching in runs from 11:00 PM to 12:30 AM, so its end is the smaller number.
// Such a window is matched only after a punch in, which is why the rows with an empty one are out
// of the window. At 08:05 AM, 495 minutes have passed since 11:50 PM, more than the 490 up to the
// end, so the shift is over.
test.each([
  ['11:50 PM', '', 'record_a_punch', OUT_OF_WINDOW],
  ['12:10 AM', '', 'record_a_punch', OUT_OF_WINDOW],
  ['11:55 PM', '11:50 PM', 'CLOCK_OUT', LEAVE_EARLY],
  ['12:10 AM', '11:50 PM', 'CLOCK_OUT', LEAVE_EARLY],
  ['12:10 AM', '12:05 AM', 'CLOCK_OUT', LEAVE_EARLY],
  ['02:00 AM', '11:50 PM', 'record_a_punch', OUT_OF_WINDOW],
  ['08:05 AM', '11:50 PM', 'CLOCK_OUT', PUNCHING],
])('a shift from midnight at %s after a punch in at "%s"', (time, in_time, label, kind) => {
  const shift = {
    id: 1,
    in_time,
    shift_start_time: '12:00 AM',
    shift_end_time: '08:00 AM',
    clocking_in_start_time: '11:00 PM',
    clocking_in_end_time: '12:30 AM',
    clocking_out_start_time: '07:30 AM',
    clocking_out_end_time: '10:00 AM',
  };
  expect(readFixedShift({ employee_shifts: [shift] }, time)).toMatchObject({ label, kind });
});

// The shift lasts 480 minutes. From 09:00 AM to 04:40 PM 460 are worked, which leaves 20. From
// 08:20 AM it would be 500, so the time up to the planned end is used instead.
test.each([
  ['09:00 AM', 20],
  ['08:20 AM', 20],
  ['09:30 AM', 50],
])('the time left of a fixed shift after a punch in at %s', (in_time, minutes) => {
  const day = { employee_shifts: [{ ...OFFICE, in_time }] };
  expect(readFixedShift(day, '04:40 PM')).toMatchObject({ isEarly: true, minutes });
});

// The same record is read both ways: the fixed reader gives the minutes left of 480, the open one
// the minutes worked. From 10:00 PM to 05:30 AM that is 30 and 450.
test.each([
  ['10:00 PM', 30, 450],
  ['12:30 AM', 180, 300],
])('a night shift at 05:30 AM after a punch in at %s', (in_time, left, worked) => {
  const shift = {
    id: 1,
    in_time,
    shift_start_time: '10:00 PM',
    shift_end_time: '06:00 AM',
    clocking_in_start_time: '10:00 PM',
    clocking_out_start_time: '05:00 AM',
    clocking_out_end_time: '06:00 AM',
    open_shift_duration: 480,
  };
  const day = { employee_shifts: [shift] };
  expect(readFixedShift(day, '05:30 AM')).toMatchObject({ isEarly: true, minutes: left });
  expect(readOpenShift(day, '05:30 AM')).toMatchObject({ isEarly: true, minutes: worked });
});

// Midnight is minute 0, where absent window times could look like a match, so both readers require
// a shift first. The kinds differ because an open shift's kind depends only on the punch in and
// the time worked.
test('a day without shifts has no punch window, not even at midnight', () => {
  const nothing = { shift: undefined, isInWindow: false, label: 'record_a_punch' };
  expect(readFixedShift({}, '12:00 AM')).toMatchObject({ ...nothing, kind: OUT_OF_WINDOW });
  expect(readOpenShift(undefined, '12:00 AM')).toMatchObject({ ...nothing, kind: PUNCHING });
});

const OPEN = {
  id: 1,
  shift_start_time: '07:00 AM',
  shift_end_time: '10:00 PM',
  clocking_in_start_time: '07:00 AM',
  clocking_out_end_time: '10:00 PM',
  open_shift_duration: 480,
};
/**
 * The end becomes minute 360 + 1440 = 1800, so 11:30 PM (1410) is inside, while 01:00 AM (60) lies
 * before the start at 1320.
 */
const NIGHT = { ...OPEN, clocking_in_start_time: '10:00 PM', clocking_out_end_time: '06:00 AM' };
const isInOpen = { in_time: '08:00 AM' };

// After a punch in at 08:00 AM, 04:00 PM makes exactly 480 minutes, which is still early; the
// shift is over only at 481.
test.each([
  ['08:00 AM', OPEN, PUNCHING, 'CLOCK_IN', [NONE, DAY_OFF]],
  ['03:00 PM', { ...OPEN, ...isInOpen }, LEAVE_EARLY, 'CLOCK_OUT', [NONE, REQUEST]],
  ['04:00 PM', { ...OPEN, ...isInOpen }, LEAVE_EARLY, 'CLOCK_OUT', [NONE, REQUEST]],
  ['04:01 PM', { ...OPEN, ...isInOpen }, PUNCHING, 'CLOCK_OUT', [NONE, REQUEST]],
  ['11:30 PM', NIGHT, PUNCHING, 'CLOCK_IN', [NONE, DAY_OFF]],
  ['01:00 AM', NIGHT, PUNCHING, 'record_a_punch', [REQUEST, DAY_OFF]],
])('an open shift at %s', (time, shift, kind, label, requests) => {
  const moment = readOpenShift({ employee_shifts: [shift] }, time);
  expect(moment).toMatchObject({ kind, label });
  expect([false, true].map(moment.getRequest)).toEqual(requests);
});

// At 02:00 PM neither shift is running, because both limits are exclusive, and the choice falls
// back to the first one.
test('the second of two open shifts counts from the minute after its start', () => {
  const second = { id: 2, shift_start_time: '02:00 PM', shift_end_time: '06:00 PM' };
  const first = { ...second, id: 1, shift_start_time: '06:00 AM', shift_end_time: '10:00 AM' };
  const at = (time: string) => readOpenShift({ employee_shifts: [first, second] }, time).shift?.id;
  expect([at('02:00 PM'), at('02:01 PM')]).toEqual([1, 2]);
});
