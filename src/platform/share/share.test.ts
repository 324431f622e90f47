import { expect, test } from 'vitest';
import { getErrorMessage } from '@/utils/errorMessages';
import { share } from './index.web';

// Node has no clipboard, as a browser has none on a page without https.
test('when copying fails, the error has no message of the browser to show', async () => {
  const failure = await share.copy('PSL12345676').catch((error: unknown) => error);
  expect(failure).toBeInstanceOf(Error);
  expect(getErrorMessage(failure)).toBe('');
});
