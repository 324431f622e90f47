/*
 * Checks the swipeable tabs of the spend screen and the sheets opened from them, under touches,
 * raw mouse clicks and slowed or dropped answers. The tests sign in first, open the app and press
 * Spend, apart from one that starts on Requests. Swipes run through a finger from touchScreen,
 * while world sets up answers and reports the calls that were made. Where timing matters, a
 * position is measured while the target is there and clicked later by coordinates, because a
 * locator click would wait until the target is stable. The sheet tests are generated from tables,
 * one test per entry.
 */
import type { Page } from '@playwright/test';
import { button, press } from './controls.ts';
import { isIdle } from './openScreen.ts';
import { touchScreen } from './touchScreen.ts';
import { expect, test } from './world.ts';

/** Swipes until the next tab's list is visible, and back again. */
async function turnBack(page: Page) {
  const lists = page.getByText('Expense reports', { exact: true });
  // Counted before the touch, because the check below is relative: if one list is rendered now,
  // two must be found while the finger is down.
  const count = await lists.count();
  const finger = await touchScreen(page, 500);
  await finger.start(300);
  await finger.moveTo(180);
  // The next list is already rendered.
  await expect(lists).toHaveCount(count + 1);
  // The finger lifts at 299 after starting at 300, so the swipe covers 120 pixels to the left but
  // ends almost where it began.
  await finger.moveTo(299);
  await finger.end();
}

test('after a swipe that was turned back, filters and forms belong to the visible list', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await page.goto(world.address);
  await press(page, 'Spend');
  await expect(button(page, 'Design conference, Dubai')).toBeVisible();
  await turnBack(page);
  await press(page, 'Filters');
  // The Submitter filter stands for the list on which the swipe began. The neighbour was rendered
  // during the swipe and must not have taken over the filters.
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Submitter' })).toBeVisible();
  await page.keyboard.press('Escape');
  // A touch would stop a sheet that is still sliding out, and open it again.
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // An employee's own expense goes into their own reports, not into those of the team.
  const mine = page.getByRole('tab', { name: 'My expenses' });
  await mine.click();
  await expect(mine).toHaveAttribute('aria-selected', 'true');
  // A touch would stop a list that is still sliding in.
  const reports = button(page, 'Expense reports');
  // The selected tab alone does not show that the slide is over, so the left edge is polled too.
  // An element without a box yields undefined, which does not pass as a small number.
  await expect.poll(async () => (await reports.boundingBox())?.x).toBeLessThan(17);
  await turnBack(page);
  await page.getByRole('button', { name: 'Create new' }).click();
  await page.getByRole('menuitem', { name: 'Expense', exact: true }).click();
  await page.getByRole('menuitem', { name: 'Enter manually' }).click();
  // Reads the recorded calls anew on each poll and keeps only requests for draft reports, so other
  // listings of the same path do not disturb the comparison.
  const getDraftScopes = async () =>
    (await world.calls({ path: /\/expense_reports$/ }))
      .filter(({ query }) => query.status === 'draft')
      .map(({ query }) => query.scope);
  // The whole array is compared: a draft request for another scope ahead of this one would give
  // two entries and fail.
  await expect.poll(getDraftScopes).toEqual(['myself']);
});

/**
 * Moves 300 pixels to the left and returns without checking that the tab has changed. The callers
 * depend on this, since they act while the change may still be under way.
 */
async function swipeToNextTab(page: Page) {
  const finger = await touchScreen(page, 500);
  await finger.start(340);
  await finger.moveTo(40);
  await finger.end();
}

test('filters that are opened right after a swipe are those of the list that was swiped in', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'administrator');
  await page.goto(world.address);
  await press(page, 'Spend');
  await page.getByRole('tab', { name: 'My expenses' }).click();
  // The swipe must start from this list, so the test waits until at least a part of it is on
  // screen.
  await expect(button(page, 'Expense reports')).toBeInViewport();
  await swipeToNextTab(page);
  await press(page, 'Filters');
  await expect(page.getByRole('dialog')).toContainText('Accounting sync');
});

