/*
 * Checks that isLowerVersion compares numerically, so 3.10.0 isn't below 3.9.9, ranks a
 * pre-release below its release, and answers false for text that isn't a version.
 */
import { expect, test } from 'vitest';
import { isLowerVersion } from './isLowerVersion';

test.each([
  ['3.4.1', '3.4.10', true],
  ['3.10.0', '3.9.9', false],
  ['2.0.0', '2.0.0', false],
  ['2.0.0-beta.2', '2.0.0-beta.11', true],
  ['2.0.0-beta', '2.0.0', true],
  ['2.0.0', '2.0.0-beta', false],
  // An invalid setting must not lock anybody out.
  ['1.0.0', '', false],
  ['1.0.0', 'latest', false],
])('%s before %s: %s', (version, other, isLower) => {
  expect(isLowerVersion(version, other)).toBe(isLower);
});
