import { getDeviceId } from '@/core/device/deviceIdentity';
import { queryClient } from '@/core/query/queryClient';
import { unreadNotificationsQuery } from '@/data/notifications/useUnreadNotificationsQuery';
import { getPunchRestrictionQueryOptions } from '@/data/punch/punchRestrictionApi';
import { getApplicableRequestTypesQueryOptions } from '@/data/requests/requestQueries';
import type { Generation } from '@/navigation/generations/Generation';
import { wait } from '@/utils/wait';
import { stopAwaitingDay } from './getFirstRoute';
import { isHighTrafficTime } from './peakHours';

const LONGEST_WAIT = 3000;

/** This is not in home's folder because home's scripts are still loading when it runs. */
export const prefetchHome: Generation['prefetchHome'] = ({ employee }) => {
  if (!employee || employee.is_onboarding_employee) return undefined;
  const today = queryClient.prefetchQuery(getPunchRestrictionQueryOptions());
  // These wait until the request for the day, which also needs the device's id, has been sent: a
  // browser sends only six requests at once.
  void getDeviceId().then(() => {
    void queryClient.prefetchQuery(getApplicableRequestTypesQueryOptions(employee.id));
    void queryClient.prefetchQuery(unreadNotificationsQuery);
  });
  // During peak hours, the day's record decides on the first screen.
  if (!isHighTrafficTime()) return undefined;
  return Promise.race([today, wait(LONGEST_WAIT)]).then(stopAwaitingDay);
};
