import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { type DecidedName, nameDetails, nameRow } from './decidedNames';
import type { Decision } from './decisions';
import type { RequestPages } from './lists/refreshRequestLists';
import type { RequestDetails } from './RequestDetails';
import type { RequestStatus } from './RequestStatus';
import { fetchRequestDetails } from './requestsApi';

const ENDS: Record<string, Decision | undefined> = {
  pending: undefined,
  approved: 'approved',
  rejected: 'rejected',
  cancelled: 'cancelled',
  pending_for_correction: 'returned',
  expired: 'expired',
} satisfies Record<RequestStatus, Decision | undefined>;

type ShownRequest = {
  request_type?: string;
  request?: { id?: number } | null;
  employee?: { id?: number } | null;
};

/**
 * Decisions name only the approval. The request that belongs to it is in the cache, because the
 * person who decided has it on screen.
 */
function findShown(name: DecidedName): ShownRequest | undefined {
  const { allMyRequests, allTeamRequests, details } = QueryKeys.requests;
  const read = <Data>(queryKey: readonly unknown[]) =>
    queryClient.getQueriesData<Data>({ queryKey }).map(([, data]) => data);
  const lists = [allMyRequests(), allTeamRequests()].flatMap((key) => read<RequestPages>(key));
  const row = lists
    .flatMap((list) => list?.pages.flatMap(({ requests }) => requests ?? []) ?? [])
    .find((one) => nameRow(one) === name);
  const opened = read<RequestDetails>(details()).find((one) => nameDetails(one) === name);
  return row ?? (opened && { ...opened, request: opened });
}

/**
 * Reads from a request what was decided since it waited under this name. Undefined while it still
 * does, `null` when that can't be determined.
 */
export function readDecision(
  details: RequestDetails | undefined,
  name: DecidedName,
): Decision | null | undefined {
  const status = details?.status?.toLowerCase() ?? '';
  if (status !== 'pending') return ENDS[status] ?? null;
  // Otherwise it now waits for the next approver.
  return nameDetails(details) === name ? undefined : 'approved';
}

/**
 * Loads an item again to find out what was decided. Returns undefined while it still waits for the
 * same decision, and throws when the result can't be determined.
 */
export async function findDecision(
  name: DecidedName,
  shown = findShown(name),
): Promise<Decision | undefined> {
  const { request_type, request, employee } = shown ?? {};
  const { data } =
    request?.id && employee?.id
      ? await fetchRequestDetails(
          { request_id: request.id, employee_id: employee.id, request_type },
          { isUnasked: true },
        )
      : {};
  const decision = readDecision(data, name);
  if (decision === null) throw new Error(`Nothing tells what became of ${name}`);
  return decision;
}
