import { expect, test } from 'vitest';
import type { OvertimeFacts } from '@/data/requests/overtime/OvertimeFacts';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { TravelNeeds } from '@/data/requests/TravelNeeds';
import { t } from '@/i18n/i18n';
import { getExitReEntryVisaProperties } from './getExitReEntryVisaProperties';
import { getRequestReasonSectionProps } from './getRequestReasonSectionProps';
import {
  getOvertimeCompensationProperties,
  getOvertimeDayProperties,
  getOvertimeSummaryProperties,
} from './overtimeProperties';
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

type Overtime = RequestDetails & Partial<OvertimeFacts>;

test('overtime on one date is one day, however often it was asked for', () => {
  const day = (id: number, date: string) => ({ id, date, duration: 60 });
  const findDays = (request_days: OvertimeFacts['request_days']) => {
    const request: Overtime = { request_days };
    const rows = getOvertimeSummaryProperties(request, t);
    const shown = rows.find(({ labelKey }) => /attendance_day/.test(labelKey ?? ''));
    return [shown, getOvertimeDayProperties(request).length];
  };
  const date = { type: 'date', labelKey: 'attendance_day', value: '2025-03-02' };
  expect(findDays([day(1, '2025-03-02')])).toEqual([date, 0]);
  expect(findDays([day(1, '2025-03-02'), day(2, '2025-03-02')])).toEqual([date, 2]);
  const [range] = findDays([day(1, '2025-03-04'), day(2, '2025-03-02')]);
  expect(range).toMatchObject({ from: '2025-03-02', to: '2025-03-04', days: 2 });
});

test.each<[Partial<OvertimeFacts>, string]>([
  [{ compensation: 'paid_overtime', approved_compensation: 'time_off_in_lieu' }, 'text'],
  [{ compensation: 'paid_overtime' }, 'money'],
  [{ compensation: 'other' }, 'text'],
])('the cost of overtime with %j is drawn as %s', (facts, type) => {
  const request: Overtime = { ...facts, total_cost_of_hours: 2 };
  expect(getOvertimeCompensationProperties(request, t).at(-1)?.type).toBe(type);
});
