/*
 * Checks how entries are marked as removed and toggled in a list of choices.
 */
import { expect, test } from 'vitest';
import { markRemoved, toggle } from './selection';

/**
 * Has an `id`, as an entry with a record does; `phone` has none.
 */
const laptop = { label: 'Laptop', value: 1, id: 7 };
const phone = { label: 'Phone', value: 2 };

test('a removed entry stays, marked with the record that the service is to delete', () => {
  expect(markRemoved([laptop, phone], laptop)).toEqual([{ ...laptop, _destroy: true }, phone]);
});

test('a removed entry is still in the list, so pressing its row takes it out', () => {
  // The option lacks the `id` and still matches, because only `value` is compared.
  expect(toggle(markRemoved([laptop], laptop), { label: 'Laptop', value: 1 })).toEqual([]);
});

test('numbers and texts are different choices', () => {
  expect(toggle([phone], { label: 'Phone', value: '2' })).toHaveLength(2);
});
