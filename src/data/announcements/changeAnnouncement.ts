import type { InfiniteData, QueryClient } from '@tanstack/react-query';
import { QueryKeys } from '@/core/query/QueryKeys';
import type {
  AnnouncementRecipient,
  AnnouncementRecipientPage,
  AnnouncementRecord,
} from './AnnouncementRecipient';

const { announcementDetails, announcementList, announcementWidgetList } = QueryKeys.announcements;

type Pages = InfiniteData<AnnouncementRecipientPage, number>;
type Target = { announcementId: number; announcementRecipientId: number };

/**
 * Changes what the list and home's short one hold of an announcement, without asking for them anew.
 */
export function changeListedAnnouncement(
  queryClient: QueryClient,
  announcementId: number,
  change: (recipient: AnnouncementRecipient) => AnnouncementRecipient,
): void {
  const changeRows = (rows: AnnouncementRecipient[]) =>
    rows.map((row) => (row.announcement.id === announcementId ? change(row) : row));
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
 * Marks an announcement as read in the list, and takes it off home, which shows the unread ones.
 */
export function markListedAnnouncementRead(queryClient: QueryClient, announcementId: number): void {
  changeListedAnnouncement(queryClient, announcementId, (held) => ({ ...held, is_read: true }));
  queryClient.setQueryData<AnnouncementRecipient[]>(announcementWidgetList(), (held) =>
    held?.filter(({ announcement }) => announcement.id !== announcementId),
  );
}

/**
 * Changes an announcement wherever it is held: in lists, and as itself or a follow-up in its
 * thread.
 */
export function changeAnnouncement(
  queryClient: QueryClient,
  { announcementId, announcementRecipientId }: Target,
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
  const queryKey = announcementDetails(announcementRecipientId);
  queryClient.setQueryData<AnnouncementRecipient>(
    queryKey,
    (held) => held && changeRecipient(held),
  );
  // A response in flight predates the change and would undo it.
  if (queryClient.isFetching({ queryKey })) void queryClient.invalidateQueries({ queryKey });
}
