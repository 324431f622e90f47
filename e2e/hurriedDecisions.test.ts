/*
 * Checks that a manager's press decides only on what stood there and was read, while others file,
 * change or decide requests. A test typically opens a list, changes the world behind the page's
 * back, and then presses. The outcome is taken from the recorded POST calls as well as from the
 * screen, so a press that has to be held back is proved by the absence of a call. The main
 * scenarios run in four places, which covers both looks of the client.
 */
import type { Page } from '@playwright/test';
import { askForLoan } from './askForLoan.ts';
import { findReport } from './findReport.ts';
import { openScreen, startAt } from './openScreen.ts';
import { getQuestions, openTeamRequests, rejectElsewhere } from './requestListSteps.ts';
import { expect, type JourneyWorld, test } from './world.ts';

test.use({ plan: { now: '2026-03-10T11:00:00+03:00' } });

/**
 * `isFirstGeneration` asks the tests to switch the look, which has to happen before `open` is
 * called.
 */
type Place = { isFirstGeneration?: boolean; open: (page: Page) => Promise<unknown> };

/** The places where a manager decides on one request after the other. */
const PLACES: Record<string, Place> = {
  "the team's list": { open: openTeamRequests },
  home: { open: (page) => page.goto('/') },
  "the first generation's list": {
    isFirstGeneration: true,
    open: async (page) => {
      await page.goto('/');
      await page.getByRole('tab', { name: 'Requests' }).click();
    },
  },
  "the first generation's home": {
    isFirstGeneration: true,
    open: async (page) => {
      await page.goto('/');
      await page.getByTestId('dropdown-button').click();
      await page.getByTestId('team_requests-button').click();
    },
  },
};

/**
 * `getByText` also finds a part of a text, so the message may go on after these words.
 */
const CHANGED = 'This request was changed. Look at it again before you decide';

/**
 * Screens below the open one may stay in the page, so hidden buttons are left out. The result can
 * still hold one button per row, and callers choose by position.
 */
const see = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

/** The ids of the approvals that wait for the manager, newest first. */
async function getWaiting(world: JourneyWorld) {
  const path = '/mobile/v2/requests/approvals?type=assigned_requests&filter[status][]=Pending';
  // There are two ids: the outer one is the approval's and appears in the paths of decisions, the
  // inner one is the request's own and is needed to change it.
  const { requests } = await world.ask<{ requests: { id: number; request: { id: number } }[] }>(
    'manager',
    path,
  );
  return requests;
}

/**
 * Shortens "/requests/approvals/812/approve" to "812/approve" and keeps the order of the calls, so
 * that one comparison covers what was decided, how and in which order.
 */
const getDecisions = async (world: JourneyWorld) =>
  (
    await world.calls({ method: 'POST', path: /\/requests\/approvals\/\d+\/(approve|reject)$/ })
  ).map(({ path }) => path.replace('/requests/approvals/', ''));

