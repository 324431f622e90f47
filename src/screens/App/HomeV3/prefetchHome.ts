import { getDeviceId } from '@/core/device/deviceIdentity';
import { queryClient } from '@/core/query/queryClient';
import { announcementListQuery } from '@/data/announcements/announcementQueries';
import { unreadNotificationsQuery } from '@/data/notifications/useUnreadNotificationsQuery';
import { getPunchRestrictionQueryOptions } from '@/data/punch/punchRestrictionApi';
import { getApplicableRequestTypesQueryOptions } from '@/data/requests/requestQueries';
import type { AuthUserState } from '@/data/session/AuthUserState';

/**
 * Requests home's first data while the stored session is still being checked, so that both requests
 * run at the same time. The session is the one that the device has stored.
 */
export function prefetchHome({ employee, hide_announcement }: AuthUserState): void {
  if (!employee || employee.is_onboarding_employee) return;
  void queryClient.prefetchQuery(getPunchRestrictionQueryOptions());
  // These wait until the request for the punching rules, which also needs the device's id, has been
  // sent: home waits for these rules, and a browser sends only six requests at once.
  void getDeviceId().then(() => {
    void queryClient.prefetchQuery(getApplicableRequestTypesQueryOptions(employee.id));
    void queryClient.prefetchQuery(unreadNotificationsQuery);
    if (!hide_announcement) void queryClient.prefetchInfiniteQuery(announcementListQuery);
  });
}
