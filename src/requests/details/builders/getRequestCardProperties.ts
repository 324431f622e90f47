import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { Translate } from '@/i18n/i18n';
import type { RequestDetailsProperty } from '../properties/RequestDetailsProperty';
import { getRequestFilingProperties, getRequestStatusProperty } from './headerProperties';

export type RequestCard = {
  /** What people call the kind. */
  typeLabel: string;
  /** Names the request to people; by default its place in the company's sequence. */
  number?: number;
};

/** What every request says first. */
export function getRequestCardProperties(
  details: RequestDetails,
  { typeLabel, number = details.sequential_id }: RequestCard,
  t: Translate,
): RequestDetailsProperty[] {
  return [
    ...getRequestFilingProperties(details),
    { type: 'text', labelKey: 'requestID', value: number },
    details.is_cancellation_request
      ? {
          type: 'badges',
          labelKey: 'requestType',
          badges: [{ text: t('cancellation'), appearance: 'danger' }, { text: typeLabel }],
        }
      : { type: 'text', labelKey: 'requestType', value: typeLabel },
    getRequestStatusProperty(details),
  ];
}
