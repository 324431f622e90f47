/*
 * Follows a picked file from its preview address until clearing the files revokes that address.
 */
import { expect, test, vi } from 'vitest';
import { files } from '../files';
import { toPickedFile } from './pickedFiles.web';

test('a picked file can be shown until the person signs out', async () => {
  class FileReader {
    result = 'data:text/plain;base64,aGVsbG8=';
    onload = () => {};
    /**
     * Calls `onload` at once with the fixed result, so the expected data comes from this stub, not
     * from the file.
     */
    readAsDataURL = () => this.onload();
  }
  vi.stubGlobal('FileReader', FileReader);
  const picked = await toPickedFile(new File(['hello'], 'note.txt', { type: 'text/plain' }));
  expect(picked).toMatchObject({
    name: 'note.txt',
    size: 5,
    data: 'data:text/plain;base64,aGVsbG8=',
  });
  expect(await (await fetch(picked.uri)).text()).toBe('hello');

  await files.clear();
  await expect(fetch(picked.uri)).rejects.toThrow();
});
