import { expect, it } from 'vitest';
import { isSameRecord } from './isSameRecord';

const loan = { id: 1, amount: 12_000, comments: [], approvals: [{ status: 'Pending' }] };

it.each([
  ['a new amount', { ...loan, amount: 50_000 }, false],
  ['another step', { ...loan, approvals: [{ status: 'Approved' }] }, false],
  ['a comment', { ...loan, comments: [{ id: 3, display_time: '10 minutes ago' }] }, true],
  ['a reminder', { ...loan, approvals: [{ status: 'Pending', notifications: [{}] }] }, true],
])('%s is compared', (_, changed, isSame) => {
  expect(isSameRecord(loan, changed)).toBe(isSame);
});
