import { expect, test } from 'vitest';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { TravelNeeds } from '@/data/requests/TravelNeeds';
import { getExitReEntryVisaProperties } from './getExitReEntryVisaProperties';
import { getRequestReason } from './getRequestReason';
import { getRequestReasonSectionProps } from './getRequestReasonSectionProps';
import { getTicketDetailsProperties } from './ticketProperties';

const FILE = { id: 1 };
const CANCELLED = { reason: 'Wedding', justification: ' Mine ', attachments: [FILE] };

test.each<[string, RequestDetails, string, number]>([
  ['its own reason', { reason: ' Ill ', request: CANCELLED }, 'Ill', 0],
  ['that of the cancelled request', { reason: ' ', request: CANCELLED }, 'Wedding\nMine', 1],
  ['its own attachment without a reason', { attachments: [FILE], request: CANCELLED }, '', 1],
  ['no justification alone', { justification: 'Because' }, '', 0],
])('a cancellation shows %s', (_, details, reason, files) => {
  const shown = getRequestReasonSectionProps({ ...details, is_cancellation_request: true });
  expect([shown.reason, shown.attachments.length]).toEqual([reason, files]);
});

test.each<[string, RequestDetails, string, number]>([
  ['the files where it has a reason', { reason: 'Off', attachments: [] }, 'Off', 1],
  ['no files where it names none', { reason: 'Off' }, 'Off', 0],
  ['the reason where it has a file', { attachments: [FILE, FILE] }, 'Wedding', 2],
])('a cancellation takes over %s', (_, details, reason, files) => {
  const cancellation = { ...details, is_cancellation_request: true, request: CANCELLED };
  const shown = getRequestReason(cancellation);
  expect([shown.reason, shown.attachments.length]).toEqual([reason, files]);
});

test('a punch correction has the key of its reason, what cancels it a text', () => {
  const correction = { request_type: 'MissingPunchRequest', reason: 'forgot_to_punch' };
  const cancellation = {
    request_type: 'MissingPunchCancellationRequest',
    is_cancellation_request: true,
    request: correction,
  };
  const shown = [correction, cancellation, { ...cancellation, reason: 'cancel' }];
  expect(shown.map((details) => getRequestReason(details).reason)).toEqual([
    'Forgot to punch',
    'Forgot to punch',
    'cancel',
  ]);
});

test('a visa without a period of months has no row for it', () => {
  const periods = [6, '6', '0', 'none'].map((period) => {
    const visa: RequestDetails & Partial<TravelNeeds> = {
      is_re_entry_exit: true,
      exit_reentry_info: { period },
    };
    return getExitReEntryVisaProperties(visa).length;
  });
  expect(periods).toEqual([1, 1, 0, 0]);
});

test('a ticket names the airport, or else the place, and what its policy does not cover', () => {
  const policyExceptions = { destination: true };
  const [airport] = getTicketDetailsProperties({ to: 'JED', destination: 'Jeddah' });
  const [place] = getTicketDetailsProperties({ destination: 'Jeddah', policyExceptions });
  expect(airport).toMatchObject({ labelKey: 'label.to', value: 'JED' });
  expect(place).toMatchObject({ labelKey: 'destination', isPolicyException: true });
});
