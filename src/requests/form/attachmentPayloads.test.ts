/*
 * Checks how stored attachments are taken into a form and how they are turned, together with new
 * files, into the list that is sent.
 */
import { expect, test } from 'vitest';
import {
  getAttachmentPayloads,
  type KeptAttachment,
  toKeptAttachments,
} from './attachmentPayloads';

const picked = { uri: 'blob:1', fileName: 'new.pdf', type: 'application/pdf', base64: 'data:,x' };
/**
 * Empty strings are falsy, so both values are sent as the word "null".
 */
const nameless = { ...picked, fileName: '', base64: '' };
/**
 * Neither entry has a name and the second has no `url`, so '' is expected for these in the
 * payloads, unlike the "null" of new files.
 */
const kept = toKeptAttachments({ attachments: [{ id: 1, url: 'https://a' }, { id: 2 }] });
const [first, second] = kept as [KeptAttachment, KeptAttachment];

test('a missing list of attachments stays missing only if the list is optional', () => {
  expect([toKeptAttachments({}), toKeptAttachments({}, true)]).toEqual([[], null]);
});

test.each([
  ['a new request without files has no list', null, [], undefined],
  ['an edited request without files has an empty list', [], [], []],
  [
    'new files come first, removed ones are marked',
    [first, { ...second, delete: true as const }],
    [picked, nameless],
    [
      { data: 'data:,x', filename: 'new.pdf' },
      { data: 'null', filename: 'null' },
      { id: 1, data: 'https://a', filename: '' },
      { id: 2, delete: true, data: '', filename: '' },
    ],
  ],
])('%s', (_, before, added, payloads) => {
  expect(getAttachmentPayloads(before, added)).toEqual(payloads);
});
