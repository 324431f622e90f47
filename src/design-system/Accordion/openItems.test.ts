import { expect, it } from 'vitest';
import { getInitialOpenItems, toggleOpenItem } from './openItems';

it.each([
  ['closes the open section', ['a'], 'a', 'single', true, []],
  ['keeps the only open section of one that does not fold', ['a'], 'a', 'single', false, ['a']],
  ['moves to another section', ['a'], 'b', 'single', false, ['b']],
  [
    'reports the newest first, also for names like numbers',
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

it('opens at first what the kind of accordion allows', () => {
  expect(getInitialOpenItems(['a', 'b'], 'single')).toEqual(['a']);
  expect(getInitialOpenItems(['a', 'b'], 'multiple')).toEqual(['a', 'b']);
});
