/*
 * Checks the badge for first pages that are fully, partly or not at all unread.
 */
import { expect, test } from 'vitest';
import { getUnreadBadge } from './getUnreadBadge';

test.each([
  ['a full page', 15, 15, true, { text: '14+' }],
  ['all but one', 14, 15, true, { text: '14' }],
  ['a full page of one', 1, 1, true, { text: '1+' }],
  ['older ones only', 0, 15, true, { dot: true }],
  ['none', 0, 15, false, undefined],
])('%s unread', (_, unread, per_page, hasUnread, badge) => {
  // Ids start at 0, so with 14 unread of 15 only the recipient with id 14 is read.
  const announcement_recipients = Array.from({ length: per_page }, (_item, id) => ({
    id,
    is_read: id >= unread,
    announcement: { id },
  }));
  const page = { announcement_recipients, pagination: { per_page } };
  expect(getUnreadBadge(page, hasUnread)).toEqual(badge);
});
