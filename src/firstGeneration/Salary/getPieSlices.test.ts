/*
 * Checks the exact SVG paths of `getPieSlices`, including a string amount and a zero.
 */
import { expect, test } from 'vitest';
import { getPieSlices } from './getPieSlices';

const entry = (name: string, population: number | string) => ({
  name,
  // The service sends some amounts as strings.
  population: population as number,
  color: '#000000',
});

test('slices are as large as their share, and one of more than half takes the long arc', () => {
  const slices = getPieSlices([entry('basic', '300.0'), entry('none', 0), entry('food', 100)]);
  // The total is 400, so "basic" runs from 0 to 0.75 and sets the long-arc flag, and "food" closes
  // the circle.
  expect(slices.map(({ name, path }) => [name, path])).toEqual([
    ['basic', 'M100 100L100.00 0.00A100 100 0 1 1 0.00 100.00Z'],
    ['food', 'M100 100L0.00 100.00A100 100 0 0 1 100.00 0.00Z'],
  ]);
});
