import { expect, test } from 'vitest';
import {
  getAttachmentPayloads,
  type KeptAttachment,
  toKeptAttachments,
} from './attachmentPayloads';

const picked = { uri: 'blob:1', fileName: 'new.pdf', type: 'application/pdf', base64: 'data:,x' };
const nameless = { ...picked, fileName: '', base64: '' };
const kept = toKeptAttachments({ attachments: [{ id: 1, url: 'https://a' }, { id: 2 }] });
const [first, second] = kept as [KeptAttachment, KeptAttachment];

test('only some kinds leave out the list of a request that has none', () => {
  expect([toKeptAttachments({}), toKeptAttachments({}, true)]).toEqual([[], null]);
});

test.each([
  ['a new request without files says nothing', null, [], undefined],
  ['a changed one says that it has none', [], [], []],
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
