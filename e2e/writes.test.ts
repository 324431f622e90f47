import type { ElementHandle, Locator, Page } from '@playwright/test';
import { WRITES } from './allWrites.ts';
import { followCalls } from './followCalls.ts';
import { appears, openScreen, start } from './openScreen.ts';
import { type JourneyWorld, test, expect as usualExpect } from './world.ts';
import type { Place, Write } from './writes/Write.ts';

// The many tests of this file keep the machine busy, so that pages react slowly.
const expect = usualExpect.configure({ timeout: 20_000 });

// A Tuesday, two hours after work began.
test.use({ plan: { now: Date.parse('2026-03-10T11:00:00+03:00') } });

const REFUSAL = 'The office is closed for a moment.';
const refusal = { status: 400, body: { error: REFUSAL } };

const getAdvice = ({ advice = 'Look whether it is there' }: Write) => advice;

type Fault = { answer: object; says?: string };

/**
 * Whether the write does no harm when it is sent twice, which is true for all changes and
 * deletions.
 */
const isRepeatable = ({ unanswered, method = 'POST' }: Write) =>
  unanswered === 'repeated' || (!unanswered && method !== 'POST');

/** Responses after which the person is still on the same screen and can press again. */
const getFaults = (write: Write): Record<string, Fault> => ({
  refused: { answer: refusal, says: REFUSAL },
  broken: { answer: { status: 500 } },
  dropped: {
    // Where the client would find the write done and no longer offer it, it stays undone.
    answer: { drop: true, isDone: write.unanswered !== 'found' && !write.frame && !write.isOnce },
    says: write.unanswered || isRepeatable(write) ? undefined : getAdvice(write),
  },
  'answered by a web page': { answer: { body: '<html>Sign in to this network</html>' } },
});

/** Runs in the page: keeps the text of every message that appears. */
function keepMessages() {
  const texts = new WeakMap<Element, string>();
  const messages: string[] = [];
  Object.assign(window, { messages });
  new MutationObserver(() => {
    for (const element of document.querySelectorAll('[role=alert], [role=alertdialog]')) {
      const text = element.textContent ?? '';
      if (text && texts.get(element) !== text) messages.push(text);
      texts.set(element, text);
    }
  }).observe(document, { subtree: true, childList: true, characterData: true });
}

const takeMessages = (page: Page) =>
  page.evaluate(() => (window as unknown as { messages: string[] }).messages.splice(0));
const readMessages = (page: Page) =>
  page.evaluate(() => (window as unknown as { messages: string[] }).messages);

/** Returns the values of all visible fields. */
const readFields = (page: Page) =>
  page
    .locator('input, textarea')
    .filter({ visible: true })
    .evaluateAll((fields) =>
      (fields as HTMLInputElement[]).map(({ value, checked }) => `${value} ${checked}`),
    );

/** Opens the screen and fills in what comes before the last press. */
async function open(page: Page, world: JourneyWorld, { route, fill }: Write, params?: object) {
  await openScreen(page, route, params);
  await fill?.(page, world);
}

/** Leaves the screen, even while a sheet covers it, as the phone's back button does. */
async function leave(page: Page) {
  for (const name of ['Back', 'Close']) {
    const button = page.getByRole('button', { name, exact: true, includeHidden: true }).last();
    if (await button.count()) return button.evaluate((element: HTMLElement) => element.click());
  }
  return openScreen(page, 'MoreScreen');
}

/** Holds back these requests until the returned function is called. */
async function holdAnswers(page: Page, method: string, path: RegExp) {
  const { promise: isOver, resolve } = Promise.withResolvers<void>();
  await page.route(
    ({ pathname }) => path.test(pathname),
    async (route) => {
      if (route.request().method() === method) await isOver;
      await route.continue();
    },
  );
  return resolve;
}

/** Closes the open alert, if there is one. It is in the DOM a moment before it can be pressed. */
async function closeAlert(page: Page) {
  const alert = page.locator('[role=alertdialog]');
  if (await alert.count()) await alert.getByRole('button').last().click();
}

