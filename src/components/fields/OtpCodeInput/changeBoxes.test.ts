/*
 * Runs `changeBoxes` through a table. Each row holds a title, the boxes before, the index of the
 * box typed in and the typed text, then the expected boxes and the index to focus, counted from 0.
 */
import { expect, test } from 'vitest';
import { changeBoxes } from './changeBoxes';

/**
 * Takes one character for each box, a space being an empty one: "12 456" becomes six boxes with ''
 * as the third.
 */
const boxesOf = (text: string) => [...text].map((box) => box.trim());

test.each([
  ['a pasted code fills every box', '      ', 0, '123456', '123456', 5],
  [
    'spaces and direction marks of a pasted code are removed',
    '      ',
    0,
    '\u200f123 456\n',
    '123456',
    5,
  ],
  ['a code pasted into a later box starts there', '9     ', 2, '123456', '  1234', 5],
  ['a typed digit moves the focus to the next box', '12    ', 2, '3', '123   ', 3],
  ['a second digit typed in the first box goes to the next one', '1 3   ', 0, '12', '12    ', 2],
  ['typing in the first box of a full code replaces its digit', '123456', 0, '17', '723456', 1],
  ['a second digit typed in another box is ignored', '123   ', 1, '27', '123   ', 1],
  ['an emptied box keeps the focus', '123456', 2, '', '12 456', 2],
  ['digits of an Arabic keyboard become Western ones', '      ', 0, '٧', '7     ', 1],
])('%s', (_, before, index, typed, after, focused) => {
  expect(changeBoxes(boxesOf(before), index, typed)).toEqual({ boxes: boxesOf(after), focused });
});
