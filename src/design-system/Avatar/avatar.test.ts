/*
 * Fixes how initials are taken from a name, how given initials are cut, and which variant is drawn
 * when data is lacking.
 */
import { expect, it } from 'vitest';
import { generateAvatarInitials, resolveAvatarInitials } from './avatarInitials';
import { resolveAvatarVariant } from './resolveAvatarVariant';

// "John Smith 42" gives one letter because only the first and last words count, and the last has
// none. "123 Omar Khan" gives "O" in left-to-right, the first letter found after a first word
// without any, but null in right-to-left, where only the first word is looked at.
it.each([
  ['John Smith', 'JS', 'J'],
  ['  mary\tann  lee ', 'ML', 'm'],
  ['Ali', 'A', 'A'],
  ['_ahmed', 'A', 'a'],
  ['123 Omar Khan', 'O', null],
  ['John 42', 'J', 'J'],
  ['John Smith 42', 'J', 'J'],
  ['42 Ⅳ', null, null],
  ['ßen', 'SS', 'ß'],
  ['سارة محمد', 'سم', 'س'],
  [' ', null, null],
  [undefined, null, null],
])('the initials of %j are %j in left-to-right and %j in right-to-left', (name, ltr, rtl) => {
  expect(generateAvatarInitials(name, false)).toBe(ltr);
  expect(generateAvatarInitials(name, true)).toBe(rtl);
});

it('given initials are cut to two letters, or to one in right-to-left', () => {
  expect(resolveAvatarInitials('John Smith', 'abc', false)).toBe('AB');
  expect(resolveAvatarInitials('John Smith', 'abc', true)).toBe('a');
});

// Undefined initials fall back to the name, but an empty text goes straight to the icon.
it.each([
  ['image', 'a.png', 'John', undefined, 'image'],
  ['image', null, 'John', undefined, 'initials'],
  ['image', null, '42', undefined, 'icon'],
  ['initials', 'a.png', 'John', undefined, 'initials'],
  ['initials', null, 'John', '', 'icon'],
  ['icon', 'a.png', 'John', 'JS', 'icon'],
] as const)(
  'variant %s with photo %s, name %s and initials %j is shown as %s',
  (variant, source, name, initials, drawn) => {
    expect(resolveAvatarVariant(variant, source, name, initials)).toBe(drawn);
  },
);
