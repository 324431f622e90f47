import { expect, test } from 'vitest';
import { EMPTY_EXCUSE, type ExcuseValues } from './ExcuseValues';
import { excuseForm } from './excuseForm';
import {
  type ExcuseContext,
  findObstacle,
  getFiledExcuse,
  getFreeReason,
  isLengthMissing,
  isNothingRecorded,
} from './excuseRules';

const late: ExcuseValues = {
  ...EMPTY_EXCUSE,
  type: 'late_arrival',
  reasonType: 'personal',
  date: '2026-03-09',
};
const shift = {
  id: 4,
  shift_start_time: '09:00 AM',
  shift_end_time: '05:00 PM',
  in_time: '10:35 AM',
  out_time: '05:00 PM',
  delay: 95,
  shortage: 0,
  is_shift_got_ended: true,
};
const known = { day: { employee_shifts: [shift] }, isDayKnown: true };
const limits = {
  requests_count_limit_enabled: true,
  remaining_requests_count: 2,
  requests_hour_limit_enabled: true,
  remaining_hours: 1,
  requests_daily_hour_limit_enabled: true,
  remaining_daily_hours: 0.5,
};

test.each([
  ['all that was recorded', {}, {}, 95],
  ['what was picked of it', { minutes: 15 }, {}, 15],
  ['never more than was recorded', { minutes: 200 }, {}, 95],
  ['what the day has left', {}, limits, 30],
  ['what the month has left', {}, { ...limits, requests_daily_hour_limit_enabled: false }, 60],
  ['nothing, but never less', {}, { ...limits, remaining_hours: -0.5 }, 0],
  ['nothing for a whole day', { type: 'full_day' }, limits, null],
  ['nothing where nothing is recorded', { type: 'early_departure' }, limits, null],
] as const)('the excuse takes %s', (_, changes, left, minutes) => {
  const filed = getFiledExcuse({ ...late, ...changes }, { ...known, limits: left });
  expect(filed).toMatchObject({ minutes, shiftId: 4, from: '', to: '' });
});

test('an absence in the middle of the day lasts the whole shift by default', () => {
  const filed = getFiledExcuse({ ...late, type: 'middle_of_day', minutes: 20 }, known);
  expect(filed).toMatchObject({ minutes: null, from: '09:00 AM', to: '05:00 PM' });
});

const running = { ...shift, in_time: null, delay: 0, is_shift_got_ended: false };
test.each<[boolean, Partial<ExcuseValues>, typeof shift | typeof running]>([
  [false, { type: 'middle_of_day' }, shift],
  [true, { type: 'middle_of_day', from: '01:00 PM', to: '01:00 PM' }, shift],
  [false, { type: 'full_day' }, shift],
  [false, {}, shift],
  [true, {}, running],
  [false, { estimate: '10:00 AM' }, running],
])('the length is missing: %s, for %o', (isMissing, changes, day) => {
  const filed = getFiledExcuse(
    { ...late, ...changes },
    { day: { employee_shifts: [day] }, isDayKnown: true },
  );
  expect(isLengthMissing(filed, day)).toBe(isMissing);
});

const window = { submission_window_limit_enabled: true, submission_window_days_limit: 3 };
const filedBefore = { date: '2026-03-09', reason_type: 'Personal' };
test.each<[string | undefined, Partial<ExcuseValues>, Partial<ExcuseContext>]>([
  [undefined, {}, { limits }],
  ['pendingRequest', {}, { limits: { existing_excuse_request: [{ status: 'PENDING' }] } }],
  ['windowClosed', {}, { limits: { ...window, remaining_window_days_limit: 0 } }],
  [
    undefined,
    {},
    { limits: { ...window, submission_window_days_limit: null, remaining_window_days_limit: 0 } },
  ],
  [undefined, {}, { limits: { ...window, remaining_window_days_limit: 0 }, request: filedBefore }],
  [
    'windowClosed',
    { reasonType: 'business' },
    { limits: { ...window, remaining_window_days_limit: 0 }, request: filedBefore },
  ],
  ['monthlyLimit', {}, { limits: { ...limits, remaining_requests_count: 0 } }],
  ['monthlyLimit', {}, { limits: { ...limits, remaining_hours: 0 } }],
  ['monthlyLimit', {}, { limits: { ...limits, remaining_requests_count: -1 } }],
  ['monthlyLimit', {}, { limits: { ...limits, remaining_hours: -0.5 } }],
  ['dailyLimit', {}, { limits: { ...limits, remaining_daily_hours: -0.5 } }],
  // Less than half a minute is nothing.
  ['dailyLimit', {}, { limits: { ...limits, remaining_daily_hours: 0.0083 } }],
  [undefined, { type: 'full_day' }, { limits: { ...limits, remaining_daily_hours: 0 } }],
  ['notNeeded', {}, { day: undefined }],
  ['notNeeded', {}, { day: { ...known.day, is_holiday: true } }],
  [undefined, {}, { day: undefined, isDayKnown: false }],
])('the obstacle is %s for %o with %o', (obstacle, changes, context) => {
  expect(findObstacle({ ...late, ...changes }, { ...known, ...context })).toBe(obstacle);
});

test.each([
  ['no_shift', undefined],
  ['public_holiday', { ...known.day, is_holiday: true }],
  ['scheduled_time_off', { employee_shifts: [], is_day_off: true }],
])('the reason why a day needs no excuse is %s', (reason, day) => {
  expect(getFreeReason(day)).toBe(reason);
});

test('only a shift that has ended proves that nobody was late', () => {
  const punctual = { ...shift, delay: 0 };
  expect(isNothingRecorded(late, punctual)).toBe(true);
  expect(isNothingRecorded(late, { ...punctual, is_shift_got_ended: false })).toBe(false);
  expect(isNothingRecorded({ ...late, type: 'full_day' }, punctual)).toBe(false);
});

test('an edited excuse keeps its times and minutes', () => {
  const stored = {
    ...filedBefore,
    excuse_type: 'late_arrival' as const,
    excuse_time: 40,
    employee_shift: { id: 4 },
  };
  const values = { ...EMPTY_EXCUSE, ...excuseForm.takeOver(stored) };
  const filed = { ...getFiledExcuse(values, known), reason: '', kept: null, picked: [] };
  expect(excuseForm.getBody(filed, undefined).excuse_request).toEqual({
    date: '2026-03-09',
    excuse_type: 'late_arrival' as const,
    reason_type: 'personal',
    employee_shift_id: 4,
    excuse_time: '40',
  });
});
