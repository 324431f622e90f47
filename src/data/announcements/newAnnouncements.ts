import type { QueryClient } from '@tanstack/react-query';
import { emptyLists } from '@/core/query/pages';
import { QueryKeys } from '@/core/query/QueryKeys';

const { announcementList, announcementWidgetList, hasUnreadAnnouncements } =
  QueryKeys.announcements;

/**
 * Marks the lists as outdated when there is a new announcement. They are loaded again when a screen
 * that shows them is opened; a list on screen doesn't change.
 */
export function outdateAnnouncements(queryClient: QueryClient): void {
  for (const queryKey of [announcementList(), announcementWidgetList()]) {
    void queryClient.invalidateQueries({ queryKey, refetchType: 'none' });
  }
}

/** Called when a push message reports a new announcement. */
export function expectNewAnnouncement(queryClient: QueryClient): void {
  outdateAnnouncements(queryClient);
  void queryClient.invalidateQueries({ queryKey: hasUnreadAnnouncements() });
}

/** Called when the person presses such a message and so opens the list. */
export function loadNewAnnouncement(queryClient: QueryClient): void {
  void emptyLists(queryClient, announcementList());
  for (const queryKey of [announcementWidgetList(), hasUnreadAnnouncements()]) {
    void queryClient.invalidateQueries({ queryKey });
  }
}
