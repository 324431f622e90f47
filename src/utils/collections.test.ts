/*
 * Checks `withoutNulls` inside a nested list: a null with a meaning is replaced, others disappear,
 * and a real 0 stays.
 */
import { expect, test } from 'vitest';
import { withoutNulls } from './collections';

test('null members are removed, or replaced by the value that null stands for', () => {
  const answer = { places: [{ name: null, timezone: null, radius: 0 }, { timezone: 3600 }] };
  expect(withoutNulls(answer, { timezone: 0 })).toEqual({
    places: [{ timezone: 0, radius: 0 }, { timezone: 3600 }],
  });
  expect(withoutNulls(answer).places[0]).toEqual({ radius: 0 });
});