for (const [name, { isFirstGeneration = false, open }] of Object.entries(PLACES)) {
  test(`presses on ${name} decide only on what they were aimed at and what was read, while others file and change requests`, async ({
    page,
    world,
  }) => {
    await world.patch({ set: { requests: { employee: 45 } } });
    await askForLoan(world, 12_000);
    // The loan was filed last and therefore comes first. The two requests behind it fill the
    // second and third row.
    const [loan, letter, next] = await getWaiting(world);
    if (!loan || !letter || !next) throw new Error('Nothing waits');
    await world.signIn(page, 'manager');
    if (isFirstGeneration) await world.showFirstGeneration(page);
    await open(page);
    const approve = see(page, 'Approve');
    await expect(page.getByText('12,000').filter({ visible: true }).first()).toBeVisible();
    // The page learns of neither step: a newer loan now belongs above all rows, and the loan shown
    // with 12,000 has become one of 50,000. Putting the new row in at once would shift every
    // button by one.
    await askForLoan(world, 900);
    await askForLoan(world, 50_000, loan.request.id);

    // Presses at the same place, one after the other, until well after the outcome.
    await approve.nth(1).scrollIntoViewIfNeeded();
    // The second button belongs to the letter. Its box is measured once, and the clicks go to
    // these coordinates, so they would hit any other button that moved there.
    const box = await approve.nth(1).boundingBox();
    if (!box) throw new Error('Nothing to approve');
    const boxBelow = await approve.nth(2).boundingBox();
    const confirm = see(page, 'OK');
    // Eight presses, 350 ms of the page's clock apart, cover 2.8 seconds. A dialog that appears is
    // closed, so that it doesn't catch the next press.
    for (let press = 0; press < 8; press += 1) {
      await page.mouse.click(box.x + box.width / 2, box.y + box.height / 2);
      await page.clock.runFor(350);
      if (await confirm.isVisible()) await confirm.click();
    }
    expect(await getDecisions(world)).toEqual([`${letter.id}/approve`]);
    // The letter's button is gone, so `nth(1)` is now that of the next request. It stands where
    // `nth(2)` stood before, so no row has moved up or down.
    expect(await approve.nth(1).boundingBox()).toEqual(boxBelow);

    // The loan on the screen is out of date, so this press only shows the new amount. The second
    // press counts, because 50,000 has been in view by then.
    await approve.first().click();
    await expect(page.getByText(CHANGED)).toBeVisible();
    await expect(page.getByText('50,000').filter({ visible: true }).first()).toBeInViewport();
    await approve.first().click();
    await expect.poll(() => getDecisions(world)).toHaveLength(2);
    if (name === "the first generation's list") await confirm.click();

    // The buttons of the approved request are disabled before they disappear.
    await expect(see(page, 'Reject').first()).toBeEnabled();
    // With the loan approved too, the first button that is left belongs to `next`.
    await see(page, 'Reject').first().click();
    await page.getByRole('textbox').filter({ visible: true }).last().fill('Too much');
    // In today's look, the button that confirms has the same name as those of the rows. It comes
    // last in the page.
    await see(page, isFirstGeneration ? 'Submit' : 'Reject')
      .last()
      .click();
    await expect.poll(() => getDecisions(world)).toHaveLength(3);
    expect(await getDecisions(world)).toEqual([
      `${letter.id}/approve`,
      `${loan.id}/approve`,
      `${next.id}/reject`,
    ]);
  });

  test(`on ${name}, an expense report that was sent again is shown before anybody decides on it`, async ({
    page,
    world,
  }) => {
    const { add } = await findReport(world);
    await add('Figma');
    await world.signIn(page, 'manager');
    if (isFirstGeneration) await world.showFirstGeneration(page);
    await open(page);
    const seeAmount = (amount: string) =>
      expect(page.getByText(amount).filter({ visible: true }).first()).toBeInViewport();
    await see(page, 'Approve').first().scrollIntoViewIfNeeded();
    // The amounts follow the report's growth: 2,612.50 at first, 2,659.50 after another 47, and
    // 3,071.50 after another 412. Each one thus tells which state of the report is shown.
    await seeAmount('2,612.50');
    await world.passTime(page, 10);
    await add('Careem');
    // A rejection is held back just like an approval, since it would also rest on an amount that
    // no longer holds.
    await see(page, 'Reject').first().click();
    await expect(page.getByText(CHANGED)).toBeVisible();
    await seeAmount('2,659.50');
    await world.passTime(page, 10);
    await add('Lusin');
    await see(page, 'Approve').first().click();
    await seeAmount('3,071.50');
    const decisions = { method: 'POST', path: /expense_reports\/\d+\/(approve|reject)$/ };
    // Two presses have met a changed report, and neither was sent. Only the next press follows an
    // amount that is still current.
    expect(await world.calls(decisions)).toEqual([]);
    await see(page, 'Approve').first().click();
    await expect.poll(async () => (await world.calls(decisions)).length).toBe(1);
  });
}

test('a changed request is shown before the decision, however many others were filed since', async ({
  page,
  world,
}) => {
  await askForLoan(world, 12_000);
  const [loan] = await getWaiting(world);
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  await expect(page.getByText('12,000').filter({ visible: true }).first()).toBeVisible();
  // Far more than the next page holds.
  for (let count = 0; count < 45; count += 1) await askForLoan(world, 900);
  // The changed loan keeps its id, but 45 newer ones now lie before it. The client has to find it
  // although it isn't in the first pages of the list any more.
  await askForLoan(world, 50_000, loan?.request.id);
  await world.passTime(page, 1);
  await see(page, 'Approve').first().click();
  await expect(page.getByText(CHANGED)).toBeVisible();
  await expect(page.getByText('50,000').filter({ visible: true }).first()).toBeInViewport();
  expect(await getDecisions(world)).toEqual([]);
});

