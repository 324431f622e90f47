import type { InfiniteData, QueryClient } from '@tanstack/react-query';
import { QueryKeys } from '@/core/query/QueryKeys';
import type {
  AnnouncementComment,
  AnnouncementCommentPage,
  AnnouncementRecipient,
  AnnouncementRecipientPage,
  AnnouncementRecord,
} from './AnnouncementRecipient';

const {
  allComments,
  allDetails,
  announcementList,
  announcementWidgetList,
  hasUnreadAnnouncements,
} = QueryKeys.announcements;

type Pages = InfiniteData<AnnouncementRecipientPage, number>;

/**
 * Changes announcements in the cached list and in the home screen's short list, without loading
 * them again.
 */
function changeListedAnnouncement(
  queryClient: QueryClient,
  announcementId: number | 'all',
  change: (recipient: AnnouncementRecipient) => AnnouncementRecipient,
): void {
  const changeRows = (rows: AnnouncementRecipient[]) =>
    rows.map((row) =>
      announcementId === 'all' || row.announcement.id === announcementId ? change(row) : row,
    );
  queryClient.setQueryData<Pages>(
    announcementList(),
    (held) =>
      held && {
        ...held,
        pages: held.pages.map((page) => ({
          ...page,
          announcement_recipients: changeRows(page.announcement_recipients),
        })),
      },
  );
  queryClient.setQueryData<AnnouncementRecipient[]>(
    announcementWidgetList(),
    (held) => held && changeRows(held),
  );
}

/**
 * Marks an announcement as read in the list, and removes it from the home screen, which shows only
 * unread ones.
 */
export function markListedAnnouncementRead(queryClient: QueryClient, announcementId: number): void {
  changeListedAnnouncement(queryClient, announcementId, (held) => ({ ...held, is_read: true }));
  queryClient.setQueryData<AnnouncementRecipient[]>(announcementWidgetList(), (held) =>
    held?.filter(({ announcement }) => announcement.id !== announcementId),
  );
}

/** Marks all announcements as read in the cache, and clears the dots that indicate unread ones. */
export function markAllAnnouncementsRead(queryClient: QueryClient): void {
  changeListedAnnouncement(queryClient, 'all', (held) => ({ ...held, is_read: true }));
  queryClient.setQueryData<AnnouncementRecipient[]>(announcementWidgetList(), (held) => held && []);
  queryClient.setQueryData(hasUnreadAnnouncements(), false);
}

/** Changes a comment in the cached pages, which the next visit shows first. */
export function changeComment(
  queryClient: QueryClient,
  commentId: number,
  change: (comment: AnnouncementComment) => AnnouncementComment,
): void {
  queryClient.setQueriesData<InfiniteData<AnnouncementCommentPage, number>>(
    { queryKey: allComments() },
    (held) =>
      held && {
        ...held,
        pages: held.pages.map((page) => ({
          ...page,
          comments: page.comments?.map((row) => (row.id === commentId ? change(row) : row)),
        })),
      },
  );
}

/**
 * Changes an announcement everywhere in the cache: in the lists, and in its thread, as the first
 * announcement or as a follow-up. A thread is cached once for each list row that opens it.
 */
export function changeAnnouncement(
  queryClient: QueryClient,
  announcementId: number,
  change: Partial<AnnouncementRecord>,
): void {
  const changeRecord = (record: AnnouncementRecord): AnnouncementRecord => ({
    ...record,
    ...(record.id === announcementId ? change : {}),
    ...(record.follow_ups && { follow_ups: record.follow_ups.map(changeRecord) }),
  });
  const changeRecipient = (recipient: AnnouncementRecipient) => ({
    ...recipient,
    announcement: changeRecord(recipient.announcement),
  });

  changeListedAnnouncement(queryClient, announcementId, changeRecipient);
  const queryKey = allDetails();
  queryClient.setQueriesData<AnnouncementRecipient>(
    { queryKey },
    (held) => held && changeRecipient(held),
  );
  // A response in flight predates the change and would undo it.
  if (queryClient.isFetching({ queryKey })) void queryClient.invalidateQueries({ queryKey });
}
