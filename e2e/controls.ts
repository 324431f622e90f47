import { expect, type Locator, type Page } from '@playwright/test';

/** A string has to match the whole name, a regular expression any part of it. */
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

export const press = (page: Page, name: string | RegExp) => button(page, name).click();

export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/** Scrolls the row of cards that contains `shown` until `card` is visible. */
export async function swipeTo(page: Page, shown: Locator, card: Locator) {
  await shown.hover();
  await expect(async () => {
    await page.mouse.wheel(350, 0);
    await expect(card).toBeInViewport({ timeout: 500 });
  }).toPass();
}
