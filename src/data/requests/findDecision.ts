import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { type DecidedName, nameDetails, nameRow } from './decidedNames';
import type { Decision } from './decisions';
import type { RequestPages } from './lists/refreshRequestLists';
import type { RequestDetails, RequestDetailsParams } from './RequestDetails';
import type { RequestStatus } from './RequestStatus';
import { fetchRequestDetails } from './requestsApi';

const ENDS: Record<string, Decision | undefined> = {
  pending: undefined,
  approved: 'approved',
  rejected: 'rejected',
  cancelled: 'cancelled',
  pending_for_correction: 'returned',
  expired: undefined,
} satisfies Record<RequestStatus, Decision | undefined>;

/**
 * Decisions name only the approval. The request that belongs to it is in the cache, because the
 * person who decided has it on screen.
 */
function findShown(name: DecidedName): RequestDetailsParams | undefined {
  const { allMyRequests, allTeamRequests, details } = QueryKeys.requests;
  const read = <Data>(queryKey: readonly unknown[]) =>
    queryClient.getQueriesData<Data>({ queryKey }).map(([, data]) => data);
  const lists = [allMyRequests(), allTeamRequests()].flatMap((key) => read<RequestPages>(key));
  const row = lists
    .flatMap((list) => list?.pages.flatMap(({ requests }) => requests ?? []) ?? [])
    .find((one) => nameRow(one) === name);
  const opened = read<RequestDetails>(details()).find((one) => nameDetails(one) === name);
  const { id, employee } = row?.request
    ? { ...row.request, employee: row.employee }
    : (opened ?? {});
  const request_type = row?.request_type ?? opened?.request_type;
  return id && employee?.id
    ? { request_id: id, employee_id: employee.id, request_type }
    : undefined;
}

/**
 * Loads an item again to find out what was decided. Returns undefined while it still waits for the
 * same decision, and throws when the result can't be determined.
 */
export async function findDecision(name: DecidedName): Promise<Decision | undefined> {
  const shown = findShown(name);
  const { data } = shown ? await fetchRequestDetails(shown, { isUnasked: true }) : {};
  const status = data?.status?.toLowerCase() ?? '';
  // The request now waits for the next approver.
  if (status === 'pending') return nameDetails(data) === name ? undefined : 'approved';
  const decision = ENDS[status];
  if (!decision) throw new Error(`Nothing tells what became of ${name}`);
  return decision;
}
