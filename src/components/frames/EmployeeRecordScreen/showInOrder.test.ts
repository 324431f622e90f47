/*
 * Runs `showInOrder` on two parts, the upper one first, and compares the loading flags that come
 * out with the expected ones in the same order.
 */
import { expect, test } from 'vitest';
import { showInOrder } from './showInOrder';

const query = (isLoading: boolean, isEnabled = true) => ({
  isLoading,
  isEnabled,
  isLoadingError: false,
  error: null,
  // Only there to complete the shape, as the cases compare nothing but `isLoading`.
  refetch: () => {},
});

test.each([
  [
    'a loaded part is held back while the one above it loads',
    [query(true), query(false)],
    [true, true],
  ],
  [
    'a loaded part is shown while the one below it loads',
    [query(false), query(true)],
    [false, true],
  ],
  [
    'a part whose query is disabled is not held back',
    [query(true), query(false, false)],
    [true, false],
  ],
])('%s', (_, queries, isLoading) => {
  expect(showInOrder(queries).map((part) => part.isLoading)).toEqual(isLoading);
});
