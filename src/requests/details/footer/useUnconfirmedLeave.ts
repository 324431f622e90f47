import { useLeavesByEmployeeIdQuery } from '@/data/leaves/leavesQueries';
import { getOrganizationEntityParams } from '@/data/permissions/organizationEntities';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { useCurrentUser } from '@/data/session/useCurrentUser';

/** The open leave as the viewer's own summary has it, once it is over and they haven't said that they are back. */
export function useUnconfirmedLeave({ id, employee, request_type, status }: RequestDetails) {
  const user = useCurrentUser();
  const isOwn = request_type === 'LeaveRequest' && !!user && employee?.id === user.id;
  const { data, isLoading } = useLeavesByEmployeeIdQuery(
    user?.id ?? 0,
    getOrganizationEntityParams(user),
    { enabled: isOwn && status?.toLowerCase() === 'approved' },
  );
  const leave = data?.data?.running_leaves?.find(
    (each) => each.id === id && each.leave_resumption_keys?.confirm,
  );
  return { leave, isLoading };
}
