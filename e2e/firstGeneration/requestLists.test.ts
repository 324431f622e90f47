/*
 * Plays decisions on requests against the first generation's lists in a real browser, mostly as a
 * manager: approving, rejecting with a reason, filtering, and what a row shows while its answer is
 * outstanding. The world fixture stands for the service: it changes the data, prepares answers,
 * and tells which calls arrived. A prepared answer has to be in place before the press that sends
 * the request, and its delay sets how long the busy state can be observed. Waits for a request or
 * response are likewise created before the action that causes it, and awaited afterwards.
 */
import type { Page } from '@playwright/test';
import { askForLoan } from '../askForLoan.ts';
import { findReport } from '../findReport.ts';
import { scrollToRequest, seeRequest } from '../forms.ts';
import { comesToRest, isIdle, startAt } from '../openScreen.ts';
import { expect, test } from '../world.ts';

// Outside the peak hours, in which the first generation opens with the punch screen.
test.use({ plan: { now: '2026-03-10T11:00:00+03:00' } });

/**
 * The locator is resolved anew at each use, so it follows the list: once the first row has lost
 * its "Approve", the same call finds the button of the next row. Hidden buttons are left out,
 * because a screen that is not in front may still be in the page.
 */
const see = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).first();

test('a manager approves and rejects requests on home; a rejection needs a reason', async ({
  page,
  world,
}) => {
  await world.patch({ set: { requests: { employee: 12 } } });
  await world.signIn(page, 'manager');
  await world.showFirstGeneration(page);
  await page.goto('/');
  await page.getByTestId('dropdown-button').click();
  await page.getByTestId('team_requests-button').click();

  const path = '/requests/approvals/*/approve';
  // The refusal serves one call only. The first press gets the 400 and its text, and the second
  // press, on a row that must have kept its button, gets through to "Confirmed".
  await world.answer({
    method: 'POST',
    path,
    status: 400,
    body: { error: 'The month is closed.' },
  });
  await see(page, 'Approve').click();
  await expect(page.getByText('The month is closed.')).toBeVisible();
  await see(page, 'OK').click();
  await see(page, 'Approve').click();
  await expect(page.getByText('Confirmed', { exact: true })).toBeVisible();

  await see(page, 'Reject').click();
  const reason = page.getByPlaceholder('Enter the rejection reason');
  // Two blanks instead of an empty field, because a check for mere emptiness would let them
  // through.
  await reason.fill('  ');
  await see(page, 'Submit').click();
  await expect(page.getByText('Comments can not be blank')).toBeVisible();
  await see(page, 'OK').click();
  // The sheet must still be open after the complaint: the field is filled again without another
  // press on "Reject".
  await reason.fill('Too many are away');
  await see(page, 'Submit').click();
  await expect(see(page, 'Rejected')).toBeVisible();
  // This takes the first rejection that was sent. Had the blank reason reached the service, it
  // would be this call, and the comparison below would fail.
  const [rejection] = await world.calls({ method: 'POST', path: /\/reject$/ });
  expect(rejection?.query).toMatchObject({ 'request[comments]': 'Too many are away' });
  // The reason travels in the query, so nothing may be sent as the body.
  expect(rejection?.body).toBeFalsy();
});

test('"View all" loads the list again, also while the cards on home are loading', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await world.showFirstGeneration(page);
  await startAt(page, 'RequestsTabsScreen');
  await expect(see(page, 'Approve')).toBeVisible();
  // The loan is asked for after the list has been shown, so its row can only come from a later
  // load.
  await askForLoan(world, 13_700);
  // Five seconds keep the load for the cards on home unanswered while "View all" is pressed. A
  // list that took this running request for its own reload would be at fault here.
  await world.answer({ method: 'GET', path: '/requests/approvals', delay: 5000 });
  const asked = page.waitForRequest(/\/requests\/approvals/);
  await page.getByRole('tab', { name: 'Home' }).click();
  await asked;
  await see(page, 'View all').click();
  await page.getByRole('tab', { name: 'Team Requests' }).click();
  await expect(page.getByText(/13,700/).filter({ visible: true })).toBeVisible();
});

