import { expect, type Page } from '@playwright/test';

/** A sheet may have a field of the same name as the form below it. The sheet's field comes last. */
const openField = (page: Page, name: RegExp) => page.getByRole('button', { name }).last().click();
const getTopSheet = (page: Page) => page.getByRole('dialog').last();

/** Opens a field of a request's form and picks one of its options. */
export async function choose(page: Page, field: RegExp, option: RegExp) {
  await openField(page, field);
  await getTopSheet(page).getByRole('radio', { name: option }).click();
}

/** Picks a day of the month that the open calendar shows. */
export const pickDay = (page: Page, day: RegExp) =>
  getTopSheet(page).getByRole('button', { name: day }).click();

export async function setDay(page: Page, field: RegExp, day: RegExp) {
  await openField(page, field);
  await pickDay(page, day);
}

/**
 * Turns the wheels of the open time picker. The keys are the names of the wheels, the values the
 * texts to stop at.
 */
export async function setTime(page: Page, wheels: Record<string, string>) {
  const clock = getTopSheet(page);
  for (const [name, text] of Object.entries(wheels)) {
    const row = clock.getByRole('slider', { name }).getByText(text, { exact: true });
    await row.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  }
}

type PickedFile = { name: string; content?: string | Buffer; mimeType?: string };

/**
 * Presses an item of the open menu for attachments, and picks the file in the dialog that it opens.
 */
export async function pickFile(
  page: Page,
  { name, content = '%PDF', mimeType = 'application/pdf' }: PickedFile,
  way: string | RegExp = 'Upload File',
) {
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('menuitem', { name: way }).click();
  await (await chooser).setFiles({ name, mimeType, buffer: Buffer.from(content) });
}

export async function openCatalogue(page: Page, words = { tab: 'Requests', add: 'New request' }) {
  await page.goto('/');
  await page.getByRole('button', { name: words.tab, exact: true }).click();
  await page.getByRole('button', { name: words.add, exact: true }).click();
}

const MONTHS: Record<string, string> = { Mar: 'مارس', Apr: 'أبريل', May: 'مايو' };

/**
 * Finds the visible row of a request by a part of its text. English months in `text` match Arabic
 * rows too.
 */
export function seeRequest(page: Page, text: string) {
  const words = text
    .replace(/\b(?:Mar|Apr|May)\b/g, (month) => `(?:${month}|${MONTHS[month]})`)
    .replaceAll(', ', '[,،] ');
  return page.getByRole('button', { name: new RegExp(words) });
}

/** Scrolls until a request is visible: lists render only the rows near the screen. */
export async function scrollToRequest(page: Page, text: string) {
  const row = seeRequest(page, text).filter({ visible: true }).first();
  await page.mouse.move(180, 400);
  await expect
    .poll(async () => {
      const isThere = await row.isVisible();
      if (!isThere) await page.mouse.wheel(0, 300);
      return isThere;
    })
    .toBe(true);
  return row;
}