test('a request that was decided elsewhere says so without reading all that still wait', async ({
  page,
  world,
}) => {
  await world.patch({ set: { requests: { employee: 100 } } });
  await askForLoan(world, 12_000);
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  await expect(page.getByText('12,000').filter({ visible: true }).first()).toBeVisible();
  await rejectElsewhere(world);
  await world.passTime(page, 1);
  // Remembers how many questions the page had asked before the press, so that `slice` leaves only
  // those that the press caused.
  const before = (await getQuestions(world, 'assigned_requests')).length;
  await see(page, 'Approve').first().click();
  await expect(page.getByText('This request no longer waits for your decision')).toBeVisible();
  const questions = (await getQuestions(world, 'assigned_requests')).slice(before);
  // With more than 100 requests waiting, reading them all would ask for further pages. The set
  // ignores how often the first page was read and fails as soon as another one was asked for.
  expect(new Set(questions.map((question) => question.page))).toEqual(new Set(['1']));
});

test('what an opened report has shown its reviewer is in the row of its request after "Back"', async ({
  page,
  world,
}) => {
  const { id, add } = await findReport(world);
  await add('Figma');
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  const row = page.getByRole('button', { name: /Expense report.*Design conference, Dubai/ });
  await expect(row).toContainText('2,612.50');
  // The row was rendered before this expense was added, so it can get the new amount only from the
  // report that is opened next.
  await add('Careem');
  // The list can remain below the opened report and has such buttons too. The report's own button
  // is the last.
  const approve = page.getByRole('button', { name: 'Approve', exact: true }).last();
  const goBack = () => page.getByRole('button', { name: 'Back' }).click();
  await row.click();
  await expect(approve).toBeEnabled();
  await goBack();
  await expect(row).toContainText('2,659.50');

  await row.click();
  await approve.click();
  const confirm = page.getByRole('dialog').getByRole('button', { name: 'Approve' });
  // The dialog has to be ready before the same manager approves the report elsewhere. The
  // confirmation then comes from a state that was right when it was opened.
  await expect(confirm).toBeEnabled();
  await world.passTime(page, 1);
  await world.ask('manager', `/spend/spend_management/v1/expense_reports/${id}/approve?`, {});
  await confirm.click();
  await expect(page.getByText('This request no longer waits for your decision')).toBeVisible();
  await goBack();
  await expect(row.getByLabel('Badge: Approved')).toBeVisible();
});

for (const name of ["the team's list", "the first generation's list"]) {
  test(`a request that the manager may not read any more leaves ${name} at the next visit`, async ({
    page,
    world,
  }) => {
    await askForLoan(world, 13_700);
    const { isFirstGeneration = false, open } = PLACES[name] ?? { open: openTeamRequests };
    await world.signIn(page, 'manager');
    if (isFirstGeneration) await world.showFirstGeneration(page);
    await open(page);
    const loan = page.getByText('13,700').filter({ visible: true });
    await expect(loan).toBeVisible();
    await rejectElsewhere(world);
    await world.passTime(page, 1);
    const error = 'You may not see this request.';
    const details = { method: 'GET', path: '/employees/*/requests*' };
    // From here on, the details of the request are refused. The row stays beside the error for
    // now, so that the manager can see what the message is about.
    await world.answer({ ...details, times: 9, status: 403, body: { error } });
    await see(page, 'Approve').first().click();
    await expect(page.getByText(error)).toBeVisible();
    await expect(loan).toBeVisible();
    // The first generation has its navigation as tabs, today's look has buttons.
    const select = (tab: string) =>
      page.getByRole(isFirstGeneration ? 'tab' : 'button', { name: tab, exact: true }).click();
    await select('Home');
    await select('Requests');
    // A loaded list has to be there first. While it is loading, the loan would be hidden for the
    // wrong reason.
    await expect(see(page, 'Approve').first()).toBeVisible();
    await expect(loan).toBeHidden();
  });
}

