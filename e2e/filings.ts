import type { Page } from '@playwright/test';
import { field } from './controls.ts';
import { pickFile, seeRequest } from './forms.ts';
import { expect, type JourneyWorld, test } from './world.ts';

/** Opens the field's list, ticks these options and confirms them. */
export async function chooseSeveral(page: Page, field: RegExp, options: readonly string[]) {
  await page.getByRole('button', { name: field }).click();
  const list = page.getByRole('dialog');
  for (const option of options) await list.getByRole('checkbox', { name: option }).click();
  await list.getByRole('button', { name: 'Submit' }).click();
  await expect(list).toBeHidden();
}

export const write = (page: Page, name: string, text: string) => field(page, name).fill(text);

/** Attaches a document to the open form, by default in its first upload area. */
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
  /** Name of the kind in the catalogue. */
  kind: string;
  fill: (page: Page) => Promise<void>;
  /** Path of the request. `0` stands for the employee's id. */
  path: string;
  body: object;
  /** Text by which the request is found in the list. */
  row: string;
};

/** Returns the body of the latest POST request to this path. */
export async function findFiled(world: JourneyWorld, path: string) {
  const [call] = (await world.calls({ method: 'POST', path })).slice(-1);
  return call?.body;
}

/**
 * Files the requests one after the other, starting in the open catalogue. `personId` is the id of
 * the employee for whom they are filed.
 */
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
