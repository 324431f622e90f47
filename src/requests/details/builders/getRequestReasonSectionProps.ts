import type { RequestAttachment, RequestDetails } from '@/data/requests/RequestDetails';

export type RequestReason = {
  /** In place of the usual one. */
  title?: string;
  /** Empty when there is none. */
  reason: string;
  reasonType?: string;
  isPregnancyLeave: boolean;
  attachments: RequestAttachment[];
};

const trim = (text: string | null | undefined) => text?.trim() ?? '';

/** A cancellation that says nothing itself shows why the cancelled request was filed. */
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
