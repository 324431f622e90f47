/*
 * Fills in request forms in a real browser, compares what the client posts with expected bodies,
 * and checks that sheets survive slow scripts, failed scripts and double presses. The table of
 * filings drives the first test, which files as a manager and then looks for the same rows as an
 * administrator. The delegation tests share a helper that installs a long canned list before
 * signing in and hands back locators plus a function that opens the sheet. Canned answers and
 * routes are set before the step that triggers their request, and that order has to be kept.
 */
import type { Page } from '@playwright/test';
import { chooseSeveral, type Filing, fileInTurn, write } from './filings.ts';
import { choose, openCatalogue, pickDay, seeRequest, setDay } from './forms.ts';
import { isIdle, openScreen, startAt } from './openScreen.ts';
import { expect, type JourneyWorld, test } from './world.ts';

// The letter form below picks no day, yet its body expects '2026/03/10', so that value hangs on
// this instant. The days picked elsewhere name a day and month without a year, so moving the clock
// means going through those too.
test.use({ plan: { now: Date.parse('2026-03-10T09:00:00+03:00') } });

/** One request of each kind, filed one after the other by a manager who may file them all. */
const FILINGS: readonly Filing[] = [
  {
    kind: 'Letter',
    // Nothing is written for the Arabic addressee, and the body still expects the key with an
    // empty string instead of leaving it out.
    fill: async (page) => {
      await choose(page, /^Letter Type/, /^Salary certificate/);
      await write(page, 'Subjected to (EN)', 'Gulf Bank');
      await write(page, 'Reason', 'A new flat');
    },
    path: '/employees/0/letter_requests',
    body: {
      letter_request: {
        date: '2026/03/10',
        letter_type_id: 1,
        directed_to_en: 'Gulf Bank',
        directed_to_ar: '',
        reason: 'A new flat',
      },
    },
    row: 'Salary certificate',
  },
  {
    kind: 'Asset',
    // Two choices become two objects in one array, ids 3 and 4. The clearance form below has a
    // field with the same label but expects a flat list of ids, so the bodies can't be shared.
    fill: async (page) => {
      await chooseSeveral(page, /^Asset Type/, ['Monitor', 'Headset']);
      await write(page, 'Reason', 'For the new desk');
    },
    path: '/employees/0/asset_requests',
    body: {
      asset_request: {
        asset_request_types_attributes: [{ asset_type_id: 3 }, { asset_type_id: 4 }],
        reason: 'For the new desk',
      },
    },
    row: 'For the new desk',
  },
  {
    kind: 'Asset Clearance',
    fill: async (page) => {
      await chooseSeveral(page, /^Asset Type/, ['Phone']);
      await write(page, 'Reason', 'Two are too many');
    },
    path: '/employees/0/asset_clear_requests',
    body: { asset_clear_request: { asset_ids: [expect.any(Number)], reason: 'Two are too many' } },
    row: 'Two are too many',
  },
  {
    kind: 'Delegation',
    // Date formats differ by kind: 16 March is '16 Mar, 2026' here and '16-03-2026' for a loan,
    // while a trip writes '22 March, 2026' and a visa '2026-03-26'. Keep each entry's own format
    // when copying one.
    fill: async (page) => {
      await choose(page, /^Delegation To/, /^Sara Al-Otaibi/);
      await setDay(page, /^From/, / 16 March/);
      await setDay(page, /^To/, / 18 March/);
    },
    path: '/employees/0/delegation_requests',
    body: {
      delegation_request: {
        delegator_id: expect.any(Number),
        from_date: '16 Mar, 2026',
        to_date: '18 Mar, 2026',
      },
    },
    row: '16 Mar - 18 Mar, 2026',
  },
  {
    kind: 'Loan',
    fill: async (page) => {
      await choose(page, /^Type/, /^Personal loan/);
      await write(page, 'Amount', '1000');
      await setDay(page, /^Date/, / 16 March/);
      await choose(page, /^Installment Calculation/, /^Specified number of months/);
      await write(page, 'Months', '3');
      // 1000 over 3 months is shown rounded as 333.33, whereas the body expects the unrounded
      // quotient as the string '333.3333333333333'. Waiting for both texts also makes sure the
      // calculation has finished before the form is left.
      await expect(page.getByText('333.33 SAR/Month.')).toBeVisible();
      await expect(page.getByText('From March, 2026 To June, 2026 ( 3 Months )')).toBeVisible();
    },
    path: '/finance/employees/0/loan_requests',
    body: {
      loan_request: {
        issue_date: '16-03-2026',
        loan_type_id: '1',
        amount: '1000.00',
        monthly_deduction: '333.3333333333333',
        reason: '',
      },
    },
    row: '1,000.00 SAR',
  },
  {
    kind: 'Business trip',
    fill: async (page) => {
      await choose(page, /^Destination/, /^Dubai/);
      await setDay(page, /^From/, / 22 March/);
      await setDay(page, /^End/, / 24 March/);
      await chooseSeveral(page, /^Additional Services/, ['Accommodation', 'Food']);
      // Food is chosen and taken out again, so the body expects one addition, [1]. This covers
      // removal as well as choice.
      await page.getByRole('button', { name: 'Delete Food' }).click();
      // Switches are found by position: the first one turns on the ticket, whose dates and members
      // are filled in next. A switch added above it would take this click instead.
      await page.getByRole('switch').first().click();
      await setDay(page, /^Departure Date/, / 22 March/);
      await setDay(page, /^Return Date/, / 24 March/);
      await chooseSeveral(page, /^Members/, ['Reem Al-Harbi']);
      // The locator is resolved at the moment of the click, so this means the last switch on the
      // form as it stands after the ticket part was filled in. It turns on the visa part, which
      // the three steps below complete.
      await page.getByRole('switch').last().click();
      await choose(page, /^Visa Type/, /^Single/);
      await choose(page, /^Visa Period/, /^2 Months/);
      await setDay(page, /^Needed Before/, / 19 March/);
    },
    path: '/finance/employees/0/business_trip_requests',
    body: {
      business_trip_request: {
        business_trip_city_id: 4,
        leave_date: '22 March, 2026',
        return_date: '24 March, 2026',
        additions: [1],
        is_require_vacation_salary: false,
        require_ticket: true,
        ticket_info_attributes: {
          leaving_date: '22 March, 2026',
          returning_date: '24 March, 2026',
          include_user: false,
          family_detail_ids: [expect.any(Number)],
        },
        is_re_entry_exit: true,
        exit_reentry_info_attributes: {
          entry_type: 'Single',
          period: '2',
          apply_date: '19 March, 2026',
          include_user: false,
        },
      },
    },
    row: 'Dubai',
  },
  {
    kind: 'Exit/re-entry visa',
    fill: async (page) => {
      await choose(page, /^Visa Type/, /^Multiple/);
      await choose(page, /^Visa Period/, /^6 Months/);
      await setDay(page, /^Needed Before/, / 26 March/);
      // The other fields are already filled in, so a disabled Submit can be put down to the reason
      // alone: two spaces count as no reason. The real text then replaces them.
      await write(page, 'Reason', '  ');
      await expect(page.getByRole('button', { name: 'Submit' })).toBeDisabled();
      await write(page, 'Reason', 'My brother gets married');
    },
    path: '/finance/employees/0/exit_reentry_visa_requests',
    body: {
      exit_reentry_visa_request: {
        entry_type: 'Multiple',
        period: '6',
        apply_date: '2026-03-26',
        require_ticket: false,
        reason: 'My brother gets married',
      },
    },
    row: '26 Mar, 2026',
  },
];

