import { expect, test } from 'vitest';
import { getFileSizeString } from './fileSizes';

test.each([
  [0, ''],
  [Number.NaN, ''],
  [500, '500 B'],
  [1536, '1.5 KB'],
  [1024 ** 2 - 1, '1 MB'],
  [1024 ** 3, '1 GB'],
])('%s bytes', (bytes, text) => {
  expect(getFileSizeString(bytes)).toBe(text);
});
