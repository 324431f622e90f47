import type { Page } from '@playwright/test';
import { field } from './controls.ts';
import { pickFile, seeRequest } from './forms.ts';
import { expect, type JourneyWorld, test } from './world.ts';

/** Ticks several of many and submits their list. */
export async function chooseSeveral(page: Page, field: RegExp, options: readonly string[]) {
  await page.getByRole('button', { name: field }).click();
  const list = page.getByRole('dialog');
  for (const option of options) await list.getByRole('checkbox', { name: option }).click();
  await list.getByRole('button', { name: 'Submit' }).click();
  await expect(list).toBeHidden();
}

export const write = (page: Page, name: string, text: string) => field(page, name).fill(text);

/** Adds a document to the open form: to its first place for files, if no other is named. */
export async function attach(
  page: Page,
  name: string,
  place = page.getByRole('button', { name: /Click to upload/ }).first(),
) {
  await place.click();
  await pickFile(page, { name });
  await expect(page.getByText(name)).toBeVisible();
}

export type Filing = {
  /** In the catalogue. */
  kind: string;
  fill: (page: Page) => Promise<void>;
  /** Where it goes, for the employee 0. */
  path: string;
  body: object;
  /** What its row in the list says. */
  row: string;
};

/** The newest body that went to this address. */
export async function findFiled(world: JourneyWorld, path: string) {
  const [call] = (await world.calls({ method: 'POST', path })).slice(-1);
  return call?.body;
}

/** Files one kind after the other, each from the open catalogue, for the person of this id. */
export async function fileInTurn(
  page: Page,
  world: JourneyWorld,
  filings: readonly Filing[],
  personId: number,
) {
  for (const { kind, fill, path, body, row } of filings) {
    await test.step(kind, async () => {
      await page.getByRole('button', { name: kind, exact: true }).click();
      await fill(page);
      await page.getByRole('button', { name: 'Submit' }).click();
      await expect(page.getByText('Your request was sent.')).toBeVisible();
      await page.getByRole('button', { name: 'OK' }).click();
      await expect(seeRequest(page, row).first()).toBeVisible();
      expect(await findFiled(world, path.replace('0', String(personId)))).toEqual(body);
      await page.getByRole('button', { name: 'New request' }).click();
    });
  }
}
