import { expect, type Page } from '@playwright/test';

/** Opens the client, and waits until it shows a way on: the first moment at which screens can be opened. */
export async function start(page: Page) {
  await page.goto('/');
  await expect(page.getByRole('tab').or(page.getByRole('button')).first()).toBeVisible();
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
