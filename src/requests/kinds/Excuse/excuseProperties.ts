/*
 * Turns an excuse request into the rows that its details screen shows. One function builds the
 * summary from the request's source, with the header and status rows that come from shared
 * builders. The other compares old and new values of the attendance record and returns a row for
 * each one that has something to show. Both take the translate function as an argument, so they
 * can run outside a component.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { Translate } from '@/i18n/i18n';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import type { RequestChangeItem } from '../../details/blocks/RequestsV2DetailsChangesSection';
import {
  getRequestHeaderProperties,
  getRequestTypeAndStatusProperties,
} from '../../details/builders/headerProperties';
import { getAttendanceDurationText } from '../../details/properties/getAttendanceDurationText';
import type { RequestDetailsProperty } from '../../details/properties/RequestDetailsProperty';
import { withValues } from '../../details/properties/withValues';
import type { ExcuseFacts, RecordChange } from './ExcuseFacts';

export function getExcuseSummaryProperties(
  details: RequestDetails,
  t: Translate,
): RequestDetailsProperty[] {
  const source = getRequestSource<ExcuseFacts>(details);
  const { excuse_time: minutes, from_time, to_time } = source;
  // A missing type is filtered out, which leaves the label alone without a trailing separator.
  const type = [t('label.excuse'), source.excuse_type_i18n].filter(Boolean).join(' | ');
  // Prepared for each excuse but added below for `middle_of_day` only. `keepLeftToRight` is
  // applied because times such as "10:00 AM" could be reordered inside right-to-left text.
  const times: RequestDetailsProperty[] = [
    { type: 'text', labelKey: 'label.from', value: keepLeftToRight(from_time ?? '') },
    { type: 'text', labelKey: 'label.to', value: keepLeftToRight(to_time ?? '') },
  ];
  // In the requested duration, null and negative minutes are both shown as 0.
  return [
    ...getRequestHeaderProperties(details),
    ...getRequestTypeAndStatusProperties(details, type),
    ...withValues([
      { type: 'date', labelKey: 'attendance_day', value: source.date },
      { type: 'duration', labelKey: 'label.requested_duration', value: Math.max(0, minutes ?? 0) },
      // Other excuses begin or end with the shift.
      ...(source.excuse_type === 'middle_of_day' ? times : []),
      { type: 'text', labelKey: 'label.reason_type', value: source.reason_type_i18n },
    ]),
  ];
}

/** The text of an old or new value; empty when there is none. */
export const getRecordChangeText = (
  side: RecordChange['from'],
  kind: 'text' | 'duration',
  t: Translate,
): string => (kind === 'duration' ? getAttendanceDurationText(side, t) : String(side ?? ''));

/** How an approval would change the attendance record; only shown while the request is pending. */
export function getExcuseRecordChangeItems(
  details: RequestDetails & Partial<Pick<ExcuseFacts, 'record_changes'>>,
  t: Translate,
): RequestChangeItem[] {
  const { status, is_cancellation_request, record_changes: changes } = details;
  // The status is compared in lower case, so "Pending" counts too. A missing status gives no rows,
  // as do a cancellation and a request without changes.
  if (status?.toLowerCase() !== 'pending' || is_cancellation_request || !changes) return [];

  // Returns a list of one or none, so that the callers can spread it and an empty change leaves no
  // gap. `kind` defaults to minutes; the status asks for plain text.
  const getItem = (
    id: string,
    label: string,
    change: RecordChange | null | undefined,
    kind: 'text' | 'duration' = 'duration',
  ): RequestChangeItem[] => {
    // A change that is missing altogether gives an empty text on both sides, just like one whose
    // values are both empty.
    const from = getRecordChangeText(change?.from, kind, t);
    const to = getRecordChangeText(change?.to, kind, t);
    // A row needs at least one text. From 15 to 0 gives "15 mins" replaced by a dash, since 0
    // minutes have no text; from nothing to 30 gives "30 mins" without an old value.
    return from || to ? [{ id, label, value: to || '–', previousValue: from || undefined }] : [];
  };
  // The order here is the order on the screen.
  return [
    ...getItem('status', t('label.status'), changes.status_i18n, 'text'),
    ...getItem('allowed-delay', t('label.allowed_delay'), changes.allowed_delay),
    ...getItem('allowed-shortage', t('label.allowed_shortage'), changes.allowed_shortage),
    ...getItem('deductable', t('deductable'), changes.deductable),
  ];
}
