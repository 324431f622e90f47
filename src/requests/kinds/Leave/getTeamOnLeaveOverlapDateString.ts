import type { TeamOnLeave } from '@/data/requests/leave/LeaveFacts';
import { getHomeLeaveItemFormattedDateString } from '@/utils/dateRanges';

/** When a colleague is away together with the one who asks. */
export const getTeamOnLeaveOverlapDateString = (leave: TeamOnLeave): string =>
  getHomeLeaveItemFormattedDateString(
    leave.overlap_from || leave.from || '',
    leave.overlap_to || leave.to || '',
  );
