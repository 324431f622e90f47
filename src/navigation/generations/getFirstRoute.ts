import { queryClient } from '@/core/query/queryClient';
import { getPunchRestrictionQueryOptions } from '@/data/punch/punchRestrictionApi';
import { checkAlreadyPunchedInOrOut, checkIsOpenShift } from '@/utils/attendanceDay';
import { isHighTrafficTime } from '@/utils/peakHours';
import type { Generation } from './Generation';

/** In the hours in which most people punch, whoever still has to is led to it at once. */
export const getFirstRoute: Generation['getFirstRoute'] = () => {
  const { queryKey } = getPunchRestrictionQueryOptions();
  const records = queryClient.getQueryData(queryKey)?.shift_records;
  const isPunchDue =
    isHighTrafficTime() && !checkIsOpenShift(records) && !checkAlreadyPunchedInOrOut(records);
  return isPunchDue ? 'PeakHoursAttendanceScreen' : 'BottomTabs';
};
