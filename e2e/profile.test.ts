/*
 * Browser journeys around the profile: language, signing out, personal and employment details, and
 * the way between screens. They sign in through the world fixture, work with the page by its roles
 * and visible texts, and in many cases compare the calls that the service received. Replies
 * prepared with world.answer have to be in place before the screen or button that requests them is
 * used. Where two people or devices take part, the second gets a browser context of its own,
 * because contexts share no storage.
 */
import type { Page } from '@playwright/test';
import { choose, seeRequest } from './forms.ts';
import { openScreen, start } from './openScreen.ts';
import { expect, test } from './world.ts';

/**
 * Expects the client to be loaded with its tabs in view, so callers go to the start page first.
 */
async function openProfile(page: Page) {
  await page.getByRole('button', { name: 'More' }).click();
  await page.getByRole('button', { name: 'View full profile' }).click();
}

test('a new language restarts the client once, and is saved by the service', async ({
  page,
  browser,
  world,
}) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await openProfile(page);
  await page.getByText('Language', { exact: true }).click();
  // The first load is over by now, so only restarts caused by the new language are counted. The
  // listener is attached before the press, or a quick restart could be missed.
  let starts = 0;
  page.on('load', () => {
    starts += 1;
  });
  await page.getByText('عربي').click();
  await expect(page.getByRole('button', { name: 'المزيد' })).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');
  // From right to left, reading begins at the right edge. In a window 1000 pixels wide, the first
  // tab has to start beyond pixel 500.
  const isBelowEnd = await page
    .getByRole('button', { name: 'الرئيسية' })
    .evaluate((tab) => tab.getBoundingClientRect().left > innerWidth / 2);
  expect(isBelowEnd, 'the first tab stands where reading begins').toBe(true);
  expect(starts).toBe(1);

  // A second device gets the language from the service.
  const other = await (await browser.newContext({ baseURL: world.address })).newPage();
  // The new context has an empty storage, so Arabic can't come from anything that the first page
  // has kept.
  await world.signIn(other, 'employee');
  await other.goto('/');
  await expect(other.getByRole('button', { name: 'المزيد' })).toBeVisible();
});

test('signing out leaves nothing of the person on the device', async ({ page, world }) => {
  const { name, login } = world.people.employee;
  // Copies keys and values into one string, so a trace of the person is found in either.
  const readStorage = () => page.evaluate(() => JSON.stringify({ ...localStorage }));
  await world.signIn(page, 'employee');
  await page.goto('/');
  await openProfile(page);
  // The token is read while the session lasts, because the search after signing out needs its
  // text. The expectation below makes sure that there was one to remove.
  const token: string = await page.evaluate(
    () => JSON.parse(localStorage.getItem('profile/access_token') ?? '""') as string,
  );
  expect(token).not.toBe('');
  const getShown = () => page.evaluate(() => window.device.record.notifications.length);
  await page.evaluate(() =>
    window.device.deliverMessage({ messageId: 'm1', notification: { title: 'Loan rejected' } }),
  );
  // A notification has to be showing first. Otherwise the count of 0 after signing out would prove
  // nothing.
  await expect.poll(getShown).toBe(1);
  await page.getByText('Logout').click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Logout Successfully')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText(name)).toHaveCount(0);
  expect(await getShown()).toBe(0);

  const kept = await readStorage();
  for (const trace of [token, name, login]) expect(kept).not.toContain(trace);
  expect(await world.calls({ method: 'DELETE', path: '/sessions' })).toHaveLength(1);
  // After a reload the client has only its storage to start from. A field to type in, in place of
  // the tabs, shows that the session wasn't restored.
  await page.reload();
  await expect(page.getByRole('textbox').first()).toBeVisible();
});

