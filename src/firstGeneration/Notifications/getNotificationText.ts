import type { InboxNotification } from '@/data/notifications/InboxNotification';
import { stripHtml } from '@/utils/stripHtml';

/** What concerns a colleague, and what has a sign instead of a face. */
const WITH_FACE = 8;
export const WITH_SIGN = 13;

/** These two have a title of their own; of the others the message says it all. */
export const hasTitle = ({ category_value }: InboxNotification): boolean =>
  category_value === WITH_FACE || category_value === WITH_SIGN;

export const getNotificationText = (notification: InboxNotification): string =>
  (hasTitle(notification) && notification.title) || stripHtml(notification.message ?? '');
