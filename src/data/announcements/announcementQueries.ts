/*
 * Loads announcements: the paged list, the home screen's short list, the unread check, a thread's
 * details and the comments. The fetch functions unwrap the `data` envelope and either fill in or
 * reject an incomplete answer; the hooks add the key, the freshness and the condition for a
 * request. List rows pass through `toRows`, so they have the announcement that the cache helpers
 * read without a check. The unread check also acts on the lists: when its answer turns from false
 * to true, both are marked as outdated.
 */
import {
  type InfiniteData,
  infiniteQueryOptions,
  type UseQueryOptions,
} from '@tanstack/react-query';
import type { QueryParams } from '@/core/http/encodeQuery';
import { apiGet } from '@/core/http/handleApi';
import { ALWAYS_STALE, HALF_AN_HOUR, TEN_MINUTES } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { usePagedQuery } from '@/core/query/usePagedQuery';
import { useQuery } from '@/core/query/useQuery';
import { getUniqueRows } from '@/utils/collections';
import type {
  AnnouncementCommentPage,
  AnnouncementRecipient,
  AnnouncementRecipientPage,
} from './AnnouncementRecipient';
import { ReactableTypeEnum } from './announcementEnums';
import { outdateAnnouncements } from './newAnnouncements';
import { produceAnnouncementRecipientWithPreview } from './produceAnnouncementRecipientWithPreview';

const ROWS_PER_PAGE = 15;
const COMMENTS_PER_PAGE = 3;

type Paged = { pagination: { next_page?: number | null } };

async function fetchPage<Page extends Paged>(address: string, params: QueryParams): Promise<Page> {
  const { data } = await apiGet<{ data?: Page }>(address, params);
  // Without pagination nobody can tell whether more pages follow. Failing here keeps a broken
  // answer from passing for the last page.
  if (!data?.pagination) throw new Error('Invalid API response: Missing pagination data');
  return data;
}

/** Drops entries that came without their announcement. */
const toRows = (recipients?: readonly AnnouncementRecipient[] | null): AnnouncementRecipient[] =>
  (recipients ?? [])
    .filter(({ announcement }) => Boolean(announcement))
    .map(produceAnnouncementRecipientWithPreview);

/**
 * React Query takes undefined as the end of the list, so null, 0 and a missing number all stop the
 * paging.
 */
const getNextPageParam = ({ pagination }: Paged) => pagination.next_page || undefined;

async function fetchAnnouncementPage(page: number): Promise<AnnouncementRecipientPage> {
  const { pagination, announcement_recipients } = await fetchPage<AnnouncementRecipientPage>(
    '/hr/announcement_recipients',
    { page, rpp: ROWS_PER_PAGE },
  );
  // After `toRows` a page can hold fewer than 15 rows, so the end of the list is told by
  // `pagination` and not by the number of rows.
  return { pagination, announcement_recipients: toRows(announcement_recipients) };
}

export const announcementListQuery = infiniteQueryOptions({
  queryKey: QueryKeys.announcements.announcementList(),
  queryFn: ({ pageParam }) => fetchAnnouncementPage(pageParam),
  initialPageParam: 1,
  getNextPageParam,
  staleTime: HALF_AN_HOUR,
});

type Pages = InfiniteData<AnnouncementRecipientPage, number>;

/** Rows that moved to the next page between two requests arrive twice. */
const joinPages = ({ pages }: Pages): AnnouncementRecipient[] =>
  getUniqueRows(
    pages.flatMap(({ announcement_recipients }) => announcement_recipients),
    ({ id }) => String(id),
  );

/**
 * The options are spread after `joinPages`, so a `select` key replaces it even when its value is
 * undefined. Leave the key out to get the joined rows.
 */
type Options<Selected> = {
  enabled?: boolean;
  /** Picks data from the loaded pages; `undefined` returns the pages themselves. */
  select?: ((pages: Pages) => Selected) | undefined;
};

