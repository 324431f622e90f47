/*
 * Checks the two comparisons of request records: one treats both sides alike, the other accepts
 * details that say more than a row does.
 */
import { expect, it } from 'vitest';
import { includesRecord, isSameRecord } from './isSameRecord';

/**
 * The first file has an address and the second has none, so a case can change the address alone.
 */
const files = [{ id: 1, url: 'https://a.example/1?signed=1' }, { id: 2 }];
const loan = { id: 1, amount: 12_000, comments: [], approvals: [{ status: 'Pending' }], files };

// The last value tells whether the records count as the same. Remarks are ignored at any depth, as
// the reminder inside an approval shows.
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

/**
 * `by` is null here, so details may leave it undefined but may not fill it, whereas an extra `id`
 * does no harm.
 */
const row = { amount: 12_000, leave: { name: 'Sick' }, days: [{ date: '2026-03-10' }], by: null };

it.each([
  ['as in the row', row, true],
  ['in more detail', { ...row, id: 1, leave: { id: 7, name: 'Sick' }, by: undefined }, true],
  ['with another amount', { ...row, amount: 50_000 }, false],
  ['with another name', { ...row, leave: { name: 'Annual' } }, false],
  ['with another day', { ...row, days: [...row.days, { date: '2026-03-11' }] }, false],
  ['with a value that the row lacks', { ...row, by: { name: 'Khalid' } }, false],
  ['without a value of the row', { ...row, amount: undefined }, false],
])('details %s are compared with it', (_, details, isIncluded) => {
  expect(includesRecord(details, row)).toBe(isIncluded);
});
