import type { RequestDetails, RequestPerson } from '@/data/requests/RequestDetails';
import type { Translate } from '@/i18n/i18n';
import { getLocalizedFullName } from '@/utils/personNames';
import type { RequestDetailsProperty } from '../properties/RequestDetailsProperty';
import { getRequestStatusProperty } from './headerProperties';

export type RequestCard = {
  /** What people call the kind, and what tells its variants apart. */
  typeLabels: readonly (string | null | undefined)[];
  /** Names the request to people; by default its place in the company's sequence. */
  number?: number;
  /** The name of the type says already that it cancels something, or nothing can. */
  isCancellationUnmarked?: boolean;
  /** About a pay run: its type comes first, and nobody files it for somebody else. */
  isPayrun?: boolean;
  /** When what is shown was filed, if not the request itself. */
  filedAt?: string | null;
  /** Also names the one who filed it when that is the one who asks. */
  isRequesterNamed?: boolean;
};

/** Who filed the request, where that says something. */
export function findRequester(
  { created_by, employee }: RequestDetails,
  { isPayrun, isRequesterNamed }: RequestCard,
): RequestPerson | undefined {
  if (isPayrun || !created_by || !getLocalizedFullName(created_by)) return undefined;
  const isOther = Boolean(created_by.id) && created_by.id !== employee?.id;
  return isOther || isRequesterNamed ? created_by : undefined;
}

/** Whether the card says that the request would cancel another one. */
export const getIsCancellation = (
  { is_cancellation_request }: RequestDetails,
  { isCancellationUnmarked }: RequestCard,
) => Boolean(is_cancellation_request) && !isCancellationUnmarked;

/** What every request says first. */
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
