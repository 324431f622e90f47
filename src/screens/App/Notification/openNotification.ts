import type { AppNavigation } from '@/core/navigation/useAppNavigation';
import type { InboxNotification } from '@/data/notifications/InboxNotification';
import { openNotificationTarget } from '@/data/notifications/openNotificationTarget';
import {
  navigateToRequestDetailsScreen,
  REQUEST_DETAIL_REQUEST_TYPES,
} from '@/data/requests/navigateToRequestDetailsScreen';
import { findRequestKind } from '@/requests/kinds/requestKinds';

export const isRequestDetailClassName = (className: string | null | undefined): boolean =>
  REQUEST_DETAIL_REQUEST_TYPES.includes(className ?? '');

/** All types of request that a company has defined itself share one details screen. */
export const getRequestTypeForDetailScreen = (className: string): string =>
  className === 'CustomRequest' ? 'Request' : className;

/**
 * Opens what a notification is about. That screen comes above the inbox, even when the same screen
 * is already open below. A notification that has nothing to open is shown in full.
 */
export function openNotification(
  notification: InboxNotification,
  navigation: Pick<AppNavigation, 'navigate' | 'push'>,
  currentUserId: number | undefined,
): void {
  if (openNotificationTarget(notification, navigation, currentUserId)) return;
  const { data, employee } = notification;
  const { id, class_name, employee_id, association_id } = data ?? {};
  const className = class_name ?? '';
  const request = {
    request: { id: Number(id), association_id: Number(association_id) || undefined },
    employee: employee ?? { id: employee_id ?? undefined },
    request_type: getRequestTypeForDetailScreen(className),
  };
  if (!id || !findRequestKind(request.request_type)?.details) {
    navigation.navigate('NotificationDetailsScreen', { notification });
  } else if (isRequestDetailClassName(className)) {
    navigation.navigate('RequestDetailScreen', { request_detail: request });
  } else {
    navigateToRequestDetailsScreen(request, navigation);
  }
}
