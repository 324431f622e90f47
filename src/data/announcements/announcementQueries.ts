import {
  type InfiniteData,
  infiniteQueryOptions,
  useInfiniteQuery,
  useQuery,
} from '@tanstack/react-query';
import { apiGet } from '@/core/http/handleApi';
import { QueryKeys } from '@/core/query/QueryKeys';
import type { AnnouncementRecipient, AnnouncementRecipientPage } from './AnnouncementRecipient';
import { produceAnnouncementRecipientWithPreview } from './produceAnnouncementRecipientWithPreview';

const ROWS_PER_PAGE = 15;

async function fetchAnnouncementPage(page: number): Promise<AnnouncementRecipientPage> {
  const { data } = await apiGet<{ data?: Partial<AnnouncementRecipientPage> }>(
    '/hr/announcement_recipients',
    { page, rpp: ROWS_PER_PAGE },
  );
  if (!data?.pagination) throw new Error('Invalid API response: Missing pagination data');
  const recipients = data.announcement_recipients ?? [];
  return {
    pagination: data.pagination,
    announcement_recipients: recipients.map(produceAnnouncementRecipientWithPreview),
  };
}

export const announcementListQuery = infiniteQueryOptions({
  queryKey: QueryKeys.announcements.announcementList(),
  queryFn: ({ pageParam }) => fetchAnnouncementPage(pageParam),
  initialPageParam: 1,
  getNextPageParam: ({ pagination }) => pagination.next_page || undefined,
  staleTime: 1_800_000,
});

type Pages = InfiniteData<AnnouncementRecipientPage, number>;

const joinPages = ({ pages }: Pages): AnnouncementRecipient[] =>
  pages.flatMap(({ announcement_recipients }) => announcement_recipients);

type Options<Selected> = { enabled?: boolean; select?: (pages: Pages) => Selected };

/** The employee's announcements, newest first; `select` may take something else of the loaded pages. */
export const useAnnouncementInfiniteQuery = <Selected = AnnouncementRecipient[]>({
  enabled = true,
  select = joinPages as (pages: Pages) => Selected,
}: Options<Selected> = {}) => useInfiniteQuery({ ...announcementListQuery, select, enabled });

async function fetchHasUnreadAnnouncements(): Promise<boolean> {
  const { data } = await apiGet<{ data: { unread_exists: boolean } }>(
    '/hr/announcement_recipients/unread_exists',
  );
  return data.unread_exists;
}

export const useHasUnreadAnnouncements = (enabled = true) =>
  useQuery({
    queryKey: QueryKeys.announcements.hasUnreadAnnouncements(),
    queryFn: fetchHasUnreadAnnouncements,
    staleTime: 600_000,
    enabled,
  });
