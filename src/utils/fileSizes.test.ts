/*
 * Checks file sizes given as numbers and as texts.
 */
import { expect, test } from 'vitest';
import { getFileSizeString, writeFileSize } from './fileSizes';

// One byte below a megabyte rounds to 1024 KB, so the next unit is used. The text "2048" gives
// nothing here, whereas `writeFileSize` converts numeric texts first.
test.each([
  [0, ''],
  [Number.NaN, ''],
  ['2048', ''],
  [500, '500 B'],
  [1536, '1.5 KB'],
  [1024 ** 2 - 1, '1 MB'],
  [1024 ** 3, '1 GB'],
])('%s bytes', (bytes, text) => {
  expect(getFileSizeString(bytes)).toBe(text);
});

test.each([
  [null, ''],
  ['1536', '1.5 KB'],
  ['240.5 KB', '240.5 KB'],
])('a size that comes as %s', (size, text) => {
  expect(writeFileSize(size)).toBe(text);
});
