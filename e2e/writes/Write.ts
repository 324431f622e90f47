import type { Locator, Page } from '@playwright/test';
import type { JourneyWorld, Role } from '../world.ts';

/** Something that a person can send, with the way to its last press. */
export type Write = {
  who: Role;
  /** With the redesign switched off. */
  isFirstGeneration?: boolean;
  route: string;
  getParams?: (world: JourneyWorld) => object | Promise<object>;
  /** From the opened screen up to what is pressed at each try. */
  fill?: (page: Page, world: JourneyWorld) => Promise<unknown>;
  /** Open, one after the other, what a refusal may have closed, such as a question. */
  openers?: readonly ((page: Page) => Locator)[];
  last: (page: Page) => Locator;
  /** Back at what was typed, for those who left before a refusal came. */
  findAgain?: (page: Page) => Promise<unknown>;
  /**
   * What the client does where no answer came. By default people are asked to look before they file it
   * again: "found" reads the record itself, "repeated" harms nobody when it is done twice, nor does any
   * change or deletion.
   */
  unanswered?: 'found' | 'repeated';
  /** Where people look when no answer came, and what they find there: one more once it was done. */
  place?: Place;
  /** What people are told where no answer came, if there is a better way than to look. */
  advice?: string;
  /** What goes through the same frame has its answer read there: the first of them stands for all. */
  frame?: 'request form';
  /**
   * Once it is done, the screen offers it no more, also where no answer came: that is tried in a journey
   * of its own.
   */
  isOnce?: boolean;
  /** The record may take a while to show it: until then the client says nothing. */
  isShownLate?: boolean;
  method?: string;
  /** `*` stands for any text. */
  path: string;
};

type Place = {
  /** Absent where it stands on the screen from which it is sent. */
  route?: string;
  getParams?: Write['getParams'];
  /** On to where it stands. */
  reach?: (page: Page) => Promise<unknown>;
  found: (page: Page) => Locator;
};

export type Writes = Record<string, Write>;

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
export const named = (name: string | RegExp) => (page: Page) => button(page, name).last();
export const firstNamed = (name: string) => (page: Page) => button(page, name).first();
/** Below a sheet or question that may just be coming, with a button of the same name. */
export const onScreen = (name: string) => (page: Page) =>
  page.locator('#root').getByRole('button', { name, exact: true }).filter({ visible: true }).last();
export const inDialog = (name: string) => (page: Page) =>
  page.getByRole('dialog').getByRole('button', { name, exact: true }).last();
export const inQuestion = (name: string) => (page: Page) =>
  page.getByRole('alertdialog').getByRole('button', { name, exact: true });

/** Among one's own requests. */
export const inRequests = (name: RegExp): Place => ({
  route: 'RequestsTabsScreen',
  found: (page) => button(page, name),
});

/** On the screen from which it is sent, beside the field in which it was typed. */
export const saidHere = (text: string, reach?: Place['reach']): Place => ({
  reach,
  found: (page) => page.getByText(text).and(page.locator(':not(textarea)')),
});

export const writeInDialog = (page: Page, text: string) =>
  page.getByRole('dialog').getByRole('textbox').fill(text);

/** Whoever tried again would only learn that their old password isn't right. */
export const NEW_PASSWORD_ADVICE = 'Your new password may already be set';

export async function typeNewPassword(page: Page, { people }: JourneyWorld) {
  await page.getByLabel('Current password').fill(people.employee.password);
  await page.getByLabel('New password').fill('Another-1-word');
  await page.getByLabel('Confirm password').fill('Another-1-word');
}
