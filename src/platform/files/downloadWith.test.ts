/*
 * Runs `downloadWith` on a stub whose `remove` rejects and expects the result of `save` all the
 * same: a failed cleanup must not replace the outcome of a finished download.
 */
import { expect, test } from 'vitest';
import type { Files } from './contract';
import { downloadWith } from './downloadWith';

test('a download succeeds although its temporary file cannot be removed', async () => {
  const files = {
    cacheDirectory: 'cache:/',
    fetchToCache: async (_address: string, path: string) => ({ path, mimeType: '' }),
    save: async () => 'saved',
    remove: async () => {
      throw new Error('busy');
    },
  } as unknown as Files;
  const download = downloadWith(() => files);
  expect(await download('https://service.test/a.pdf', { fileName: 'a.pdf' })).toBe('saved');
});
