import { type Words, words } from '../words.ts';
import type { RequestStatus } from './ServiceRequest.ts';

export const STATUS_WORDS: Record<RequestStatus, Words> = {
  pending: words('Pending', 'قيد الانتظار'),
  approved: words('Approved', 'موافق عليه'),
  rejected: words('Rejected', 'مرفوض'),
  cancelled: words('Cancelled', 'ملغي'),
  expired: words('Expired', 'منتهي'),
  pending_for_correction: words('Pending for correction', 'بانتظار التصحيح'),
};