test("the next rejection's reason can be typed while the first rejection is being sent", async ({
  page,
  world,
}) => {
  await world.patch({ set: { requests: { employee: 12 } } });
  await world.signIn(page, 'manager');
  await world.showFirstGeneration(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Requests' }).click();
  const reason = page.getByPlaceholder('Enter the rejection reason');
  const reject = page
    .getByRole('button', { name: 'Reject', exact: true })
    .filter({ visible: true });
  // The delay leaves 2.5 seconds to open the sheet for the second row and type into it before the
  // first answer arrives.
  await world.answer({ method: 'POST', path: '/requests/approvals/*/reject', delay: 2500 });
  await reject.nth(0).click();
  await reason.fill('Too many are away');
  await see(page, 'Submit').click();
  await expect(reason).toBeHidden();
  await expect(see(page, 'Approve')).toBeDisabled();
  // A press on a busy button doesn't open the request.
  await see(page, 'Approve').click({ force: true });
  // The busy row keeps its "Reject" button, so index 1 is the second row. Pressing index 0 again
  // would hit the row whose rejection is under way.
  await reject.nth(1).click();
  // The cursor must stay where text is inserted, and not jump to the end.
  await reason.pressSequentially('late');
  // From the start of "late", typing "Too " gives "Too late". If the cursor jumped to the end
  // after the first letter, the field would hold "Tlateoo " instead.
  await reason.press('Home');
  await reason.pressSequentially('Too ');
  // The first answer arrives while the second reason is in the field. The update of the list that
  // follows must not empty the field or close the sheet.
  await expect(page.getByText('Rejected', { exact: true }).first()).toBeVisible();
  await expect(reason).toHaveValue('Too late');
  await see(page, 'Submit').click();
  // The press returns before the second rejection is recorded, so the number of calls is polled.
  // Two means that each reason was sent once.
  await expect
    .poll(async () => (await world.calls({ method: 'POST', path: /\/reject$/ })).length)
    .toBe(2);
});

test('a row stays busy until its approval is answered, also when the list is loaded again', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await world.showFirstGeneration(page);
  await page.goto('/');
  const select = (name: string) => page.getByRole('tab', { name }).click();
  await select('Requests');
  // Four seconds must cover the change of tabs, the message and the reload, as the row has to be
  // still unanswered when it is checked again.
  await world.answer({ method: 'POST', path: '/requests/approvals/*/approve', delay: 4000 });
  await see(page, 'Approve').click();
  await expect(see(page, 'Approve')).toBeDisabled();
  await select('My requests');
  // The message about requests arrives while the team's list is out of sight, and coming back to
  // that list then loads it again.
  await page.evaluate(() => window.device.deliverMessage({ data: { category_type: 'requests' } }));
  const reload = page.waitForResponse(/type=assigned_requests/);
  await select('Team Requests');
  await reload;
  // The reloaded rows come from a service that has not yet answered the approval. The busy mark
  // must therefore outlive the replacement of the rows, or the request could be approved twice.
  await expect(see(page, 'Approve')).toBeDisabled();
  await expect(page.getByText('The request was approved.')).toBeVisible();
});

test('while a leave is rejected, "Approve" shows no spinner, wherever the leave is listed', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await world.showFirstGeneration(page);
  // The range of twenty years keeps the test independent of the dates of the leave.
  await startAt(page, 'TeamLeavesScreen', { from: '2020-01-01', to: '2040-01-01' });
  await see(page, 'Reject').click();
  await page.getByPlaceholder('Enter the rejection reason').fill('Too many are away');
  await world.answer({ method: 'POST', path: '/requests/approvals/*/reject', delay: 6000 });
  // Once the request has left, the answer is still up to six seconds away, which is the time in
  // which both screens are checked.
  const sent = page.waitForRequest(/\/reject\?/);
  await see(page, 'Submit').click();
  await sent;
  const expectOnlyRejecting = async () => {
    await expect(see(page, 'Approve')).toBeDisabled();
    // At once: after the answer no button has a spinner.
    const spinning = page.locator('[aria-busy=true]');
    // Unlike the expectations that wait, count() reads the page once. The spinner is looked for on
    // the first visible "Reject" itself, so a spinner in another row does not count.
    expect(await see(page, 'Reject').and(spinning).count()).toBe(1);
    expect(await see(page, 'Approve').and(spinning).count()).toBe(0);
  };
  await expectOnlyRejecting();
  // The same rejection must show as busy in the list on home too, so its state cannot belong to
  // the screen that is being left.
  await see(page, 'Back').click();
  await page.getByTestId('dropdown-button').click();
  await page.getByTestId('team_requests-button').click();
  await expectOnlyRejecting();
});

