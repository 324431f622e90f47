import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';

/** Whom the foot of a row names beside its status. */
export function getFooterName({ request, assignee }: RequestApprovalItem, isTeam: boolean): string {
  switch (request?.status) {
    case 'pending_for_correction':
      return request.returned_for_correction_by?.name ?? '';
    case 'cancelled':
      return request.cancelled_by?.name ?? '';
    case 'rejected':
    case 'pending':
      return '';
    default:
      return (!isTeam && assignee?.name) || '';
  }
}
