/*
 * Checks the changes found between two records, including nested ones and lists.
 */
import { expect, test } from 'vitest';
import { deepDiff } from './deepDiff';

// In the last row both values are undefined: the loop over the old names writes null, and the
// second loop skips the pair as equal.
test.each([
  ['a removed field', { a: 1, b: 2 }, { a: 1, b: 3, c: 4 }, { b: 2, c: null }],
  ['a number and its text', { a: '1' }, { a: 1 }, { a: '1' }],
  ['a new field', { a: null, b: [1] }, { a: null }, { b: [1] }],
  ['a field of a record', { a: { b: 1, c: 2 } }, { a: { b: 1, c: 3 } }, { a: { c: 2 } }],
  ['a shorter list', { a: [1, 5] }, { a: [1, 2, 3] }, { a: { 1: 5, 2: null } }],
  ['nothing', { a: [{ b: 1 }] }, { a: [{ b: 1 }] }, {}],
  ['what neither has', { a: undefined }, { a: undefined }, { a: null }],
])('finds %s', (_, next, base, changes) => {
  // The strict comparison also fails on a leftover field whose value is undefined.
  expect(deepDiff(next, base)).toStrictEqual(changes);
});
