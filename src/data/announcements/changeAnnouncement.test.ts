/*
 * Checks how the cache helpers change lists and threads that a bare `QueryClient` already holds,
 * without requests or components. The first test seeds both lists and two copies of a thread, adds
 * a reaction and collects the ids that carry it; the second marks one announcement as read and
 * compares the two lists.
 */
import { QueryClient } from '@tanstack/react-query';
import { expect, test } from 'vitest';
import { QueryKeys } from '@/core/query/QueryKeys';
import type { AnnouncementRecipient } from './AnnouncementRecipient';
import { changeAnnouncement, markListedAnnouncementRead } from './changeAnnouncement';

const { announcementDetails, announcementList, announcementWidgetList } = QueryKeys.announcements;

test.each([
  ['the announcement itself', 1, [1]],
  ['a follow-up, also where a list shows it by itself', 2, [2]],
  ['one that is held nowhere', 9, []],
])('a reaction to %s is shown everywhere in the cache', (_, announcementId, expected) => {
  const queryClient = new QueryClient();
  // Rows 10 and 20 hold announcements 1 and 2. The ids differ on purpose: a helper that compared
  // the row's id would find nothing.
  const list = [1, 2].map((id) => ({ id: id * 10, announcement: { id } }));
  const thread: AnnouncementRecipient = {
    id: 10,
    announcement: { id: 1, follow_ups: [{ id: 2 }, { id: 3 }] },
  };
  queryClient.setQueryData(announcementList(), {
    pages: [{ announcement_recipients: list, pagination: {} }],
    pageParams: [1],
  });
  queryClient.setQueryData(announcementWidgetList(), list);
  // The same thread is stored under both row ids, as when it was opened from either row, and both
  // copies must change.
  const openedFrom = [10, 20];
  for (const id of openedFrom) queryClient.setQueryData(announcementDetails(id), thread);

  const reaction = { id: 5, reaction_type: 'love' };
  changeAnnouncement(queryClient, announcementId, { reaction });

  const findReacted = (value: unknown): number[] => {
    const found: number[] = [];
    // The replacer is called for nested values at any depth, so follow-ups are found as well.
    // Returning `part` unchanged lets the walk continue.
    JSON.stringify(value, (_key, part) => {
      if (part?.reaction) found.push(part.id);
      return part;
    });
    return found;
  };
  expect(findReacted(queryClient.getQueryData(announcementList()))).toEqual(expected);
  expect(findReacted(queryClient.getQueryData(announcementWidgetList()))).toEqual(expected);
  for (const id of openedFrom) {
    expect(findReacted(queryClient.getQueryData(announcementDetails(id)))).toEqual(expected);
  }
});

test('an announcement that was read disappears from the home screen and stays in the list', () => {
  const queryClient = new QueryClient();
  const list = [1, 2].map((id) => ({ id: id * 10, announcement: { id } }));
  const pages = [{ announcement_recipients: list, pagination: {} }];
  queryClient.setQueryData(announcementList(), { pages, pageParams: [1] });
  queryClient.setQueryData(announcementWidgetList(), list);

  markListedAnnouncementRead(queryClient, 1);
  expect(queryClient.getQueryData(announcementWidgetList())).toEqual([list[1]]);
  expect(queryClient.getQueryData(announcementList())).toMatchObject({
    pages: [{ announcement_recipients: [{ ...list[0], is_read: true }, list[1]] }],
  });
});
