import type { AppNavigation } from '@/core/navigation/useAppNavigation';
import type { InboxNotification } from '@/data/notifications/InboxNotification';
import {
  navigateToRequestDetailsScreen,
  REQUEST_DETAIL_REQUEST_TYPES,
  REQUEST_DETAILS_REWORKED_TYPES,
} from '@/data/requests/navigateToRequestDetailsScreen';
import {
  getExpenseReportNavigationParams,
  isUnsupportedSpendRequestType,
} from '@/data/spend/spendRequests';

/** Goes to what a notification is about; one about nothing that opens is shown itself. */
export function openNotification(
  notification: InboxNotification,
  navigation: Pick<AppNavigation, 'navigate' | 'push'>,
  currentUserId: number | undefined,
): void {
  const { category, data, employee } = notification;
  const { id, class_name: className = '', sub_type, association_id, employee_id } = data ?? {};
  if (category === 'survey' && id) {
    navigation.navigate('StartSurveyScreen', { id: String(id) });
    return;
  }
  if (isUnsupportedSpendRequestType(sub_type)) return;
  const report = getExpenseReportNavigationParams({
    requestType: sub_type,
    associationId: association_id,
    requesterEmployeeId: employee_id ?? employee?.id,
    currentUserId,
  });
  if (report) {
    navigation.navigate('ReportDetailScreen', report);
  } else if (
    id &&
    className &&
    (REQUEST_DETAILS_REWORKED_TYPES.has(className) ||
      REQUEST_DETAIL_REQUEST_TYPES.includes(className))
  ) {
    const request = {
      request: { id: Number(id) },
      employee: employee ?? { id: employee_id ?? undefined },
      request_type: className === 'CustomRequest' ? 'Request' : className,
    };
    navigateToRequestDetailsScreen(request, navigation);
  } else {
    navigation.navigate('NotificationDetailsScreen', { notification });
  }
}