test('requests of every kind are sent as they were filled in, and appear in both lists', async ({
  page,
  browser,
  world,
}) => {
  // Seven forms are filled in and filed within this one test, which is why it gets ninety seconds.
  test.setTimeout(90_000);
  const { id } = world.people.manager;
  // The nationality is changed before signing in, so that the client already loads the manager
  // with it.
  await world.patch({ set: { people: { manager: { nationality: 'Yemeni' } } } });
  await world.signIn(page, 'manager');
  await openCatalogue(page);
  await fileInTurn(page, world, FILINGS, id);

  // A second context has its own cookies and storage, so the administrator can sign in without
  // ending the manager's session. It is given the world's address because goto('/') needs a base
  // to resolve against.
  const desk = await (await browser.newContext({ baseURL: world.address })).newPage();
  await world.signIn(desk, 'administrator');
  await desk.goto('/');
  await desk.getByRole('button', { name: 'Requests', exact: true }).click();
  await desk.getByText('Team Requests', { exact: true }).click();
  // Being attached is enough here, so a row below the visible part of the list passes without
  // scrolling. The first match is taken because a text such as 'Dubai' may occur more than once.
  for (const { row } of FILINGS) await expect(seeRequest(desk, row).first()).toBeAttached();
});

test('a custom request lists its missing answers, and then sends them all', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await openCatalogue(page);
  await page.getByRole('button', { name: 'Business cards', exact: true }).click();
  const submit = page.getByRole('button', { name: 'Submit Changes' });
  // Spaces alone have to count as a missing answer: the name is still the first entry in the list
  // of alerts expected below.
  await write(page, 'Name on the card', '  ');
  await submit.click();
  // Given an array, toHaveText demands exactly these alerts in this order. 'Handed over to' is not
  // among them, so that question may stay unanswered.
  await expect(page.getByRole('alert')).toHaveText([
    'Name on the card is Required',
    'Number of cards is Required',
    'Languages is Required',
    'Needed from is Required',
    'Until is Required',
  ]);
  expect(await world.calls({ method: 'POST', path: '/requests' })).toEqual([]);

  await write(page, 'Name on the card', 'Sara Al-Otaibi');
  await write(page, 'Number of cards', '250');
  await chooseSeveral(page, /^Languages/, ['العربية', 'English']);
  // An option that was removed with its cross can be chosen again.
  await page.getByRole('button', { name: 'Delete English' }).click();
  await chooseSeveral(page, /^Languages/, ['English']);
  await setDay(page, /^Needed from/, / 16 March/);
  await setDay(page, /^Until/, / 18 March/);
  await choose(page, /^Handed over to/, /^Khalid Al-Harbi/);
  // The alerts have to go away as the answers come in, before Submit is pressed a second time.
  await expect(page.getByRole('alert')).toHaveCount(0);
  await submit.click();
  await expect(page.getByText('Your request was sent.')).toBeVisible();

  const { employee, manager } = world.people;
  const [filed] = await world.calls({ method: 'POST', path: `/employees/${employee.id}/requests` });
  // The answers are split off so that everything else in the request can be compared as a whole,
  // where an unexpected extra key would fail the test.
  const { metadata, ...rest } = (filed as Filed).body.request;
  expect(rest).toEqual({
    employee_id: employee.id,
    request_type_id: expect.any(Number),
    request_type: expect.any(Number),
    attachments: [],
  });
  // Spreading the value puts each answer on one flat row, so the two languages appear as two
  // trailing entries, in the order they were chosen. Numbers and employee ids are expected as
  // strings, days as '2026-03-16'.
  expect(metadata.map(({ name_en, type, value }) => [name_en, type, ...value])).toEqual([
    ['Name on the card', 'text', 'Sara Al-Otaibi'],
    ['Number of cards', 'number', '250'],
    ['Languages', 'multiple_choice', 'العربية', 'English'],
    ['Needed from', 'date', '2026-03-16'],
    ['Until', 'date', '2026-03-18'],
    ['Handed over to', 'employees_selector', String(manager.id)],
  ]);

  // The chosen colleague may have left the company before the request is edited.
  await world.answer({
    method: 'GET',
    path: '/employees/get_all',
    body: { data: { employees: [{ id: employee.id, name_i18n: employee.name }] } },
  });
  await page.getByRole('button', { name: 'OK' }).click();
  // The first request is taken as the one just filed, which relies on the newest being at the
  // front.
  const [request] = await world.requestsOf('employee');
  await openScreen(page, 'RequestsV2DetailsScreen', request);
  await page.getByRole('button', { name: 'Edit' }).click();
  // The replaced employee list holds just the employee who filed, so Khalid's name can't come from
  // it. The edit form has to get it from elsewhere, or the field would lose its name.
  await expect(page.getByRole('button', { name: /^Handed over to/ })).toHaveAccessibleName(
    /Khalid Al-Harbi/,
  );
});

