/*
 * Drives the spend screens in a browser, as the employee who owns expenses and reports and as the
 * manager who reviews them. The world fixture signs a user in, shapes or delays single answers and
 * lists the requests that were received, while the helpers from findReport change the Dubai report
 * behind the page's back. Most tests follow the same order: load a screen so that it holds old
 * data, change that data elsewhere, then act on the screen and check what it shows or sends. That
 * order matters, because a change made before the screen has loaded would leave nothing stale to
 * test. The sums build on one another: the Dubai report starts at 2,252.50 SAR with three
 * expenses, Figma adds 360 and Careem adds 47.
 */
import type { Locator, Page } from '@playwright/test';
import { findReport } from './findReport.ts';
import { expect, type JourneyWorld, test } from './world.ts';

/**
 * The exact match keeps other buttons whose names merely contain the word from being pressed too.
 * The name is a parameter because the Arabic test finds the same button under its translated
 * label.
 */
const openSpend = (page: Page, name = 'Spend') =>
  page.getByRole('button', { name, exact: true }).click();

/** Opens the employee's reports, with "Design conference, Dubai" as a draft. */
async function openDraft(page: Page, world: JourneyWorld) {
  // The recall comes before the page is loaded, so the first list that the employee sees already
  // has the report as a draft. The returned helpers let a test go on changing the report from
  // outside the page.
  const report = await findReport(world);
  await report.act('recall');
  await world.signIn(page, 'employee');
  await page.goto(world.address);
  await openSpend(page);
  return report;
}

/** Finds the card of an expense or a report in the open list. */
const seeCard = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

// Two journeys in one: the filter must send clean values to the server, and the picker must cope
// with a lost response and a double press without attaching an expense twice.
test('expenses are filtered, and two of them are added to a report', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await page.goto(world.address);
  await openSpend(page);
  await page.getByRole('button', { name: 'Expenses', exact: true }).click();
  // Proves that this card is listed without a filter. Otherwise its absence after filtering would
  // mean nothing.
  await expect(seeCard(page, 'Barn’s Coffee')).toBeVisible();

  // The filter must wait until all its options have loaded: late ones would move the others.
  await world.answer({ method: 'POST', path: '*/constants', delay: 800 });
  await world.answer({ method: 'GET', path: '*/spend_categories', delay: 800 });
  await page.getByRole('button', { name: 'Filters', exact: true }).click();
  const filter = page.getByRole('dialog');
  await expect(filter.getByRole('radio').first()).toBeVisible();
  // count reads the page once and does not retry, unlike the expect calls on a locator. It passes
  // only if all the options are there as soon as the first one is visible, which is what the two
  // delays put to the test.
  expect(await filter.getByRole('radio').count()).toBeGreaterThan(4);
  await filter.getByRole('button', { name: 'Details' }).click();
  await expect(filter.getByRole('combobox').first()).toBeVisible();
  expect(await filter.getByRole('checkbox').count()).toBeGreaterThan(4);
  // The lower limit is typed in Arabic-Indic digits, and the query must still carry 40.
  await filter.getByLabel('Min value').fill('٤٠');
  // Typed key by key rather than filled, so the field handles the comma in the middle of the
  // input. The query must carry 1000 without it.
  await filter.getByLabel('Max value').pressSequentially('1,000');
  await filter.getByRole('checkbox', { name: 'Taxi' }).click();
  await filter.getByRole('button', { name: 'Apply filters' }).click();
  await expect(seeCard(page, 'Careem')).toBeVisible();
  await expect(seeCard(page, 'Barn’s Coffee')).toBeHidden();
  // The list was already requested before the filter was applied, so the last call is the one that
  // carries the filter.
  const asked = (await world.calls({ path: /\/expense_claims$/ })).at(-1);
  expect(asked?.query).toMatchObject({
    requested_amount_from: '40',
    requested_amount_to: '1000',
    'category_ids[]': ['21'],
  });

  await page.getByRole('button', { name: 'Expense reports', exact: true }).click();
  // This locator is looked up anew at each use, so the later checks of the sum and the number of
  // expenses read the card as it is then.
  const report = seeCard(page, 'March subscriptions');
  await expect(report).toContainText('0 expenses');
  await report.getByRole('button', { name: 'Add expense claim to report' }).click();
  await page.getByRole('menuitem', { name: 'Add existing expense' }).click();
  const picker = page.getByRole('dialog').filter({ hasText: 'Select expenses to add' });
  const add = picker.getByRole('button', { name: 'Add to report' });
  // The server carries out the attachment but its answer never reaches the page. The page
  // therefore can't tell from the response that Careem is in the report and has to find out in
  // another way.
  await world.answer({ method: 'POST', path: '*/attach_claims', isDone: true, drop: true });
  await picker.getByRole('checkbox', { name: 'Careem' }).click();
  await add.click();
  // The response was lost. The expense that has been added already must not be sent again.
  await expect(picker.getByRole('checkbox', { name: 'Careem' })).toBeHidden();
  // With Careem gone from the picker nothing is chosen any more, so there must be nothing left to
  // send.
  await expect(add).toBeDisabled();
  await picker.getByRole('checkbox', { name: 'Figma' }).click();
  // The second press of the double click must not send Figma again. The list of request bodies
  // below would then have three entries instead of two.
  await add.dblclick();
  // Careem with 47 and Figma with 360 make 407. A Careem that was counted twice would give 454.
  await expect(report).toContainText('407.00 SAR');
  await expect(report).toContainText('2 expenses');
  const attached = await world.calls({ path: /attach_claims$/ });
  // An array given to toMatchObject must match in length, at both levels. So there are exactly two
  // requests with one id each, and the second one does not repeat the expense of the first.
  expect(attached.map(({ body }) => body)).toMatchObject([
    { expense_claim_ids: [expect.anything()] },
    { expense_claim_ids: [expect.anything()] },
  ]);
});

