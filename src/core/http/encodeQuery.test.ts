/*
 * Checks the exact text that `encodeQuery` returns, with the pairs in the order of the properties.
 */
import { expect, test } from 'vitest';
import { encodeQuery } from './encodeQuery';

test.each([
  ['lists', { ids: [1, 2] }, 'ids[]=1&ids[]=2'],
  ['lists whose name already ends with brackets', { 'ids[]': ['a'] }, 'ids[]=a'],
  [
    'nested objects',
    { filter: { status: ['new'], date: { from: '1' } } },
    'filter[status][]=new&filter[date][from]=1',
  ],
  [
    'null and undefined, which are left out, and other empty values',
    { a: null, b: undefined, c: '', d: 0, e: false },
    'c=&d=0&e=false',
  ],
  ['spaces and reserved characters', { q: 'a b&c=d+é' }, 'q=a+b%26c%3Dd%2B%C3%A9'],
])('encodes %s', (_, params, expected) => {
  // Compares the text and not parsed parameters, because parsing would hide whether brackets stay
  // unencoded and spaces become `+`.
  expect(encodeQuery(params)).toBe(expected);
});
