import { afterAll, vi } from 'vitest';

/**
 * Restores globals, clock and mocked functions for the next test file, which runs in the same
 * process.
 */
afterAll(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});