// Covers a refused approval, a slow one whose sheet is closed early, and a rejection that needs a
// reason. It ends in the list of requests, which has to follow the decision.
test('a reviewer approves a report and rejects another for good', async ({ page, world }) => {
  await world.signIn(page, 'manager');
  await page.goto(world.address);
  await openSpend(page);
  // Buttons are looked for inside the card, because other cards in the list have an Approve and a
  // Reject button as well.
  const fair = seeCard(page, 'Trade fair in Jeddah');
  await fair.getByRole('button', { name: 'Approve' }).click();
  // Stands for whichever dialog is open at the moment of use. The same constant serves the
  // approval of the first report and the rejection of the second.
  const sheet = page.getByRole('dialog');
  await expect(sheet).toContainText('HR director');

  const path = '*/expense_reports/*/approve';
  const refusal = { error: 'The budget is used up.' };
  await world.answer({ method: 'POST', path, status: 400, body: refusal });
  await sheet.getByRole('button', { name: 'Approve' }).click();
  // After the refusal the sheet stays open with a working button, since the next press happens in
  // the same sheet.
  await expect(page.getByText(refusal.error)).toBeVisible();
  // The delay leaves 1.5 seconds in which the sheet can be closed and the disabled button on the
  // card can be seen before the approval is through.
  await world.answer({ method: 'POST', path, delay: 1500 });
  await sheet.getByRole('button', { name: 'Approve' }).click();
  // After the sheet was closed, the card allows no other decision until the response comes.
  await sheet.getByRole('button', { name: 'Close' }).click();
  await expect(fair.getByRole('button', { name: 'Reject' })).toBeDisabled();
  // Only the card shows the result, and no other message.
  await expect(fair).toContainText('Approved');
  await expect(page.getByText('Expense report approved')).toBeHidden();
  await expect(fair.getByRole('button', { name: 'Approve' })).toBeHidden();

  const conference = seeCard(page, 'Design conference, Dubai');
  await conference.getByRole('button', { name: 'Reject' }).click();
  await sheet.getByRole('button', { name: 'Reject' }).click();
  // Pressing Reject without a reason shows the error and keeps the sheet open. No request may go
  // out either: the first reject call that is read further down must be the one with the reason.
  await expect(sheet.getByText('Required')).toBeVisible();
  // A growing text scrolls the sheet, which must not take the focus from the field.
  await sheet.getByRole('textbox').click();
  await page.keyboard.type('Line\n'.repeat(30));
  // If the field lost the focus while the sheet scrolled, the remaining keys would go elsewhere
  // and some of the thirty lines would be missing here.
  await expect(sheet.getByRole('textbox')).toHaveValue('Line\n'.repeat(30));
  await sheet.getByRole('textbox').fill('Please book through the travel desk.');
  await sheet.getByText('Prevent the employee from resubmitting').click();
  await sheet.getByRole('button', { name: 'Reject' }).click();
  await expect(conference).toContainText('Rejected');
  const [rejection] = await world.calls({ path: /\/reject$/ });
  // toEqual allows no further fields, so the body holds just the final reason, without the thirty
  // lines typed before, and the flag of the check box.
  expect(rejection?.body).toEqual({
    comments: 'Please book through the travel desk.',
    metadata: { prevent_resubmission: true },
  });

  // Expense reports are requests too: the decided one has also left the list of requests.
  await page.getByRole('button', { name: 'Requests', exact: true }).click();
  await page.getByRole('tab', { name: 'Team Requests' }).click();
  await page.getByRole('textbox', { name: /employee name/ }).fill('Priya');
  const requests = page.getByRole('button').filter({ hasText: 'Priya' });
  // Waits until the filtered list has rows. The check after it would pass at once on a list that
  // is still empty.
  await expect(requests.first()).toBeVisible();
  await expect(requests.filter({ hasText: 'Trade fair' })).toBeHidden();
});

