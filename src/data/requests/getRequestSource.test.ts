/*
 * Checks that facts and id are those of the request to be cancelled, so 4 and not 5, whether the
 * facts are nested in `request` or stand beside it.
 */
import { expect, test } from 'vitest';
import { getRequestSource } from './getRequestSource';

const FACTS = { return_date: '2026-03-12', loan_type: { name: 'Car' } };

test.each([
  ['of the request itself', { id: 4, ...FACTS }, 4],
  [
    'of what it would cancel',
    { id: 5, is_cancellation_request: true, request: { id: 4, ...FACTS } },
    4,
  ],
  [
    'that a cancellation repeats',
    { id: 5, is_cancellation_request: true, request: { id: 4 }, ...FACTS },
    4,
  ],
])('the source contains the facts %s', (_, details, id) => {
  expect(getRequestSource(details)).toMatchObject({ ...FACTS, id });
});
