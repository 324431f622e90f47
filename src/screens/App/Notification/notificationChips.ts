import type { InboxNotification } from '@/data/notifications/InboxNotification';
import {
  getNotificationItemType,
  type NotificationItemType,
} from '@/data/notifications/notificationCategories';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { type Translate, t as translate } from '@/i18n/i18n';

/** A title is plain text, a message is HTML. */
export const getNotificationPrimaryText = ({ title, message }: InboxNotification): string =>
  title || message || '';

/** The kind of a notification in words; empty when the service sends none. */
export const getNotificationChipText = (
  { category, category_text }: InboxNotification,
  t: Translate = translate,
): string =>
  getNotificationItemType(category) === 'request' ? t('request') : (category_text ?? '');

export function getNotificationChipIconLeading(
  type: NotificationItemType,
  category: string | null | undefined,
): string | undefined {
  if (category === 'birthday') return IconEnum.CakeCandles;
  return type === 'celebration' ? IconEnum.PartyHorn : undefined;
}