// Both tests let the report change after the manager has loaded it. No decision may be made on
// figures that the manager has not seen.
test.describe('a report that is changed while its reviewer has it open', () => {
  test.use({ plan: { now: '2026-03-10T16:30:00+03:00' } });

  const CHANGED = 'This request was changed. Look at it again before you decide';

  // Goes through three stale states of one card: an expense added before the sheet opens, one
  // added while the app is in the background, and a report that was recalled altogether.
  test('is loaded again before anybody can decide on it', async ({ page, world }) => {
    await world.signIn(page, 'manager');
    await page.goto(world.address);
    await openSpend(page);
    const card = seeCard(page, 'Design conference, Dubai');
    // The old sum must be on the card before the report is changed, or the list might load the new
    // one straight away and nothing would be stale.
    await expect(card).toContainText('2,252.50 SAR');
    const { id, act, add } = await findReport(world);

    await add('Figma');
    // Slows down the reading of this one report, which the sheet does when it opens. Without the
    // delay the disabled state of the button could be over before it is checked.
    await world.answer({ method: 'GET', path: `*/expense_reports/${id}`, delay: 1500 });
    await card.getByRole('button', { name: 'Approve' }).click();
    const sheet = page.getByRole('dialog');
    const approve = sheet.getByRole('button', { name: 'Approve' });
    await expect(approve).toBeDisabled();
    await expect(page.getByText(CHANGED)).toBeVisible();
    await expect(approve).toBeEnabled();
    // The sheet shows the new sum: 2,252.50 and the 360 of Figma make 2,612.50. The card must take
    // over the same figure once the sheet is closed.
    await expect(sheet).toContainText('2,612.50 SAR');
    await sheet.getByRole('button', { name: 'Close' }).click();
    await expect(sheet).toBeHidden();
    await expect(card).toContainText('2,612.50 SAR');

    // Sets the state that the simulated device reports. The change to active after a long absence
    // is what has to make the list load again, without any press by the user.
    const setState = (appState: 'background' | 'active') =>
      page.evaluate((state) => window.device.set({ appState: state }), appState);
    await setState('background');
    await add('Careem');
    await world.passTime(page, 15 * 60);
    await setState('active');
    // 2,612.50 and the 47 of Careem make 2,659.50.
    await expect(card).toContainText('2,659.50 SAR');

    // The page is not told of the recall, so its card still offers Reject. The press has to
    // discover that there is nothing left to decide, and to close the sheet.
    await act('recall');
    await card.getByRole('button', { name: 'Reject' }).click();
    await expect(page.getByText('This request no longer waits for your decision')).toBeVisible();
    await expect(sheet).toBeHidden();
    // The card keeps its place, but nobody can decide on it.
    await expect(card).toContainText('Draft');
    await expect(card.getByRole('button')).toHaveCount(0);
  });

  // Here the change comes while the sheet is already open, so the check has to happen when the
  // decision is pressed. Rejecting closes the sheet and keeps the reason, whereas approving keeps
  // the sheet open and renews its content.
  test('is neither approved nor rejected on its own page before the changes are read', async ({
    page,
    world,
  }) => {
    await world.signIn(page, 'manager');
    await page.goto(world.address);
    await openSpend(page);
    await seeCard(page, 'Design conference, Dubai').click();
    const { add } = await findReport(world);
    const sheet = page.getByRole('dialog');
    // Presses the button on the report's page, so the sheet has to be closed: an open one has a
    // button of the same name, and Playwright refuses to click when a locator matches two
    // elements. That is why the test waits for the sheet to be hidden before it opens the next
    // one.
    const open = (decision: string) => page.getByRole('button', { name: decision }).click();
    const decide = (decision: string) => sheet.getByRole('button', { name: decision }).click();
    // Time passes after each change, so that what the page has read of the report is no longer
    // recent when the decision is pressed.
    const change = async (merchant: string) => {
      await add(merchant);
      await world.passTime(page, 10);
    };

    await open('Reject');
    await sheet.getByRole('textbox').fill('Two nights are enough.');
    await change('Figma');
    await decide('Reject');
    await expect(page.getByText(CHANGED)).toBeVisible();
    // Closing the sheet brings the changed report into view, with its new sum on the page. The
    // reason typed so far must survive this, as the next opening shows.
    await expect(sheet).toBeHidden();
    await expect(page.getByText('2,612.50 SAR', { exact: true })).toBeVisible();
    await open('Reject');
    await expect(sheet.getByRole('textbox')).toHaveValue('Two nights are enough.');
    await decide('Close');
    await expect(sheet).toBeHidden();

    await open('Approve');
    await expect(sheet).toContainText('2,612.50 SAR');
    await change('Lusin');
    await decide('Approve');
    // Lusin adds 412 to 2,612.50, which makes 3,024.50. The press on Approve has led to this new
    // content instead of a decision.
    await expect(sheet).toContainText('3,024.50 SAR');
    await expect(sheet).toContainText('Policy issue');
    // Two decisions have been pressed by now, one of each kind, and neither may have reached the
    // server. The next press is the first that counts, because the manager now has the current
    // figures in view.
    expect(await world.calls({ path: /\/(approve|reject)$/ })).toEqual([]);
    await decide('Approve');
    await expect(page.getByText('Expense report approved')).toBeVisible();
  });
});

// Pressing Approve first reads the report again and then sends the decision. The test closes the
// sheet during that first step, when no approval has been sent yet.
test('a decision that is still being checked blocks the other one when its sheet is closed', async ({
  page,
  world,
}) => {
  // The clock has to be installed before the page loads, so that the app takes its times from it
  // from the start.
  await page.clock.install();
  await world.signIn(page, 'manager');
  await page.goto(world.address);
  await openSpend(page);
  const card = seeCard(page, 'Design conference, Dubai');
  await card.getByRole('button', { name: 'Approve' }).click();
  const sheet = page.getByRole('dialog');
  const approve = sheet.getByRole('button', { name: 'Approve' });
  await expect(approve).toBeEnabled();
  // A minute later the report that was read for the sheet counts as old, so the next press has to
  // check it again.
  await page.clock.fastForward(60_000);
  const read = { method: 'GET', path: '*/expense_reports/*' };
  // Set only after the sheet has finished its first reading, which therefore stays fast. The three
  // seconds apply to the check that the press on Approve starts.
  await world.answer({ ...read, delay: 3000 });
  await approve.click();
  await expect(approve).toHaveAttribute('aria-busy', 'true');
  await sheet.getByRole('button', { name: 'Close' }).click();
  await expect(sheet).toBeHidden();
  await expect(card.getByRole('button', { name: 'Reject' })).toBeDisabled();
  // Closing the sheet does not call the decision off. The check goes on, the approval is sent, and
  // the card shows it.
  await expect(card).toContainText('Approved');
});

