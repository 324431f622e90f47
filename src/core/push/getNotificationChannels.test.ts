/*
 * Pins the exact topic names, because the service builds the same ones and a differing name would
 * get no messages. The order of the list is checked too.
 */
import { expect, test } from 'vitest';
import { getNotificationChannels, isAdmin } from './getNotificationChannels';

test.each([
  [
    'an employee',
    getNotificationChannels('zqt_', 42, 'acme', 'E7', 9, null),
    [
      'zqt_kelvo_42_employee',
      'zqt_kelvo_9_role',
      'zqt_kelvo_announcements_acme',
      'zqt_kelvo_acme_code_E7',
      'zqt_kelvo_announcements_42',
      'zqt_kelvo_global_announcements',
    ],
  ],
  [
    'an unknown employee',
    getNotificationChannels(undefined, undefined, 'acme', undefined, undefined, undefined),
    [
      'kelvo_null_employee',
      'kelvo_null_role',
      'kelvo_announcements_acme',
      'kelvo_acme_code_null',
      'kelvo_announcements_null',
      'kelvo_global_announcements',
    ],
  ],
])('the push topics of %s', (_, topics, expected) => {
  expect(topics).toEqual(expected);
});

// Entity 0 is a real entity and has to appear in the name, while an id is ignored if the company
// has no entities.
test.each([
  ['entity 0', 0, true, 'kelvo_announcements_acme_entity_0'],
  ['no entity', null, true, 'kelvo_announcements_acme'],
  ['a company without entities', 5, false, 'kelvo_announcements_acme'],
])('the announcements topic for %s', (_, entityId, isMultiEntityEnabled, topic) => {
  // Index 2 is the company's announcements topic.
  const topics = getNotificationChannels('', 42, 'acme', 'E7', 9, entityId, isMultiEntityEnabled);
  expect(topics[2]).toBe(topic);
});

// The role must match as a whole, and a bare string isn't accepted as a list of roles.
test.each([
  [['Admin'], true],
  [['sub-admin'], false],
  ['admin', false],
])('with the roles %o somebody is an administrator: %s', (roles, expected) => {
  expect(isAdmin(roles)).toBe(expected);
});
