/*
 * Fetches one page of request approvals and prepares its rows for display. Rows without a request
 * or of an unsupported spend type are dropped but counted, so that a row's place on the server can
 * still be worked out. A failure is logged here and thrown again.
 */
import type { QueryMeta } from '@tanstack/react-query';
import { apiGet } from '@/core/http/handleApi';
import { jLogger } from '@/core/logging/jLogger';
import { isUnsupportedSpendRequestType } from '@/data/spend/spendRequests';
import type { RequestApprovalItem } from '../RequestApprovalItem';
import { withStatusText } from '../withStatusText';
import {
  getRequestListQuery,
  type RequestListFilters,
  type RequestListScope,
} from './getRequestListQuery';

export type RequestApprovalsPage = {
  requests?: RequestApprovalItem[];
  pagination: { next_page?: number | null };
  /** When the client requested this page. Decisions made later are not in it. */
  askedAt?: number;
  /** The number of requests on this page that the client doesn't list. */
  leftOut?: number;
};

export async function fetchRequestsPage(
  page: number,
  filters: RequestListFilters,
  scope: RequestListScope,
  meta?: QueryMeta,
): Promise<RequestApprovalsPage> {
  // Taken before the call, so that a decision made while the answer is on its way counts as later
  // than the page.
  const askedAt = Date.now();
  try {
    const { data } = await apiGet<{ data?: Partial<RequestApprovalsPage> }>(
      '/requests/approvals',
      getRequestListQuery(page, filters, scope),
      undefined,
      meta,
    );
    // Callers read `next_page` to go on, so an answer without pagination is treated as a failure.
    if (!data?.pagination) throw new Error('Invalid API response: Missing pagination data');
    const requests = data.requests?.flatMap((row) =>
      row?.request && !isUnsupportedSpendRequestType(row.request_type)
        ? withStatusText({ ...row, request: withStatusText(row.request) })
        : [],
    );
    // With 20 rows received and 19 kept, this is 1.
    const leftOut = (data.requests?.length ?? 0) - (requests?.length ?? 0);
    return { ...data, pagination: data.pagination, requests, askedAt, leftOut };
  } catch (failure) {
    jLogger.error(failure, 'Error fetching requests');
    throw failure;
  }
}
