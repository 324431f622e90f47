import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { getDuePunch } from './getDuePunch';

const shift = (id: number, from: string, to: string, in_time = '', out_time = '') => ({
  id,
  shift_start_time: from,
  shift_end_time: to,
  in_time,
  out_time,
});
const OFFICE = ['09:00 AM', '05:00 PM'] as const;
const EVENING = ['04:00 PM', '12:00 AM'] as const;
const MORNING = shift(1, '08:00 AM', '12:00 PM', '07:55 AM');
const NOON = ['01:00 PM', '05:00 PM'] as const;

test.each([
  ['the way in is missing', '08:55', [shift(1, ...OFFICE)], 1, ''],
  ['the way in is there', '09:05', [shift(1, ...OFFICE, '08:58 AM')], 1, 'in'],
  ['the way out is missing', '16:55', [shift(1, ...OFFICE, '08:58 AM')], 1, ''],
  ['the way out is there', '17:05', [shift(1, ...OFFICE, '08:58 AM', '05:01 PM')], 1, 'out'],
  ['work began in the evening', '16:07', [shift(1, ...EVENING, '04:05 PM')], 1, 'in'],
  ['work begins in the evening', '16:07', [shift(1, ...EVENING)], 1, ''],
  ['of two shifts the second runs', '16:25', [MORNING, shift(2, ...NOON)], 2, ''],
  ['its way out is there', '17:00', [MORNING, shift(2, ...NOON, '', '05:00 PM')], 2, 'out'],
])('%s at %s', (_, time, employee_shifts, id, done) => {
  const due = getDuePunch({ employee_shifts }, dayjs(`2026-03-10T${time}`));
  expect(due).toMatchObject({ shift: { id }, isIn: done === 'in', isOut: done === 'out' });
});
