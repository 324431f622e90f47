import type { InfiniteData, QueryClient } from '@tanstack/react-query';
import { QueryKeys } from '@/core/query/QueryKeys';
import type {
  AnnouncementRecipient,
  AnnouncementRecipientPage,
  AnnouncementRecord,
} from './AnnouncementRecipient';

type Pages = InfiniteData<AnnouncementRecipientPage, number>;
type Target = { announcementId: number; announcementRecipientId: number };

/** Changes what lists hold of an announcement, without asking for them anew. */
export function changeListedAnnouncement(
  queryClient: QueryClient,
  announcementId: number,
  change: (recipient: AnnouncementRecipient) => AnnouncementRecipient,
): void {
  queryClient.setQueryData<Pages>(
    QueryKeys.announcements.announcementList(),
    (held) =>
      held && {
        ...held,
        pages: held.pages.map((page) => ({
          ...page,
          announcement_recipients: page.announcement_recipients.map((recipient) =>
            recipient.announcement?.id === announcementId ? change(recipient) : recipient,
          ),
        })),
      },
  );
}

/** Changes an announcement wherever it is held: in lists, and as itself or a follow-up in its thread. */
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
  const queryKey = QueryKeys.announcements.announcementDetails(announcementRecipientId);
  queryClient.setQueryData<AnnouncementRecipient>(
    queryKey,
    (held) => held && changeRecipient(held),
  );
  // An answer that is on its way was given before the change.
  if (queryClient.isFetching({ queryKey })) void queryClient.invalidateQueries({ queryKey });
}