/** Runs in the page: returns whether a click would hit the element. */
async function meet(element: Element) {
  if (!element.isConnected) return false;
  // The tab bar covers the lower edge of a screen. Sheets move into view by themselves.
  if (!element.closest('[role=dialog]')) {
    element.scrollIntoView({ block: 'center', inline: 'nearest' });
  }
  const { left, top, width, height } = element.getBoundingClientRect();
  await new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve)));
  if (element.getBoundingClientRect().top !== top) return false;
  const met = document.elementFromPoint(left + width / 2, top + height / 2);
  return element.contains(met) && !element.matches(':disabled, [aria-disabled=true]');
}

/**
 * Playwright's `trial` clicks are real clicks that it blocks in the page. On a busy machine, a slow
 * one gets through and triggers the write too early.
 */
const canBePressed = (target: Locator) => target.evaluate(meet, undefined, { timeout: 2000 });

/** Clicks twice before the next render, and returns the values of the fields at that time. */
async function pressTwice(page: Page, { openers = [], last }: Write) {
  const target = last(page);
  await expect(async () => {
    if (!(await target.isVisible())) {
      for (const opener of openers) await opener(page).click({ timeout: 1000 });
    }
    // An element that is just closing can't be pressed.
    expect(await canBePressed(target)).toBe(true);
    // Sheets open slowly on a busy machine.
  }).toPass({ timeout: 45_000, intervals: [50] });
  const typed = await readFields(page);
  await takeMessages(page);
  const pressed = (await target.elementHandle()) as ElementHandle<HTMLElement> | null;
  await pressed?.evaluate((element) => {
    element.click();
    element.click();
  });
  return { typed, pressed };
}

/**
 * Expects a single message. `isQuiet` is given if the client first looks the write up several
 * times: the clock is moved forward between these requests.
 */
async function expectOneMessage(page: Page, text = '', isQuiet?: () => Promise<void>) {
  const read = async () => {
    await isQuiet?.();
    if (isQuiet) await page.clock.fastForward(20_000);
    return readMessages(page);
  };
  await expect.poll(read, { intervals: [50] }).not.toEqual([]);
  await closeAlert(page);
  const messages = await readMessages(page);
  expect(messages, `said once: ${messages.join(' / ')}`).toEqual([expect.stringContaining(text)]);
  expect(messages[0]).not.toMatch(/success|was sent|recorded|saved/i);
  // Lets the message disappear. Otherwise the next one of its kind would only renew it.
  await page.clock.fastForward(10_000);
  // Lets closing sheets finish their animation.
  await page.clock.runFor(500);
}

/**
 * Signs in as the person who sends the write and opens its form. Returns functions that read the
 * statuses of its requests and set the next response.
 */
async function begin(page: Page, world: JourneyWorld, write: Write, seesPlace = false) {
  const { method = 'POST', path } = write;
  const sought = new RegExp(`${path.replaceAll('*', '.*')}$`);
  const isQuiet = write.isShownLate ? followCalls(page, 100) : undefined;
  await page.addInitScript(keepMessages);
  await world.signIn(page, write.who);
  if (write.isFirstGeneration) await world.showFirstGeneration(page);
  const params = await write.getParams?.(world);
  await start(page);
  let known = 0;
  if (seesPlace && write.place?.route) {
    // The place is opened before the write, because its cached content would be shown afterwards.
    const isRead = followCalls(page, 100);
    await goToPlace(page, world, write);
    await isRead();
    known = await countFound(page, write.place);
  }
  await open(page, world, write, params);
  const getStatuses = async () =>
    (await world.calls({ method, path: sought })).map(({ status }) => status);
  const answerNext = (answer: object) => world.answer({ method, path, ...answer });
  return { method, sought, params, getStatuses, answerNext, isQuiet, known };
}

/** The same place may be open below. */
const countFound = (page: Page, place: Place) =>
  place.found(page).filter({ visible: true }).count();

/** Opens the place where people would look for the result. */
async function goToPlace(page: Page, world: JourneyWorld, { place }: Write) {
  if (place?.route) await openScreen(page, place.route, await place.getParams?.(world));
  await place?.reach?.(page);
}

const isFirstOfFrame = (write: Write) =>
  !write.frame || Object.values(WRITES).find(({ frame }) => frame === write.frame) === write;

const NO_ANSWER = 'no answer came';
const EMPTY_ANSWER = 'the answer is empty';

/**
 * Responses that don't tell whether the write was done. If the client then looks the record up, it
 * handles both in the same way, so one of them is enough.
 */
