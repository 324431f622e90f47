import type { RequestStatus } from '@/data/requests/RequestStatus';
import type { Translate, TranslationKey } from '@/i18n/i18n';

const LABELS = new Map<string, TranslationKey>(
  Object.entries({
    pending: 'status_pending',
    approved: 'status_approve',
    cancelled: 'status_Cancelled',
    expired: 'status_Expired',
    rejected: 'status_Rejected',
    pending_for_correction: 'pending_for_correction',
    inprocess: 'label.status.payment_processing',
    paid: 'label.paid',
    failed: 'label.status.payment_failed',
  } satisfies Record<RequestStatus, TranslationKey> & Record<string, TranslationKey>),
);

/** For a status that came without its translation; an unknown one is shown as it came. */
export function getStatusLabel(status: string | null | undefined, t: Translate): string {
  const key = LABELS.get(status?.toLowerCase() ?? '');
  return key ? t(key) : (status ?? '');
}