test('a requested new address is in the profile once it is approved', async ({
  page,
  browser,
  world,
}) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await openProfile(page);
  await page.getByText('Personal', { exact: true }).click();
  await page.getByRole('button', { name: 'Edit' }).click();
  // Nothing has been changed yet, so there is nothing to submit.
  await expect(page.getByRole('button', { name: 'Submit Changes' })).toBeDisabled();
  await page.getByLabel('Street Name').fill('Olaya Street');
  await page.getByRole('button', { name: 'Submit Changes' }).click();
  await expect(page.getByText(/will be reflected once the request is approved/)).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Your request was sent.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  // The old street must stay until somebody approves the request.
  await expect(page.getByText('King Abdulaziz Road')).toBeVisible();
  const [request] = await world.calls({ method: 'POST', path: 'info_change_requests' });
  // An exact comparison: a field that wasn't touched would make it fail if it were sent along.
  expect(request?.body).toEqual({
    info_change_request: { changeset: { street_name: 'Olaya Street' } },
  });

  // The manager works in a separate context, so the employee's page stays open and signed in
  // during the approval.
  const desk = await (await browser.newContext({ baseURL: world.address })).newPage();
  await world.signIn(desk, 'manager');
  await desk.goto('/');
  await desk.getByRole('button', { name: 'Requests' }).click();
  await desk.getByText('Team Requests', { exact: true }).click();
  const row = seeRequest(desk, 'Change of information Sara');
  await expect(row).toBeVisible();
  // The newest request comes first.
  await desk.getByRole('button', { name: 'Approve', exact: true }).first().click();
  // The button was chosen by position, but the badge is looked up in the row of this very request.
  // Approving another one would fail here.
  await expect(row.getByLabel('Badge: Approved')).toBeVisible();

  // The employee's page is not reloaded. Leaving the personal details and opening them again must
  // be enough to get the approved street.
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByText('Personal', { exact: true }).click();
  await expect(page.getByText('Olaya Street')).toBeVisible();
});

test('an own new name and job title are also on the profile that is still open', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'administrator');
  await start(page);
  await page.getByRole('button', { name: 'More' }).click();
  await page.getByRole('button', { name: 'View full profile' }).click();
  await page.getByText('Personal', { exact: true }).click();
  await page.getByRole('button', { name: 'Edit' }).click();
  await page.getByLabel('Full name in English').fill('Lina Saleh');
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  // The exact match asks for the family name as a text of its own, which the full name typed above
  // wouldn't satisfy.
  await expect(page.getByText('Saleh', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  // The profile was open below the form all the time, so it must have taken over the new name
  // without a reload.
  await expect(page.getByText('Lina Saleh')).toBeVisible();

  await page.getByText('Staffing', { exact: true }).click();
  await page.getByRole('button', { name: 'Edit' }).click();
  await choose(page, /^Job title/, /Data analyst/);
  await page.getByRole('button', { name: 'Submit Changes' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('The changes were saved.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText(/^Data analyst \|/)).toBeVisible();
});

test('after a partly refused change, only the refused part is sent again', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'administrator');
  await start(page);
  const user = { id: world.people.employee.id };
  await openScreen(page, 'EditPersonalScreen', { user });
  await page.getByLabel('District').fill('Malaz');
  await page.getByLabel('IBAN').fill('SA4420000001234567891234');
  // The form saves in two calls: the district goes to the employee by PUT, the IBAN to
  // compensation_changes. Only the PUT is refused, so the first attempt succeeds in part.
  await world.answer({
    method: 'PUT',
    path: `/employees/${user.id}`,
    status: 400,
    body: { error: 'Not now.' },
  });
  const save = async () => {
    await page.getByRole('button', { name: 'Save' }).click();
    await page.getByRole('button', { name: 'OK' }).click();
  };
  await save();
  await expect(page.getByText('Not now.')).toBeVisible();
  // More than one message may be waiting, so they are closed until no OK button is left.
  while (await page.getByRole('button', { name: 'OK' }).isVisible()) {
    await page.getByRole('button', { name: 'OK' }).click();
  }
  // From here on, loading the employee fails. The district that the next form shows can then only
  // come from what the client kept after saving. This has to be set before the second save, which
  // may load the profile again.
  await world.answer({ method: 'GET', path: `/employees/${user.id}`, times: 99, status: 503 });
  await save();
  await expect(page.getByLabel('District')).toBeHidden();
  // The next form shows the saved value, even if the profile can't be loaded again.
  await openScreen(page, 'EditPersonalScreen', { user });
  await expect(page.getByLabel('District')).toHaveValue('Malaz');
  // The district was sent twice, once refused and once accepted. The IBAN was accepted the first
  // time and must not be sent again.
  expect(await world.calls({ method: 'PUT', path: `/employees/${user.id}` })).toHaveLength(2);
  expect(await world.calls({ path: 'compensation_changes' })).toHaveLength(1);
});

/** Fields without which the form can't be submitted. */
const PERSON = {
  full_name_en: 'Sara',
  full_name_ar: 'سارة',
  identification_info: { document_number: '1', iqama_expiry_date_ar: '5/6/1449' },
};

test("a missing phone number or bank doesn't keep the other changes from being saved", async ({
  page,
  world,
}) => {
  await world.signIn(page, 'administrator');
  await start(page);
  const user = { id: world.people.employee.id };
  // The gaps matter here: there is no telephone, no calling code and no name of a bank, although
  // an IBAN exists.
  const employee = {
    ...PERSON,
    telephone: null,
    country_phone_code: null,
    payment_details: { payment_type: 'Bank', salary_type: 'Bank Account', iban: 'SA1' },
  };
  await world.answer({
    method: 'GET',
    path: `/employees/${user.id}`,
    times: 2,
    body: { data: { employee } },
  });
  await openScreen(page, 'EditPersonalScreen', { user });
  await page.getByLabel('District').fill('Malaz');
  await page.getByLabel('IBAN').fill('SA2');
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Kindly select bank Name first')).toBeVisible();
  const [edit] = await world.calls({ method: 'PUT', path: `/employees/${user.id}` });
  // The district is saved alone. The empty telephone must not appear in the body, and the new IBAN
  // is held back because no bank is chosen.
  expect(edit?.body).toEqual({ employee: { address_attributes: { district: 'Malaz' } } });
  expect(await world.calls({ path: 'compensation_changes' })).toEqual([]);
});

test('a phone number is checked again when its calling code changes', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await start(page);
  await openScreen(page, 'EditPersonalScreen');
  const fault = page.getByText('Please enter a valid phone number');
  // Kuwaiti numbers have eight digits, Saudi mobile numbers nine. The same 512345678 is therefore
  // wrong under +965 and right under +966, without being typed again.
  await choose(page, /^\+966/, /^\+965/);
  await page.getByLabel('Telephone').fill('512345678');
  await page.getByLabel('Telephone').blur();
  await expect(fault).toBeVisible();
  await choose(page, /^\+965/, /^\+966/);
  await expect(fault).toBeHidden();
});

