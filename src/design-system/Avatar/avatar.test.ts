import { expect, it } from 'vitest';
import { generateAvatarInitials, resolveAvatarInitials } from './avatarInitials';
import { resolveAvatarVariant } from './resolveAvatarVariant';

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
])('spells %j as %j from left to right and %j from right to left', (name, ltr, rtl) => {
  expect(generateAvatarInitials(name, false)).toBe(ltr);
  expect(generateAvatarInitials(name, true)).toBe(rtl);
});

it('shortens given initials', () => {
  expect(resolveAvatarInitials('John Smith', 'abc', false)).toBe('AB');
  expect(resolveAvatarInitials('John Smith', 'abc', true)).toBe('a');
});

it.each([
  ['image', 'a.png', 'John', undefined, 'image'],
  ['image', null, 'John', undefined, 'initials'],
  ['image', null, '42', undefined, 'icon'],
  ['initials', 'a.png', 'John', undefined, 'initials'],
  ['initials', null, 'John', '', 'icon'],
  ['icon', 'a.png', 'John', 'JS', 'icon'],
] as const)(
  'draws the wish for %s with photo %s, name %s, initials %j as %s',
  (variant, source, name, initials, drawn) => {
    expect(resolveAvatarVariant(variant, source, name, initials)).toBe(drawn);
  },
);