/**
 * The value is an array even for a question with a single answer.
 */
type Answer = { name_en: string; type: string; value: string[] };
type Filed = { body: { request: { metadata: Answer[] } } };

/** Opens the form of a delegation in a company with many employees. */
async function startDelegation(page: Page, world: JourneyWorld) {
  // Ids run from 0 to 299, so 'Person 299' matches one name, while 'Person 1' is also the start of
  // 'Person 10' and 'Person 100'. Tests that want the latter person must anchor the text at both
  // ends.
  const employees = Array.from({ length: 300 }, (_, id) => ({
    id,
    full_name_i18n: `Person ${id}`,
  }));
  await world.answer({
    method: 'GET',
    path: '/employees/*/applicable_delegators',
    body: { data: { employees } },
  });
  await world.signIn(page, 'employee');
  await startAt(page, 'RequestSubmissionScreen', { request_type: 'delegation' });
  // Locators are looked up on use, so these can be made before the sheet exists and stay valid
  // when it is closed and opened again.
  const search = page.getByRole('textbox', { name: 'Search' });
  const people = page.getByRole('radio');
  const open = async () => {
    await page.getByRole('button', { name: /^Delegation To/ }).click();
    await search.click();
  };
  return { search, people, open };
}

test('a long list renders only the rows near the screen, also after an earlier search', async ({
  page,
  world,
}) => {
  const { search, people, open } = await startDelegation(page, world);
  await open();
  await search.fill('Person 299');
  // A click on a locator that matches several elements is an error in Playwright, so this also
  // requires that the search has narrowed the 300 people down to one.
  await people.click();
  // The sheet opens with the earlier search.
  await open();
  await expect(people).toHaveCount(1);
  await search.fill('');
  await expect(people.filter({ hasText: /^Person 1$/ })).toBeVisible();
  // Unlike an expect on a locator, count() doesn't wait. The check above for 'Person 1' therefore
  // has to come first, or the count might still be that of the filtered list.
  expect(await people.count()).toBeLessThan(60);
});

