import type { RowDecisions } from '@/components/lists/Decisions/useDecidedRows';
import { nameRow } from '@/data/requests/decidedNames';
import { requestChanges } from '@/data/requests/lists/checkRow';
import { getRequestRowKey } from '@/data/requests/lists/useRequestsInfiniteQuery';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { isWaitingFor } from '@/data/requests/rights/isWaitingFor';

/** How lists of requests handle decisions on their rows. */
export const ROW_DECISIONS: RowDecisions<RequestApprovalItem> = {
  getKey: getRequestRowKey,
  getName: nameRow,
  isWaiting: isWaitingFor,
  place: 'list',
  onChange: requestChanges.add,
};