/** The employee's announcements, newest first. */
export const useAnnouncementInfiniteQuery = <Selected = AnnouncementRecipient[]>(
  options: Options<Selected> = {},
) =>
  usePagedQuery({
    ...announcementListQuery,
    select: joinPages as (pages: Pages) => Selected,
    ...options,
  });

/**
 * Loads a single page. Unlike the paged list, an answer without data counts as an empty list and
 * not as an error.
 */
export async function fetchAnnouncementWidgetList(): Promise<AnnouncementRecipient[]> {
  const { data } = await apiGet<{ data?: Partial<AnnouncementRecipientPage> }>(
    '/hr/announcement_recipients',
    { type: 'widget', page: 1, rpp: ROWS_PER_PAGE },
  );
  return toRows(data?.announcement_recipients);
}

/** The unread announcements on the home screen. Not requested while everything is read. */
export const useAnnouncementWidgetList = (
  hasUnread: boolean | undefined,
  options: Partial<UseQueryOptions<AnnouncementRecipient[]>> = {},
) =>
  useQuery({
    queryKey: QueryKeys.announcements.announcementWidgetList(),
    queryFn: fetchAnnouncementWidgetList,
    staleTime: HALF_AN_HOUR,
    ...options,
    enabled: (options.enabled ?? true) && hasUnread === true,
  });

export async function fetchHasUnreadAnnouncements(): Promise<boolean> {
  const { data } = await apiGet<{ data?: { unread_exists?: boolean } }>(
    '/hr/announcement_recipients/unread_exists',
    undefined,
    undefined,
    { isUnasked: true },
  );
  // Throws for null as well as undefined. Returning false instead would claim that everything is
  // read, and the home screen's list would not be requested.
  if (data?.unread_exists == null) throw new Error();
  return data.unread_exists;
}

export const useHasUnreadAnnouncements = (enabled = true) =>
  useQuery({
    queryKey: QueryKeys.announcements.hasUnreadAnnouncements(),
    queryFn: async ({ client, queryKey }) => {
      // Read before the request, while the cache still holds the previous answer; it is undefined
      // on the first load.
      const hadUnread = client.getQueryData(queryKey);
      const hasUnread = await fetchHasUnreadAnnouncements();
      // Acts on the step from false to true. On a first load there is no earlier answer to compare
      // with, and from true to true nothing is known to have changed.
      if (hasUnread && hadUnread === false) outdateAnnouncements(client);
      return hasUnread;
    },
    staleTime: TEN_MINUTES,
    enabled,
  });

async function fetchAnnouncementDetails(recipientId: number): Promise<AnnouncementRecipient> {
  const { data } = await apiGet<{ data?: { announcement_recipient?: AnnouncementRecipient } }>(
    `/hr/announcement_recipients/${recipientId}`,
  );
  const recipient = data?.announcement_recipient;
  // A thread without its announcement is refused, because `changeAnnouncement` reads the record's
  // id in each cached thread.
  if (!recipient?.announcement) throw new Error();
  return recipient;
}

/** An announcement with its follow-ups. */
export const useAnnouncementDetails = (recipientId: number) =>
  useQuery({
    queryKey: QueryKeys.announcements.announcementDetails(recipientId),
    queryFn: () => fetchAnnouncementDetails(recipientId),
    staleTime: TEN_MINUTES,
    enabled: Boolean(recipientId),
  });

type CommentsOptions = { id: number; enabled?: boolean };

/**
 * Comments are off by default, so the caller has to ask for them with `enabled`. An id of 0 holds
 * the request back even then.
 */
export const useAnnouncementCommentsInfinite = ({ id, enabled = false }: CommentsOptions) =>
  usePagedQuery({
    queryKey: QueryKeys.announcements.announcementComments(id),
    queryFn: ({ pageParam: page }) =>
      fetchPage<AnnouncementCommentPage>('/comments', {
        commentable_type: ReactableTypeEnum.Announcement,
        commentable_id: id,
        page,
        rpp: COMMENTS_PER_PAGE,
      }),
    initialPageParam: 1,
    getNextPageParam,
    staleTime: ALWAYS_STALE,
    enabled: enabled && Boolean(id),
  });
