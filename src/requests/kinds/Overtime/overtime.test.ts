/*
 * Checks the rules behind the overtime form on plain data, without rendering anything. The cases
 * follow an entry from its draft through the list of days to the body that is sent, and back from
 * stored details. Shift 1 is the morning and shift 2 the evening throughout, so the ids in the
 * expectations can be traced to these fixtures.
 */
import { expect, test } from 'vitest';
import { EMPTY_OVERTIME, type OvertimeDayEntry } from './OvertimeValues';
import {
  EMPTY_DRAFT,
  getDayRows,
  getDraftEntry,
  nameShifts,
  putDay,
  toDraft,
} from './overtimeDays';
import { overtimeForm } from './overtimeForm';

/**
 * Returns the key itself, so overtime without a shift is expected to be titled `unscheduled`.
 */
const t = (key: string) => key;
const morning = { id: 1, shift_start_time: '08:00 AM', shift_end_time: '12:00 PM' };
const evening = { id: 2, shift_start_time: '02:00 PM', shift_end_time: '06:00 PM' };
/**
 * Only the evening has recorded overtime, so a new draft gets 00:00 for shift 1 and 00:45 for
 * shift 2.
 */
const day = { employee_shifts: [morning, { ...evening, actual_overtime: 45 }] };
const draft = { ...EMPTY_DRAFT, date: '2026-03-09' };
/**
 * The undefined id is spelled out so that an entry which does get a shift fails the match.
 */
const unscheduled = { shift_title: 'unscheduled', employee_shift_id: undefined };

test.each([
  ['the first shift', {}, day, { employee_shift_id: 1, duration: '00:00' }],
  [
    'the shift of the calendar',
    { shiftIndex: 1 },
    day,
    { employee_shift_id: 2, duration: '00:45' },
  ],
  ['one that there is', { shiftIndex: 5 }, day, { employee_shift_id: 1 }],
  [
    'a flexible shift without times',
    {},
    { employee_shifts: [{ id: 3 }] },
    { employee_shift_id: 3, shift_title: '--' },
  ],
  [
    'the day itself',
    {},
    { employee_shifts: [], actual_overtime: 90 },
    { ...unscheduled, duration: '01:30' },
  ],
  ['nothing that the service does not know', {}, undefined, { ...unscheduled, duration: '' }],
])('a new day starts with %s', (_, changes, record, entry) => {
  // Index 5 in a day of two shifts must fall back to shift 1. Without a record the duration stays
  // empty, because unknown overtime is not the same as 00:00.
  expect(getDraftEntry(t, { ...draft, ...changes }, record)).toMatchObject(entry);
});

/**
 * All titles are empty, so these entries can be told apart only by date and shift id.
 */
const enter = (date: string, employee_shift_id: number | undefined, duration = '01:00') =>
  ({ date, employee_shift_id, duration, shift_title: '' }) satisfies OvertimeDayEntry;

test('an opened day keeps what was entered', () => {
  // The record has 45 minutes for shift 2, but the entered 03:00 wins because the draft's duration
  // is not null.
  expect(getDraftEntry(t, toDraft(enter('2026-03-09', 2, '03:00')), day)).toMatchObject({
    duration: '03:00',
    employee_shift_id: 2,
  });
  // Without an id, the draft must not fall back to the first shift of the day, as a new draft
  // would.
  expect(getDraftEntry(t, toDraft(enter('2026-03-09', undefined)), day)).toMatchObject(unscheduled);
});

test('a shift is listed once', () => {
  const [first, second] = [enter('2026-03-08', 1), enter('2026-03-09', 1)];
  const longer = enter('2026-03-08', 1, '02:00');
  expect(putDay([first, second], longer)).toEqual([longer, second]);
  // `longer` first takes the place of `second`; then `first` is dropped, because it has the same
  // date and shift as `longer`.
  expect(putDay([first, second], longer, second)).toEqual([longer]);
  expect(putDay([first], enter('2026-03-08', 2))).toHaveLength(2);
});

test('stored days without the id of their shift keep their durations', () => {
  // The ids are stripped from the stored shifts, so both days get the request's id 1 as a guess
  // and differ only in their titles. The durations are 60 and 120 minutes.
  const [first, second] =
    overtimeForm.takeOver({
      employee_shift: { id: 1 },
      request_days: [morning, evening].map(({ id, ...employee_shift }) => ({
        date: '2026-03-09',
        duration: id * 60,
        employee_shift,
      })),
    }).days ?? [];
  if (!first || !second) throw new Error('A day is lost');
  const longer = { ...second, duration: '03:00' };
  // Comparing by id would match `first` and overwrite it, since both carry id 1. Guessed entries
  // are compared by title instead.
  expect(putDay([first, second], longer, second)).toEqual([first, longer]);
  const named = nameShifts([first, second], [{ date: '2026-03-09', ...day }]);
  expect(named.map(({ employee_shift_id: id, duration }) => [id, duration])).toEqual([
    [1, '01:00'],
    [2, '02:00'],
  ]);
});

test('shifts of one day share a row and add up', () => {
  const rows = getDayRows([
    enter('2026-03-09', 1),
    enter('2026-03-08', undefined),
    enter('2026-03-09', 2, '23:30'),
  ]);
  // 01:00 and 23:30 add up to 24:30 without wrapping at midnight. 9 March comes second because its
  // last entry is the last of all.
  expect(rows.map(({ date, duration }) => `${date} ${duration}`)).toEqual([
    '2026-03-08 01:00',
    '2026-03-09 24:30',
  ]);
});

test('edited overtime is sent with the shift of each day, or with that of the request', () => {
  // The days cover a shift with its own id (twice), a shift without an id, and no shift at all.
  const stored = {
    compensation: 'paid_overtime' as const,
    hour_rate: 1.5,
    request_days: [
      { date: '2026-03-08', duration: 90, employee_shift: morning },
      { date: '2026-03-09', duration: 60, employee_shift: evening },
      { date: '2026-03-10', duration: 60, employee_shift: { ...evening, id: undefined } },
      { date: '2026-03-13', duration: 60, employee_shift: null },
    ],
    employee_shift: morning,
  };
  const values = { ...EMPTY_OVERTIME, ...overtimeForm.takeOver(stored) };
  const body = overtimeForm.getBody({ ...values, reason: '', kept: null, picked: [] }, undefined);
  // `toEqual` ignores undefined properties, so the missing reason, attachments and shift id of 13
  // March need no mention.
  expect(body.overtime_request).toEqual({
    input_type: 'multiple',
    compensation: 'paid_overtime',
    hour_rate: '1.5',
    overtime_logs_attributes: [
      { date: '2026-03-08', duration: '01:30', employee_shift_id: 1 },
      { date: '2026-03-09', duration: '01:00', employee_shift_id: 2 },
      { date: '2026-03-10', duration: '01:00', employee_shift_id: 1 },
      { date: '2026-03-13', duration: '01:00' },
    ],
  });
});