test('a report that is approved after all shows no spinner in "Reject"', async ({
  page,
  world,
}) => {
  const { add } = await findReport(world);
  await add('Figma');
  await world.signIn(page, 'manager');
  await world.showFirstGeneration(page);
  await page.goto('/');
  await page.getByTestId('dropdown-button').click();
  await page.getByTestId('team_requests-button').click();
  await expect(page.getByText('2,612.50').filter({ visible: true }).first()).toBeVisible();
  // Opening and cancelling the rejection comes first, so that a remembered "Reject" could wrongly
  // take the spinner when the report is then approved.
  await see(page, 'Reject').click();
  await see(page, 'Cancel').click();
  await world.answer({ method: 'POST', path: '*/expense_reports/*/approve', delay: 3000 });
  await see(page, 'Approve').click();
  await expect(see(page, 'Reject')).toBeDisabled();
  const spinning = page.locator('[aria-busy=true]');
  // This waits for the spinner in "Approve" before the next line counts at once. Without it, a
  // count of 0 could merely mean that nothing had started yet.
  await expect(see(page, 'Approve').and(spinning)).toBeVisible();
  expect(await see(page, 'Reject').and(spinning).count()).toBe(0);
});

test('on a narrow phone, what became of a medical report stays inside of its card (ar)', async ({
  page,
  world,
}) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await world.signIn(page, 'manager', 'ar');
  await world.showFirstGeneration(page);
  await startAt(page, 'RequestsTabsScreen');
  const outcome = page.getByText('لم يتم العثور على تقرير صحة').filter({ visible: true });
  await expect(outcome).toBeVisible();
  // A card that is still moving would be measured at a passing position. The left edge is the one
  // to measure, since Arabic text starts at the right and grows towards the left.
  await comesToRest(outcome);
  // The card ends 16 px before the edge of the screen.
  expect((await outcome.boundingBox())?.x).toBeGreaterThan(16);
});

test('after a double press on "Reject", the reason can be typed at once', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await world.showFirstGeneration(page);
  await startAt(page, 'RequestsTabsScreen');
  const reject = see(page, 'Reject');
  const reason = page.getByPlaceholder('Enter the rejection reason');
  // The script of the sheet is loaded when it first opens.
  await reject.click();
  await expect(reason).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(reason).toBeHidden();
  // The position is read while no sheet is open. Later the sheet can cover the button, and a press
  // through the locator would wait for it to be reachable, whereas a mouse press lands on whatever
  // is there.
  const { x = 0, y = 0, width = 0, height = 0 } = (await reject.boundingBox()) ?? {};
  const tap = () => page.mouse.click(x + width / 2, y + height / 2);
  // The clock stands still, so that the second press comes 350 ms after the first on any machine.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await tap();
  // With the clock stopped the sheet may not have finished opening, so it only has to exist here.
  // Running the clock for 350 ms then brings the focus.
  await expect(page.getByRole('dialog')).toBeAttached();
  await page.clock.runFor(350);
  await expect(reason).toBeFocused();
  await tap();
  await page.clock.resume();
  // A late effect of the second press, such as the sheet closing, would show only after the clock
  // runs again, so the focus is checked once more when the page has settled.
  await isIdle(page);
  await expect(reason).toBeFocused();
});

