import dayjs, { type Dayjs } from 'dayjs';
import type { LeaveEntry, LeaveSummary } from '@/data/leaves/LeaveSummary';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { sortRequestAscCompareFn } from '@/data/requests/sortRequestAscCompareFn';
import type { HomeLeaveItem } from './HomeLeaveItem';

/**
 * Current leaves come first, then future ones, then the balance. The service lists the latest leave
 * last, so both lists are reversed.
 */
export function getMyLeaveItems(summary: LeaveSummary | undefined): HomeLeaveItem[] {
  const { running_leaves, upcomming_leaves, annual_leave } = summary ?? {};
  const toItems = (type: 'running' | 'upcoming', leaves: LeaveEntry[] | null | undefined) =>
    (leaves ?? []).toReversed().map((leave) => ({ ...leave, type }));
  const amount = annual_leave?.pending;
  return [
    ...toItems('running', running_leaves),
    ...toItems('upcoming', upcomming_leaves),
    ...(amount === undefined || amount === null
      ? []
      : [{ type: 'balance' as const, amount: Number(amount), used: annual_leave?.used ?? 0 }]),
  ];
}

/** The team's leaves that aren't over yet, the earliest first. */
export const getTeamLeaveItems = (
  rows: readonly RequestApprovalItem[],
  today: Dayjs,
): HomeLeaveItem[] =>
  [...rows]
    .sort(sortRequestAscCompareFn)
    .filter(({ request }) => !dayjs(request?.to).isBefore(today))
    .map((row) => ({
      ...row,
      type: dayjs(row.request?.from).isAfter(today, 'day')
        ? 'team-request'
        : 'team-request-running',
    }));
