import type { RequestStatus } from '../../../src/data/requests/RequestStatus.ts';
import { type Words, words } from '../words.ts';

/** The same words as in the client's filters and lists. */
export const STATUS_WORDS: Record<RequestStatus, Words> = {
  pending: words('Pending', 'قيد المراجعة'),
  approved: words('Approved', 'معتمدة'),
  rejected: words('Rejected', 'مرفوضة'),
  cancelled: words('Cancelled', 'ملغية'),
  expired: words('Expired', 'منتهية الصلاحية'),
  pending_for_correction: words('Pending for correction', 'في انتظار التصحيح'),
};
