import type { InboxNotification } from '@/data/notifications/InboxNotification';
import { stripHtml } from '@/utils/stripHtml';

/**
 * Categories of the service: notifications about a colleague show that colleague's picture, others
 * a bell.
 */
const WITH_FACE = 8;
export const WITH_SIGN = 13;

/** Only these two categories have a title besides the message. */
export const hasTitle = ({ category_value }: InboxNotification): boolean =>
  category_value === WITH_FACE || category_value === WITH_SIGN;

export const getNotificationText = (notification: InboxNotification): string =>
  (hasTitle(notification) && notification.title) || stripHtml(notification.message ?? '');
