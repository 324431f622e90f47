/*
 * Checks that loadVersions still delivers the service's versions when its running query is
 * cancelled.
 */
import { expect, test, vi } from 'vitest';
import { queryClient } from '@/core/query/queryClient';
import { wait } from '@/utils/wait';
import { loadVersions } from './loadVersions';

const fetchMock = vi.fn(async () => {
  // Keeps the request running while the cache is cleared; an immediate answer could leave nothing
  // to cancel.
  await wait(200);
  return Response.json({ data: { android_store_version: '9.0.0', android_min_version: '8.0.0' } });
});
vi.stubGlobal('fetch', fetchMock);

test('versions are loaded even if the query cache is cleared meanwhile', async () => {
  const versions = loadVersions();
  await vi.waitFor(() => expect(fetchMock).toHaveBeenCalled());
  queryClient.clear();
  expect(await versions).toEqual({ store: '9.0.0', minimum: '8.0.0' });
});
