import type { RowDecisions } from '@/components/lists/Decisions/useDecidedRows';
import { nameRow } from '@/data/requests/decidedNames';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';

/** For every list of requests in which one can decide. */
export const ROW_DECISIONS: RowDecisions<RequestApprovalItem> = { getName: nameRow, place: 'list' };