function getEnds(write: Write): string[] {
  if (write.unanswered === 'found') return [NO_ANSWER];
  return [
    ...(write.isOnce || write.place ? [NO_ANSWER] : []),
    ...(isFirstOfFrame(write) ? [EMPTY_ANSWER] : []),
  ];
}

for (const [name, write] of Object.entries(WRITES)) {
  for (const end of getEnds(write)) {
    test(`${name}: done, but ${end}`, async ({ page, world }) => {
      test.setTimeout(90_000);
      const place = end === NO_ANSWER ? write.place : undefined;
      const call = await begin(page, world, write, Boolean(place));
      const { getStatuses, answerNext, known } = call;
      const before = (await getStatuses()).length;
      await answerNext({ isDone: true, ...(end === NO_ANSWER ? { drop: true } : { body: '' }) });
      const { pressed, typed } = await pressTwice(page, write);
      await expect.poll(async () => (await getStatuses()).at(before) ?? 0).toBeGreaterThan(0);

      if (end === NO_ANSWER && write.unanswered !== 'found') {
        await expectOneMessage(page, isRepeatable(write) ? '' : getAdvice(write));
        // The form keeps its values, unless the reloaded record has replaced it.
        expect([String(typed), ''], 'what was typed').toContain(String(await readFields(page)));
        await goToPlace(page, world, write);
        if (place) {
          const message = 'where people look';
          await expect.poll(() => countFound(page, place), { message }).toBe(known + 1);
        }
      } else {
        // After a filing or a decision, the screen must not offer the same write again.
        const isOver = async () => {
          await closeAlert(page);
          return (
            String(await readFields(page)) !== String(typed) || !(await pressed?.evaluate(meet))
          );
        };
        if (!isRepeatable(write)) await expect.poll(isOver).toBe(true);
        await page.clock.runFor(3000);
        // A new language restarts the client, during which messages can't be read.
        await expect(async () => {
          const messages = await readMessages(page);
          expect(messages.filter((text) => /wrong|undefined|null|No answer/.test(text))).toEqual(
            [],
          );
        }).toPass();
      }
      expect((await getStatuses()).slice(before), 'one call').toEqual([200]);
    });
  }
}

for (const [name, write] of Object.entries(WRITES)) {
  test(`${name}: nothing is sent twice, lost or hidden`, async ({ page, world }) => {
    test.setTimeout(150_000);
    const call = await begin(page, world, write);
    const { method, sought, params, getStatuses, answerNext, isQuiet } = call;
    const countCalls = async () => (await getStatuses()).length;

    let typed: string[] | undefined;
    for (const [fault, { answer, says }] of Object.entries(getFaults(write))) {
      await test.step(fault, async () => {
        const before = await countCalls();
        await answerNext(answer);
        const { typed: found } = await pressTwice(page, write);
        typed ??= found;
        expect(found, 'what was typed').toEqual(typed);
        await expectOneMessage(page, says, isQuiet);
        expect((await countCalls()) - before, 'calls').toBe(1);
      });
    }

    await test.step('refused after the person has left', async () => {
      await answerNext(refusal);
      const letAnswersCome = await holdAnswers(page, method, sought);
      expect((await pressTwice(page, write)).typed, 'what was typed').toEqual(typed);
      await leave(page);
      // Lets the screen finish sliding out.
      await page.clock.runFor(500);
      letAnswersCome();
      await expectOneMessage(page, REFUSAL);
      if (!write.findAgain) return;
      await openScreen(page, write.route, params);
      await write.findAgain(page);
    });

    await test.step('with a session that has expired', async () => {
      // Some forms can't be left before the response comes.
      const isStillOpen = typed?.length && String(await readFields(page)) === String(typed);
      if (!isStillOpen) {
        // A sheet that is still open would cover the next screen.
        if (await page.getByRole('dialog').count()) await start(page);
        await open(page, world, write, params);
      }
      const before = await countCalls();
      await answerNext({ status: 401, body: { error: 'Unknown token' } });
      await pressTwice(page, write);
      await expectOneMessage(page);
      await appears(page.getByRole('textbox', { name: /^E-?mail/ }));
      expect((await countCalls()) - before, 'calls').toBe(1);
    });
  });
}
