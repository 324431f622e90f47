import type { ListedRequest } from '../RequestApprovalItem';
import type { RequestDetails } from '../RequestDetails';
import { fetchRequestsPage } from './fetchRequestsPage';
import type { RequestListScope } from './getRequestListQuery';

/** A request as the lists have it, which say more of some kinds than the details; null when none does. */
export async function findListedRequest(
  { id, request_type = '' }: RequestDetails,
  scope: RequestListScope,
): Promise<ListedRequest | null> {
  const filters = { params: { 'filter[request_type][]': [request_type] } };
  let page = 1;
  while (page) {
    const { requests = [], pagination } = await fetchRequestsPage(page, filters, scope);
    const row = requests.find(({ request }) => request?.id === id);
    if (row?.request) return row.request;
    page = pagination.next_page ?? 0;
  }
  return null;
}
