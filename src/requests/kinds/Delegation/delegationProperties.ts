/*
 * Builds the rows that describe a delegation request, one list for its summary and one for its
 * details. Both read the facts from the request's source and put the shared header or period rows
 * before their own.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { RequestDetails, RequestPerson } from '@/data/requests/RequestDetails';
import type { Translate } from '@/i18n/i18n';
import { countDays } from '@/utils/countDays';
import {
  getRequestHeaderProperties,
  getRequestPeriodProperties,
  getRequestTypeAndStatusProperties,
} from '../../details/builders/headerProperties';
import type { RequestDetailsProperty } from '../../details/properties/RequestDetailsProperty';
import { withValues } from '../../details/properties/withValues';

export type DelegationFacts = {
  /** The person who takes over, although the name says the opposite. */
  delegator: RequestPerson | null;
  from_date: string | null;
  to_date: string | null;
};

export function getDelegationSummaryProperties(
  details: RequestDetails,
  t: Translate,
): RequestDetailsProperty[] {
  const { delegator } = getRequestSource<DelegationFacts>(details);
  return [
    ...getRequestHeaderProperties(details),
    ...getRequestTypeAndStatusProperties(details, t('delegation')),
    ...withValues([{ type: 'person', labelKey: 'delegationTo', value: delegator }]),
  ];
}

export function getDelegationDetailsProperties(details: RequestDetails): RequestDetailsProperty[] {
  // Both days count as delegated: from 1 to 3 March, `countDays` gives 2 and the period has 3
  // days, and a single day counts as 1. If either date is missing, the number of days is
  // undefined.
  const { from_date: from, to_date: to, approved_at } = getRequestSource<DelegationFacts>(details);
  // `countDays` leaves out the last day.
  const days = from && to ? countDays(from, to) + 1 : undefined;
  return [
    ...getRequestPeriodProperties(from, to, days),
    ...withValues([{ type: 'date-time', labelKey: 'label.approved_on', value: approved_at }]),
  ];
}