/**
 * The current bank shares its name with one that is offered abroad. These details carry the name
 * but no id of the bank.
 */
const SALARY_CARD = {
  payment_type: 'Bank',
  salary_type: 'Salary Card',
  account_number: '55',
  bank_name_i18n: 'Harbour Bank',
  bank_country_type: { id: 1 },
};

test('a foreign bank can be chosen even if it has the same name as the current bank', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'administrator');
  await start(page);
  const user = { id: world.people.employee.id };
  const body = { data: { employee: { ...PERSON, payment_details: SALARY_CARD } } };
  await world.answer({ method: 'GET', path: `/employees/${user.id}`, times: 2, body });
  await openScreen(page, 'EditPersonalScreen', { user });
  await choose(page, /^Bank location/, /Abroad/);
  // A comparison by name alone would see no change here and send nothing. The id in the request
  // proves that the choice was noticed.
  await choose(page, /^Bank name/, /Harbour Bank/);
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('button', { name: 'Save' })).toBeHidden();
  const [change] = await world.calls({ method: 'POST', path: 'compensation_changes' });
  expect(change?.body).toMatchObject({
    compensation_changes: { compensation_changeset: { bank_detail: { bank_id: '1' } } },
  });
});

// The two roles save in different ways: an administrator changes the record directly, while an
// employee sends a request for approval. The rule about the bank has to hold on both ways.
for (const who of ['administrator', 'employee'] as const) {
  test(`a card number of another country needs a bank there, for the ${who} too`, async ({
    page,
    world,
  }) => {
    await world.signIn(page, who);
    await start(page);
    const user = { id: world.people.employee.id };
    const employee = {
      ...PERSON,
      can_apply_for_info_change_request: true,
      payment_details: SALARY_CARD,
    };
    const body = { data: { employee } };
    await world.answer({ method: 'GET', path: `/employees/${user.id}`, times: 2, body });
    await openScreen(page, 'EditPersonalScreen', { user });
    await choose(page, /^Bank location/, /Abroad/);
    await page.getByLabel('Salary card number').fill('77');
    // The button is called Save for one role and Submit Changes for the other.
    await page.getByRole('button', { name: /^(Save|Submit Changes)$/ }).click();
    if (who === 'administrator') await page.getByRole('button', { name: 'OK' }).click();
    await expect(page.getByText('Kindly select bank Name first')).toBeVisible();
    // The pattern covers the calls of both ways, so nothing may have been sent by either.
    expect(await world.calls({ path: /compensation_changes|info_change_requests/ })).toEqual([]);
  });
}

