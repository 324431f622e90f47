/*
 * Checks the pure functions behind a kept list: `followRows` merges a loaded list into the rows on
 * show, and `renewRow` swaps in a new record. Lists are written as one text with spaces between
 * the rows, which makes order and values easy to compare.
 */
import { expect, test } from 'vitest';
import { followRows, renewRow } from './keptRows';

/** Rows are texts such as "loan7=12,000": the name is "loan", the key "loan7". */
const NAMES = {
  getKey: (row: string) => row.replace(/=.*/, ''),
  getName: (row: string) => row.replace(/\d.*/, ''),
};
const split = (rows: string) => rows.split(' ');
/**
 * Only `letter2` has an outcome, so it alone keeps its old text when an outdated list takes over
 * new values.
 */
const keep = (rows: string, isOutdated: boolean) => ({
  rows: split(rows),
  outcomes: {
    letter2: { name: 'approval 2', decision: 'approved', at: 0, isResting: false } as const,
  },
  isOutdated,
});

const ON_SHOW = 'loan1=12,000 letter2 asset3';

// In the last case `loan1` has no record with its key and takes `loan8` by name, while `new9`
// matches no row and goes to the end.
test.each([
  ['a decided row that left the list', false, 'loan1=12,000 asset3', ON_SHOW],
  [
    'the rows above new ones and the next page',
    false,
    'new9 loan1=12,000 asset3 leave4',
    `${ON_SHOW} new9 leave4`,
  ],
  ['changed values', false, 'loan1=50,000 asset3', ON_SHOW],
  ['a row that was replaced by a new record', false, 'loan8=50,000 asset3', ON_SHOW],
  [
    'a row whose new record is listed beside it',
    false,
    'loan8=50,000 loan1=12,000',
    `${ON_SHOW} loan8=50,000`,
  ],
  [
    'the order, but shows new values, after something above the list was closed,',
    true,
    'new9 asset3=old letter2=new loan8=50,000',
    'loan8=50,000 letter2 asset3=old new9',
  ],
])('a kept list keeps %s', (_, isOutdated, loaded, expected) => {
  const followed = followRows(keep(ON_SHOW, isOutdated), split(loaded), NAMES);
  expect(followed.rows.join(' ')).toBe(expected);
  // The hook renders again until nothing changes.
  expect(followRows(followed, split(loaded), NAMES)).toBe(followed);
});

// No row has the key `letter5`, so `letter2` is found by the name "letter", and its outcome is
// dropped with it.
test('a decided record that waits again has its buttons back in the same place', () => {
  const renewed = renewRow(keep(ON_SHOW, false), 'letter5', NAMES);
  expect(renewed).toMatchObject({ rows: ['loan1=12,000', 'letter5', 'asset3'], outcomes: {} });
});
