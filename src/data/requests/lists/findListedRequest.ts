import type { ListedRequest } from '../RequestApprovalItem';
import type { RequestDetails } from '../RequestDetails';
import { APPROVALS_FILTER } from '../requestFilters';
import { fetchRequestsPage } from './fetchRequestsPage';
import type { RequestListFilters, RequestListScope } from './getRequestListQuery';

async function findInList(
  id: number | undefined,
  filters: RequestListFilters,
  scope: RequestListScope,
): Promise<ListedRequest | null> {
  let page = 1;
  while (page) {
    // The person hasn't asked for this lookup, so a refusal must not lead them away from the
    // screen.
    const answer = await fetchRequestsPage(page, filters, scope, { isUnasked: true });
    const { requests = [], pagination } = answer;
    const row = requests.find(({ request }) => request?.id === id);
    if (row?.request) return row.request;
    page = pagination.next_page ?? 0;
  }
  return null;
}

/**
 * Finds a request in the lists, which contain more fields for some kinds than the details do.
 * Returns null when no list contains it.
 */
export async function findListedRequest(
  { id, request_type = '' }: RequestDetails,
  scope: RequestListScope,
): Promise<ListedRequest | null> {
  const filters = { params: { 'filter[request_type][]': [request_type] } };
  if (!scope.isTeam) return findInList(id, filters, scope);
  // Some viewers may also open requests that wait for other approvers.
  for (const { value: approvers } of APPROVALS_FILTER) {
    const found = await findInList(id, { ...filters, approvers }, scope);
    if (found) return found;
  }
  return null;
}
