/*
 * Supplies home's refresh with the query keys of the data to reload. The leave summary and the
 * applicable request types are keyed by employee, so they are left out while no employee's id is
 * known.
 */
import { useHomeReload } from '@/components/lists/RefreshControl/useHomeReload';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useCurrentUser } from '@/data/session/useCurrentUser';

export function useHomeRefreshHandler(): () => Promise<void> {
  const employeeId = useCurrentUser((employee) => employee?.id);
  const { announcements, leaves, location, notifications, requests } = QueryKeys;
  return useHomeReload([
    requests.allTeamRequests(),
    requests.allMyRequests(),
    announcements.hasUnreadAnnouncements(),
    announcements.announcementList(),
    notifications.unread,
    location.punchRestriction(),
    ...(employeeId ? [leaves.summary(employeeId), requests.applicableTypes(employeeId)] : []),
  ]);
}