test('a grade that somebody else has just changed is shown, and not overwritten', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'administrator');
  await start(page);
  const user = { id: world.people.employee.id };
  // The page first gets an outdated grade. The form loads the current one.
  const employee = { grade: { id: 99, name_i18n: 'Apprentice' } };
  await world.answer({
    method: 'GET',
    path: `/employees/${user.id}`,
    times: 2,
    body: { data: { employee } },
  });
  await openScreen(page, 'OrganizationScreen', { user });
  await expect(page.getByText('Apprentice')).toBeVisible();
  await page.getByRole('button', { name: 'Edit' }).click();
  const submit = page.getByRole('button', { name: 'Submit Changes' });
  // The form must show Entry, the grade that the service holds, in place of the outdated
  // Apprentice.
  await expect(page.getByRole('button', { name: /Grade.*Entry/ })).toBeVisible();
  // The difference between the two grades is not an edit of this person, so it must not enable the
  // button.
  await expect(submit).toBeDisabled();
  await choose(page, /^Job title/, /Data analyst/);
  await submit.click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(submit).toBeHidden();
  const [edit] = await world.calls({ method: 'PUT', path: `/employees/${user.id}` });
  // Only the job title may be sent. A grade in the body would overwrite what somebody else has
  // changed.
  expect(edit?.body).toEqual({ employee: { job_title_id: expect.any(String) } });
});

test('changes of two colleagues are both saved, even if the first takes a while', async ({
  page,
  world,
}) => {
  const { employee, manager } = world.people;
  const path = `/employees/${employee.id}`;
  await world.signIn(page, 'administrator');
  await start(page);
  // The first reply takes four seconds, so the second colleague can be edited while the first
  // change is still under way.
  await world.answer({ method: 'PUT', path, delay: 4000 });
  for (const { id } of [employee, manager]) {
    await openScreen(page, 'EditOrganizationScreen', { user: { id } });
    await choose(page, /^Job title/, /Data analyst/);
    await page.getByRole('button', { name: 'Submit Changes' }).click();
    await page.getByRole('button', { name: 'OK' }).click();
  }
  // Both changes have to arrive, in the order in which they were submitted. The anchored pattern
  // leaves out longer paths below an employee.
  await expect
    .poll(async () =>
      (await world.calls({ method: 'PUT', path: /^\/employees\/\d+$/ })).map((call) => call.path),
    )
    .toEqual([path, `/employees/${manager.id}`]);
});

test('a manager finds a team member and opens their employment details', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await page.goto('/');
  await page.getByRole('button', { name: 'More' }).click();
  await page.getByRole('button', { name: 'Employees' }).click();
  await expect(page.getByText('You', { exact: true })).toBeVisible();
  await expect(page.getByText(/^Head of digital products \| /)).toBeVisible();
  await page.getByRole('textbox', { name: 'Search' }).fill('priya');
  // The manager's own row is marked with You, so its disappearance shows that the search has
  // narrowed the list.
  await expect(page.getByText('You', { exact: true })).toBeHidden();
  await page.getByRole('button', { name: /Priya Nair/ }).click();
  await expect(page.getByText('Staffing')).toBeVisible();
  // Logout is offered on one's own profile only. The steps below use it to tell the two profiles
  // apart.
  await expect(page.getByText('Logout')).toBeHidden();
  await page.getByText('Staffing').click();
  await expect(page.getByText('Full time')).toBeVisible();
  const error = 'The registry is being moved.';
  // The details are loaded already, so a refused refresh must show the error and still keep them
  // on the page.
  await world.answer({ method: 'GET', path: '/employees/*', status: 400, body: { error } });
  await page.getByRole('button', { name: 'Refresh' }).press('Enter');
  await expect(page.getByText(error)).toBeVisible();
  await expect(page.getByText('Full time')).toBeVisible();

  // The manager's own profile opens above the colleague's.
  const own = page.getByText('Logout');
  await page.getByRole('button', { name: 'More' }).click();
  await page.getByRole('button', { name: 'View full profile' }).click();
  // Two profiles are open now, and the covered one may still have its texts in the document. Only
  // a visible entry can be pressed.
  await page.getByText('Staffing').filter({ visible: true }).first().click();
  await expect(own).toBeHidden();
  await page.getByRole('button', { name: 'Back' }).click();
  // Going back must lead to the manager's own profile, not to the colleague's below it.
  await expect(own).toBeVisible();

  // Page views name the person whom a page is about.
  const events = await page.evaluate(() => window.device.record.events);
  const getPerson = (name: string) =>
    events.find(({ values }) => values.Page_Name === name)?.person;
  // A page view that was never recorded gives undefined, which would pass the inequality below. So
  // it is ruled out first.
  expect(getPerson('ProfileScreen')).toBeTruthy();
  expect(getPerson('ProfileScreen')).not.toBe(getPerson('TeamScreen'));
  // The first match counts, and for both pages that is the view of the colleague, since the
  // manager's own pages were opened later.
  expect(getPerson('OrganizationScreen')).toBe(getPerson('ProfileScreen'));
});

