import type { RequestStatus } from '@/data/requests/RequestStatus';
import type { Translate, TranslationKey } from '@/i18n/i18n';

/**
 * The statuses that have colours of their own, with their labels. Any other text isn't a status.
 */
const LABELS = new Map<string, TranslationKey | undefined>(
  Object.entries({
    pending: 'status_pending',
    approved: 'status_approve',
    cancelled: 'status_Cancelled',
    expired: 'status_Expired',
    rejected: 'status_Rejected',
    cancellation: 'cancellation',
    pending_for_correction: 'pending_for_correction',
    inprocess: 'label.status.payment_processing',
    paid: 'label.paid',
    failed: 'label.status.payment_failed',
    no_policy: 'label.no_policy',
    earned_salary: 'label.earned_salary',
    eligible: 'label.eligible',
    exception: 'label.exceptions',
    paid_overtime: undefined,
    time_off_in_lieu: undefined,
  } satisfies Record<RequestStatus, TranslationKey | undefined> &
    Record<string, TranslationKey | undefined>),
);

/**
 * The label and status for a pill: a status gets its translated label, any other text stays as it
 * is.
 */
export function getPill(text: string, t: Translate) {
  const key = LABELS.get(text);
  return {
    statusType: LABELS.has(text) ? text : 'Other',
    statusTitleI18n: key ? t(key) : text,
  };
}
