import { expect, test } from 'vitest';
import { pathToFileUri } from './pathToFileUri';

test.each([
  ['/data/cache/42/My file#1.pdf', 'file:///data/cache/42/My%20file%231.pdf'],
  ['file:///a//b', 'file:///a/b'],
  ['cache/100%.pdf', 'file:///cache/100%25.pdf'],
])('%s has the address %s', (path, address) => {
  expect(pathToFileUri(path)).toBe(address);
});
