import type { RequestDetails } from '@/data/requests/RequestDetails';
import { tText } from '@/i18n/i18n';
import type { RequestReason } from './getRequestReasonSectionProps';

const findText = (...texts: (string | null | undefined)[]) =>
  texts.map((text) => text?.trim()).find(Boolean) ?? '';

/**
 * Why somebody asks, for kinds whose cancellation takes the reason and the files from the cancelled
 * request one by one: whatever it lacks itself.
 */
export function getRequestReason(details: RequestDetails): RequestReason {
  const { request, request_type, is_cancellation_request, attachments = [] } = details;
  const stored = findText(
    details.reason_i18n,
    details.reason,
    request?.reason_i18n,
    request?.reason,
  );
  // Punch corrections hold the key of one of a few reasons.
  const reason = request_type === 'MissingPunchRequest' ? tText(stored) : stored;
  const justification = reason && findText(details.justification);
  const isBorrowing = is_cancellation_request && attachments.length === 0;
  return {
    reason: [reason, justification].filter(Boolean).join('\n'),
    reasonType: details.reason_type_i18n || undefined,
    isPregnancyLeave: Boolean(details.is_pregnancy_leave),
    attachments: isBorrowing ? (request?.attachments ?? []) : attachments,
  };
}