test('while a row is checked on a slow line, only its own button is busy, and it is approved once', async ({
  page,
  world,
}) => {
  await world.patch({ set: { requests: { employee: 45 } } });
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  const approve = see(page, 'Approve');
  await expect(approve.first()).toBeVisible();
  await world.passTime(page, 10);
  // Five seconds keep the check of the row going while the list is scrolled away and back.
  await world.answer({ method: 'GET', path: '/requests/approvals', delay: 5000 });
  await approve.first().click();
  const busy = approve.and(page.locator('[aria-busy=true]'));
  await expect(busy).toHaveCount(1);
  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, 2500);
  // The filter for visible elements doesn't care about the scroll position, so a count of 0 means
  // that the row is no longer rendered. It must be busy again when it is rendered anew, so this
  // state can't live in the row alone.
  await expect(busy).toHaveCount(0);
  await page.mouse.wheel(0, -2500);
  await expect(busy).toHaveCount(1);
  // `force` skips the wait for a button that can be pressed, so the click really lands on the busy
  // one. It must not lead to a second decision.
  await busy.click({ force: true });
  await expect(page.getByLabel('Badge: Approved')).toBeVisible();
  expect(await getDecisions(world)).toHaveLength(1);
});

test('a decided row keeps its outcome when the next decision is made just as the list is loaded again', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  const approve = see(page, 'Approve');
  // Each decided row says it twice.
  const outcomes = page.getByText('Approved', { exact: true }).filter({ visible: true });
  await expect(approve.nth(1)).toBeVisible();
  const before = await outcomes.count();
  await world.answer({ method: 'GET', path: '/requests/approvals', delay: 3000, times: 9 });
  // The wait starts before the press that causes the reload, so the response can't slip by.
  const reloaded = page.waitForResponse(/\/requests\/approvals\?/);
  await approve.first().click();
  await expect(outcomes).toHaveCount(before + 2);
  // The first row has rested by then. While the clock stands still, the cache has the new rows, but
  // the list isn't rendered with them.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 2000);
  // The response must have arrived in full before the second press, which then falls between the
  // new data and its rendering.
  await (await reloaded).finished();
  await approve.first().click();
  await expect(outcomes).toHaveCount(before + 4);
  // Now the timers run and the list is rendered with the loaded rows. Both decisions must still
  // show, two texts each, which makes four more than at the start.
  await page.clock.runFor(2000);
  await expect(outcomes).toHaveCount(before + 4);
});

for (const isFirstGeneration of [false, true]) {
  const look = isFirstGeneration ? 'the first generation' : "today's look";
  test(`no leave of the team moves while the list is loaded again, in ${look}`, async ({
    page,
    world,
  }) => {
    await world.signIn(page, 'manager');
    if (isFirstGeneration) await world.showFirstGeneration(page);
    // The period spans twenty years, so that the leaves filed below fall into it.
    const period = { from: '2020-01-01', to: '2040-01-01' };
    await startAt(page, 'TeamLeavesScreen', period);
    const approve = see(page, 'Approve');
    await expect(approve.first()).toBeVisible();
    const count = await approve.count();
    // Files a leave of one day past the page, then slows down the next two reads of the list. The
    // old rows would have time to show if the client still had them on the screen.
    const fileLeave = async (day: string) => {
      const kind = { leave_type_id: 14, is_re_entry_exit: false, require_ticket: false };
      const leave_request = { ...kind, is_require_vacation_salary: false, from: day, to: day };
      const path = `/mobile/v2/employees/${world.people.employee.id}/leave_requests?`;
      await world.ask('employee', path, { leave_request });
      await world.answer({ method: 'GET', path: '/requests/approvals', delay: 1500, times: 2 });
    };
    // Collects every number of buttons seen until the expected one appears. Starting from 3 with
    // one added, {0, 4} passes, since 0 is the list still loading. {3, 4} fails, because the old
    // rows were shown first and then moved.
    const expectNewAtOnce = async (added: number) => {
      const counts = new Set<number>();
      await expect
        .poll(async () => counts.add(await approve.count()).has(count + added))
        .toBe(true);
      expect([...counts].filter((shown) => shown > 0)).toEqual([count + added]);
    };
    // The screen is left before the leave is filed, so that opening it again counts as a new
    // visit.
    await see(page, 'Back').click();
    await fileLeave('2026-03-18');
    await openScreen(page, 'TeamLeavesScreen', period);
    await expectNewAtOnce(1);

    await page.getByRole('tab', { name: 'On leave' }).click();
    // The buttons must be gone before the tab is opened again, or the old ones would be counted as
    // part of the return.
    await expect(approve).toHaveCount(0);
    await fileLeave('2026-03-22');
    await page.getByRole('tab', { name: 'Leave requests' }).click();
    // `count` dates from before both leaves, so two are added by now.
    await expectNewAtOnce(2);
  });
}
