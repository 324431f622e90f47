import { expect, test } from 'vitest';
import { getNotificationChannels, type PushPerson } from './getNotificationChannels';

const PERSON: PushPerson = { id: 42, code: 'E7', job_title: { id: 9 } };

test.each<[string, PushPerson | undefined, string[]]>([
  [
    'an employee',
    PERSON,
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
    'nobody known',
    undefined,
    [
      'zqt_kelvo_null_employee',
      'zqt_kelvo_null_role',
      'zqt_kelvo_announcements_acme',
      'zqt_kelvo_acme_code_null',
      'zqt_kelvo_announcements_null',
      'zqt_kelvo_global_announcements',
    ],
  ],
])('topics of %s', (_, person, expected) => {
  expect(getNotificationChannels(person, { prefix: 'zqt_', slug: 'acme' })).toEqual(expected);
});

test.each<[string, PushPerson, string, boolean]>([
  [
    'entity 0',
    { organization: { multi_entity_enabled: true }, organization_entity_id: 0 },
    'kelvo_announcements_acme_entity_0',
    true,
  ],
  [
    'no entity',
    { organization: { multi_entity_enabled: true }, organization_entity_id: null },
    'kelvo_announcements_acme',
    true,
  ],
  ['an administrator', { roles_list: ['Admin'] }, 'kelvo_admins', true],
  ['a role that only sounds like it', { roles_list: ['sub-admin'] }, 'kelvo_admins', false],
  ['roles given as a text', { roles_list: 'admin' }, 'kelvo_admins', false],
])('%s', (_, person, topic, isIncluded) => {
  const topics = getNotificationChannels({ ...PERSON, ...person }, { slug: 'acme' });
  expect(topics.includes(topic)).toBe(isIncluded);
});
