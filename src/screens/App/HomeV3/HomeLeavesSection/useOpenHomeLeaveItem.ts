/*
 * Provides the action for a press on a leave card: it opens the matching screen and logs which
 * kind of card was pressed. The event isn't awaited, so it doesn't hold up the navigation.
 */
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAnalytics } from '@/core/telemetry/useAnalytics';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { HomeEvents } from '../HomeEvents';
import { getIsHomeLeaveMyItem, getIsHomeLeaveTeamItem, type HomeLeaveItem } from './HomeLeaveItem';

/** Opens the list of all leaves for the balance, and its request for a leave. */
export function useOpenHomeLeaveItem(): (item: HomeLeaveItem) => void {
  const navigation = useAppNavigation();
  const { trackEvent } = useAnalytics();
  const user = useCurrentUser();

  const openLeave = (leave: Pick<RequestApprovalItem, 'request' | 'employee'>) =>
    navigation.navigate('RequestDetailScreen', {
      request_detail: { ...leave, request_type: 'LeaveRequest' },
    });

  return (item) => {
    // Without a user a press does nothing, since both an own leave and the list of leaves are
    // opened for that user.
    if (!user) return;
    if (getIsHomeLeaveMyItem(item)) {
      const { id, status, leave_type: leaveType } = item;
      // An own leave carries no request or employee, so both are built from ids, with the leave's
      // id as that of the request. A team item already has both.
      openLeave({ request: { id }, employee: { id: user.id } });
      void trackEvent(HomeEvents.LeaveMyCardClicked, { status, leaveType });
    } else if (getIsHomeLeaveTeamItem(item)) {
      const { request, employee } = item;
      openLeave({ request, employee });
      // The request can be missing; the event is then sent with undefined values.
      const { status, leave_type: leaveType } = request ?? {};
      void trackEvent(HomeEvents.LeaveTeamCardClicked, { status, leaveType });
    } else {
      navigation.navigate('LeavesScreen', { user });
      void trackEvent(HomeEvents.LeaveBalanceClicked);
    }
  };
}
