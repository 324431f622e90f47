import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { isAskedOf } from '@/data/requests/rights/isAskedOf';
import { useCurrentUser } from '@/data/session/useCurrentUser';

/** Whether the viewer can approve or reject a row. Otherwise the row shows its status. */
export function useCanDecide(item: RequestApprovalItem): boolean {
  const userId = useCurrentUser((user) => user?.id);
  return item.request?.status === 'pending' && !item.view_only && isAskedOf(item, userId);
}
