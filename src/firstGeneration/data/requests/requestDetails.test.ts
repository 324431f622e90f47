/*
 * Compares whole cards as lists of plain texts, so that a missing, added or moved line fails a
 * case. `item` wraps each partial request in the same item, and `first` and `second` reduce the
 * lines of the two card builders to one text per line, with pills joined by "|". Titles and icons
 * are therefore not compared.
 */
import dayjs from 'dayjs';
import { afterEach, expect, test } from 'vitest';
import type { ListedRequest } from '@/data/requests/RequestApprovalItem';
import { initI18n } from '@/i18n/i18n';
import { filterRequestDetail } from './filterRequestDetail';
import { filterRequestDetailV2 } from './filterRequestDetailV2';

// The last test switches the language for the whole module. Returning the promise makes vitest
// wait until English is back.
afterEach(() => initI18n('en'));

/**
 * The fixed names show where a pill comes from: "Its kind" and "Its name" are the item's own
 * texts, while words such as "Overtime" are translations.
 */
const item = (request: ListedRequest) => ({
  request_type: 'Any',
  request_type_i18n: 'Its kind',
  request_name_i18n: 'Its name',
  employee: { currency: { code: 'SAR' } },
  request: { sequential_id: 12, ...request },
});

/** The first value of each line. */
const first = (type: string, request: ListedRequest, showSeha?: boolean) =>
  filterRequestDetail(type, item(request), showSeha).map(
    (row) => row.types?.join('|') ?? row.value ?? row.seha_verification_status,
  );
/**
 * Leaves `showSeha` at its default, so no case here covers the verification lines on home cards.
 */
const second = (type: string, request: ListedRequest) =>
  filterRequestDetailV2(type, item(request)).map((row) => row.types?.join('|') ?? row.value);

const days = (...dates: string[]) => ({ request_days: dates.map((date) => ({ date })) });
const sick = {
  leave_type: { name: 'Sick', leave_type: 'sick' },
  seha_verification_status: 'error',
};

// The flight ticket's cancellation has no "cancellation" pill, because that type has a card of its
// own.
test.each([
  [
    'OvertimeRequest',
    days('2023-03-05', '2023-03-06', '2023-03-07'),
    ['Its kind|Multiple Days', 'Sun, 5 Mar - Tue, 7 Mar', '12'],
  ],
  ['OvertimeRequest', {}, ['Its kind|Single Day', '-', '12']],
  [
    'OvertimeCancellationRequest',
    days('2023-03-05'),
    ['cancellation|Overtime|Single Day', 'Sun, 5 Mar', '12'],
  ],
  [
    'LeaveRequest',
    { ...sick, half_day_leave: { time: 'morning' } },
    ['Leave|Sick|half day - first half', '12'],
  ],
  ['MissingPunchRequest', { date: null, out_time: '05:00 PM' }, ['Correction|Out', '-', '12']],
  ['BusinessTripRequest', { included_additions: [] }, ['Its name', '', '12']],
  [
    'BusinessTripCancellationRequest',
    {
      business_trip_city: { name: 'Jeddah' },
      included_additions: [{ text: 'Food' }, { text: 'Car' }],
    },
    ['cancellation|Business Trip', 'Jeddah', 'Food|Car', '12'],
  ],
  ['FinalSettlementRequest', {}, ['12', 'Its kind']],
  ['FlightTicketCancellationRequest', {}, ['Its name', '12']],
  ['ExpenseReportRequest', {}, []],
])('the card of %s %j', (type, request, lines) => {
  expect(first(type, request)).toEqual(lines);
});

test('a sick leave shows its verification status only if the company uses verification', () => {
  expect(first('LeaveRequest', sick, true)).toEqual(['Leave|Sick', '12', 'error']);
  // The status "new" adds no line even when verification is in use: only the pills and the number
  // remain.
  expect(first('LeaveRequest', { ...sick, seha_verification_status: 'new' }, true)).toHaveLength(2);
});

// The spaces before the dates are expected, since trimming is left to the card.
test.each([
  [
    'LeaveCancellationRequest',
    { leave_type: 'Annual', from: '2023-03-07', to: '2023-03-08', applied_days: 2 },
    ['Annual', ' 07 Mar 2023 - 08 Mar 2023 (2 days)'],
  ],
  [
    'LeaveRequest',
    { from: '2023-03-07', to: '2023-03-08' },
    ['', ' 07 Mar 2023 - 08 Mar 2023 (0 days)'],
  ],
  ['MissingPunchRequest', { out_time: '05:00 PM' }, ['Out 05:00 PM']],
  ['MissingPunchRequest', {}, []],
  ['InfoChangeRequest', { changeset: { a: '1', b: '2', c: '3', d: '4' } }, ['1', '2', '3']],
  [
    'OvertimeRequest',
    { duration: 90, total_cost_of_hours: 50, hour_rate: 1.5 },
    ['1 hr 30 mins', '50.00 SAR (X1.5)'],
  ],
  [
    'LoanCancellationRequest',
    { amount: 900, metadata: { issue_date: '2023-03-01', return_date: '2024-03-01' } },
    ['900.00 SAR', 'Mar 2023 - Mar 2024'],
  ],
  ['FinalSettlementRequest', { payrun_amount: '1234.5' }, ['1,234.5']],
  ['RegularReviewRequest', { payrun_amount: 0 }, ['0.00']],
  ['DeviceRegistrationRequest', {}, []],
])('the home card of %s %j', (type, request, lines) => {
  expect(second(type, request)).toEqual(lines);
});

test('Arabic cards show the month in Arabic, except for dates that stay English', async () => {
  await initI18n('ar');
  // Taken from dayjs after the switch, so that the Arabic name of the month need not be written
  // out here.
  const march = dayjs('2023-03-07').format('MMM');
  expect(second('ResignationRequest', { date: '2023-03-07' })[0]).toBe(`07 ${march}، 2023`);
  // Had the locale stayed English, both sides above would contain "Mar" and could not reveal it.
  expect(march).not.toBe('Mar');
  expect(second('HiringRequest', { created_at: '2023-03-07' })[1]).toBe('07 March, 2023');
});
