/*
 * Checks where `keepDecidedRows` puts decided rows back. Rows are single letters that serve as
 * their own keys, and "as it was" marks the old data, so the expected lists show both place and
 * content.
 */
import { expect, test } from 'vitest';
import { type DecidedRow, keepDecidedRows } from './keepDecidedRows';

const decide = (key: string, before: string): DecidedRow<string> => ({
  row: `${key} as it was`,
  key,
  name: `approval ${key}`,
  decision: 'approved',
  before: new Set(before),
  restsUntil: 0,
  isRested: false,
});

// With two decisions on "cd", b finds no a and goes to the top; then a, which had nothing before
// it, goes above b.
test.each([
  ['that the reloaded list still holds', 'abc', [decide('b', 'a')], ['a', 'b as it was', 'c']],
  [
    'that the reloaded list no longer holds',
    'acd',
    [decide('b', 'a')],
    ['a', 'b as it was', 'c', 'd'],
  ],
  [
    'that was the first, although a new row has come before it,',
    'nbc',
    [decide('a', '')],
    ['a as it was', 'n', 'b', 'c'],
  ],
  ['whose previous row has left the list too', 'cd', [decide('b', 'a')], ['b as it was', 'c', 'd']],
  [
    'whose previous row was decided on after it',
    'cd',
    [decide('b', 'a'), decide('a', '')],
    ['a as it was', 'b as it was', 'c', 'd'],
  ],
  ['that was the only one', '', [decide('a', '')], ['a as it was']],
])('a decided row %s keeps its place', (_, rows, decided, expected) => {
  expect(keepDecidedRows([...rows], decided, (row) => row[0] ?? '')).toEqual(expected);
});
