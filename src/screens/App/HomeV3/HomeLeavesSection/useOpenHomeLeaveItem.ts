import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAnalytics } from '@/core/telemetry/useAnalytics';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { HomeEvents } from '../HomeEvents';
import { getIsHomeLeaveMyItem, getIsHomeLeaveTeamItem, type HomeLeaveItem } from './HomeLeaveItem';

/** The balance leads to all leaves, a leave to its request. */
export function useOpenHomeLeaveItem(): (item: HomeLeaveItem) => void {
  const navigation = useAppNavigation();
  const { trackEvent } = useAnalytics();
  const user = useCurrentUser();

  return (item) => {
    if (!user) return;
    if (getIsHomeLeaveMyItem(item)) {
      const { leave } = item;
      navigation.navigate('RequestDetailScreen', {
        request_detail: { request: leave, employee: user, request_type: 'LeaveRequest' },
      });
      const { status, leave_type: leaveType } = leave;
      void trackEvent(HomeEvents.LeaveMyCardClicked, { status, leaveType });
    } else if (getIsHomeLeaveTeamItem(item)) {
      const { request, employee } = item.row;
      navigation.navigate('RequestDetailScreen', {
        request_detail: { request, employee, request_type: 'LeaveRequest' },
      });
      const { status, leave_type: leaveType } = request ?? {};
      void trackEvent(HomeEvents.LeaveTeamCardClicked, { status, leaveType });
    } else {
      navigation.navigate('LeavesScreen', { user });
      void trackEvent(HomeEvents.LeaveBalanceClicked);
    }
  };
}
