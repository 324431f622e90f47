import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { keepFirstPage } from '@/core/query/pages';
import { QueryKeys } from '@/core/query/QueryKeys';
import type {
  AnnouncementComment,
  AnnouncementRecord,
} from '@/data/announcements/AnnouncementRecipient';
import { useAnnouncementCommentsInfinite } from '@/data/announcements/announcementQueries';
import { getUniqueRows } from '@/utils/collections';

/** The comments of an announcement, loaded page by page once they are opened. */
export function useAnnouncementComments({
  id: announcementId,
  comments_count,
}: AnnouncementRecord) {
  const [isOpen, setIsOpen] = useState(false);
  const [written, setWritten] = useState<AnnouncementComment[]>([]);
  const query = useAnnouncementCommentsInfinite({ id: announcementId, enabled: isOpen });
  const { data, error, hasNextPage, isFetchingNextPage, isFetchNextPageError, isLoading } = query;

  const queryClient = useQueryClient();
  useEffect(
    () => () =>
      keepFirstPage(queryClient, QueryKeys.announcements.announcementComments(announcementId)),
    [queryClient, announcementId],
  );

  const loaded = (isOpen && data?.pages.flatMap(({ comments }) => comments ?? [])) || [];
  // An announcement without comments needs no loading indicator.
  const isOpening = isLoading && Number(comments_count) > 0;
  const isBusy = isOpening || isFetchingNextPage;

  return {
    isOpen,
    isBusy,
    /** True while the first comments load, which will push down the content below them. */
    isOpening,
    error: isBusy ? null : error,
    /**
     * Comments written here are at the end until a loaded page contains them. Comments that moved
     * to the next page between two requests arrive twice.
     */
    comments: getUniqueRows([...loaded, ...written], ({ id }) => String(id)),
    hasMore: hasNextPage && !isBusy,
    showMore() {
      // The first press opens the comments, which loads the first page; each further one loads the
      // next page.
      if (!isOpen) setIsOpen(true);
      else if (hasNextPage && !isBusy) void query.fetchNextPage();
    },
    retry: () => void (isFetchNextPageError ? query.fetchNextPage() : query.refetch()),
    add: (comment: AnnouncementComment) => setWritten((held) => [...held, comment]),
  };
}
