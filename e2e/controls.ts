import { expect, type Locator, type Page } from '@playwright/test';

/** A name is taken as a whole; an expression may stand for a part of it. */
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

export const press = (page: Page, name: string | RegExp) => button(page, name).click();

export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/** Pulls a row of cards, in which `shown` stands, until another card comes. */
export async function swipeTo(page: Page, shown: Locator, card: Locator) {
  await shown.hover();
  await expect(async () => {
    await page.mouse.wheel(350, 0);
    await expect(card).toBeInViewport({ timeout: 500 });
  }).toPass();
}
