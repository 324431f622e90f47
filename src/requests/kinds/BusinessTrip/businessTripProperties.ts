/*
 * Builds the properties that describe a business trip: one list for the summary and one for the
 * trip's own section. Both read the same facts through getRequestSource and share the builders for
 * header, period and amount with other kinds of requests. The order in the returned arrays is the
 * order of the properties.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { Translate } from '@/i18n/i18n';
import { getAmountProperties } from '../../details/builders/getAmountProperties';
import {
  getRequestHeaderProperties,
  getRequestPeriodProperties,
  getRequestTypeAndStatusProperties,
} from '../../details/builders/headerProperties';
import { joinListItems } from '../../details/properties/joinListItems';
import type { RequestDetailsProperty } from '../../details/properties/RequestDetailsProperty';
import { withValues } from '../../details/properties/withValues';

export type BusinessTripFacts = {
  business_trip_city: { name?: string | null } | null;
  /**
   * May be a number or a text, so don't calculate with it before converting it.
   */
  total_amount: number | string | null;
  additions: { text?: string | null }[] | null;
  from_date: string | null;
  /** The last day is in `to_date` or in `return_date`. */
  to_date: string | null;
  return_date: string | null;
  number_of_days: number | null;
  resumption_date: string | null;
};

export function getBusinessTripSummaryProperties(
  details: RequestDetails,
  t: Translate,
): RequestDetailsProperty[] {
  const { business_trip_city, total_amount, additions } =
    getRequestSource<BusinessTripFacts>(details);
  // The amount stands between destination and services, which is why withValues is called twice.
  return [
    ...getRequestHeaderProperties(details),
    ...getRequestTypeAndStatusProperties(details, t('business_trip')),
    ...withValues([{ type: 'text', labelKey: 'destination', value: business_trip_city?.name }]),
    ...getAmountProperties(details, 'label.total_amount', total_amount),
    ...withValues([
      {
        type: 'text',
        labelKey: 'label.additional_services',
        value: joinListItems(additions, ({ text }) => text),
      },
    ]),
  ];
}

export function getBusinessTripDetailsProperties(
  details: RequestDetails,
): RequestDetailsProperty[] {
  const source = getRequestSource<BusinessTripFacts>(details);
  const { from_date: from, to_date, return_date, number_of_days: days, resumption_date } = source;
  // The last day is to_date, and return_date counts only if to_date is null or undefined. An empty
  // to_date would still win, because ?? does not skip ''.
  return [
    ...getRequestPeriodProperties(from, to_date ?? return_date, days),
    ...withValues([{ type: 'date', labelKey: 'resumption_date', value: resumption_date }]),
  ];
}
