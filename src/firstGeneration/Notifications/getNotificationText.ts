import type { InboxNotification } from '@/data/notifications/InboxNotification';
import { stripHtml } from '@/utils/stripHtml';

/**
 * Categories of the service. The first is about a colleague, the second has a bell instead of a
 * picture.
 */
const WITH_FACE = 8;
export const WITH_SIGN = 13;

/** Only these two categories have a title besides the message. */
export const hasTitle = ({ category_value }: InboxNotification): boolean =>
  category_value === WITH_FACE || category_value === WITH_SIGN;

export const getNotificationText = (notification: InboxNotification): string =>
  (hasTitle(notification) && notification.title) || stripHtml(notification.message ?? '');