// A typed reason belongs to one report: it comes back for that report and must not appear for
// another. The check box is not kept, so a final rejection has to be chosen anew.
test('a sheet closes when another screen opens, and its typed reason is kept for the same report', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await page.goto(world.address);
  await openSpend(page);
  const reject = (report: string) =>
    seeCard(page, report).getByRole('button', { name: 'Reject' }).click();
  // Both locators refer to whichever sheet is open, so they serve for each of the three times that
  // one is opened.
  const reason = page.getByRole('dialog').getByRole('textbox');
  const isFinal = page.getByRole('dialog').getByRole('checkbox');
  await reject('Design conference, Dubai');
  // Pressing the check box takes the focus from the empty reason, which then shows an error. That
  // must not move the box.
  await expect(reason).toBeFocused();
  // `hover` waits until the sheet has stopped moving.
  await isFinal.hover();
  // If the box is not on the page the result is NaN. Every comparison with NaN is false, so the
  // check below fails instead of passing by accident.
  const getTop = async () => (await isFinal.boundingBox())?.y ?? Number.NaN;
  const top = await getTop();
  await isFinal.click();
  await expect(page.getByText('Required')).toBeVisible();
  // Less than two pixels leaves room for rounding, but not for a line of error text that pushes
  // the box down.
  expect(Math.abs((await getTop()) - top)).toBeLessThan(2);
  await expect(isFinal).toBeChecked();
  await reason.fill('Please book through the travel desk.');

  // Acts as if the user had pressed a notification, which takes the app to another screen while
  // the sheet is open.
  await page.evaluate(() =>
    window.device.pressMessage({ data: { category_type: 'announcements' } }),
  );
  await expect(page.getByRole('tab', { name: 'Announcements' })).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();

  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await reject('Trade fair in Jeddah');
  // The reason for the Dubai report is still remembered at this point, but this sheet belongs to
  // another report and has to start empty.
  await expect(reason).toHaveValue('');
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await reject('Design conference, Dubai');
  await expect(reason).toHaveValue('Please book through the travel desk.');
  await expect(isFinal).not.toBeChecked();
});

// Filling in the description first makes the form show that the name is missing, before anything
// has been typed into the name itself.
test("a report can't be created without a name", async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await page.goto(world.address);
  await openSpend(page);
  await page.getByRole('button', { name: 'Create new', exact: true }).click();
  await page.getByRole('menuitem', { name: 'Report' }).click();
  const create = page.getByRole('button', { name: 'Create report' });
  await page.getByRole('textbox', { name: /^Description/ }).fill('Two days in Abha');
  await expect(page.getByText('Required')).toBeVisible();
  await expect(create).toBeDisabled();
  await page.getByRole('textbox', { name: 'Report name' }).fill('Field trip');
  await expect(page.getByText('Required')).toBeHidden();
  // A double press must create one report. The count of POST requests at the end proves it, and
  // its pattern is anchored to the end of the path, so calls to a single report are not counted.
  await create.dblclick();
  await expect(page.getByText('Report ID')).toBeVisible();
  await expect(page.getByText('Two days in Abha')).toBeVisible();
  expect(await world.calls({ method: 'POST', path: /\/expense_reports$/ })).toHaveLength(1);
});

// Runs in the right-to-left language, where the labels are found by their translations. The report
// is created from within the picker and then has to be chosen there.
test('in Arabic, an expense is added to a new report', async ({ page, world }) => {
  await world.signIn(page, 'employee', 'ar');
  await page.goto(world.address);
  await openSpend(page, 'إدارة النفقات');
  await page.getByRole('button', { name: 'المصروفات', exact: true }).click();
  const claim = seeCard(page, 'Careem');
  await claim.getByRole('button').click();
  const picker = page.getByRole('dialog');
  await picker.getByRole('textbox').fill('مواصلات مارس');
  // The picker offers a button that contains the typed name and creates a report called so.
  // Afterwards the new report is listed as a radio button, which is what the test chooses further
  // down.
  await picker.getByRole('button', { name: 'مواصلات مارس' }).click();
  const created = page.getByText('تم إنشاء تقرير المصروفات');
  await expect(created).toBeVisible();
  // An element without a box counts as being at zero, so the function returns a number even while
  // something is still appearing.
  const getMiddle = async (shown: Locator) => {
    const { y = 0, height = 0 } = (await shown.boundingBox()) ?? {};
    return y + height / 2;
  };
  const name = picker.getByText('مواصلات مارس', { exact: true });
  // The message must not cover the name of the new report.
  const getGap = async () => (await getMiddle(name)) - (await getMiddle(created));
  // Polled because the message and the list may still be moving. The gap is positive if the name
  // is below the message, and more than 40 pixels between the two middles keeps them apart.
  await expect.poll(getGap).toBeGreaterThan(40);
  await picker.getByRole('radio', { name: 'مواصلات مارس' }).click();
  await picker.getByRole('button', { name: 'إضافة إلى التقرير' }).click();
  await expect(claim).toContainText('مواصلات مارس');
});

// The rates are unavailable throughout the first edit. An unchanged amount can still be saved with
// its stored rate, while a different amount can't.
test('an edited expense in a foreign currency keeps its converted amount, and is sent once', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await page.goto(world.address);
  await openSpend(page);
  await page.getByRole('button', { name: 'Expenses', exact: true }).click();
  const noRates = { error: 'There are no rates today.' };
  await world.answer({ method: 'GET', path: '/fx_rates', status: 404, body: noRates });
  await seeCard(page, 'Figma').click();
  await page.getByRole('textbox', { name: 'Merchant' }).fill('Figma Inc.');
  const amount = page.getByRole('textbox', { name: 'Amount', exact: true });
  const save = page.getByRole('button', { name: 'Save changes' });
  // Adds a digit to the amount and takes it away again further down. In between, the form needs a
  // rate that it can't get; afterwards the amount is the stored one and the old rate applies
  // again.
  await amount.press('End');
  await amount.press('5');
  await expect(page.getByText(noRates.error)).toBeVisible();
  await expect(save, 'another amount needs a rate').toBeDisabled();
  await amount.press('Backspace');

  // Saving downloads the stored receipt first. Here it arrives only after the second press.
  const { promise: bothPresses, resolve: letReceiptCome } = Promise.withResolvers<void>();
  await page.route('**/files/**', async (route) => {
    await bothPresses;
    await route.continue();
  });
  await save.dblclick();
  letReceiptCome();
  await expect(page.getByText('Expense claim saved')).toBeVisible();
  const sent = await world.calls({ method: 'PATCH', path: /\/expense_claims\// });
  // One entry means that the second press sent nothing. The amount is the converted one: 96 at the
  // stored rate of 3.75 makes 360.
  expect(sent.map(({ body }) => body)).toMatchObject([
    { merchant: 'Figma Inc.', amount: 360, exchange_rate: 3.75 },
  ]);

  await seeCard(page, 'Figma Inc.').click();
  // An amount that is invalid in the new currency must show an error, not only disable the button.
  await amount.fill('96.5');
  await page.getByRole('button', { name: 'USD' }).click();
  await page.getByRole('radio', { name: /JPY/ }).click();
  await expect(page.getByText('Enter a valid number with up to 0 decimal places')).toBeVisible();
  await page.getByRole('button', { name: 'Manage', exact: true }).click();
  await page.getByRole('menuitem', { name: 'Delete' }).click();
  await page.getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByText('Expense claim deleted')).toBeVisible();
  // Waits for the list to be back with another card, so that the missing card below means a
  // deleted expense and not a list that is still loading.
  await expect(seeCard(page, 'Careem')).toBeVisible();
  await expect(seeCard(page, 'Figma Inc.')).toBeHidden();
});

