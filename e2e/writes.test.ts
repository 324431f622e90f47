import type { ElementHandle, Locator, Page } from '@playwright/test';
import { WRITES } from './allWrites.ts';
import { followCalls } from './followCalls.ts';
import { appears, openScreen, start } from './openScreen.ts';
import { type JourneyWorld, test, expect as usualExpect } from './world.ts';
import type { Write } from './writes/Write.ts';

// All these lines together keep the machine busy.
const expect = usualExpect.configure({ timeout: 20_000 });

// A Tuesday, two hours after work began.
test.use({ plan: { now: Date.parse('2026-03-10T11:00:00+03:00') } });

const REFUSAL = 'The office is closed for a moment.';
const refusal = { status: 400, body: { error: REFUSAL } };

const getAdvice = ({ advice = 'Look whether it is there' }: Write) => advice;

type Fault = { answer: object; says?: string };

/** Of a change or a deletion it is always true. */
const isRepeatable = ({ unanswered, method = 'POST' }: Write) =>
  unanswered === 'repeated' || (!unanswered && method !== 'POST');

/** After these somebody is still where they pressed, and can press again. */
const getFaults = (write: Write): Record<string, Fault> => ({
  refused: { answer: refusal, says: REFUSAL },
  broken: { answer: { status: 500 } },
  dropped: {
    // What is on screen is read again, and shows it.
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

/** What is typed and ticked on the screen that is seen. */
const readFields = (page: Page) =>
  page
    .locator('input, textarea')
    .filter({ visible: true })
    .evaluateAll((fields) =>
      (fields as HTMLInputElement[]).map(({ value, checked }) => `${value} ${checked}`),
    );

/** Opens the form, or whatever is filled in before the last press. */
async function open(page: Page, world: JourneyWorld, { route, fill }: Write, params?: object) {
  await openScreen(page, route, params);
  await fill?.(page, world);
}

/** Also from below a sheet, as the phone's own button does. */
async function leave(page: Page) {
  for (const name of ['Back', 'Close']) {
    const button = page.getByRole('button', { name, exact: true, includeHidden: true }).last();
    if (await button.count()) return button.evaluate((element: HTMLElement) => element.click());
  }
  return openScreen(page, 'MoreScreen');
}

/** Keeps answers back; answers a function that lets them go. */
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

/** It is in the page a moment before it can be pressed. */
async function closeAlert(page: Page) {
  const alert = page.locator('[role=alertdialog]');
  if (await alert.count()) await alert.getByRole('button').last().click();
}

/** Runs in the page: whether a press would meet the element. */
async function meet(element: Element) {
  if (!element.isConnected) return false;
  // Away from the tabs, which lie over the lower edge. A sheet comes and goes by itself.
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
 * The runner's own trial press is a real one that it holds back in the page: on a busy machine, one that
 * takes too long slips through and is answered before its time.
 */
const canBePressed = (target: Locator) => target.evaluate(meet, undefined, { timeout: 2000 });

/** Presses twice before anything can be drawn; answers what was typed then. */
async function pressTwice(page: Page, { openers = [], last }: Write) {
  const target = last(page);
  await expect(async () => {
    if (!(await target.isVisible())) {
      for (const opener of openers) await opener(page).click({ timeout: 1000 });
    }
    // What is just closing can't be pressed.
    expect(await canBePressed(target)).toBe(true);
    // A sheet takes its time on a busy machine.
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

/** `isQuiet` comes with what the client looks up before it says anything: time passes between its calls. */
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
  // A message that is still there would only be renewed by the next one of its kind.
  await page.clock.fastForward(10_000);
  // Sheets finish closing.
  await page.clock.runFor(500);
}

/** Opens what is sent as the person who sends it; answers how to count and how to answer its calls. */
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
    // What has been seen before is what would still stand there.
    const isRead = followCalls(page, 100);
    await goToPlace(page, world, write);
    await isRead();
    known = await write.place.found(page).count();
  }
  await open(page, world, write, params);
  const getStatuses = async () =>
    (await world.calls({ method, path: sought })).map(({ status }) => status);
  const answerNext = (answer: object) => world.answer({ method, path, ...answer });
  return { method, sought, params, getStatuses, answerNext, isQuiet, known };
}

/** Goes where people would look. */
async function goToPlace(page: Page, world: JourneyWorld, { place }: Write) {
  if (place?.route) await openScreen(page, place.route, await place.getParams?.(world));
  await place?.reach?.(page);
}

const isFirstOfFrame = (write: Write) =>
  !write.frame || Object.values(WRITES).find(({ frame }) => frame === write.frame) === write;

const NO_ANSWER = 'no answer came';
const EMPTY_ANSWER = 'the answer is empty';

/**
 * How the service may leave somebody who has done something in the dark. Where the client then looks
 * the record up, it goes on from there as after an empty answer: one of both tells.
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
        // Unless the record, read again, has taken the form's place.
        expect([String(typed), ''], 'what was typed').toContain(String(await readFields(page)));
        await goToPlace(page, world, write);
        if (place) await expect(place.found(page), 'where people look').toHaveCount(known + 1);
      } else {
        // Whoever has filed or decided finds nothing there to send once more.
        const isOver = async () => {
          await closeAlert(page);
          return (
            String(await readFields(page)) !== String(typed) || !(await pressed?.evaluate(meet))
          );
        };
        if (!isRepeatable(write)) await expect.poll(isOver).toBe(true);
        await page.clock.runFor(3000);
        // Another language starts the client anew.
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
      // The screen slides out.
      await page.clock.runFor(500);
      letAnswersCome();
      await expectOneMessage(page, REFUSAL);
      if (!write.findAgain) return;
      await openScreen(page, write.route, params);
      await write.findAgain(page);
    });

    await test.step('with a session that has expired', async () => {
      // Some forms let nobody leave before the answer.
      const isStillOpen = typed?.length && String(await readFields(page)) === String(typed);
      if (!isStillOpen) {
        // A sheet of the screen that was left would lie over the next one.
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
