import type { RequestAttachment, RequestDetails } from '@/data/requests/RequestDetails';

export type RequestReason = {
  /** Replaces the default title. */
  title?: string;
  /** Empty if there is no reason. */
  reason: string;
  reasonType?: string;
  isPregnancyLeave: boolean;
  attachments: RequestAttachment[];
};

const trim = (text: string | null | undefined) => text?.trim() ?? '';

/**
 * Returns reason and attachments. A cancellation that has neither shows those of the cancelled
 * request.
 */
export function getRequestReasonSectionProps(details: RequestDetails): RequestReason {
  const hasOwn = Boolean(trim(details.reason) || details.attachments?.length);
  const source =
    details.is_cancellation_request && !hasOwn ? (details.request ?? details) : details;
  const reason = trim(source.reason_i18n) || trim(source.reason);
  const justification = trim(source.justification);
  return {
    reason: reason && justification ? `${reason}\n${justification}` : reason,
    reasonType: source.reason_type_i18n || undefined,
    isPregnancyLeave: Boolean(source.is_pregnancy_leave),
    attachments: source.attachments ?? [],
  };
}
