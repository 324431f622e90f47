import { expect, test } from 'vitest';
import { withoutNulls } from './collections';

test('null is nothing, unless it has a meaning of its own', () => {
  const answer = { places: [{ name: null, timezone: null, radius: 0 }, { timezone: 3600 }] };
  expect(withoutNulls(answer, { timezone: 0 })).toEqual({
    places: [{ timezone: 0, radius: 0 }, { timezone: 3600 }],
  });
  expect(withoutNulls(answer).places[0]).toEqual({ radius: 0 });
});
