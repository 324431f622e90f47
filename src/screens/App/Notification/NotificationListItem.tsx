/*
 * Turns a notification into an inbox row. It derives the text, chip and timestamp for
 * `InboxListRow`, and on a press reports the item to the parent and then opens it. Unlike an
 * announcement row, it doesn't work out by itself whether it is unread.
 */
import type { Dayjs } from 'dayjs';
import { AttachmentBadge } from '@/components/fields/Attachments/AttachmentBadge';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { InboxNotification } from '@/data/notifications/InboxNotification';
import {
  getNotificationChipAppearance,
  getNotificationItemType,
} from '@/data/notifications/notificationCategories';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { isUnsupportedSpendRequestType } from '@/data/spend/spendRequests';
import { useTranslation } from '@/i18n/useTranslation';
import { notBefore } from '@/utils/getAge';
import { stripHtml } from '@/utils/stripHtml';
import { formatInboxTimestamp } from './formatInboxTimestamp';
import { InboxListRow } from './InboxListRow';
import {
  getNotificationChipIconLeading,
  getNotificationChipText,
  getNotificationPrimaryText,
} from './notificationChips';
import { openNotification } from './openNotification';

type Props = {
  item: InboxNotification;
  isFirst: boolean;
  /**
   * Decided by the parent, so this row changes only when the parent passes a new value.
   */
  isUnread: boolean;
  onOpened: (id: number) => void;
  now: Dayjs;
};

export function NotificationListItem({ item, isFirst, isUnread, onOpened, now }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // Needed only by `openNotification`; it is undefined while there is no current employee.
  const currentUserId = useCurrentUser((employee) => employee?.id);
  const type = getNotificationItemType(item.category);
  // Shown unchanged when the item has a title. Without one the text goes through `stripHtml`
  // first, because the row can't render markup.
  const text = getNotificationPrimaryText(item);
  return (
    <InboxListRow
      isFirst={isFirst}
      isUnread={isUnread}
      title={item.title ? text : stripHtml(text)}
      timestamp={formatInboxTimestamp(item.created_at, notBefore(item.created_at, now))}
      chipText={getNotificationChipText(item, t)}
      chipAppearance={getNotificationChipAppearance(type)}
      chipIconLeading={getNotificationChipIconLeading(type, item.category)}
      trailing={item.attachment ? <AttachmentBadge /> : null}
      leadsOn={!isUnsupportedSpendRequestType(item.data?.sub_type)}
      onPress={() => {
        // The parent hears of the press before the navigation starts. Both calls run for every
        // row, including those drawn without an arrow for an unsupported spend request.
        onOpened(item.id);
        openNotification(item, navigation, currentUserId);
      }}
    />
  );
}
