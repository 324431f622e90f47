import { expect, it } from 'vitest';
import { isSameRecord } from './isSameRecord';

const files = [{ id: 1, url: 'https://a.example/1?signed=1' }, { id: 2 }];
const loan = { id: 1, amount: 12_000, comments: [], approvals: [{ status: 'Pending' }], files };

it.each([
  ['a new amount', { ...loan, amount: 50_000 }, false],
  ['another step', { ...loan, approvals: [{ status: 'Approved' }] }, false],
  ['a comment', { ...loan, comments: [{ id: 3, display_time: '10 minutes ago' }] }, true],
  ['a reminder', { ...loan, approvals: [{ status: 'Pending', notifications: [{}] }] }, true],
  ['another file', { ...loan, files: [...files, { id: 3 }] }, false],
  ['another order of files', { ...loan, files: files.toReversed() }, true],
  ['another order of members', Object.fromEntries(Object.entries(loan).reverse()), true],
  [
    'a newly signed address',
    { ...loan, files: [{ id: 1, url: 'https://a.example/1' }, { id: 2 }] },
    true,
  ],
])('%s is compared', (_, changed, isSame) => {
  expect(isSameRecord(loan, changed)).toBe(isSame);
});
