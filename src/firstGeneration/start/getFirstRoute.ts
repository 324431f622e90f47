import dayjs from 'dayjs';
import { queryClient } from '@/core/query/queryClient';
import { RestrictionConfigEnum } from '@/data/punch/PunchRestriction';
import { getPunchRestrictionQueryOptions } from '@/data/punch/punchRestrictionApi';
import type { Generation } from '@/navigation/generations/Generation';
import { checkIsOpenShift } from './attendanceDay';
import { getDuePunch } from './getDuePunch';
import { isHighTrafficTime } from './peakHours';

const getDay = () => queryClient.getQueryData(getPunchRestrictionQueryOptions().queryKey);

let isDayLate = false;

/**
 * To be called when the start no longer waits for the day's record. If the record is missing by
 * then, the client opens on home, even if the record still arrives before the session has been
 * checked. Otherwise the first screen would depend on which response comes first.
 */
export const stopAwaitingDay = () => {
  isDayLate = !getDay();
};

/** During peak hours, employees with a punch due start on the screen for punching. */
export const getFirstRoute: Generation['getFirstRoute'] = () => {
  const day = isDayLate ? undefined : getDay();
  const records = day?.shift_records;
  // Only the start is affected: after a later sign-in, the record counts if it has loaded by then.
  isDayLate = false;
  const { isIn, isOut } = getDuePunch(records?.[0], dayjs());
  const isPunchDue =
    isHighTrafficTime() &&
    day?.punch_restriction_config?.key !== RestrictionConfigEnum.NOT_ALLOWED &&
    !checkIsOpenShift(records) &&
    !isIn &&
    !isOut;
  return isPunchDue ? 'PeakHoursAttendanceScreen' : 'BottomTabs';
};
