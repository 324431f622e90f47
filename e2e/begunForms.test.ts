/*
 * Checks what becomes of a form when a pressed message opens another screen above it. The first
 * loop fills each form without sending it and compares snapshots of the screen: the entry has to
 * survive the message and a visit to the home screen, and to be gone once the person leaves the
 * form with "Back". The second loop sends the form, covers it with a message while the answer is
 * still awaited, and expects the form to have closed underneath. Both loops take route, user and
 * steps from `WRITES`, so a name in the lists has to be a key there.
 */
import type { Page } from '@playwright/test';
import { WRITES } from './allWrites.ts';
import { followCalls } from './followCalls.ts';
import { openScreen, start } from './openScreen.ts';
import { test, expect as usualExpect } from './world.ts';
import { button } from './writes/Write.ts';

const expect = usualExpect.configure({ timeout: 20_000 });

test.use({ plan: { now: Date.parse('2026-03-10T11:00:00+03:00') } });

/** Forms on which people can spend minutes, by the names of the writes that they send. */
const FORMS = [
  'a leave',
  'a letter',
  'a loan',
  'a delegation',
  'an excuse',
  'overtime',
  'a missing punch',
  'a business trip',
  'a visa',
  'a flight ticket',
  'an asset',
  'an asset clearance',
  'a hiring request',
  'an expense claim request',
  'a resignation',
  'an offboarding request',
  'a document',
  'a request for earned salary',
  'an expense',
  'a changed expense',
  'a new report',
  'a changed report',
  'a new address',
  "another employee's address",
  "another employee's job title",
];

/** Steps after which a form that is opened again shows everything. A consent is never kept. */
const LAST_STEPS: Record<string, (page: Page) => Promise<unknown>> = {
  'a flight ticket': (page) => button(page, 'Next').click(),
  'a request for earned salary': (page) => page.getByRole('checkbox').click(),
};

const pressMessage = (page: Page, category_type: string) =>
  page.evaluate((data) => window.device.pressMessage({ data }), { category_type });

/**
 * Screens that lie below can still have their own "Back" in the page, so the last one is pressed.
 */
const goBack = (page: Page) => button(page, 'Back').last().click();

for (const name of FORMS) {
  test(`${name}: what was entered stays below a pressed message, also when the client goes home from there`, async ({
    page,
    world,
  }) => {
    const write = WRITES[name];
    if (!write) throw new Error(`Nobody sends ${name}`);
    const isQuiet = followCalls(page, 100);
    /** Everything that the form shows: texts, values and choices. */
    const read = async () => {
      // An open dialog or a call under way would get into the snapshot and make two readings of
      // the same form differ.
      await expect(page.getByRole('dialog')).toBeHidden();
      await isQuiet();
      const shown = await page.locator('#root').ariaSnapshot();
      // The snapshot marks the focused element as active. Focus moves when screens change and
      // isn't part of what was entered.
      return shown.replaceAll(' [active]', '');
    };
    await world.signIn(page, write.who);
    const params = await write.getParams?.(world);
    const open = () => openScreen(page, write.route, params);
    await start(page);
    await open();
    const empty = await read();
    await write.fill?.(page, world);
    let entered = '';
    // Some forms calculate a result a moment after the last choice.
    await expect(async () => {
      // Passes once two readings in a row, about 500 ms apart, are equal. The first round compares
      // with an empty string, so it fails and a second reading follows.
      const last = entered;
      entered = await read();
      expect(entered).toBe(last);
    }).toPass({ intervals: [500] });
    // If filling changed nothing, the comparisons below would hold even for a form that forgets
    // everything.
    expect(entered).not.toBe(empty);

    // The same form is opened once more from the inbox.
    await pressMessage(page, 'announcements');
    await open();
    // Two steps: the first leaves the form that was just opened, the second the screen of the
    // message. Below them lies the form that was filled.
    await goBack(page);
    await goBack(page);
    await expect.poll(read, 'after "Back"').toBe(entered);

    await pressMessage(page, 'announcements');
    await openScreen(page, 'HomeScreen');
    await open();
    // Forms with several steps open at the first one, so the rest is brought back before the
    // comparison with `entered`.
    await LAST_STEPS[name]?.(page);
    await expect.poll(read, 'opened again').toBe(entered);

    // Leaving with "Back" gives the entry up, unlike going home, so the next opening has to equal
    // the snapshot taken before filling.
    await goBack(page);
    await open();
    await expect.poll(read, 'given up').toBe(empty);
  });
}

/** Forms that close once they were accepted. */
const CLOSING = [
  'a letter',
  'a changed request',
  'an expense',
  'a changed expense',
  'a new report',
  'a comment with a file',
  "a change of overtime's compensation",
  "another employee's address",
  "another employee's job title",
  'a new password',
  'the code for a request for earned salary',
  'activating earned salary',
  'activating earned salary with a code',
];

for (const name of CLOSING) {
  test(`${name}: accepted below a pressed message, its form is gone after "Back"`, async ({
    page,
    world,
  }) => {
    const write = WRITES[name];
    if (!write) throw new Error(`Nobody sends ${name}`);
    const { method = 'POST', path, openers = [], last } = write;
    const sought = new RegExp(`${path.replaceAll('*', '.*')}$`);
    const countCalls = async () => (await world.calls({ method, path: sought })).length;
    const isQuiet = followCalls(page, 100);
    await world.signIn(page, write.who);
    const params = await write.getParams?.(world);
    const open = () => openScreen(page, write.route, params);
    const readTexts = () =>
      page
        .getByRole('textbox')
        .filter({ visible: true })
        .evaluateAll((fields) => (fields as HTMLInputElement[]).map(({ value }) => value));
    // The button on the form itself: the first opener if sending takes several presses, otherwise
    // the last button. A locator is looked up anew at each use, so it can show at the end that the
    // form is gone.
    const sender = (openers[0] ?? last)(page);
    await start(page);
    await open();
    await isQuiet();
    const empty = await readTexts();
    await write.fill?.(page, world);
    await expect(page.getByRole('dialog')).toBeHidden();
    const title = page.getByRole('heading', { level: 1 }).filter({ visible: true }).last();
    // Ties the locator to the text of the heading. `title` would move on to the heading of
    // whichever screen is visible last.
    const form = page.getByRole('heading', { level: 1, name: (await title.textContent()) ?? '' });
    // Counted after filling, so that earlier calls to the same path don't matter.
    const before = await countCalls();

    // The delay keeps the write open long enough to try leaving the form and to press a message
    // before the answer comes.
    await world.answer({ method, path, delay: 2500 });
    // Starts listening before the press. Begun later, it could miss the response.
    const answer = page.waitForResponse(
      (response) =>
        response.request().method() === method && sought.test(new URL(response.url()).pathname),
    );
    for (const opener of openers) await opener(page).click();
    await last(page).click();
    await expect.poll(countCalls).toBe(before + 1);
    // What is being sent can't be left.
    await page.goBack();
    await expect(form).toBeVisible();
    await pressMessage(page, 'announcements');
    await expect(form).toBeHidden();
    await answer;
    await isQuiet();
    const ok = button(page, 'OK');
    // Some writes confirm with a dialog, which has to be closed before "Back" can be pressed.
    if (await ok.isVisible()) await ok.click();
    await goBack(page);
    await expect(sender).toBeHidden();
    expect(await countCalls()).toBe(before + 1);
    // After a method other than POST, the form may rightly show the changed values, so only a POST
    // is expected to leave the fields as they were before filling.
    if (method !== 'POST') return;
    await open();
    await isQuiet();
    expect(await readTexts()).toEqual(empty);
  });
}
