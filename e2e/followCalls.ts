import { expect, type Page } from '@playwright/test';

/** Answers a function that waits until the screen has fetched its script, its data and pictures. */
export function followCalls(page: Page, restMs = 400): () => Promise<void> {
  let open = 0;
  let last = 0;
  page.on('request', () => {
    open += 1;
  });
  const end = () => {
    open -= 1;
    last = Date.now();
  };
  page.on('requestfinished', end);
  page.on('requestfailed', end);
  return async () => {
    last = Date.now();
    await expect
      .poll(() => open === 0 && Date.now() - last > restMs, { timeout: 15_000, intervals: [100] })
      .toBe(true);
  };
}
