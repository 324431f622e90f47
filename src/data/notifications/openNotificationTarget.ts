import type { AppNavigation } from '@/core/navigation/useAppNavigation';
import {
  getExpenseReportNavigationParams,
  isUnsupportedSpendRequestType,
} from '../spend/spendRequests';
import { type InboxNotification, isSurveyNotification } from './InboxNotification';

/**
 * Opens the survey or expense report that a notification is about. Returns `true` when the inbox
 * has nothing else to open; any other notification is shown by the inbox itself.
 */
export function openNotificationTarget(
  notification: InboxNotification,
  navigation: Pick<AppNavigation, 'navigate'>,
  currentUserId: number | undefined,
): boolean {
  const { data, employee } = notification;
  const { id, sub_type, association_id, employee_id } = data ?? {};
  if (isSurveyNotification(notification) && id) {
    navigation.navigate('StartSurveyScreen', { id: String(id) });
    return true;
  }
  if (isUnsupportedSpendRequestType(sub_type)) return true;
  const report = getExpenseReportNavigationParams({
    requestType: sub_type,
    associationId: association_id,
    requesterEmployeeId: employee_id ?? employee?.id,
    currentUserId,
  });
  if (report) navigation.navigate('ReportDetailScreen', report);
  return Boolean(report);
}
