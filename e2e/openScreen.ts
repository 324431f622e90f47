import { expect, type Locator, type Page } from '@playwright/test';

/**
 * Waits until the target is visible. Checks every 50 ms, because every journey uses this and an
 * assertion would check only every half second.
 */
export const appears = (target: Locator) =>
  expect.poll(() => target.isVisible(), { intervals: [50], timeout: 20_000 }).toBe(true);

/**
 * Waits until the browser has rendered everything and is idle. After a change of the window's size,
 * a browser with nothing left to render sometimes never reports that without the timeout.
 */
export const isIdle = (page: Page) =>
  page.evaluate(
    () => new Promise<void>((resolve) => requestIdleCallback(() => resolve(), { timeout: 3000 })),
  );

/** Waits until the screen or sheet around the target has stopped sliding. */
export const comesToRest = (target: Locator) =>
  target.evaluate(async (element) => {
    for (let part: Element | null = element; part; part = part.parentElement) {
      // A movement that is replaced by another one rejects.
      await Promise.allSettled(part.getAnimations().map(({ finished }) => finished));
    }
  });

/**
 * Opens the client, and waits until it shows a tab or a button. From then on `openScreen` works.
 */
export async function start(page: Page) {
  await page.goto('/', { waitUntil: 'commit' });
  await appears(page.getByRole('tab').or(page.getByRole('button')).first());
  await isIdle(page);
}

/** Goes straight to a screen of the running client. */
export const openScreen = (page: Page, route: string, params?: object) =>
  page.evaluate(([name, values]) => window.device.openScreen(name, values), [
    route,
    params,
  ] as const);

export async function startAt(page: Page, route: string, params?: object) {
  await start(page);
  await openScreen(page, route, params);
}
