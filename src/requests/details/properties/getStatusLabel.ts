/*
 * Finds the translation key of a status in a map and translates it.
 */
import type { RequestStatus } from '@/data/requests/RequestStatus';
import type { Translate, TranslationKey } from '@/i18n/i18n';

/**
 * Keys must be lower case to be found. The `satisfies` clause requires an entry for each
 * `RequestStatus`.
 */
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

/**
 * Translates a status for which the service sent no translation. An unknown status is shown
 * unchanged.
 */
export function getStatusLabel(status: string | null | undefined, t: Translate): string {
  // Only the lookup ignores case, so an unknown status keeps its capitals in the result.
  const key = LABELS.get(status?.toLowerCase() ?? '');
  return key ? t(key) : (status ?? '');
}
