import { afterAll } from 'vitest';
import { forgetPerson } from '@/core/session/forgetPerson';

/** Clears stores and caches, which the next test file in the same process would see otherwise. */
afterAll(forgetPerson);
