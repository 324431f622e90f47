import type { QueryClient } from '@tanstack/react-query';
import { emptyLists } from '@/core/query/pages';
import { QueryKeys } from '@/core/query/QueryKeys';

const { announcementList, announcementWidgetList, hasUnreadAnnouncements } =
  QueryKeys.announcements;

/**
 * Something is new that no list holds yet. Whoever opens one next reads it again; what is on screen
 * doesn't move.
 */
export function outdateAnnouncements(queryClient: QueryClient): void {
  for (const queryKey of [announcementList(), announcementWidgetList()]) {
    void queryClient.invalidateQueries({ queryKey, refetchType: 'none' });
  }
}

/** A message tells of a new announcement. */
export function expectNewAnnouncement(queryClient: QueryClient): void {
  outdateAnnouncements(queryClient);
  void queryClient.invalidateQueries({ queryKey: hasUnreadAnnouncements() });
}

/** Somebody follows such a message to the list. */
export function loadNewAnnouncement(queryClient: QueryClient): void {
  void emptyLists(queryClient, announcementList());
  for (const queryKey of [announcementWidgetList(), hasUnreadAnnouncements()]) {
    void queryClient.invalidateQueries({ queryKey });
  }
}
