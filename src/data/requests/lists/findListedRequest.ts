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
    // Nobody pressed anything for it: where it isn't permitted, people stay where they are.
    const answer = await fetchRequestsPage(page, filters, scope, { isUnasked: true });
    const { requests = [], pagination } = answer;
    const row = requests.find(({ request }) => request?.id === id);
    if (row?.request) return row.request;
    page = pagination.next_page ?? 0;
  }
  return null;
}

/** A request as the lists have it, which say more of some kinds than the details; null when none does. */
export async function findListedRequest(
  { id, request_type = '' }: RequestDetails,
  scope: RequestListScope,
): Promise<ListedRequest | null> {
  const filters = { params: { 'filter[request_type][]': [request_type] } };
  if (!scope.isTeam) return findInList(id, filters, scope);
  // Whoever may act for everybody also opens what others decide on.
  for (const { value: approvers } of APPROVALS_FILTER) {
    const found = await findInList(id, { ...filters, approvers }, scope);
    if (found) return found;
  }
  return null;
}
