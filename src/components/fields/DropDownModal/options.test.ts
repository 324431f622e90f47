/*
 * Checks how a value finds its item, how ids of different types compare, and which fields the
 * search reads.
 */
import { expect, test } from 'vitest';
import { findChoice, isSameOption, searchOptions } from './options';

const items = [
  { id: 12, label: 'Riyadh', code: 'RUH' },
  { id: 7, label: 'Jeddah', code: null },
];

test('a choice is an item, or the text that an item shows', () => {
  expect(findChoice(items[1], items, 'label')).toBe(items[1]);
  expect(findChoice('Riyadh', items, 'label')).toBe(items[0]);
  // The text has to match exactly, unlike in the search.
  expect(findChoice('riyadh', items, 'label')).toBeUndefined();
  expect(findChoice('', items, 'label')).toBeUndefined();
});

test('a form may keep a number as text', () => {
  expect(isSameOption(12, '12')).toBe(true);
  // As text both would be "undefined" and so equal; a missing value must match nothing.
  expect(isSameOption(undefined, undefined)).toBe(false);
});

test('the search looks at both texts of a row, whatever their case', () => {
  const search = (text: string) =>
    searchOptions(items, text, ['label', 'code']).map(({ id }) => id);
  expect(search('ruh')).toEqual([12]);
  expect(search('DAH')).toEqual([7]);
  // `getText` turns the missing code of Jeddah into an empty text, not into the word "null".
  expect(search('null')).toEqual([]);
});
