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

test.each([
  ['that is still there', 'abc', [decide('b', 'a')], ['a', 'b as it was', 'c']],
  ['that left', 'acd', [decide('b', 'a')], ['a', 'b as it was', 'c', 'd']],
  ['that stood first, below a new one', 'nbc', [decide('a', '')], ['a as it was', 'n', 'b', 'c']],
  ['whose neighbour left as well', 'cd', [decide('b', 'a')], ['b as it was', 'c', 'd']],
  [
    'and its neighbour, decided on later',
    'cd',
    [decide('b', 'a'), decide('a', '')],
    ['a as it was', 'b as it was', 'c', 'd'],
  ],
  ['the only one', '', [decide('a', '')], ['a as it was']],
])('a row %s keeps its place', (_, rows, decided, expected) => {
  expect(keepDecidedRows([...rows], decided, (row) => row[0] ?? '')).toEqual(expected);
});
