import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { keepFirstPage } from '@/core/query/pages';
import { QueryKeys } from '@/core/query/QueryKeys';
import type {
  AnnouncementComment,
  AnnouncementRecord,
} from '@/data/announcements/AnnouncementRecipient';
import { useAnnouncementCommentsInfinite } from '@/data/announcements/announcementQueries';

/** The comments of an announcement, a few at a time. Nobody asks for them before the first look. */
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
  const isLoaded = (comment: AnnouncementComment) => loaded.some(({ id }) => id === comment.id);
  // Where nobody has said anything, nothing is waited for.
  const isOpening = isLoading && Number(comments_count) > 0;
  const isBusy = isOpening || isFetchingNextPage;

  return {
    isOpen,
    isBusy,
    /** The first comments are still to come: they would push away what already stood below them. */
    isOpening,
    error: isBusy ? null : error,
    /** Those that were written here stand last until a page brings them. */
    comments: [...loaded, ...written.filter((comment) => !isLoaded(comment))],
    hasMore: hasNextPage && !isBusy,
    showMore() {
      // Opening loads the first page anew; only then does a press load the next one.
      if (!isOpen) setIsOpen(true);
      else if (hasNextPage && !isBusy) void query.fetchNextPage();
    },
    retry: () => void (isFetchNextPageError ? query.fetchNextPage() : query.refetch()),
    add: (comment: AnnouncementComment) => setWritten((held) => [...held, comment]),
  };
}
