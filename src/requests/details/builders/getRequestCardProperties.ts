import type { RequestDetails, RequestPerson } from '@/data/requests/RequestDetails';
import type { Translate } from '@/i18n/i18n';
import { getLocalizedFullName } from '@/utils/personNames';
import type { RequestDetailsProperty } from '../properties/RequestDetailsProperty';
import { getRequestStatusProperty } from './headerProperties';

export type RequestCard = {
  /** Name of the kind, followed by the name of its variant, if it has any. */
  typeLabels: readonly (string | null | undefined)[];
  /** The number by which people know the request. The default is its `sequential_id`. */
  number?: number;
  /**
   * No "Cancellation" badge is shown: the type's name says it already, or requests of this kind
   * can't be cancelled.
   */
  isCancellationUnmarked?: boolean;
  /**
   * The request is about a pay run: its type comes before its number, and the person who filed it
   * isn't shown.
   */
  isPayrun?: boolean;
  /** Filing date to show instead of the request's own. */
  filedAt?: string | null;
  /** Shows who filed the request even if that is the employee whom it is about. */
  isRequesterNamed?: boolean;
};

/** Returns the person who filed the request, if that has to be shown. */
export function findRequester(
  { created_by, employee }: RequestDetails,
  { isPayrun, isRequesterNamed }: RequestCard,
): RequestPerson | undefined {
  if (isPayrun || !created_by || !getLocalizedFullName(created_by)) return undefined;
  const isOther = Boolean(created_by.id) && created_by.id !== employee?.id;
  return isOther || isRequesterNamed ? created_by : undefined;
}

/** Whether the card marks the request as a cancellation. */
export const getIsCancellation = (
  { is_cancellation_request }: RequestDetails,
  { isCancellationUnmarked }: RequestCard,
) => Boolean(is_cancellation_request) && !isCancellationUnmarked;

/** The first facts of every request: number, type and status. */
export function getRequestCardProperties(
  details: RequestDetails,
  card: RequestCard,
  t: Translate,
): RequestDetailsProperty[] {
  const { typeLabels, number = details.sequential_id, isPayrun } = card;
  const typeLabel = typeLabels.filter(Boolean).join('\n');
  const id: RequestDetailsProperty = { type: 'text', labelKey: 'requestID', value: number };
  const type: RequestDetailsProperty = getIsCancellation(details, card)
    ? {
        type: 'badges',
        labelKey: 'requestType',
        badges: [{ text: t('cancellation'), appearance: 'danger' }, { text: typeLabel }],
      }
    : { type: 'text', labelKey: 'requestType', value: typeLabel };
  return [...(isPayrun ? [type, id] : [id, type]), getRequestStatusProperty(details)];
}
