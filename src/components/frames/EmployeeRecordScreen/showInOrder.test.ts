import { expect, test } from 'vitest';
import { showInOrder } from './showInOrder';

const query = (isLoading: boolean, isEnabled = true) => ({
  isLoading,
  isEnabled,
  isLoadingError: false,
  error: null,
  refetch: () => {},
});

test.each([
  ['an answer waits for the one above it', [query(true), query(false)], [true, true]],
  ['and not for the one below it', [query(false), query(true)], [false, true]],
  ['what nobody asked for never loads', [query(true), query(false, false)], [true, false]],
])('%s', (_, queries, isLoading) => {
  expect(showInOrder(queries).map((part) => part.isLoading)).toEqual(isLoading);
});
