import { useLeavesByEmployeeIdQuery } from '@/data/leaves/leavesQueries';
import { getOrganizationEntityParams } from '@/data/permissions/organizationEntities';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { useCurrentUser } from '@/data/session/useCurrentUser';

/**
 * Returns the open leave if it is the viewer's own, has ended, and the viewer hasn't confirmed the
 * return to work yet. The record comes from the viewer's summary of leaves.
 */
export function useUnconfirmedLeave(details: RequestDetails) {
  const { id, employee, request_type, status, is_resumption_applied } = details;
  const user = useCurrentUser();
  const isOwn = request_type === 'LeaveRequest' && !!user && employee?.id === user.id;
  const isAsked = isOwn && status?.toLowerCase() === 'approved' && !is_resumption_applied;
  const { data, isLoading } = useLeavesByEmployeeIdQuery(
    user?.id ?? 0,
    getOrganizationEntityParams(user),
    { enabled: isAsked, meta: { isUnasked: true } },
  );
  const leave = data?.data?.running_leaves?.find(
    (each) => each.id === id && each.leave_resumption_keys?.confirm,
  );
  return { leave: isAsked ? leave : undefined, isLoading };
}
