/*
 * Checks the builders of reasons and rows with small hand-made requests. The two tables cover the
 * two ways in which a cancellation falls back on the cancelled request:
 * `getRequestReasonSectionProps` takes over all or nothing, `getRequestReason` decides on text and
 * files separately. The other tests cover punch corrections, visa periods and ticket destinations.
 */
import { expect, test } from 'vitest';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { TravelNeeds } from '@/data/requests/TravelNeeds';
import { getExitReEntryVisaProperties } from './getExitReEntryVisaProperties';
import { getRequestReason } from './getRequestReason';
import { getRequestReasonSectionProps } from './getRequestReasonSectionProps';
import { getTicketDetailsProperties } from './ticketProperties';

const FILE = { id: 1 };
/**
 * The spaces around 'Mine' show that a justification is trimmed.
 */
const CANCELLED = { reason: 'Wedding', justification: ' Mine ', attachments: [FILE] };

// Each row holds a name, the cancellation's own fields, the expected text and the expected number
// of files. ' Ill ' counts as an own reason, so the file of `CANCELLED` isn't taken over. ' '
// trims to nothing, so text and file both come from there.
test.each<[string, RequestDetails, string, number]>([
  ['its own reason', { reason: ' Ill ', request: CANCELLED }, 'Ill', 0],
  [
    'the reason and files of the cancelled request',
    { reason: ' ', request: CANCELLED },
    'Wedding\nMine',
    1,
  ],
  ['its own attachment without a reason', { attachments: [FILE], request: CANCELLED }, '', 1],
  ['no justification without a reason', { justification: 'Because' }, '', 0],
])('a cancellation shows %s', (_, details, reason, files) => {
  const shown = getRequestReasonSectionProps({ ...details, is_cancellation_request: true });
  expect([shown.reason, shown.attachments.length]).toEqual([reason, files]);
});

// An empty list borrows the cancelled request's file, a missing list doesn't. The last row expects
// 'Wedding' without 'Mine', because the justification is read from the cancellation alone.
test.each<[string, RequestDetails, string, number]>([
  [
    'the files, if it has a reason and an empty list of files',
    { reason: 'Off', attachments: [] },
    'Off',
    1,
  ],
  ['no files, if it has a reason and no list of files', { reason: 'Off' }, 'Off', 0],
  ['the reason, if it has only files', { attachments: [FILE, FILE] }, 'Wedding', 2],
])('a cancellation takes over %s', (_, details, reason, files) => {
  const cancellation = { ...details, is_cancellation_request: true, request: CANCELLED };
  const shown = getRequestReason(cancellation);
  expect([shown.reason, shown.attachments.length]).toEqual([reason, files]);
});

test('the reason of a punch correction is translated from its key, that of its cancellation is shown as typed', () => {
  const correction = { request_type: 'MissingPunchRequest', reason: 'forgot_to_punch' };
  const cancellation = {
    request_type: 'MissingPunchCancellationRequest',
    is_cancellation_request: true,
    request: correction,
  };
  // The second entry has no reason of its own and falls back on the correction's key, which still
  // has to be translated.
  const shown = [correction, cancellation, { ...cancellation, reason: 'cancel' }];
  expect(shown.map((details) => getRequestReason(details).reason)).toEqual([
    'Forgot to punch',
    'Forgot to punch',
    'cancel',
  ]);
});

test('a visa without a valid number of months has no row for its period', () => {
  // `Number` makes 6 of '6', 0 of '0' and NaN of 'none'. No other visa field is set, so the number
  // of rows tells whether the period was kept.
  const periods = [6, '6', '0', 'none'].map((period) => {
    const visa: RequestDetails & Partial<TravelNeeds> = {
      is_re_entry_exit: true,
      exit_reentry_info: { period },
    };
    return getExitReEntryVisaProperties(visa).length;
  });
  expect(periods).toEqual([1, 1, 0, 0]);
});

test('a ticket names the airport, or else the place, and marks what is a policy exception', () => {
  const policyExceptions = { destination: true };
  // Dates and origin are missing and get no row, which makes the destination the first one.
  const [airport] = getTicketDetailsProperties({ to: 'JED', destination: 'Jeddah' });
  const [place] = getTicketDetailsProperties({ destination: 'Jeddah', policyExceptions });
  expect(airport).toMatchObject({ labelKey: 'label.to', value: 'JED' });
  expect(place).toMatchObject({ labelKey: 'destination', isPolicyException: true });
});
