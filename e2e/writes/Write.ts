import type { Locator, Page } from '@playwright/test';
import type { JourneyWorld, Role } from '../world.ts';

/** A write that a person can trigger, and the steps up to the last press. */
export type Write = {
  who: Role;
  /** With the redesign switched off. */
  isFirstGeneration?: boolean;
  route: string;
  getParams?: (world: JourneyWorld) => object | Promise<object>;
  /** Steps from the opened screen to the buttons that are pressed at each attempt. */
  fill?: (page: Page, world: JourneyWorld) => Promise<unknown>;
  /**
   * Buttons that are pressed before `last` if it isn't visible, for example because a refusal has
   * closed its question.
   */
  openers?: readonly ((page: Page) => Locator)[];
  last: (page: Page) => Locator;
  /** Checks that the typed text is still there after the person has left before a refusal came. */
  findAgain?: (page: Page) => Promise<unknown>;
  /**
   * What happens if no response comes. By default, the client asks people to look for the result
   * before they send the write again. `found`: the client looks the record up itself. `repeated`:
   * sending the write twice does no harm, as with all changes and deletions.
   */
  unanswered?: 'found' | 'repeated';
  /**
   * Where people would look for the result. Once the write is done, one more entry is `found`
   * there.
   */
  place?: Place;
  /** Text for people if no response comes, where looking for the result doesn't help. */
  advice?: string;
  /**
   * Code that handles the response for several writes. Empty responses are tested only for the
   * first of them.
   */
  frame?: 'request form';
  /**
   * Once it is done, the screen no longer offers the write, even if no response came. That case has
   * a test of its own.
   */
  isOnce?: boolean;
  /**
   * The record may show the result only after a while, and the client shows no message until then.
   */
  isShownLate?: boolean;
  method?: string;
  /** `*` stands for any text. */
  path: string;
};

export type Place = {
  /** Left out if the result appears on the screen from which the write is sent. */
  route?: string;
  getParams?: Write['getParams'];
  /** Steps from the opened route to the result. */
  reach?: (page: Page) => Promise<unknown>;
  found: (page: Page) => Locator;
};

export type Writes = Record<string, Write>;

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
export const named = (name: string | RegExp) => (page: Page) => button(page, name).last();
export const firstNamed = (name: string) => (page: Page) => button(page, name).first();
/**
 * Finds a button of the screen itself, even if a sheet or an alert above it has one of the same
 * name.
 */
export const onScreen = (name: string) => (page: Page) =>
  page.locator('#root').getByRole('button', { name, exact: true }).filter({ visible: true }).last();
export const inDialog = (name: string) => (page: Page) =>
  page.getByRole('dialog').getByRole('button', { name, exact: true }).last();
export const inQuestion = (name: string) => (page: Page) =>
  page.getByRole('alertdialog').getByRole('button', { name, exact: true });

/** The result is in the list of the person's own requests. */
export const inRequests = (name: RegExp): Place => ({
  route: 'RequestsTabsScreen',
  found: (page) => button(page, name),
});

/**
 * The result is on the screen from which the text is sent, outside the field in which it was typed.
 */
export const saidHere = (text: string, reach?: Place['reach']): Place => ({
  reach,
  found: (page) => page.getByText(text).and(page.locator(':not(textarea)')),
});

export const writeInDialog = (page: Page, text: string) =>
  page.getByRole('dialog').getByRole('textbox').fill(text);

/**
 * Trying again would only show that the current password is wrong, because it has been replaced.
 */
export const NEW_PASSWORD_ADVICE = 'Your new password may already be set';

export async function typeNewPassword(page: Page, { people }: JourneyWorld) {
  await page.getByLabel('Current password').fill(people.employee.password);
  await page.getByLabel('New password').fill('Another-1-word');
  await page.getByLabel('Confirm password').fill('Another-1-word');
}