test('the sheet for a rejection closes when the request was decided in the meantime', async ({
  page,
  world,
}) => {
  const list = '/mobile/v2/requests/approvals';
  // The same question as the app's own list, so that the first request in the answer is the one in
  // the row whose "Reject" is pressed.
  const { requests } = await world.ask<{ requests: { id: number }[] }>(
    'manager',
    `${list}?type=assigned_requests&filter[status][]=Pending`,
  );
  await world.signIn(page, 'manager');
  await world.showFirstGeneration(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Requests' }).click();
  await see(page, 'Reject').click();
  const reason = page.getByPlaceholder('Enter the rejection reason');
  await reason.fill('Too many are away');
  await page.evaluate(() => window.device.set({ appState: 'background' }));
  // The approval goes past the page, as if made on another device. The app can learn of it only
  // after it becomes active again, and must then close the sheet despite the typed reason.
  await world.ask('manager', `${list}/${requests[0]?.id}/approve?`, {});
  await world.passTime(page, 60);
  await page.evaluate(() => window.device.set({ appState: 'active' }));
  await expect(page.getByText('This request no longer waits for your decision')).toBeVisible();
  await expect(reason).toBeHidden();
});

test('team requests and own requests have separate lists, and can be filtered', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await world.showFirstGeneration(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Requests' }).click();
  // Gives the query of the latest load of one type of list, since a list may be loaded several
  // times. It is undefined while there was none, which is what the poll below waits on.
  const getQuestion = async (type: string) => {
    const calls = await world.calls({ path: '/requests/approvals' });
    return calls.findLast(({ query }) => query.type === type)?.query;
  };
  // The team's list first shows only the requests that the manager has to decide on.
  await expect(see(page, 'Approve')).toBeVisible();
  expect(await getQuestion('assigned_requests')).toMatchObject({ 'filter[status][]': ['Pending'] });

  await see(page, 'My Approvals').click();
  await page.getByRole('dialog').getByText('Team Requests', { exact: true }).click();
  await page.getByRole('button', { name: /^Apply/ }).click();
  await expect.poll(() => getQuestion('permitted_requests')).toBeTruthy();

  // The floating button hides while this list is scrolled. It must reappear above the other list,
  // even if that is too short to scroll.
  const floating = page.getByRole('button', { name: 'Kelvi' });
  await page.mouse.move(180, 400);
  // The filtered rows may still be loading.
  await expect(async () => {
    await page.mouse.wheel(0, 100);
    await expect(floating).toHaveCSS('opacity', '0', { timeout: 500 });
  }).toPass();
  await page.getByRole('tab', { name: 'My requests' }).click();
  await expect(see(page, 'Approve')).toBeHidden();
  await expect(floating).toHaveCSS('opacity', '1');
});

const FAR_AWAY = 'Building 3745, King Fahd Road, Al Olaya District, Riyadh 12214-7245';

for (const look of ['the first generation', "today's look"]) {
  test(`a long address that is known in English only fits into the filter for places, in ${look} (ar)`, async ({
    page,
    world,
  }) => {
    await page.setViewportSize({ width: 360, height: 640 });
    // The place has an English address and no Arabic one, so the Arabic filter has to fall back to
    // it. The answer is good for nine loads, as the app may ask more than once.
    await world.answer({
      method: 'GET',
      path: '/public_templates',
      times: 9,
      body: { data: { location: [{ id: 1, address_en: FAR_AWAY }] } },
    });
    await world.signIn(page, 'employee', 'ar');
    if (look === 'the first generation') await world.showFirstGeneration(page);
    await startAt(page, 'RequestsTabsScreen');
    if (look === "today's look") await see(page, 'عوامل التصفية').click();
    await see(page, 'الموقع').click();
    const place = page.getByRole('dialog').getByText(FAR_AWAY);
    // A ratio of 1 demands that the whole text is on the screen, so an address cut off at one edge
    // fails.
    await expect(place).toBeInViewport({ ratio: 1 });
  });
}

test('a custom kind of request is in the list and in its filter', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await world.showFirstGeneration(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Requests' }).click();
  await see(page, 'Type').click();
  await page.getByRole('dialog').getByText('Business cards').click();
  await page.getByRole('button', { name: /^Apply/ }).click();
  await expect(seeRequest(page, 'Business cards')).toHaveCount(1);
  // Pressing the chosen kind once more takes it out of the filter. The row must then also be found
  // among all the others.
  await see(page, 'Type').click();
  await page.getByRole('dialog').getByText('Business cards').click();
  await page.getByRole('button', { name: /^Apply/ }).click();
  await scrollToRequest(page, 'Business cards');
});

test('after a decision in the details, even without a message, the list says it and moves no row', async ({
  page,
  world,
}) => {
  await world.patch({ set: { requests: { employee: 12 } } });
  await world.signIn(page, 'manager');
  await world.showFirstGeneration(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Requests' }).click();
  const rows = page.getByRole('button', { name: /Request ID/ }).filter({ visible: true });
  const first = rows.filter({ hasText: 'Request ID153' });
  const next = rows.filter({ hasText: 'Request ID154' });
  await comesToRest(next);
  // The place of the row below is the measure: if the decided request vanished, or its card
  // changed height, this row would move.
  const place = await next.boundingBox();
  await first.click();
  // The empty body gives the app no message to show, so it needs its own words, while the request
  // still counts as approved when the list is loaded again.
  await world.answer({
    method: 'POST',
    path: '/requests/approvals/*/approve',
    isDone: true,
    body: '',
  });
  // The question mark after "approvals" matches the load of the list and not the approval, whose
  // path goes on with a slash.
  const reload = page.waitForResponse(/\/requests\/approvals\?/);
  await see(page, 'Approve').click();
  await expect(page.getByRole('alertdialog')).toContainText('Updated successfully');
  await see(page, 'OK').click();
  await reload;
  await expect(first.getByText('Approved', { exact: true })).toBeVisible();
  await comesToRest(next);
  expect(await next.boundingBox()).toEqual(place);
});
