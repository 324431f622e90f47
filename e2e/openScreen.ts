import { expect, type Locator, type Page } from '@playwright/test';

/** Looks more often than an assertion, which waits half a second in between: for what every journey waits for. */
export const appears = (target: Locator) =>
  expect.poll(() => target.isVisible(), { intervals: [50], timeout: 20_000 }).toBe(true);

/** The page has drawn what it knows, and has nothing else to do. */
export const isIdle = (page: Page) =>
  page.evaluate(() => new Promise<void>((resolve) => requestIdleCallback(() => resolve())));

/** Opens the client, and waits until it shows a way on: from then on screens can be opened. */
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
