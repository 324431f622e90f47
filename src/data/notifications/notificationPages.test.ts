/*
 * Checks which parameters follow a loaded page in each inbox, including the switch to older
 * notifications and the conditions that end paging.
 */
import { expect, test } from 'vitest';
import type { NotificationPage } from './InboxNotification';
import {
  getNextNotificationPage,
  type InboxName,
  type NotificationPageParam,
} from './notificationPages';

const HAS_OLD = { has_old_notification: true };
const IS_OLD = { is_old_notifications: true };

/**
 * One row against 99 counted entries keeps the counted inboxes going. Passing 1 as the total makes
 * them stop, while "first" ignores the count and still requests page 2.
 */
const answer = (next_page: number | null, flags: object = {}, total_entries = 99) => ({
  notifications: [{ id: 1 }],
  pagination: { next_page, total_pages: 3, total_entries },
  ...flags,
});

// With three pages in total, older page 3 is still requested by "first", but 4 is beyond the end.
test.each<[InboxName, NotificationPage, NotificationPageParam | undefined]>([
  ['redesigned', answer(2, HAS_OLD), { page: 2, old_notifications: false }],
  ['redesigned', answer(2, {}, 1), undefined],
  ['first', answer(2, {}, 1), { page: 2 }],
  ['first', answer(null), undefined],
  ['first', answer(null, HAS_OLD), { page: undefined, old_notifications: true }],
  ['first', answer(2, HAS_OLD), { page: 2, old_notifications: true }],
  ['first', answer(3, IS_OLD), { page: 3, old_notifications: true }],
  ['first', answer(4, IS_OLD), undefined],
  ['first', answer(null, IS_OLD), undefined],
  ['tabs', answer(2), { page: 2 }],
  ['tabs', answer(2, HAS_OLD), { page: 2, old_notifications: true }],
  ['tabs', answer(null, HAS_OLD), undefined],
  ['tabs', answer(2, {}, 1), undefined],
])('in the %s inbox, the page after %j is requested with %j', (inbox, page, next) => {
  expect(getNextNotificationPage(inbox, [page], { page: 1 })).toEqual(next);
});

test("a page of older notifications isn't requested again when the service announces it twice", () => {
  // Without a next page, the computed page is undefined, which equals the page already asked for.
  const page = answer(null, HAS_OLD);
  expect(
    getNextNotificationPage('first', [page, page], { old_notifications: true }),
  ).toBeUndefined();
});
