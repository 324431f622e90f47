import { useQuery } from '@/core/query/useQuery';
import { getRequestDetailsQueryOptions } from '@/data/requests/requestQueries';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useOwnLeaves } from './useOwnLeaves';

/** The leave under way, as long as its employee hasn't said when they are back at work. */
export function useAwaitedReturn() {
  const employeeId = useCurrentUser((user) => user?.id ?? 0);
  const leaves = useOwnLeaves();
  const leave = leaves.data?.data?.running_leaves?.at(-1);
  const confirm = leave?.leave_resumption_keys?.confirm;
  const query = getRequestDetailsQueryOptions({
    request_id: leave?.id ?? 0,
    employee_id: employeeId,
    request_type: 'LeaveRequest',
  });
  // The summary goes on asking until the return is approved; the request knows that it was filed.
  const request = useQuery({ ...query, enabled: confirm !== undefined && !!leave?.id });
  const isAsked =
    confirm !== undefined && !request.isLoading && !request.data?.is_resumption_applied;
  return {
    leave: isAsked ? leave : undefined,
    /** Before the leave was to end. */
    isResume: confirm === false,
    details: request.data,
    query,
    isKnown: leaves.data !== undefined && !request.isLoading,
    isAwaited: [leaves, request].some((each) => each.isLoading && each.failureCount === 0),
  };
}
