import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { type DecidedName, nameDetails, nameRow } from './decidedNames';
import type { Decision } from './decisions';
import type { RequestPages } from './lists/refreshRequestLists';
import type { RequestDetails, RequestDetailsParams } from './RequestDetails';
import { fetchRequestDetails } from './requestsApi';

const ENDS: Record<string, Decision | undefined> = {
  approved: 'approved',
  rejected: 'rejected',
  cancelled: 'cancelled',
  pending_for_correction: 'returned',
};

/** Decisions address approvals; whoever made one has the request on screen. */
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
 * Asks the service what has become of something that was to be decided on: nothing, as long as it
 * waits for the same decision. It fails where that can't be told.
 */
export async function findDecision(name: DecidedName): Promise<Decision | undefined> {
  const shown = findShown(name);
  const { data } = shown ? await fetchRequestDetails(shown, { isUnasked: true }) : {};
  const status = data?.status?.toLowerCase() ?? '';
  // It has gone on to whoever approves next.
  if (status === 'pending') return nameDetails(data) === name ? undefined : 'approved';
  const decision = ENDS[status];
  if (!decision) throw new Error(`Nothing tells what became of ${name}`);
  return decision;
}
