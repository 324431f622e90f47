import { expect, test } from 'vitest';
import { changeBoxes } from './changeBoxes';

const boxesOf = (text: string) => [...text].map((box) => box.trim());

test.each([
  ['a pasted code fills every box', '      ', 0, '123456', '123456', 5],
  ['a code is pasted as the message writes it', '      ', 0, '\u200f123 456\n', '123456', 5],
  ['a paste further on keeps to its place', '9     ', 2, '123456', '  1234', 5],
  ['a typed digit moves on', '12    ', 2, '3', '123   ', 3],
  ['a second digit in the first box spreads', '1 3   ', 0, '12', '12    ', 2],
  ['a full code is typed anew from its first box', '123456', 0, '17', '723456', 1],
  ['a second digit in another box is not taken', '123   ', 1, '27', '123   ', 1],
  ['an emptied box stays the current one', '123456', 2, '', '12 456', 2],
  [
    'digits of an Arabic keyboard are sent as the service knows them',
    '      ',
    0,
    '٧',
    '7     ',
    1,
  ],
])('%s', (_, before, index, typed, after, focused) => {
  expect(changeBoxes(boxesOf(before), index, typed)).toEqual({ boxes: boxesOf(after), focused });
});
