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

/** Stands here, because home's own scripts are still on their way. */
export const prefetchHome: Generation['prefetchHome'] = ({ employee }) => {
  if (!employee || employee.is_onboarding_employee) return undefined;
  const today = queryClient.prefetchQuery(getPunchRestrictionQueryOptions());
  // After the day's own call, which names the device: a browser sends six at once.
  void getDeviceId().then(() => {
    void queryClient.prefetchQuery(getApplicableRequestTypesQueryOptions(employee.id));
    void queryClient.prefetchQuery(unreadNotificationsQuery);
  });
  // In these hours it decides what the client opens with.
  if (!isHighTrafficTime()) return undefined;
  return Promise.race([today, wait(LONGEST_WAIT)]).then(stopAwaitingDay);
};
