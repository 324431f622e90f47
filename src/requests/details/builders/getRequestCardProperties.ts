import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { Translate } from '@/i18n/i18n';
import type { RequestDetailsProperty } from '../properties/RequestDetailsProperty';
import { getRequestStatusProperty } from './headerProperties';

export type RequestCard = {
  /** What people call the kind, and what tells its variants apart. */
  typeLabels: readonly (string | null | undefined)[];
  /** Names the request to people; by default its place in the company's sequence. */
  number?: number;
};

/** What every request says first. */
export function getRequestCardProperties(
  details: RequestDetails,
  { typeLabels, number = details.sequential_id }: RequestCard,
  t: Translate,
): RequestDetailsProperty[] {
  const typeLabel = typeLabels.filter(Boolean).join('\n');
  return [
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
