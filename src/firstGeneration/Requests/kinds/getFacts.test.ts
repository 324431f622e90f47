/*
 * Checks how a cancellation's facts are merged with those of the request it would cancel.
 */
import { expect, test } from 'vitest';
import { getFacts } from './getFacts';

test('a cancellation knows what it says itself, and for the rest what it would cancel', () => {
  const request = { id: 1, reason: 'Fair', total: 900, attachments: [{ id: 7 }] };
  const cancellation = { id: 2, reason: 'Postponed', total: null, attachments: [], request };
  expect(getFacts({ ...cancellation, is_cancellation_request: true })).toMatchObject({
    id: 2,
    reason: 'Postponed',
    total: 900,
    attachments: [{ id: 7 }],
  });
  // Without the flag, the nested request is ignored, and the empty values stay as they are.
  expect(getFacts(cancellation)).toMatchObject({ total: null, attachments: [] });
});
