import type { RequestDetails } from '@/data/requests/RequestDetails';
import { tText } from '@/i18n/i18n';
import type { RequestReason } from './getRequestReasonSectionProps';

const trim = (text: string | null | undefined) => text?.trim() ?? '';

function getReason(request: RequestDetails | null | undefined, isKey: boolean): string {
  const text = trim(request?.reason_i18n) || trim(request?.reason);
  return isKey ? tText(text) : text;
}

/**
 * Returns reason and attachments for the kinds whose cancellation takes over each of the two
 * separately from the cancelled request, if it has none itself.
 */
export function getRequestReason(details: RequestDetails): RequestReason {
  const { request, request_type, is_cancellation_request, attachments } = details;
  // A punch correction holds the key of a predefined reason, its cancellation a typed text.
  const isCorrection = request_type?.startsWith('MissingPunch') ?? false;
  const reason =
    getReason(details, isCorrection && !is_cancellation_request) ||
    getReason(request, isCorrection);
  const justification = reason && trim(details.justification);
  const isBorrowing = is_cancellation_request && attachments?.length === 0;
  return {
    reason: [reason, justification].filter(Boolean).join('\n'),
    reasonType: details.reason_type_i18n || undefined,
    isPregnancyLeave: Boolean(details.is_pregnancy_leave),
    attachments: (isBorrowing ? request?.attachments : attachments) ?? [],
  };
}
