/*
 * Covers a closed, open and half-open keyboard: -150 at 0.5 with inset 50 gives 150 + max(16, 25)
 * = 175.
 */
import { expect, test } from 'vitest';
import { getFooterPadding } from './getFooterPadding';

test.each([
  [0, 0, 50, 50],
  [-300, 1, 50, 316],
  [-150, 0.5, 50, 175],
  [0, 0, 0, 16],
])('keyboard %s high, %s open, inset %s', (height, progress, inset, padding) => {
  expect(getFooterPadding(height, progress, inset)).toBe(padding);
});
