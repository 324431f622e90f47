/*
 * Runs the division into sheets on a table of layouts, with sheets 100 high and a margin of 10.
 * Each result is reduced to `[top, bottom, offset]`, so the cases show both the cuts and the blank
 * space above them.
 */
import { expect, test } from 'vitest';
import { findSheets, type Span } from './findSheets.web';

const line = (top: number, height = 20): Span => ({ top, bottom: top + height });

// In the last case the image moves to a new sheet at 10, then is cut at 90 (10 + 100 - 10 - 10).
test.each<[string, Span[], number[], number, number[][]]>([
  ['a short document has one sheet', [line(0)], [], 100, [[0, 100, 0]]],
  [
    'a page break starts a new sheet, even if the last one is nearly empty',
    [],
    [130],
    230,
    [
      [0, 90, 0],
      [90, 130, 10],
      [130, 230, 0],
    ],
  ],
  [
    'no line is cut in two',
    [line(70), line(90), line(110)],
    [],
    160,
    [
      [0, 90, 0],
      [90, 160, 10],
    ],
  ],
  [
    'an image that is higher than a sheet is cut',
    [line(10, 180)],
    [],
    190,
    [
      [0, 10, 0],
      [10, 90, 10],
      [90, 170, 10],
      [170, 190, 10],
    ],
  ],
])('sheets: %s', (_, lines, breaks, height, sheets) => {
  const found = findSheets(lines, breaks, height, 100, 10);
  expect(found.map(({ top, bottom, offset }) => [top, bottom, offset])).toEqual(sheets);
});
