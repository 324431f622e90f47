/*
 * Lists the announcements page by page, with placeholders while loading and a message when there
 * are none. The infinite query supplies the rows, `PagedList` handles the list, and each row is
 * drawn by `AnnouncementListItem`.
 */
import { useIsFocused } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import { useMinuteTick } from '@/core/clock/clockTicks';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useAnnouncementInfiniteQuery } from '@/data/announcements/announcementQueries';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { AnnouncementListItem } from './AnnouncementListItem';
import { InboxListRowSkeleton } from './InboxListRowSkeleton';

export function AnnouncementsTab() {
  const { t } = useTranslation();
  const { paddingBottomGrow } = useSafeAreaStyles();
  // Read once here and handed to every row, so all timestamps are worked out against the same
  // moment. The clock hook is told whether the tab has focus.
  const now = useMinuteTick(useIsFocused());
  // Needed for the refresh: the unread flag is cached under a key of its own, so it is invalidated
  // separately to keep it in step with the list.
  const queryClient = useQueryClient();
  const query = useAnnouncementInfiniteQuery();
  return (
    <PagedList
      query={query}
      rows={query.data}
      getKey={({ id }) => String(id)}
      renderRow={(item, index) => (
        <AnnouncementListItem item={item} isFirst={index === 0} now={now} />
      )}
      placeholder={<InboxListRowSkeleton />}
      empty={{
        icon: IconEnum.Bullhorn,
        title: t('no_announcements_yet'),
        description: t('empty_announcements_message'),
      }}
      gap={0}
      onRefresh={() =>
        queryClient.invalidateQueries({
          queryKey: QueryKeys.announcements.hasUnreadAnnouncements(),
        })
      }
      contentContainerStyle={paddingBottomGrow}
    />
  );
}
