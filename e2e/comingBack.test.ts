/*
 * Checks that text isn't lost when a write gets no answer. Each test sends the write twice: the
 * first time the client restarts while the answer is delayed, the second time the connection is
 * dropped and the person leaves the screen. After both, the opened place has to show a notice;
 * "Continue" brings the text back and "Start anew" empties the field. `PLACES` says where notice
 * and field are, while `WRITES` supplies the filling and sending.
 */
import type { Locator, Page } from '@playwright/test';
import { WRITES } from './allWrites.ts';
import { appears, openScreen, start } from './openScreen.ts';
import { test, expect as usualExpect } from './world.ts';
import { button, named } from './writes/Write.ts';

const expect = usualExpect.configure({ timeout: 20_000 });

test.use({ plan: { now: Date.parse('2026-03-10T11:00:00+03:00') } });

type Place = {
  field: (page: Page) => Locator;
  /**
   * Has to equal what the `fill` of the same write enters, or the openers if they do the typing.
   * The test itself never types it.
   */
  text: string;
  /** Steps from the opened screen to the place where the notice appears. */
  reach?: (page: Page) => Promise<unknown>;
  /** Further steps, from there to the field. */
  show?: (page: Page) => Promise<unknown>;
};

/**
 * Without `exact`, a part of the name is enough, in upper or lower case.
 */
const textbox = (name: string) => (page: Page) => page.getByRole('textbox', { name });
const openTab = (name: string) => (page: Page) => page.getByRole('tab', { name }).click();
const openComment = (page: Page) => named('Add comment')(page).click();

const PLACES: Record<string, Place> = {
  'a letter': { field: textbox('Subjected to (EN)'), text: 'Gulf Bank' },
  'an expense claim request': { field: textbox('Item Name'), text: 'Taxi' },
  'a new report': { field: textbox('Report name'), text: 'Visit to Abha' },
  'an expense': { field: textbox('Merchant'), text: 'Jarir Bookstore' },
  'a comment on a request': {
    reach: openTab('Activity'),
    show: openComment,
    field: textbox('Comment'),
    text: 'Is the 22nd needed?',
  },
  'a comment on a report': {
    // Here the notice appears only after the comment has been opened, so opening it belongs to
    // `reach` and not to `show`.
    reach: async (page) => {
      await openTab('Activity')(page);
      await openComment(page);
    },
    field: (page) => page.getByRole('dialog').getByRole('textbox'),
    text: 'The flight is on Sunday.',
  },
  "a comment in the first generation's details": {
    reach: openTab('Workflow & Comments'),
    field: textbox('Add a comment'),
    text: 'Which model?',
  },
};

const NOTICE = 'No answer came. Look whether it is there before you send it again.';

for (const [name, { field, text, reach, show }] of Object.entries(PLACES)) {
  test(`${name}: after a write without an answer, its text comes back with a notice`, async ({
    page,
    world,
  }) => {
    // Each test starts the client twice and many of its steps may wait up to 20 seconds.
    test.setTimeout(120_000);
    const write = WRITES[name];
    if (!write) throw new Error(`Nobody sends ${name}`);
    const { method = 'POST', path, who, route, fill, openers = [], last } = write;
    await world.signIn(page, who);
    if (write.isFirstGeneration) await world.showFirstGeneration(page);
    const params = await write.getParams?.(world);
    const notice = page.getByRole('alertdialog').filter({ hasText: NOTICE });
    const countCalls = async () =>
      (await world.calls({ method, path: new RegExp(`${path.replaceAll('*', '.*')}$`) })).length;
    const open = async () => {
      await openScreen(page, route, params);
      await reach?.(page);
    };
    const send = async () => {
      for (const opener of openers) await opener(page).click();
      await last(page).click();
    };

    await start(page);
    // Goes without `reach`, so the steps of the write have to start from the screen as it opens.
    await openScreen(page, route, params);
    await fill?.(page, world);
    await world.answer({ method, path, isDone: true, delay: 60_000 });
    await send();
    // The call has to have arrived before the restart. Otherwise the restart could prevent it, and
    // there would be nothing to give notice of.
    await expect.poll(countCalls).toBe(1);

    // The client restarts before the response comes.
    await start(page);
    await open();
    await appears(notice);
    await button(page, 'Continue').click();
    await show?.(page);
    await expect(field(page)).toHaveValue(text);

    // The second attempt gets no response either, and the person leaves the screen to look for the
    // entry.
    await world.answer({ method, path, drop: true });
    // Sends the text that "Continue" brought back, without filling the form again.
    await send();
    await appears(page.getByText(NOTICE).first());
    // The text may stand in the notice with its two choices or in another message. Only the former
    // is closed with "OK".
    if (await notice.isVisible()) await button(page, 'OK').click();
    await openScreen(page, 'HomeScreen');
    await open();
    await appears(notice);
    await button(page, 'Start anew').click();
    await show?.(page);
    await expect(field(page)).toHaveValue('');
    // One call for each `send`. Restarting, opening the place again and both choices must not send
    // anything by themselves.
    expect(await countCalls()).toBe(2);
  });
}