// Three things are tested on the Expenses tab: the result of a failed check, a double press on a
// remove button, and the error of a list that could not be reloaded.
test("a report that can't be submitted and a list that fails to reload show the reason on the open tab", async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await page.goto(world.address);
  await openSpend(page);
  await seeCard(page, 'Usability tests in Dammam').click();
  const expenses = page.getByRole('tab', { name: 'Expenses' });
  await expenses.click();
  const errors = ['The budget of this month is spent.'];
  const path = '*/check_compliance';
  await world.answer({ method: 'POST', path, body: { data: { errors } }, delay: 800 });
  // The position is taken before the check starts, because the tab is pressed by coordinates while
  // it is disabled. A click through the locator would wait until the tab is enabled and so miss
  // the moment.
  const details = (await page.getByRole('tab', { name: 'Details' }).boundingBox()) ?? {
    x: 0,
    y: 0,
  };
  await page.getByRole('button', { name: 'Submit report' }).click();
  await expect(page.getByRole('button', { name: 'Manage', exact: true })).toBeDisabled();
  // The tabs are disabled until the check is over: its result is shown on this one.
  await page.mouse.click(details.x + 9, details.y + 9);
  await expect(page.getByRole('note')).toContainText(errors);
  // Had the press on the Details tab worked, the reason would now be on a tab that the user has
  // left.
  await expect(expenses).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('Action required')).toBeHidden();

  // A second press at the same place must not remove the next expense.
  const hotel = seeCard(page, 'Braira Hotel Dammam');
  // The coordinates are read once and used for both presses. The second one thus lands on the same
  // spot, whatever is shown there by then.
  const { x = 0, y = 0 } = (await hotel.getByRole('button').boundingBox()) ?? {};
  await page.mouse.click(x + 9, y + 9);
  await expect(hotel).toContainText('Removed');
  await page.mouse.click(x + 9, y + 9);
  expect(await world.calls({ method: 'POST', path: /\/detach$/ })).toHaveLength(1);

  const refusal = { error: 'The list can’t be read now.' };
  // Removing the next expense makes the list load again, and this answer lets that fail. The
  // server's text has to appear on the tab that is open.
  await world.answer({ method: 'GET', path: '*/expense_claims', status: 404, body: refusal });
  const railway = seeCard(page, 'Saudi Railways Company');
  await railway.getByRole('button').click();
  await expect(page.getByText(refusal.error)).toBeVisible();
});

// The same must hold with and without a policy, so the confirmation can't depend on a policy check
// to learn the current total.
for (const hasPolicy of [true, false]) {
  test(`before a report is sent, its owner sees the total with what another device has added, ${hasPolicy ? 'with' : 'without'} a spend policy`, async ({
    page,
    world,
  }) => {
    // Has to come before the page is loaded, so that the app reads the setting with its first
    // requests.
    await world.patch({ set: { companies: { wahat: { spending: { hasPolicy } } } } });
    const { act, add } = await openDraft(page, world);
    await seeCard(page, 'Design conference, Dubai').click();
    const submit = page.getByRole('button', { name: 'Submit report' });
    await expect(submit).toBeEnabled();
    await add('Figma');
    // Recalled once more after the expense was added, so the report is a draft when its owner
    // sends it. The page has seen none of this and still holds the old total of 2,252.50, where
    // 2,612.50 is expected.
    await act('recall');
    await submit.click();
    await expect(page.getByRole('dialog')).toContainText('2,612.50');
  });
}

// A removed expense keeps its card, marked as removed. This must neither freeze the remaining
// cards nor bring the removed expense back into the sum.
test('a report from which an expense was removed shows what is then changed and deleted in it', async ({
  page,
  world,
}) => {
  await openDraft(page, world);
  await seeCard(page, 'Design conference, Dubai').click();
  await page.getByRole('tab', { name: 'Expenses' }).click();
  const flight = seeCard(page, 'Flynas');
  await flight.getByRole('button').click();
  await expect(flight).toContainText('Removed');
  const taxi = seeCard(page, 'Dubai Taxi');
  await taxi.click();
  await page.getByRole('textbox', { name: 'Amount', exact: true }).fill('80');
  await page.getByRole('button', { name: 'Save changes' }).click();
  // The flight no longer counts. The taxi now has 80 and the hotel 1,380, which makes 1,460.
  await expect(page.getByRole('heading', { name: '1,460.00 SAR' })).toBeVisible();
  await expect(taxi).toContainText('80.00 SAR');

  await seeCard(page, 'Rove Downtown').getByRole('button').click();
  await expect(seeCard(page, 'Rove Downtown')).toContainText('Removed');
  await taxi.click();
  await page.getByRole('button', { name: 'Manage', exact: true }).click();
  await page.getByRole('menuitem', { name: 'Delete' }).click();
  await page.getByRole('button', { name: 'Delete' }).click();
  // The flight and the hotel were removed and the taxi is deleted, so none of the three expenses
  // is left. The cards marked as removed must not keep the empty state from showing.
  await expect(page.getByText('No expenses yet')).toBeVisible();
});

