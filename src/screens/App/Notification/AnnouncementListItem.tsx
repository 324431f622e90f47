/*
 * Turns an announcement recipient into an inbox row. It derives the chip, title and timestamp for
 * `InboxListRow`, which does the drawing, and supplies the press action that marks the item as
 * read and opens the details.
 */
import type { Dayjs } from 'dayjs';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { AnnouncementRecipient } from '@/data/announcements/AnnouncementRecipient';
import { useMarkAnnouncementRead } from '@/data/announcements/announcementMutations';
import { useTranslation } from '@/i18n/useTranslation';
import { notBefore } from '@/utils/getAge';
import { AnnouncementAttachmentBadges, getAnnouncementPriorityChip } from './AnnouncementBadges';
import { formatInboxTimestamp } from './formatInboxTimestamp';
import { InboxListRow } from './InboxListRow';

type Props = { item: AnnouncementRecipient; isFirst: boolean; now: Dayjs };

export function AnnouncementListItem({ item, isFirst, now }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { announcement } = item;
  // Both ids are bound here, so the press can call the mutation without arguments.
  const { mutate: markAsRead } = useMarkAnnouncementRead({
    announcementId: announcement.id,
    announcementRecipientId: item.id,
  });
  const { hasFileAttachment, hasImageAttachment, previewTitle, title } = announcement;
  const chip = getAnnouncementPriorityChip(announcement, t);
  const isUnread = !item.is_read;
  // `||` also skips an empty string, so the recipient's own date is used whenever the announcement
  // has none.
  const createdAt = announcement.created_at || item.created_at;
  return (
    <InboxListRow
      isFirst={isFirst}
      isUnread={isUnread}
      title={previewTitle || title || ''}
      timestamp={formatInboxTimestamp(createdAt, notBefore(createdAt, now))}
      chipText={chip.text}
      chipAppearance={chip.appearance}
      trailing={
        hasFileAttachment || hasImageAttachment ? (
          <AnnouncementAttachmentBadges hasFile={hasFileAttachment} hasImage={hasImageAttachment} />
        ) : null
      }
      onPress={() => {
        // A row that is already read sends no request. The mutation isn't awaited, so the details
        // open without waiting for it.
        if (isUnread) void markAsRead();
        // The whole item travels along because the details screen shows its title, and often its
        // content, before the thread has loaded.
        navigation.navigate('AnnouncementDetailsScreen', { announcementRecipient: item });
      }}
    />
  );
}
