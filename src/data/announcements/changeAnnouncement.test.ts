import { QueryClient } from '@tanstack/react-query';
import { expect, test } from 'vitest';
import { QueryKeys } from '@/core/query/QueryKeys';
import type { AnnouncementRecipient } from './AnnouncementRecipient';
import { changeAnnouncement } from './changeAnnouncement';

const { announcementDetails, announcementList } = QueryKeys.announcements;

test.each([
  ['the announcement itself', 1, [1]],
  ['a follow-up, also where a list shows it by itself', 2, [2]],
  ['one that is held nowhere', 9, []],
])('a reaction to %s', (_, announcementId, expected) => {
  const queryClient = new QueryClient();
  const list = [1, 2].map((id) => ({ id: id * 10, announcement: { id } }));
  const thread: AnnouncementRecipient = {
    id: 10,
    announcement: { id: 1, follow_ups: [{ id: 2 }, { id: 3 }] },
  };
  queryClient.setQueryData(announcementList(), {
    pages: [{ announcement_recipients: list, pagination: {} }],
    pageParams: [1],
  });
  queryClient.setQueryData(announcementDetails(10), thread);

  const reaction = { id: 5, reaction_type: 'love' };
  changeAnnouncement(queryClient, { announcementId, announcementRecipientId: 10 }, { reaction });

  const findReacted = (value: unknown): number[] => {
    const found: number[] = [];
    JSON.stringify(value, (_key, part) => {
      if (part?.reaction) found.push(part.id);
      return part;
    });
    return found;
  };
  expect(findReacted(queryClient.getQueryData(announcementList()))).toEqual(expected);
  expect(findReacted(queryClient.getQueryData(announcementDetails(10)))).toEqual(expected);
});