// The page has read the report before the changes, so each press on Submit has to look at the
// report anew: first to find the missing details, then to find that they are no longer in the way.
test('before a report is sent, details that another device has added or removed count', async ({
  page,
  world,
}) => {
  await world.patch({ set: { companies: { wahat: { spending: { hasPolicy: false } } } } });
  const { act, addIncomplete } = await openDraft(page, world);
  await seeCard(page, 'Design conference, Dubai').click();
  const submit = page.getByRole('button', { name: 'Submit report' });
  await expect(submit).toBeEnabled();
  const claimId = await addIncomplete();
  await submit.click();
  await expect(page.getByText('Action required to submit report')).toBeVisible();
  // The helper takes a longer path here than the plain names of actions elsewhere. It takes the
  // incomplete expense out of the report without the page knowing.
  await act(`expense_claims/${claimId}/detach`);
  await submit.click();
  // The total is the original one again, and the confirmation opens instead of the request for
  // details.
  await expect(page.getByRole('dialog')).toContainText('2,252.50');
});

// The hint appears when the report is submitted and has to go as soon as the last incomplete
// expense is saved, without another press on Submit.
test('a report no longer says that details are missing once they were entered', async ({
  page,
  world,
}) => {
  const { addIncomplete } = await openDraft(page, world);
  await addIncomplete();
  await seeCard(page, 'Design conference, Dubai').click();
  await page.getByRole('tab', { name: 'Expenses' }).click();
  await page.getByRole('button', { name: 'Submit report' }).click();
  const note = page.getByText('Complete the claims that lack details.').last();
  await expect(note).toBeVisible();
  // An expense without a merchant has a dash for its name.
  await seeCard(page, '-').click();
  await page.getByRole('textbox', { name: 'Merchant' }).fill('Kiosk');
  await page.getByRole('combobox', { name: /^Category/ }).click();
  await page.getByRole('radio', { name: 'Meals', exact: true }).click();
  await page.getByRole('button', { name: 'Save changes' }).click();
  await expect(seeCard(page, 'Kiosk')).toBeVisible();
  await expect(note).toBeHidden();
});

