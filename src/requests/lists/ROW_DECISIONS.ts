import type { RowDecisions } from '@/components/lists/Decisions/useDecidedRows';
import { nameRow } from '@/data/requests/decidedNames';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';

/**
 * Settings of the decisions in lists of requests: how a row is named, and where its result is
 * shown.
 */
export const ROW_DECISIONS: RowDecisions<RequestApprovalItem> = { getName: nameRow, place: 'list' };
