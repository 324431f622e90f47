import { afterAll, vi } from 'vitest';

/** The next file runs in the same process: it finds globals, clock and spied functions as they were. */
afterAll(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});
