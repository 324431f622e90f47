/*
 * Checks that `getValueAt` rounds to the nearest step and returns the exact limits at both ends.
 */
import { expect, it } from 'vitest';
import { getValueAt } from './sliderValue';

it.each([
  [-0.2, 0],
  [0.14, 0],
  [0.16, 3],
  [0.92, 9],
  [0.999, 9],
  [1, 10],
])('at the share %d of a slider from 0 to 10 in steps of 3, the value is %i', (share, value) => {
  expect(getValueAt(share, { min: 0, max: 10, step: 3 })).toBe(value);
});
