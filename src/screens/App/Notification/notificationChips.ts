import type { InboxNotification } from '@/data/notifications/InboxNotification';
import {
  getNotificationItemType,
  type NotificationItemType,
} from '@/data/notifications/notificationCategories';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { type Translate, t as translate } from '@/i18n/i18n';

/** The message is HTML. */
export const getNotificationPrimaryText = ({ title, message }: InboxNotification): string =>
  title || message || '';

/** Says of what kind a notification is; empty when the service has no word for it. */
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
