import type { ListedRequest, RequestApprovalItem } from '../RequestApprovalItem';
import type { RequestDetails } from '../RequestDetails';
import { APPROVALS_FILTER } from '../requestFilters';
import { fetchRequestsPage } from './fetchRequestsPage';
import type { RequestListFilters, RequestListScope } from './getRequestListQuery';

/** Looks for a row on all pages of a list. Undefined when none contains it. */
export async function findListedRow(
  isMeant: (row: RequestApprovalItem) => boolean,
  filters: RequestListFilters,
  scope: RequestListScope,
): Promise<RequestApprovalItem | undefined> {
  let page = 1;
  while (page) {
    // The person hasn't asked for this lookup, so a refusal must not lead them away from the
    // screen.
    const answer = await fetchRequestsPage(page, filters, scope, { isUnasked: true });
    const { requests = [], pagination, askedAt } = answer;
    const row = requests.find(isMeant);
    if (row) return { ...row, askedAt };
    page = pagination.next_page ?? 0;
  }
  return undefined;
}

/**
 * Finds a request in the lists, which contain more fields for some kinds than the details do.
 * Returns null when no list contains it.
 */
export async function findListedRequest(
  { id, request_type = '' }: RequestDetails,
  scope: RequestListScope,
): Promise<ListedRequest | null> {
  const isMeant = ({ request }: RequestApprovalItem) => Boolean(request) && request?.id === id;
  const filters = { params: { 'filter[request_type][]': [request_type] } };
  // Some viewers may also open requests that wait for other approvers.
  const lists = scope.isTeam
    ? APPROVALS_FILTER.map(({ value: approvers }) => ({ ...filters, approvers }))
    : [filters];
  for (const list of lists) {
    const row = await findListedRow(isMeant, list, scope);
    if (row?.request) return row.request;
  }
  return null;
}
