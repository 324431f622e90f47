/*
 * Checks the spreading of colours over a scale with three stops, down to counts of one and zero.
 */
import { expect, test } from 'vitest';
import { getColorScale } from './colorScale';

test('colours are spread evenly, both ends included', () => {
  const scale = ['#d1e0ff', '#2970ff', '#84adff'] as const;
  expect(getColorScale(scale, 3)).toEqual(scale);
  expect(getColorScale(scale, 2)).toEqual(['#d1e0ff', '#84adff']);
  // Index 1 of 5 falls at place 0.5, halfway between the first two stops: d1 (209) and 29 (41)
  // give 125, which is 7d.
  expect(getColorScale(scale, 5)[1]).toBe('#7da8ff');
  expect(getColorScale(scale, 1)).toEqual(['#d1e0ff']);
  expect(getColorScale(scale, 0)).toEqual([]);
});
