import type { InboxNotification } from '@/data/notifications/InboxNotification';
import { getNotificationItemType } from '@/data/notifications/notificationCategories';
import type { BadgeProps } from '@/design-system/Badge/Badge';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import type { Translate } from '@/i18n/i18n';

/** Says of what kind a notification is; nothing when the service has no word for it. */
export function getNotificationChip(
  { category, category_text }: InboxNotification,
  t: Translate,
): BadgeProps | undefined {
  const type = getNotificationItemType(category);
  if (type === 'request') return { text: t('request'), appearance: 'success' };
  if (!category_text) return undefined;
  if (type !== 'celebration') return { text: category_text };
  const iconLeading = category === 'birthday' ? IconEnum.CakeCandles : IconEnum.PartyHorn;
  return { text: category_text, iconLeading };
}