// The form is open and changed when the report is sent elsewhere. The server refuses to save, and
// that refusal has to make the app read the expense again, so the list behind the form is right.
test('an expense whose report was sent from another device is shown as in review once it was refused', async ({
  page,
  world,
}) => {
  const { act } = await openDraft(page, world);
  await page.getByRole('button', { name: 'Expenses', exact: true }).click();
  const card = seeCard(page, 'Dubai Taxi');
  await card.click();
  await page.getByRole('textbox', { name: 'Merchant' }).fill('Taxi');
  // Sent after the form was opened. Sent earlier, the expense would open as a page of details,
  // without a field to fill in.
  await act('submit');
  await page.getByRole('button', { name: 'Save changes' }).click();
  await expect(page.getByText('This report can no longer be changed.')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(card).toContainText('In review');
});

// The same situation as with the form, but in the picker: the report is still a draft when the
// expense is chosen and is under review when it is added.
test('a report that was sent from another device is shown as in review once it takes no more expenses', async ({
  page,
  world,
}) => {
  const { act } = await openDraft(page, world);
  const card = seeCard(page, 'Design conference, Dubai');
  await card.getByRole('button', { name: 'Add expense claim to report' }).click();
  await page.getByRole('menuitem', { name: 'Add existing expense' }).click();
  await page.getByRole('checkbox', { name: 'Careem' }).click();
  await act('submit');
  await page.getByRole('button', { name: 'Add to report' }).click();
  await expect(page.getByText('This report can no longer be changed.')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(card).toContainText('In review');
});

// One expense that is already taken makes the server refuse the whole request. The picker then has
// to drop that one and keep the other, so that a second press is enough.
test('the other chosen expenses can still be added when one of them is in another report by now', async ({
  page,
  world,
}) => {
  const { add } = await findReport(world);
  await world.signIn(page, 'employee');
  await page.goto(world.address);
  await openSpend(page);
  const card = seeCard(page, 'March subscriptions');
  await card.getByRole('button', { name: 'Add expense claim to report' }).click();
  await page.getByRole('menuitem', { name: 'Add existing expense' }).click();
  await page.getByRole('checkbox', { name: 'Careem' }).click();
  await page.getByRole('checkbox', { name: 'Figma' }).click();
  // Puts Careem into the Dubai report while it is ticked in the picker for another one.
  await add('Careem');
  await page.getByRole('button', { name: 'Add to report' }).click();
  await expect(page.getByText('This claim is in a report already.')).toBeVisible();
  await page.getByRole('button', { name: 'Add to report' }).click();
  // Only the 360 of Figma arrived. With Careem it would be 407.
  await expect(card).toContainText('360.00 SAR');
});

/**
 * An undefined text in shown stands for a report that no longer exists. The test then expects Not
 * found on the page and no card in the list.
 */
const ELSEWHERE = {
  rejected: {
    who: 'manager',
    action: 'reject',
    body: { comments: 'Too expensive' },
    shown: 'Rejected',
  },
  deleted: { who: 'employee', action: 'cancel', body: {}, shown: undefined },
} as const;
for (const [what, { who, action, body, shown }] of Object.entries(ELSEWHERE)) {
  test(`whoever has opened a report that was ${what} elsewhere finds the lists up to date`, async ({
    page,
    world,
  }) => {
    const { id, act } = await findReport(world);
    await world.signIn(page, 'employee');
    await page.goto(world.address);
    await page.getByRole('button', { name: 'Requests', exact: true }).click();
    const request = page.getByRole('button', { name: /Expense report Design conference, Dubai/ });
    await expect(request).toBeVisible();
    await openSpend(page);
    const card = seeCard(page, 'Design conference, Dubai');
    await expect(card).toContainText('In review');
    // The deletion is preceded by a recall, so it applies to a draft. The rejection needs the
    // report as it is, waiting for a decision.
    if (!shown) await act('recall');
    await world.ask(who, `/spend/spend_management/v1/expense_reports/${id}/${action}?`, body);
    await card.click();
    // An empty text would not fall back here, since the operator replaces undefined or null. The
    // last match is taken because the text can occur on more than one element.
    await expect(page.getByText(shown ?? 'Not found').last()).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).click();
    if (shown) await expect(card).toContainText(shown);
    else await expect(card).toBeHidden();
    await page.getByRole('button', { name: 'Requests', exact: true }).click();
    // The loan shows that the list of requests is there. Only then does the missing report prove
    // that it has left the list.
    await expect(page.getByRole('button', { name: /Loan/ })).toBeVisible();
    await expect(request).toBeHidden();
  });
}

// The reminder sheet is opened while the report still waits for a decision. The rejection comes in
// between, and the refused reminder is how the page learns of it.
test('a report that was rejected elsewhere is shown as rejected once a reminder was refused', async ({
  page,
  world,
}) => {
  const { id } = await findReport(world);
  await world.signIn(page, 'employee');
  await page.goto(world.address);
  await openSpend(page);
  const card = seeCard(page, 'Design conference, Dubai');
  await card.getByRole('button', { name: 'Send reminder' }).click();
  const path = `/spend/spend_management/v1/expense_reports/${id}/reject?`;
  await world.ask('manager', path, { comments: 'Too expensive' });
  await page.getByRole('dialog').getByRole('button', { name: 'Send reminder' }).click();
  await expect(page.getByText('This report does not wait for a decision.')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(card).toContainText('Rejected');
});

// The card still says Draft when it is pressed. The expense is read again on opening, and what
// comes back decides between the form and the page of details.
test('an expense whose report was sent from another device no longer opens in the form', async ({
  page,
  world,
}) => {
  const { act } = await openDraft(page, world);
  await page.getByRole('button', { name: 'Expenses', exact: true }).click();
  const card = seeCard(page, 'Dubai Taxi');
  await expect(card).toContainText('Draft');
  await act('submit');
  await card.click();
  await expect(page.getByRole('heading', { name: 'Expense details' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(card).toContainText('In review');
});

test('an expense that was deleted on another device has left the list once it was opened', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await page.goto(world.address);
  await openSpend(page);
  await page.getByRole('button', { name: 'Expenses', exact: true }).click();
  const card = seeCard(page, 'Careem');
  await card.click();
  // Waits until the form has its data, which also means that the request for this expense has been
  // recorded and its path can be read below.
  await expect(page.getByRole('textbox', { name: 'Merchant' })).toHaveValue('Careem');
  // The test doesn't know the id of the expense, so it takes the path from the request that the
  // app made when the expense was opened.
  const [opened] = await world.calls({ method: 'GET', path: /\/expense_claims\/\d+$/ });
  await page.getByRole('button', { name: 'Back' }).click();
  const { token } = await world.openSession('employee');
  const address = `/aws/spend${opened?.path}?slug=wahat`;
  // Sent straight from the browser with fetch, past the code of the app. The app therefore does
  // not learn of the deletion and still lists the card.
  await page.evaluate(
    ([url, key]) => fetch(url, { method: 'DELETE', headers: { 'access-token': key } }),
    [address, token] as const,
  );
  await card.click();
  await expect(page.getByText('Not found')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  // Another card has to be visible first. An empty list would also hide the deleted expense.
  await expect(seeCard(page, 'Figma')).toBeVisible();
  await expect(card).toBeHidden();
});

// The way leads from the form to the report and, once the report is sent, back without a press on
// Back. The form must not return, because the expense can no longer be edited; its details are
// shown instead.
test('an expense whose report is sent from within its form is shown as it is then', async ({
  page,
  world,
}) => {
  await openDraft(page, world);
  await page.getByRole('button', { name: 'Expenses', exact: true }).click();
  await seeCard(page, 'Dubai Taxi').click();
  await page.getByRole('button', { name: 'Design conference, Dubai' }).click();
  await page.getByRole('button', { name: 'Submit report' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Submit for review' }).click();
  await expect(page.getByRole('heading', { name: 'Expense details' })).toBeVisible();
});

// Both roles are covered, because each has a list of its own, and opening a report has to update
// the card in either.
for (const who of ['employee', 'manager'] as const) {
  test(`after a report was opened, the ${who} finds its card with what another device has added`, async ({
    page,
    world,
  }) => {
    await world.signIn(page, who);
    await page.goto(world.address);
    await openSpend(page);
    const card = seeCard(page, 'Design conference, Dubai');
    await expect(card).toContainText('2,252.50 SAR');
    const { add } = await findReport(world);
    await add('Figma');
    await card.click();
    // The report had three expenses before Figma was added.
    await expect(page.getByText('Sum across 4 expenses').first()).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(card).toContainText('2,612.50 SAR');
  });
}

// The first visit leaves the old activity in the app. The second one must not be satisfied with
// it, and has to show both the comment and the approval that were made in between.
test('whoever opens a report again finds what others have decided and written since', async ({
  page,
  world,
}) => {
  const { id } = await findReport(world);
  const act = (action: string, body: object) =>
    world.ask('manager', `/spend/spend_management/v1/expense_reports/${id}/${action}?`, body);
  await world.signIn(page, 'employee');
  await page.goto(world.address);
  await openSpend(page);
  const openActivity = async () => {
    await seeCard(page, 'Design conference, Dubai').click();
    await page.getByRole('tab', { name: 'Activity' }).click();
  };
  await openActivity();
  await expect(page.getByText('will review your request next')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await act('comments', { content: 'Which days were these?' });
  await act('approve', {});
  await openActivity();
  await expect(page.getByText('Which days were these?')).toBeVisible();
  await expect(page.getByText('approved your request.')).toBeVisible();
});

// Follows the same change through two lists. Opening the expense updates its card, and opening the
// report updates the report's card, both when details are missing and when they have been entered.
test('what another device has added to an expense and its report is on their cards once they were opened', async ({
  page,
  world,
}) => {
  const { id, addIncomplete } = await openDraft(page, world);
  const show = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const report = seeCard(page, 'Design conference, Dubai');
  await expect(report).toBeVisible();
  await show('Expenses');
  const claim = seeCard(page, '-');
  await expect(claim).toBeVisible();
  // The expense with the dash is already in the list, outside any report as far as the page knows.
  // This puts it into the Dubai report from elsewhere and returns its id for the request further
  // down.
  const claimId = await addIncomplete();
  await claim.click();
  await expect(page.getByText('Design conference, Dubai').last()).toBeInViewport();
  await show('Back');
  await expect(claim).toContainText('Design conference, Dubai');

  await show('Expense reports');
  await expect(report).toContainText('Missing details');
  // Enters the missing details from outside the page, so the card keeps its old warning until the
  // report is opened.
  await world.ask('employee', `/spend/spend_management/v2/expense_claims/${claimId}/finalize?`, {
    merchant: 'Kiosk',
    spend_category_id: 21,
    purchase_date: '2026-03-08',
    amount: 64,
    expense_report_id: id,
  });
  await report.click();
  await expect(page.getByText('Submit report')).toBeVisible();
  await show('Back');
  await expect(report).toBeVisible();
  await expect(report).not.toContainText('Missing details');
});

// A report is also a request with a row of its own. Refreshing that row may take long, and the
// card must be updated without it.
test('the card of an opened report does not wait for the row of its request', async ({
  page,
  world,
}) => {
  const { add } = await findReport(world);
  // The changed report is on the first page of the requests.
  await add('Figma');
  await world.signIn(page, 'manager');
  await page.goto(world.address);
  await page.getByRole('button', { name: 'Requests', exact: true }).click();
  await page.getByRole('tab', { name: 'Team Requests' }).click();
  // The row has to be loaded in the list of requests, so that the app has something to refresh
  // once the report turns out to be changed.
  await expect(page.getByRole('button', { name: /Design conference, Dubai/ })).toBeVisible();
  await openSpend(page);
  const card = seeCard(page, 'Design conference, Dubai');
  await expect(card).toContainText('2,612.50 SAR');
  await add('Careem');
  // A card that was told of the report only then got its buttons back after a decision.
  await page.route('**/requests/approvals?*', () => {});
  await card.click();
  // The three original expenses, Figma and Careem make five, and 2,252.50, 360 and 47 make the
  // 2,659.50 on the card.
  await expect(page.getByText('Sum across 5 expenses').first()).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(card).toContainText('2,659.50 SAR');
});

// Here nothing is refused. The page of the report shows that it was sent, and that alone must be
// enough for the expense behind it to turn from a form into details.
test('an expense is shown as in review by whoever has seen in its report that it was sent', async ({
  page,
  world,
}) => {
  const { act } = await openDraft(page, world);
  await page.getByRole('button', { name: 'Expenses', exact: true }).click();
  await seeCard(page, 'Flynas').click();
  const report = page.getByText('Design conference, Dubai').last();
  await expect(report).toBeVisible();
  await act('submit');
  await report.click();
  await expect(page.getByText('Submitted on')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('heading', { name: 'Expense details' })).toBeVisible();
});

// The list is loaded before the report is sent, and it is not on the screen when the message
// arrives. The message has to mark it as outdated, so that it is read again on return.
test('a report that a push message announces is in the list when its reviewer comes to it', async ({
  page,
  world,
}) => {
  const { act } = await findReport(world);
  await act('recall');
  await world.signIn(page, 'manager');
  await page.goto(world.address);
  await openSpend(page);
  // Makes sure that the list has been loaded without the Dubai report. A list read for the first
  // time later on would contain it anyway.
  await expect(seeCard(page, 'Trade fair in Jeddah')).toBeVisible();
  await page.getByRole('button', { name: 'Home', exact: true }).click();
  await act('submit');
  // The message is delivered but not pressed, so the reviewer stays where they are and opens the
  // list by hand.
  await page.evaluate(() => window.device.deliverMessage({ data: { category_type: 'requests' } }));
  await openSpend(page);
  await expect(seeCard(page, 'Design conference, Dubai')).toBeVisible();
});

// The card has to follow the report in both directions: it loses its two buttons after the recall
// and gets them back once the report is sent again and opened.
test('a reviewer who has opened a report that was recalled finds no buttons on its card until it is sent again', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await page.goto(world.address);
  await openSpend(page);
  const card = seeCard(page, 'Design conference, Dubai');
  await expect(card.getByRole('button')).toHaveCount(2);
  const { act } = await findReport(world);
  await act('recall');
  await card.click();
  await expect(page.getByText('Created on')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(card).toContainText('Draft');
  await expect(card.getByRole('button')).toHaveCount(0);

  await act('submit');
  await card.click();
  await expect(page.getByText('Submitted on')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(card.getByRole('button')).toHaveCount(2);
});

// The confirmation is already open when the report is sent elsewhere. After the refusal the dialog
// closes, and the page behind it shows the report as submitted.
test('a report that was sent from another device is shown as in review once it could not be deleted', async ({
  page,
  world,
}) => {
  const { act } = await openDraft(page, world);
  await seeCard(page, 'Design conference, Dubai').click();
  await page.getByRole('button', { name: 'Manage', exact: true }).click();
  await page.getByRole('menuitem', { name: 'Delete' }).click();
  await act('submit');
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByText('This report can no longer be changed.')).toBeVisible();
  await expect(page.getByText('Submitted on')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
