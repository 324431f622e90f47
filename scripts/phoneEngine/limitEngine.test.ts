/*
 * Checks on Node's own globals that `limitEngine` rejects certain date texts and deletes listed
 * functions. Neither test restores the globals afterwards.
 */
import { expect, test } from 'vitest';
import { limitEngine } from './limitEngine.ts';

test('only date formats that the phone parses are parsed', () => {
  // An empty list removes no functions, but `Date` is still replaced.
  limitEngine({});
  const texts = [
    '2026-03-05',
    '2026-3-5 9:05',
    '2026-03-05T10:00:00.123+0300',
    'Thu Mar 05 2026 10:00:00 GMT+0300 (AST)',
    'Thu, 05 Mar 2026 07:00:00 GMT',
  ];
  for (const text of texts) expect(new Date(text).getFullYear(), text).toBe(2026);

  const unread = [
    '04 March, 2026',
    '9 Nov, 2026',
    '05-03-2026',
    '2026/03/05',
    '2026-03-05 10:00 AM',
  ];
  for (const text of unread) {
    expect(new Date(text).valueOf(), text).toBeNaN();
    expect(Date.parse(text), text).toBeNaN();
  }
  expect(new Date(2026, 2, 5)).toBeInstanceOf(Date);
});

test('listed functions are removed, also from a prototype without a global name', () => {
  // The prototype of `Int8Array` is the constructor that all typed arrays inherit from, so `with`
  // disappears from `Uint8Array` too.
  limitEngine({ 'Array.prototype': ['toSorted'], 'Int8Array.__proto__.prototype': ['with'] });
  expect([[].toSorted, new Uint8Array().with]).toEqual([undefined, undefined]);
});
