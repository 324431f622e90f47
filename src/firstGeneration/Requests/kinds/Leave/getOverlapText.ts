import dayjs from 'dayjs';
import type { TeamOnLeave } from '@/data/requests/leave/LeaveFacts';

/**
 * The days on which a colleague is on leave at the same time. If both days are in the same month,
 * the month is written once.
 */
export function getOverlapText({ overlap_from, overlap_to }: TeamOnLeave): string {
  if (!overlap_from || !overlap_to) return '';
  const [from, to] = [dayjs(overlap_from), dayjs(overlap_to)];
  const end = to.format('DD MMM, YYYY');
  if (from.isSame(to, 'day')) return end;
  return `${from.format(from.isSame(to, 'month') ? 'DD' : 'DD MMM')}-${end}`;
}
