import { afterAll } from 'vitest';
import { queryClient } from '@/core/query/queryClient';
import { forgetPerson } from '@/core/session/forgetPerson';

/** Clears what a test file has left in stores and caches, because the next file would find it there. */
afterAll(async () => {
  queryClient.clear();
  await forgetPerson();
});
