import { expect, test } from 'vitest';
import { cardinalCategory, ordinalCategory } from './plurals';

test.each([
  [0, 'zero'],
  [1, 'one'],
  [2, 'two'],
  [3, 'few'],
  [10, 'few'],
  [11, 'many'],
  [99, 'many'],
  [100, 'other'],
  [102, 'other'],
  [103, 'few'],
  [111, 'many'],
  [1.5, 'other'],
])('Arabic counts %d as %s', (count, category) => {
  expect(cardinalCategory('ar', count)).toBe(category);
});

test('English ordinals follow the last digits', () => {
  const categories = [1, 2, 3, 4, 11, 12, 13, 21, 101, 111].map((n) => ordinalCategory('en', n));
  expect(categories.join(' ')).toBe('one two few other other other other one one other');
});
