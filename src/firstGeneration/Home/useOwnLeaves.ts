/*
 * Loads the leave summary for whoever is signed in.
 */
import { useLeavesByEmployeeIdQuery } from '@/data/leaves/leavesQueries';
import { getOrganizationEntityParams } from '@/data/permissions/organizationEntities';
import { useCurrentUser } from '@/data/session/useCurrentUser';

/** The leaves of the signed-in employee. */
export function useOwnLeaves() {
  const user = useCurrentUser();
  // An id of 0 stands for no user and keeps the query disabled, so no request goes out for it.
  const employeeId = user?.id ?? 0;
  return useLeavesByEmployeeIdQuery(employeeId, getOrganizationEntityParams(user), {
    enabled: employeeId > 0,
    meta: { isUnasked: true },
  });
}
