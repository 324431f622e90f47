import type { RowDecisions } from '@/components/lists/Decisions/useDecidedRows';
import { nameRow } from '@/data/requests/decidedNames';
import { getRequestRowKey } from '@/data/requests/lists/useRequestsInfiniteQuery';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { isAskedOf } from '@/data/requests/rights/isAskedOf';
import { isActionable } from './RequestsListItem/requestItemBadges';

/** How lists of requests handle decisions on their rows. */
export const ROW_DECISIONS: RowDecisions<RequestApprovalItem> = {
  getKey: getRequestRowKey,
  getName: nameRow,
  isWaiting: (row, userId) => isActionable(row) && isAskedOf(row, userId),
  place: 'list',
};
