import { getDeviceId } from '@/core/device/deviceIdentity';
import { queryClient } from '@/core/query/queryClient';
import { announcementListQuery } from '@/data/announcements/announcementQueries';
import { unreadNotificationsQuery } from '@/data/notifications/useUnreadNotificationsQuery';
import { getPunchRestrictionQueryOptions } from '@/data/punch/punchRestrictionApi';
import { getApplicableRequestTypesQueryOptions } from '@/data/requests/requestQueries';
import type { AuthUserState } from '@/data/session/AuthUserState';

/**
 * Asks for what home shows first while the session is still loading, so that a start waits for the
 * service once and not twice. Takes the session that the device kept.
 */
export function prefetchHome({ employee, hide_announcement }: AuthUserState): void {
  if (!employee || employee.is_onboarding_employee) return;
  void queryClient.prefetchQuery(getPunchRestrictionQueryOptions());
  // After the punching rules, for which home waits: their call names the device, and a browser sends
  // six at once.
  void getDeviceId().then(() => {
    void queryClient.prefetchQuery(getApplicableRequestTypesQueryOptions(employee.id));
    void queryClient.prefetchQuery(unreadNotificationsQuery);
    if (!hide_announcement) void queryClient.prefetchInfiniteQuery(announcementListQuery);
  });
}
