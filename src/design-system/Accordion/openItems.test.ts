/*
 * Checks the functions that decide which accordion sections are open, both at the start and after
 * a toggle.
 */
import { expect, it } from 'vitest';
import { getInitialOpenItems, toggleOpenItem } from './openItems';

// The columns are test name, open list, toggled item, type, `collapsible` and expected list. The
// row with `10` and `2` would fail if the names were kept as object keys, because JavaScript puts
// integer keys in ascending order.
it.each([
  ['closes the open section', ['a'], 'a', 'single', true, []],
  ['keeps the open section when `collapsible` is false', ['a'], 'a', 'single', false, ['a']],
  ['closes the open section when another is opened', ['a'], 'b', 'single', false, ['b']],
  [
    'puts the section opened last first, also when names are numbers',
    ['2'],
    '10',
    'multiple',
    true,
    ['10', '2'],
  ],
  ['closes one of several', ['a', 'b'], 'b', 'multiple', false, ['a']],
] as const)('%s', (_name, open, item, type, collapsible, expected) => {
  expect(toggleOpenItem(open, item, { type, collapsible })).toEqual(expected);
});

it('opens only the first default section of a "single" accordion, and all of a "multiple" one', () => {
  expect(getInitialOpenItems(['a', 'b'], 'single')).toEqual(['a']);
  expect(getInitialOpenItems(['a', 'b'], 'multiple')).toEqual(['a', 'b']);
});
