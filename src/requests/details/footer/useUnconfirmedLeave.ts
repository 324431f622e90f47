import { useLeavesByEmployeeIdQuery } from '@/data/leaves/leavesQueries';
import { getOrganizationEntityParams } from '@/data/permissions/organizationEntities';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { useCurrentUser } from '@/data/session/useCurrentUser';

/** The open leave as the viewer's own summary has it, once it is over and they haven't said that they are back. */
export function useUnconfirmedLeave(details: RequestDetails) {
  const { id, employee, request_type, status, is_resumption_applied } = details;
  const user = useCurrentUser();
  const isOwn = request_type === 'LeaveRequest' && !!user && employee?.id === user.id;
  const isAsked = isOwn && status?.toLowerCase() === 'approved' && !is_resumption_applied;
  const { data, isLoading } = useLeavesByEmployeeIdQuery(
    user?.id ?? 0,
    getOrganizationEntityParams(user),
    { enabled: isAsked },
  );
  const leave = data?.data?.running_leaves?.find(
    (each) => each.id === id && each.leave_resumption_keys?.confirm,
  );
  return { leave: isAsked ? leave : undefined, isLoading };
}
