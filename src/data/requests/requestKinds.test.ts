/*
 * Checks how chosen filter values become class names of requests, and which kinds of request a Day
 * or Week view offers for a date.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { filterRequest } from './filterRequest';
import { selectedRequestTypes } from './selectedRequestTypes';

afterEach(() => vi.useRealTimers());

// '12' and 'toString' name no kind and must disappear. A plain lookup in an object would find
// 'toString', because objects inherit it.
test('a type filter selects its kind and the cancellations of it, in the order of choosing', () => {
  expect(
    selectedRequestTypes(['Letter', '12', 'Leave', 'FlightTicketRequest', 'toString']),
  ).toEqual([
    'LetterRequest',
    'LeaveRequest',
    'LeaveCancellationRequest',
    'FlightTicketRequest',
    'FlightTicketCancellationRequest',
  ]);
});

/**
 * 'HiringRequest' is expected in none of the views, and 'ExcuseRequest' appears as its two
 * excuses.
 */
const ALL = ['MissingPunchRequest', 'LeaveRequest', 'ExcuseRequest', 'HiringRequest'];

test.each([
  ['Week', '2026-03-05', ['correction', 'leave', 'late_arrival', 'early_departure']],
  ['Day', '2026-03-05', ['correction', 'late_arrival', 'early_departure']],
  ['Day', '2026-03-06', ['late_arrival', 'early_departure']],
] as const)('%s view of %s on 5 March offers %j', (mode, date, labels) => {
  // At 09:00 UTC it is 5 March in time zones from UTC-9 to UTC+14, so 2026-03-05 is today and
  // 2026-03-06 is tomorrow.
  vi.useFakeTimers({ now: new Date('2026-03-05T09:00:00Z') });
  const types = ALL.map((type) => ({ type }));
  const excuses = [{ key: 'late_arrival' }, { key: 'early_departure' }];
  expect(filterRequest(types, date, mode, excuses).map(({ label }) => label)).toEqual(labels);
});
