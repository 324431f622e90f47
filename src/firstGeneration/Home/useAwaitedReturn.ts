import { ALWAYS_STALE } from '@/core/query/freshness';
import { useQuery } from '@/core/query/useQuery';
import { getRequestDetailsQueryOptions } from '@/data/requests/requestQueries';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useOwnLeaves } from './useOwnLeaves';

/** The current leave, until the employee has confirmed the return to work. */
export function useAwaitedReturn() {
  const employeeId = useCurrentUser((user) => user?.id ?? 0);
  const leaves = useOwnLeaves();
  const leave = leaves.data?.data?.running_leaves?.at(-1);
  const confirm = leave?.leave_resumption_keys?.confirm;
  const query = {
    ...getRequestDetailsQueryOptions({
      request_id: leave?.id ?? 0,
      employee_id: employeeId,
      request_type: 'LeaveRequest',
    }),
    // The return may have been filed on another device, and must not be filed twice.
    staleTime: ALWAYS_STALE,
  };
  // The leave summary offers the confirmation until the return is approved. Only the request says
  // whether the return has already been filed.
  const request = useQuery({ ...query, enabled: confirm !== undefined && !!leave?.id });
  const isAsked =
    confirm !== undefined && !request.isLoading && !request.data?.is_resumption_applied;
  return {
    leave: isAsked ? leave : undefined,
    /** True before the planned end of the leave. */
    isResume: confirm === false,
    details: request.data,
    query,
    isKnown: leaves.data !== undefined && !request.isLoading,
    isAwaited: [leaves, request].some((each) => each.isLoading && each.failureCount === 0),
  };
}
