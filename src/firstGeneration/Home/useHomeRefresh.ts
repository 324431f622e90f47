/*
 * Gives the home one function that reloads the queries listed here and asks for the phone's
 * location anew.
 */
import { useHomeReload } from '@/components/lists/RefreshControl/useHomeReload';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { refreshLocation } from '../data/geolocation/locationServices';

export function useHomeRefresh(): () => Promise<void> {
  const employeeId = useCurrentUser((employee) => employee?.id);
  const { announcements, attendance, leaves, location, notifications, requests } = QueryKeys;
  // The last three keys are built from the employee's id, so they are left out while there is
  // none.
  const reload = useHomeReload([
    notifications.unread,
    location.punchRestriction(),
    announcements.hasUnreadAnnouncements(),
    announcements.announcementWidgetList(),
    requests.allMyRequests(),
    requests.allTeamRequests(),
    ...(employeeId
      ? [
          requests.applicableTypes(employeeId),
          leaves.summary(employeeId),
          attendance.leaveBalanceOverview(employeeId, {}),
        ]
      : []),
  ]);
  return () => {
    // Not awaited: the returned promise follows the reload alone.
    void refreshLocation();
    return reload();
  };
}