test('a search that is typed while its list still loads presses no option', async ({
  page,
  world,
}) => {
  const { search, people, open } = await startDelegation(page, world);
  // This promise is the gate for the list's script: the route holds the response until the first
  // word has been typed, which makes the loading order certain.
  const typed = Promise.withResolvers<void>();
  await page.route('**/LongList-*.js', async (route) => {
    await typed.promise;
    await route.continue();
  });
  await open();
  await page.keyboard.type('Person');
  typed.resolve();
  await expect(people.first()).toBeVisible();
  await isIdle(page);
  // Real key presses go to whatever has the focus. Had the focus moved to an option when the list
  // appeared, the leading space would press that option; the full 'Person 299' in the field shows
  // that it stayed there.
  await page.keyboard.type(' 299');
  await expect(search).toHaveValue('Person 299');
  await expect(people).toHaveText(['Person 299']);
});

test('a list or calendar whose script did not load offers to try again', async ({
  page,
  world,
}) => {
  const { people, open } = await startDelegation(page, world);
  for (const name of ['LongList', 'Calendar']) {
    // With times set to 1, the first request for each script fails and the next one goes through,
    // so Retry can succeed.
    await page.route(`**/${name}-*.js`, (route) => route.abort(), { times: 1 });
  }
  const retry = page.getByRole('dialog').getByRole('button', { name: 'Retry' });
  await open();
  await retry.click();
  await people.first().click();
  await page.getByRole('button', { name: /^From/ }).click();
  await retry.click();
  await pickDay(page, / 11 March/);
  await expect(page.getByRole('button', { name: /^From/ })).toContainText('11');
});

test('sheets and alerts that are opened by a double press stay open', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await page.getByRole('button', { name: 'Requests', exact: true }).click();
  await page.getByRole('button', { name: 'Filters', exact: true }).dblclick();
  // This click doubles as the check that the sheet survived the second press: without a Close
  // button it would wait until it times out.
  await page.getByRole('button', { name: 'Close' }).click();
  await openScreen(page, 'RequestSubmissionScreen', { request_type: 'delegation' });
  await page.getByRole('button', { name: 'Submit' }).dblclick();
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByText('Select Delegator').dblclick();
  await expect(page.getByRole('dialog')).toBeVisible();
});

test('a sheet whose script did not load offers to try again', async ({ page, world }) => {
  // The route is in place before signing in, so the first request for the script fails whenever
  // the client makes it.
  await page.route('**/Sheet-*.js', (route) => route.abort(), { times: 1 });
  await world.signIn(page, 'employee');
  await page.goto('/');
  await page.getByRole('button', { name: 'Requests', exact: true }).click();
  await page.getByRole('button', { name: 'Filters', exact: true }).click();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByRole('button', { name: 'Apply filters' })).toBeVisible();
});

test('soon after a sheet was closed, a press reaches the screen again', async ({ page, world }) => {
  // In steps, because the client also works between the frames of an animation.
  const passTime = async (steps: number) => {
    for (let step = 0; step < steps; step++) await page.clock.runFor(50);
  };
  await world.signIn(page, 'employee');
  await page.goto('/');
  await page.getByRole('button', { name: 'Requests', exact: true }).click();
  const filters = page.getByRole('button', { name: 'Filters', exact: true });
  await filters.click();
  await page.getByRole('button', { name: 'Apply filters' }).waitFor();
  // The time is read inside the page because its clock is set by the plan and differs from that of
  // the test process. Adding a second keeps the target ahead of the page's clock, which can't be
  // paused in the past.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await passTime(20);
  await page.getByRole('button', { name: 'Close' }).click();
  // The sheet gets 13 steps of 50 ms, so 650 ms, to free the screen, after 20 steps or 1000 ms
  // were spent on its opening. The click that follows has a timeout in real time, during which the
  // page's clock doesn't advance.
  await passTime(13);
  // While the clock stands still, nothing that covers the screen goes away.
  await filters.click({ timeout: 3000 });
  await expect(page.getByRole('dialog')).toBeVisible();
});