test('a double press opens only one screen', async ({ page, world }) => {
  await world.signIn(page, 'manager');
  await page.goto('/');
  await page.getByRole('button', { name: 'More' }).click();
  await page.getByRole('button', { name: 'Employees' }).click();
  // This row is so far down that the second press would hit a row of the profile.
  await page.getByRole('button', { name: /Priya Nair/ }).dblclick({ delay: 30 });
  await expect(page.getByText('Staffing')).toBeVisible();
  // A single step back must reach the list. A second screen opened by the double press would still
  // be in the way.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('button', { name: /Priya Nair/ })).toBeVisible();
});

test('scrolled content stays hidden below the title after another screen was open', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await openProfile(page);
  // The scroll event comes only after the other screen has opened.
  await page.getByRole('button', { name: /^Language/ }).evaluate((row: HTMLElement) => {
    // Scrolling and pressing happen in one turn of the script. Two separate Playwright steps would
    // give the scroll event time to arrive in between.
    row.scrollIntoView();
    row.click();
  });
  await expect(page.getByRole('radio', { name: 'عربي' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('button', { name: /^Language/ })).toBeInViewport();
  // The cover behind the title is recognised by its transition. The page is still scrolled after
  // going back, so the cover has to be fully opaque, or the rows would show through.
  const cover = page.locator('[style*="opacity 150ms"]').filter({ visible: true }).last();
  await expect(cover).toHaveCSS('opacity', '1');
});

test('contracts appear together with the note above them, and a birthday is a formatted date', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await start(page);
  const params = { user: { id: world.people.employee.id } };
  // The note needs this slow reply. The list of contracts must wait for it rather than appear
  // first and be pushed down.
  await world.answer({ method: 'GET', path: '*/probation_period', delay: 1000 });
  await openScreen(page, 'ContractsScreen', params);
  await expect(page.getByText('Active', { exact: true })).toBeVisible();
  // Unlike toBeVisible, isVisible doesn't wait. The note has to be there at the moment when the
  // contract is seen.
  expect(await page.getByText(/^Probation period/).isVisible()).toBe(true);

  // This form requests the employee's salary, which a manager may not see. The page that opens next
  // must work all the same.
  const { id: user_id } = params.user;
  await openScreen(page, 'RequestSubmissionScreen', { request_type: 'loan', user_id });
  const getTabs = async () =>
    (await world.calls({ path: `/employees/${user_id}` })).map(({ query }) => query.profile_tab);
  // The next page is opened only after the salary was requested, so that the refusal can have its
  // effect.
  await expect.poll(getTabs).toContain('salary_and_financial');
  await expect(page.getByRole('textbox', { name: /amount/i })).toBeEditable();
  await openScreen(page, 'PersonalScreen', params);
  // Matches a date such as 5 Mar, 1990, and not an unformatted one such as 1990-03-05.
  const birthday = page.getByText(/^\d{1,2}\s[A-Z][a-z]{2},\s\d{4}$/).filter({ visible: true });
  await expect(birthday).toHaveCount(1);
});

test.describe('in a build for testers', () => {
  test.use({ plan: { settings: { ENV: 'beta' } } });
  test('the redesign can be switched off, and on again', async ({ page, world }) => {
    await world.signIn(page, 'employee');
    await page.goto('/');
    await openProfile(page);
    // The locator is resolved anew at each use, so it still finds the switch if the change of
    // design replaces the whole screen.
    const toggle = page.getByRole('switch', { name: /^Redesign/ });
    await toggle.click();
    await expect(toggle).not.toBeChecked();
    await toggle.click();
    await expect(toggle).toBeChecked();
  });
});
