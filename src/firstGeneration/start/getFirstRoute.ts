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
 * Ends the start's wait for the day. A session that is slower still must not let chance decide which of
 * the two answers comes first: without the day in time the client opens on home.
 */
export const stopAwaitingDay = () => {
  isDayLate = !getDay();
};

/** In the hours in which most people punch, whoever still has to is led to it at once. */
export const getFirstRoute: Generation['getFirstRoute'] = () => {
  const day = isDayLate ? undefined : getDay();
  const records = day?.shift_records;
  // It counts for the start alone: a later sign-in chooses by what is there by then.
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
