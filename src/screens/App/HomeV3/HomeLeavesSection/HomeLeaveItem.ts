import type { LeaveEntry } from '@/data/leaves/LeaveSummary';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';

type MyLeave = { type: 'running' | 'upcoming'; leave: LeaveEntry };
type TeamLeave = { type: 'team-request' | 'team-request-running'; row: RequestApprovalItem };
type AnnualBalance = { type: 'balance'; amount: number; used: number };

/** One card of the leaves section. */
export type HomeLeaveItem = MyLeave | TeamLeave | AnnualBalance;

export const getIsHomeLeaveMyItem = (item: HomeLeaveItem): item is MyLeave =>
  item.type === 'running' || item.type === 'upcoming';

export const getIsHomeLeaveTeamItem = (item: HomeLeaveItem): item is TeamLeave =>
  item.type === 'team-request' || item.type === 'team-request-running';

export const getIsHomeLeaveAnnualBalanceItem = (item: HomeLeaveItem): item is AnnualBalance =>
  item.type === 'balance';
