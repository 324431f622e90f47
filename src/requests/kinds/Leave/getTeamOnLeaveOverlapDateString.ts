import type { TeamOnLeave } from '@/data/requests/leave/LeaveFacts';
import { getHomeLeaveItemFormattedDateString } from '@/utils/dateRanges';

/** The days on which the colleague's leave overlaps with the requested one. */
export const getTeamOnLeaveOverlapDateString = (leave: TeamOnLeave): string =>
  getHomeLeaveItemFormattedDateString(
    leave.overlap_from || leave.from || '',
    leave.overlap_to || leave.to || '',
  );
