/*
 * Checks which rows the overtime property builders return for small, hand-made requests. Each test
 * passes only the facts its case depends on and looks at the kind and value of the resulting rows.
 * The translator is the real `t`, so the expected "0.33 days" also depends on the English text.
 */
import { expect, test } from 'vitest';
import type { OvertimeFacts } from '@/data/requests/overtime/OvertimeFacts';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { t } from '@/i18n/i18n';
import {
  getOvertimeCompensationProperties,
  getOvertimeDayProperties,
  getOvertimeSummaryProperties,
} from './overtimeProperties';

/**
 * `Partial` lets a test leave out the facts that don't matter to it.
 */
type Overtime = RequestDetails & Partial<OvertimeFacts>;

test('several entries for the same date count as one day', () => {
  const day = (id: number, date: string) => ({ id, date, duration: 60 });
  // Returns the summary's row about days together with the number of rows in the list of single
  // days.
  const findDays = (request_days: OvertimeFacts['request_days']) => {
    const request: Overtime = { request_days };
    const rows = getOvertimeSummaryProperties(request, t);
    // The pattern has no end anchor, so it finds both 'attendance_day' and
    // 'label.attendance_days'.
    const shown = rows.find(({ labelKey }) => /attendance_day/.test(labelKey ?? ''));
    return [shown, getOvertimeDayProperties(request).length];
  };
  const date = { type: 'date', labelKey: 'attendance_day', value: '2025-03-02' };
  expect(findDays([day(1, '2025-03-02')])).toEqual([date, 0]);
  expect(findDays([day(1, '2025-03-02'), day(2, '2025-03-02')])).toEqual([date, 2]);
  // The later date comes first on purpose: `from` is right only if the dates are sorted.
  const [range] = findDays([day(1, '2025-03-04'), day(2, '2025-03-02')]);
  expect(range).toMatchObject({ from: '2025-03-02', to: '2025-03-04', days: 2 });
});

test('the duration of a day comes as minutes or as a text', () => {
  const request_days = [
    { duration: 90 },
    { overtime_hours: '1:30' },
    { overtime_hours: 'all day' },
  ];
  expect(getOvertimeDayProperties({ request_days } as Overtime)).toMatchObject([
    { type: 'duration', value: 90 },
    { type: 'duration', value: 90 },
    { type: 'text', value: 'all day' },
  ]);
});

test.each<[Partial<OvertimeFacts>, string]>([
  [{ compensation: 'paid_overtime', approved_compensation: 'time_off_in_lieu' }, 'text'],
  [{ compensation: 'paid_overtime' }, 'money'],
  [{ compensation: 'other' }, 'text'],
])('the cost of overtime with %j is drawn as %s', (facts, type) => {
  // Without a total there would be no cost row, and `at(-1)` would find the type or the rate
  // instead.
  const request: Overtime = { ...facts, total_cost_of_hours: 2 };
  expect(getOvertimeCompensationProperties(request, t).at(-1)?.type).toBe(type);
});

test('time off in lieu has two decimals at most', () => {
  const request: Overtime = { compensation: 'time_off_in_lieu', total_cost_of_hours: 1 / 3 };
  expect(getOvertimeCompensationProperties(request, t).at(-1)).toMatchObject({
    value: '0.33 days',
  });
});
