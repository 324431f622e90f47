import { TopBarButton } from '@/components/frames/ScreenLayout/TopBarButton';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { useHasUnreadAnnouncements } from '@/data/announcements/announcementQueries';
import { useUnreadNotificationsQuery } from '@/data/notifications/useUnreadNotificationsQuery';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { useAnnouncementUnreadCount, useNotificationUnreadCount } from './inboxCounts';
import type { Inbox } from './useInbox';

type Props = { inbox: Inbox; onPress: () => void };

/** Only there while the open tab has something unread. */
export function MarkAllButton({ inbox, onPress }: Props) {
  const { t } = useTranslation();
  const { data: hasAnnouncements } = useHasUnreadAnnouncements();
  const { data: unread } = useUnreadNotificationsQuery({ staleTime: ALWAYS_STALE });
  const announcementCount = useAnnouncementUnreadCount();
  const notificationCount = useNotificationUnreadCount(inbox);
  const hasUnread =
    inbox.tab === 'announcements'
      ? hasAnnouncements || announcementCount > 0
      : unread?.data?.unread || notificationCount > 0;
  if (!hasUnread) return null;
  return (
    <TopBarButton
      icon={IconEnum.Checks}
      accessibilityLabel={t('label.mark_all_as_read')}
      onPress={onPress}
    />
  );
}
