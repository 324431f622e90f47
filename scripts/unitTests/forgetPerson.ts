import { afterAll } from 'vitest';
import { forgetPerson } from '@/core/session/forgetPerson';

/** What a file's person has left behind in stores and caches would show in the next file's tests. */
afterAll(forgetPerson);
