/*
 * Shows the notifications part of the inbox: a row of segment tabs above a paged list of the
 * chosen segment. The segment and the opened ids belong to the inbox object that is passed in, so
 * nothing about them is stored here. Picking a tab calls setSegment, which selects another query
 * and thereby other rows. Each row receives markAsOpened, and an id added that way makes the row
 * count as read at the next render.
 */
import { useIsFocused } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import { useMinuteTick } from '@/core/clock/clockTicks';
import { QueryKeys } from '@/core/query/QueryKeys';
import { getNotificationSegments } from '@/data/notifications/notificationCategories';
import { useNotificationsInfiniteQuery } from '@/data/notifications/notificationQueries';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { SegmentedTabs } from '@/design-system/SegmentedTabs/SegmentedTabs';
import { useTranslation } from '@/i18n/useTranslation';
import { InboxListRowSkeleton } from './InboxListRowSkeleton';
import { isUnreadNotification } from './inboxCounts';
import { NotificationListItem } from './NotificationListItem';
import type { Inbox } from './useInbox';

export function NotificationsTab({ inbox }: { inbox: Inbox }) {
  const { t } = useTranslation();
  const { paddingBottomGrow } = useSafeAreaStyles();
  const { segment, openedIds, setSegment, markAsOpened } = inbox;
  // One value is handed to every row, so all of them work from the same moment. The hook is told
  // whether the screen has the focus.
  const now = useMinuteTick(useIsFocused());
  // Needed for onRefresh below, which invalidates the unread query: its cached data becomes stale,
  // and it is fetched again where it is in use.
  const queryClient = useQueryClient();
  const query = useNotificationsInfiniteQuery(segment);
  return (
    <View style={styles.tab}>
      <SegmentedTabs
        tabs={getNotificationSegments().map((tab) => ({ ...tab, label: t(tab.label) }))}
        activeTabId={segment}
        onChange={setSegment}
        style={styles.segments}
      />
      <PagedList
        // The key makes the list start at its top when the segment changes.
        key={segment}
        query={query}
        rows={query.data}
        getKey={({ id }) => String(id)}
        renderRow={(item, index) => (
          <NotificationListItem
            item={item}
            isFirst={index === 0}
            isUnread={isUnreadNotification(item, openedIds)}
            onOpened={markAsOpened}
            now={now}
          />
        )}
        placeholder={<InboxListRowSkeleton />}
        empty={{
          icon: IconEnum.Bell,
          title: t('empty_state.no_notifications_yet'),
          description: t('description.no_notifications_yet'),
        }}
        gap={0}
        onRefresh={() =>
          queryClient.invalidateQueries({ queryKey: QueryKeys.notifications.unread })
        }
        contentContainerStyle={paddingBottomGrow}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  segments: { paddingHorizontal: layoutPadding, paddingVertical: 12 },
});
