import type { Locator, Page } from '@playwright/test';
import { setDay, write } from './filings.ts';
import { openCatalogue } from './forms.ts';
import { expect, test } from './world.ts';

// A Tuesday.
test.use({ plan: { now: Date.parse('2026-03-10T11:00:00+03:00') } });

type File = { name: string; mimeType: string; buffer: Buffer };

async function attach(page: Page, place: Page | Locator, way: string, file: File) {
  await place.getByRole('button', { name: /Click to upload/ }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('menuitem', { name: way }).click();
  await (await chooser).setFiles(file);
}

test('a picked file stays in sight when another day is chosen', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await page.getByRole('button', { name: 'Attendance', exact: true }).click();
  await page.getByRole('button', { name: 'Monday 9 March' }).click();
  await page.getByRole('button', { name: 'New Request' }).click();
  await page.getByRole('button', { name: 'Correction' }).click();
  const note = { name: 'note.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF') };
  await attach(page, page, 'Upload File', note);
  await expect(page.getByText('note.pdf')).toBeVisible();
  await setDay(page, /^Date/, / 8 March/);
  await expect(page.getByRole('button', { name: /^Date/ })).toContainText('08');
  await page.getByRole('button', { name: 'Delete note.pdf' }).click();
  await expect(page.getByText('note.pdf')).toBeHidden();
});

test('a damaged picture is named above the card that it was picked in', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await openCatalogue(page);
  await page.getByRole('button', { name: 'Expense claim', exact: true }).click();
  await write(page, 'Item Name', 'Taxi');
  await setDay(page, /^Date/, / 9 March/);
  await write(page, 'Amount', '86.5');
  await write(page, 'Description', 'To the airport');
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  const card = page.getByRole('dialog').first();
  const picture = { name: 'receipt.png', mimeType: 'image/png', buffer: Buffer.from('torn') };
  await attach(page, card, 'From Gallery', picture);
  await expect(card.getByRole('alert')).toContainText('Something went wrong');
});
