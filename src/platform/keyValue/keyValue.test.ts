/*
 * Checks that the browser's store separates types as well as neighbouring stores.
 */
import { expect, test } from 'vitest';
import { keyValue } from './index.web';

test('values come back with the type they were written with, and only from their own store', () => {
  const store = keyValue.open('general');
  // This id begins with the other one, so a prefix without a delimiter would mix up their entries.
  const neighbour = keyValue.open('general2');
  store.set('text', '5');
  // Zero and false would get lost if a read tested for truthiness.
  store.set('number', 0);
  store.set('flag', false);
  neighbour.set('text', 'other');

  expect([store.getString('text'), store.getNumber('number'), store.getBoolean('flag')]).toEqual([
    '5',
    0,
    false,
  ]);
  expect([store.getNumber('text'), store.getString('number')]).toEqual([undefined, undefined]);

  store.clearAll();
  expect([store.contains('flag'), neighbour.getString('text')]).toEqual([false, 'other']);
});
