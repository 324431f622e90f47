/*
 * Offers "mark all as read" for the open tab and renders nothing when that tab has nothing unread.
 * It combines a fetched unread status with a count from `inboxCounts` for each tab, and
 * `inbox.tab` decides which pair matters. The press itself is left to the parent.
 */
import { StyleSheet } from 'react-native';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { useHasUnreadAnnouncements } from '@/data/announcements/announcementQueries';
import { useUnreadNotificationsQuery } from '@/data/notifications/useUnreadNotificationsQuery';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { useAnnouncementUnreadCount, useNotificationUnreadCount } from './inboxCounts';
import type { Inbox } from './useInbox';

type Props = { inbox: Inbox; onPress: () => void };

/** Shown only while the open tab has something unread. */
export function MarkAllButton({ inbox, onPress }: Props) {
  const { t } = useTranslation();
  // Hooks can't be called conditionally, so the data of both tabs is read on every render and the
  // tab only picks from the results.
  const { data: hasAnnouncements } = useHasUnreadAnnouncements();
  const { data: unread } = useUnreadNotificationsQuery({ staleTime: ALWAYS_STALE });
  const announcementCount = useAnnouncementUnreadCount();
  const notificationCount = useNotificationUnreadCount(inbox);
  // Either source is enough. With the announcement flag false and a count of 2 the button shows;
  // while the flag is still undefined and the count is 0 it stays hidden.
  const hasUnread =
    inbox.tab === 'announcements'
      ? hasAnnouncements || announcementCount > 0
      : unread?.data?.unread || notificationCount > 0;
  if (!hasUnread) return null;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Typography variant="labelSmall" align="center" numberOfLines={2}>
        {t('label.mark_all_as_read')}
      </Typography>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Narrow enough to break the label into two lines, like the title beside it.
  button: { justifyContent: 'center', width: 60, minHeight: 40 },
  pressed: { opacity: 0.5 },
});