test('who opens a form from a list right after swiping to it comes back to that list', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await page.goto(world.address);
  await press(page, 'Spend');
  const mine = page.getByRole('tab', { name: 'My expenses' });
  await mine.click();
  const create = page.getByText('Create expense report');
  // Remembers where the button lies while its tab is open. The position serves twice below: to
  // tell when the list has nearly arrived, and as the place to click.
  const { x = 0, y = 0 } = (await create.boundingBox()) ?? {};
  await page.getByRole('tab', { name: 'To review' }).click();
  await expect(button(page, 'Design conference, Dubai')).toBeInViewport();
  await swipeToNextTab(page);
  // Polls every 20 milliseconds to catch the list just before it comes to rest. With a remembered
  // x of 16, a button at 18 is 2 pixels away and passes, one at 20 does not.
  await expect
    .poll(async () => Math.abs(((await create.boundingBox())?.x ?? 0) - x), { intervals: [20] })
    .toBeLessThan(3);
  // A mouse click by coordinates goes out at once, whereas a locator click would first wait for
  // the button to stop moving.
  await page.mouse.click(x + 10, y + 10);
  await expect(page.getByRole('textbox', { name: 'Report name' })).toBeVisible();
  await press(page, 'Back');
  await expect(mine).toHaveAttribute('aria-selected', 'true');
});

test('two quick swipes lead past a tab, and back', async ({ page, world }) => {
  await world.signIn(page, 'administrator');
  await page.goto(world.address);
  await press(page, 'Spend');
  const tabs = page.getByRole('tab');
  // The table below counts on three tabs: two swipes lead from the first past the middle one to
  // the last, and two more lead back.
  await expect(tabs).toHaveCount(3);
  await isIdle(page);
  // Going from 250 to 170 moves left towards the last tab, the reverse moves right towards the
  // first. The const assertion keeps each row a tuple, so the positions stay numbers and the third
  // entry a locator.
  for (const [from, to, tab] of [
    [250, 170, tabs.last()],
    [170, 250, tabs.first()],
  ] as const) {
    // Nothing is awaited between the two swipes except the touches themselves. If one of them were
    // lost, the middle tab would be selected and the check after the loop would fail.
    for (let swipe = 0; swipe < 2; swipe += 1) {
      const finger = await touchScreen(page, 500, { isQuick: true });
      await finger.start(from);
      await finger.moveTo(to);
      await finger.end();
    }
    await expect(tab).toHaveAttribute('aria-selected', 'true');
  }
});

test('right after a change of tabs, a press reaches the button under the finger', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await page.goto(world.address);
  await press(page, 'Spend');
  const approve = button(page, 'Trade fair in Jeddah').getByRole('button', { name: 'Approve' });
  // A trial click runs the checks of a real click, such as being visible and no longer moving, but
  // does not press. The box measured next is therefore that of a resting button.
  await approve.click({ trial: true });
  const { x = 0, y = 0 } = (await approve.boundingBox()) ?? {};
  await page.getByRole('tab', { name: 'My expenses' }).click();
  const mine = button(page, 'Expense reports');
  await expect.poll(async () => (await mine.boundingBox())?.x).toBeLessThan(17);
  await page.getByRole('tab', { name: 'To review' }).click();
  // Sent without waiting for the list to slide back. The dialog shows that the press reached
  // Approve rather than whatever passed under that point.
  await page.mouse.click(x + 10, y + 10);
  await expect(page.getByRole('dialog')).toContainText('Approve expense report');
});

test('a list that loads quickly shows no placeholders, even while another list is loading', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  // Holds the approvals back for 30 seconds, so that their placeholders can still be pulsing when
  // the other list is opened.
  await world.answer({ method: 'GET', path: '/requests/approvals', delay: 30_000, times: 9 });
  await page.goto(world.address);
  await page.getByRole('button', { name: 'Requests', exact: true }).click();
  // Runs inside the browser, so it can use nothing from the test's own scope. Only CSS animations
  // have an animationName, hence the check before it is read.
  const countSigns = () =>
    document
      .getAnimations()
      .filter((one) => 'animationName' in one && one.animationName === 'pulse').length;
  await expect.poll(() => page.evaluate(countSigns)).toBeGreaterThan(0);

  // The delay has to be long enough for placeholders to appear at all, because the promise below
  // resolves only when one is added.
  await world.answer({ method: 'GET', path: '*/approvables', delay: 3000 });
  // Deliberately not awaited here: the promise needs the click that follows, so waiting for it now
  // would never end.
  const firstSign = page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const find = (pressedAt: number) =>
          new MutationObserver((changes, observer) => {
            const added = changes.flatMap(({ addedNodes }) => [...addedNodes]);
            const isSign = (element: Element) =>
              getComputedStyle(element).animationName === 'pulse';
            // An observer reports only the root of an inserted subtree, so the descendants are
            // searched as well. Text nodes are skipped, as they have no computed style.
            const isThere = added.some(
              (node) =>
                node instanceof Element && [node, ...node.querySelectorAll('*')].some(isSign),
            );
            if (!isThere) return;
            observer.disconnect();
            // Both values are milliseconds on the page's own clock, so their difference is the
            // time from the press to the first placeholder.
            resolve(performance.now() - pressedAt);
          }).observe(document.body, { childList: true, subtree: true });
        // Listening on the window in the capture phase starts the observer before handlers further
        // down react to the click. Later clicks are ignored.
        addEventListener('click', ({ timeStamp }) => find(timeStamp), {
          capture: true,
          once: true,
        });
      }),
  );
  await press(page, 'Spend');
  // A placeholder 120 milliseconds after the press fails, one after 310 passes.
  expect(await firstSign).toBeGreaterThan(290);
});

