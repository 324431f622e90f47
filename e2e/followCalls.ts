import { expect, type Page, type Request } from '@playwright/test';
import { isIdle } from './openScreen.ts';

/**
 * Returns a function that waits until the screen is complete: its scripts, data and pictures are
 * loaded and rendered, and it sends no further request.
 */
export function followCalls(page: Page, restMs: number): () => Promise<void> {
  // Requests that started earlier also end here, and must not be counted.
  const open = new Set<Request>();
  let started = 0;
  let last = 0;
  page.on('request', (request) => {
    open.add(request);
    started += 1;
  });
  const end = (request: Request) => {
    open.delete(request);
    last = Date.now();
  };
  page.on('requestfinished', end);
  page.on('requestfailed', end);
  return async () => {
    last = Date.now();
    let known: number;
    do {
      known = started;
      await expect
        .poll(() => open.size === 0 && Date.now() - last > restMs, {
          timeout: 15_000,
          intervals: [20],
        })
        .toBe(true);
      // A busy page may not have sent its next request yet.
      await isIdle(page);
    } while (started !== known);
  };
}
