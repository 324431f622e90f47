/*
 * Tells the kinds of leave card apart by a single tag, `type`: own leaves, leaves of the team and
 * the annual balance. The guards narrow an item to its kind and return false for undefined, so the
 * result of a lookup can be passed to them directly.
 */
import type { LeaveEntry } from '@/data/leaves/LeaveSummary';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';

type MyLeave = LeaveEntry & { type: 'running' | 'upcoming' };
type TeamLeave = RequestApprovalItem & { type: 'team-request' | 'team-request-running' };
type AnnualBalance = { type: 'balance'; amount: number; used: number };

/** One card of the leaves section. */
export type HomeLeaveItem = MyLeave | TeamLeave | AnnualBalance;

export const getIsHomeLeaveMyItem = (item: HomeLeaveItem | undefined): item is MyLeave =>
  item?.type === 'running' || item?.type === 'upcoming';

export const getIsHomeLeaveTeamItem = (item: HomeLeaveItem | undefined): item is TeamLeave =>
  item?.type === 'team-request' || item?.type === 'team-request-running';

export const getIsHomeLeaveAnnualBalanceItem = (
  item: HomeLeaveItem | undefined,
): item is AnnualBalance => item?.type === 'balance';