test.describe('sheets for expenses and reports', () => {
  test.beforeEach(async ({ page, world }) => {
    await world.signIn(page, 'employee');
    await page.goto(world.address);
    await press(page, 'Spend');
  });

  const sheetOf = (page: Page) => page.getByRole('dialog');
  const choose = (page: Page, role: 'radio' | 'checkbox', name: string | RegExp) =>
    sheetOf(page).getByRole(role, { name }).click();
  const search = (page: Page, text: string) => sheetOf(page).getByRole('textbox').fill(text);

  // Two ways to reach the sheet in which a report can be created. Each key becomes part of a test
  // title.
  const NEW_REPORT_FIELDS: Record<string, (page: Page) => Promise<void>> = {
    'the list of expenses': async (page) => {
      await press(page, 'Expenses');
      await button(page, 'Careem').getByRole('button').click();
    },
    'the expense form': async (page) => {
      await press(page, 'Expenses');
      await press(page, 'Careem');
      await page.getByRole('combobox', { name: /^Add to expense report/ }).click();
    },
  };
  for (const [place, open] of Object.entries(NEW_REPORT_FIELDS)) {
    test(`a report that is created from ${place} is created once`, async ({ page, world }) => {
      await open(page);
      await search(page, 'Riyadh trip ');
      const create = sheetOf(page).getByRole('button', { name: 'Riyadh trip (New report)' });
      await expect(create).toBeVisible();
      // Set only once the create button is visible, so the first search is not slowed. Later
      // listings take 1.5 seconds, which leaves time for the second press before the new report is
      // listed.
      await world.answer({ method: 'GET', path: '*/expense_reports', delay: 1500, times: 9 });
      // `hover` waits until the sheet has stopped moving.
      await create.hover();
      const { x = 0, y = 0 } = (await create.boundingBox()) ?? {};
      await create.click();
      await expect(page.getByText('Expense report created')).toBeVisible();
      // Presses the same spot again by coordinates, because the create button may no longer be
      // there for a locator to find.
      await page.mouse.click(x + 20, y + 10);
      const created = sheetOf(page).getByRole('radio', { name: /^Riyadh trip/ });
      await expect(created).toBeVisible();
      // Read once, after the new report is listed. A second creation caused by the extra press
      // would make the length 2.
      expect(await world.calls({ method: 'POST', path: /\/expense_reports$/ })).toHaveLength(1);
    });
  }

  test('an expense is added only to a marked report that the search still shows', async ({
    page,
  }) => {
    await press(page, 'Expenses');
    await button(page, 'Careem').getByRole('button').click();
    await choose(page, 'radio', 'March subscriptions');
    const add = sheetOf(page).getByRole('button', { name: 'Add to report' });
    await expect(add).toBeEnabled();
    await search(page, 'Dammam');
    // Waits for the search to take effect. The marked report is now filtered out, so the button
    // that was enabled by it must be disabled.
    await expect(sheetOf(page).getByRole('radio')).toHaveCount(1);
    await expect(add).toBeDisabled();
    await choose(page, 'radio', 'Usability tests in Dammam');
    await add.click();
    await expect(button(page, 'Careem')).toContainText('Usability tests in Dammam');
  });

  type Sheet = {
    path: string;
    /** Opens the sheet for one of two records and fills it in. */
    fill: (page: Page, isSecond: boolean) => Promise<void>;
    /**
     * Name of the button that sends the sheet, followed by the message that announces success.
     */
    send: string;
    said: string;
    /**
     * Must hold for the second record's input, since it is checked after the first record's answer
     * has arrived.
     */
    isFilled: (page: Page) => Promise<void>;
  };
  const LATE_ANSWERS: Record<string, Sheet> = {
    'an expense into a report': {
      path: '*/attach',
      fill: async (page, isSecond) => {
        // Only the first call changes to the expenses. The second relies on the page still being
        // there.
        if (!isSecond) await press(page, 'Expenses');
        await button(page, isSecond ? 'Figma' : 'Careem')
          .getByRole('button')
          .click();
        await choose(page, 'radio', 'March subscriptions');
      },
      send: 'Add to report',
      said: 'Claims added to the report',
      isFilled: (page) =>
        expect(sheetOf(page).getByRole('radio', { name: 'March subscriptions' })).toBeChecked(),
    },
    'expenses into a report': {
      path: '*/attach_claims',
      fill: async (page, isSecond) => {
        const report = isSecond ? 'Usability tests in Dammam' : 'March subscriptions';
        await button(page, report).getByRole('button').click();
        await page.getByRole('menuitem', { name: 'Add existing expense' }).click();
        await choose(page, 'checkbox', isSecond ? 'Figma' : 'Careem');
      },
      send: 'Add to report',
      said: 'Claims added to the report',
      isFilled: (page) =>
        expect(sheetOf(page).getByRole('checkbox', { name: 'Figma' })).toBeChecked(),
    },
    'a reminder': {
      path: '*/send_reminder',
      fill: async (page, isSecond) => {
        const report = isSecond ? 'Usability tests in Dammam' : 'Design conference, Dubai';
        await button(page, report).getByRole('button', { name: 'Send reminder' }).click();
        // The report's own title serves as the text, so the check can tell the second reminder
        // from the first.
        await sheetOf(page).getByRole('textbox').fill(report);
      },
      send: 'Send reminder',
      said: 'Reminder sent',
      isFilled: (page) =>
        expect(sheetOf(page).getByRole('textbox')).toHaveValue('Usability tests in Dammam'),
    },
  };
  for (const [what, { path, fill, send, said, isFilled }] of Object.entries(LATE_ANSWERS)) {
    test(`the late answer to ${what} leaves the next sheet open`, async ({ page, world }) => {
      // The second reminder needs a report that has been submitted. This is done through the
      // interface of the server, and the reload lets the page pick up the new state.
      if (what === 'a reminder') {
        type Reports = { expense_reports: { id: number; title: string }[] };
        const reports = '/spend/spend_management/v1/expense_reports';
        const { expense_reports: all } = await world.ask<Reports>(
          'employee',
          `${reports}?scope=myself&page=1&per_page=50`,
        );
        const id = all.find(({ title }) => title === 'Usability tests in Dammam')?.id;
        await world.ask('employee', `${reports}/${id}/submit?`, {});
        await page.reload();
        await press(page, 'Spend');
      }
      await fill(page, false);
      // The four seconds must outlast closing the first sheet and filling in the second, or the
      // answer would come too early to test anything.
      await world.answer({ method: 'POST', path, delay: 4000 });
      await sheetOf(page).getByRole('button', { name: send }).click();
      await sheetOf(page).getByRole('button', { name: 'Close' }).click();
      await expect(sheetOf(page)).toHaveCount(0);
      await fill(page, true);
      // The second sheet has not been sent yet, so this message can only belong to the first.
      await expect(page.getByText(said)).toBeVisible();
      await isFilled(page);
      await sheetOf(page).getByRole('button', { name: send }).click();
      await expect(sheetOf(page)).toHaveCount(0);
      const sent = await world.calls({ method: 'POST', path: path.slice(1) });
      expect(sent).toHaveLength(2);
    });
  }

  test('after a lost connection, all chosen expenses are sent again, also those that the search hides', async ({
    page,
    world,
  }) => {
    const report = button(page, 'March subscriptions');
    await report.getByRole('button').click();
    await page.getByRole('menuitem', { name: 'Add existing expense' }).click();
    await choose(page, 'checkbox', 'Careem');
    await search(page, 'Figma');
    // Careem has to be hidden before the first attempt, otherwise the test would not cover chosen
    // expenses outside the search.
    await expect(sheetOf(page).getByRole('checkbox', { name: 'Careem' })).toBeHidden();
    await choose(page, 'checkbox', 'Figma');
    await world.answer({ method: 'POST', path: '*/attach_claims', drop: true });
    const add = sheetOf(page).getByRole('button', { name: 'Add to report' });
    await add.click();
    await expect(page.getByText('Something went wrong try again')).toBeVisible();
    // Nothing is chosen again before this second press, so a total of 2 expenses means that the
    // hidden choice survived the failure.
    await add.click();
    await expect(report).toContainText('2 expenses');
  });
});
