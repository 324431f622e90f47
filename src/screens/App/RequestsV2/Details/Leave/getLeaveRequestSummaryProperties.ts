/*
 * Turns a leave request into its four summary rows, in a fixed order.
 */
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { RequestDetailsProperty } from '../properties/RequestDetailsProperty';

/**
 * No row is dropped when data is missing. `from` and `to` get a fallback because the 'date-range'
 * kind takes strings, not null.
 */
export const getLeaveRequestSummaryProperties = (
  details: RequestDetails,
): RequestDetailsProperty[] => [
  { type: 'date-time', labelKey: 'label.requested_on', value: details.created_at },
  { type: 'text', labelKey: 'label.id_request', value: details.sequential_id },
  {
    type: 'status-badge',
    labelKey: 'label.status',
    status: details.status,
    status_i18n: details.status_i18n,
  },
  {
    type: 'date-range',
    labelKey: 'label.leave_duration',
    from: details.from ?? '',
    to: details.to ?? '',
  },
];
