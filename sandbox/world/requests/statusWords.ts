import { type Words, words } from '../words.ts';
import type { RequestStatus } from './ServiceRequest.ts';

/** As the client's own filters and lists word them. */
export const STATUS_WORDS: Record<RequestStatus, Words> = {
  pending: words('Pending', 'قيد المراجعة'),
  approved: words('Approved', 'معتمدة'),
  rejected: words('Rejected', 'مرفوضة'),
  cancelled: words('Cancelled', 'ملغية'),
  expired: words('Expired', 'منتهية الصلاحية'),
  pending_for_correction: words('Pending for correction', 'في انتظار التصحيح'),
};
