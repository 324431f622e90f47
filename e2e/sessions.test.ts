/*
 * Checks what survives when a session ends: drafts of forms, comments and profile changes come
 * back for the same person, but are gone after signing out or when someone else signs in. It also
 * covers refused lookups, a slow sign-out and links opened while signed out. Sessions are mostly
 * ended by a 401 answer, after which the test signs in again and reopens the screen. Drafts are
 * observed in two ways, through the fields on the page and through the browser's local storage.
 */
import type { Page } from '@playwright/test';
import { button, field, press } from './controls.ts';
import { attach, write } from './filings.ts';
import { openCatalogue, pickFile } from './forms.ts';
import { isIdle, openScreen, start, startAt } from './openScreen.ts';
import { expire, signInAs } from './signIns.ts';
import { expect, test } from './world.ts';

/**
 * Returns the whole storage as one string, so a test can search for a typed text without knowing
 * its key. Search for texts without quotes or backslashes, since JSON escapes those.
 */
const readStorage = (page: Page) => page.evaluate(() => JSON.stringify({ ...localStorage }));

const openLetter = async (page: Page) => {
  await openCatalogue(page);
  await press(page, 'Letter');
};

test('after an expired session, a half-filled form is restored, but only for the same person', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await openLetter(page);
  await page.getByRole('button', { name: /^Letter Type/ }).click();
  await page.getByRole('radio', { name: 'Employment certificate' }).click();
  await write(page, 'Reason', 'For the embassy');
  await attach(page, 'visa.pdf');
  await expire(page, world, 'Submit');

  await signInAs(page, world, 'employee');
  await openLetter(page);
  await expect(page.getByRole('textbox', { name: 'Reason' })).toHaveValue('For the embassy');
  await expect(page.getByRole('button', { name: /^Letter Type/ })).toContainText('Employment');
  await expect(page.getByText('visa.pdf')).toBeVisible();

  // Nothing was typed since the draft came back, so this also checks that a restored form is saved
  // once more.
  await expire(page, world, 'Submit');
  // Shows that the draft is there before the manager signs in. Without this, the next storage
  // check could pass with nothing ever saved.
  expect(await readStorage(page)).toContain('For the embassy');
  await signInAs(page, world, 'manager');
  expect(await readStorage(page)).not.toContain('For the embassy');
  await openLetter(page);
  await expect(page.getByRole('textbox', { name: 'Reason' })).toHaveValue('');

  // With an earlier push token, the phone would still get messages for its previous user.
  const registrations = await world.calls({ method: 'POST', path: 'employee_registration_tokens' });
  const tokens = registrations.map(({ body }) => JSON.stringify(body));
  // There were three sign-ins: the employee twice and the manager once. The set drops equal
  // bodies, so a token used again would leave fewer than three.
  expect(new Set(tokens).size).toBe(3);
});

test('a half-filled form is kept if the client ends in the background, but not after signing out', async ({
  page,
  world,
}) => {
  const reason = field(page, 'Reason');
  const show = (appState: 'background' | 'active') =>
    page.evaluate((state) => window.device.set({ appState: state }), appState);
  // Opens the form while the app still counts as being in the background, and only then makes it
  // active. The storage is polled, as the draft may be removed a moment after the field is filled.
  const findAgain = async () => {
    await openLetter(page);
    await show('active');
    await expect(reason).toHaveValue('For the embassy');
    // The form has loaded the draft and removed it from the storage.
    await expect.poll(() => readStorage(page)).not.toContain('For the embassy');
  };
  await world.signIn(page, 'employee');
  await openLetter(page);
  await reason.fill('For the embassy');
  await show('background');
  // The storage is read once, without polling, so the draft must already be written when the
  // switch to the background returns.
  expect(await readStorage(page)).toContain('For the embassy');
  await show('active');
  expect(await readStorage(page)).not.toContain('For the embassy');
  await expect(reason).toHaveValue('For the embassy');

  await show('background');
  await findAgain();

  await show('background');
  // A second page in the same context shares the local storage. The session can thus end there
  // while the first page stays in the background with its draft saved.
  const other = await page.context().newPage();
  await other.goto('/');
  await expect(button(other, 'Home')).toBeVisible();
  await world.answer({ method: 'GET', path: '*', status: 401, body: { error: 'Unknown token' } });
  await openScreen(other, 'LoansScreen');
  await press(other, 'OK');
  await signInAs(page, world, 'employee');
  await findAgain();

  await show('background');
  await expect(button(other, 'Home')).toBeVisible();
  await openScreen(other, 'ProfileScreen');
  await other.getByText('Logout').click();
  await press(other, 'OK');
  // The sign-out happened on the other page, yet this one must show the sign-in too. Waiting for
  // it also keeps the storage from being read too early.
  await expect(field(page, 'Password')).toBeVisible();
  expect(await readStorage(page)).not.toContain('For the embassy');
});

test('a half-filled form is restored after the device was blocked meanwhile', async ({
  page,
  world,
}) => {
  // Sets the states one after another in separate calls, so the page gets to see the background
  // before it becomes active again.
  const show = async (...states: ('background' | 'active')[]) => {
    for (const appState of states) {
      await page.evaluate((state) => window.device.set({ appState: state }), appState);
    }
  };
  // Changes the account on the service's side only. The tests then send the app to the background
  // and back before they expect the sheet to appear or vanish. Null lifts the block.
  const link = (deviceBlock: 'create_registration_request' | null) =>
    world.patch({ set: { people: { employee: { account: { deviceBlock } } } } });
  const sheet = page.getByRole('heading', { name: 'Device not linked' });
  await world.signIn(page, 'employee');
  await openLetter(page);
  await write(page, 'Reason', 'For the embassy');
  await link('create_registration_request');
  await show('background', 'active');
  await expect(sheet).toBeVisible();
  await link(null);
  await show('background', 'active');
  await expect(sheet).toBeHidden();
  await openScreen(page, 'RequestsV2CreateScreen');
  await press(page, 'Letter');
  await expect(field(page, 'Reason')).toHaveValue('For the embassy');
});

test('a changed request is not sent after the session has ended, and is restored', async ({
  page,
  world,
}) => {
  const [request] = await world.requestsOf('employee');
  const openForm = async () => {
    await openScreen(page, 'RequestsV2DetailsScreen', request);
    await press(page, 'Edit');
  };
  await world.signIn(page, 'employee');
  await start(page);
  await openForm();
  await write(page, 'Reason', 'She gets married in Abha');
  const path = '/employees/*/requests';
  // The 401 is given to a GET of the employee's requests, not to the PUT that would save the
  // change. The session thus ends after Submit is pressed but before the change is sent.
  await world.answer({ method: 'GET', path, status: 401, body: { error: 'Unknown token' } });
  await press(page, 'Submit');
  await expect(page.getByRole('alertdialog')).toContainText('What you have entered is kept.');
  await press(page, 'OK');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  // An empty list proves that the change didn't go out after the session ended.
  expect(await world.calls({ method: 'PUT', path: 'leave_requests' })).toEqual([]);
  await signInAs(page, world, 'employee');
  await openForm();
  await expect(page.getByRole('textbox', { name: 'Reason' })).toHaveValue(
    'She gets married in Abha',
  );
});

test('a comment, an expense, a report and a changed profile are restored after an expired session', async ({
  page,
  world,
}) => {
  const { id } = world.people.employee;
  const [request] = await world.requestsOf('employee');
  // One table drives both loops below, the one that fills the fields and the one that checks them,
  // so the two can't drift apart. Each text is different, which would reveal a draft restored in
  // the wrong place.
  const places = [
    { route: 'ExpenseClaimsFormScreen', name: 'Merchant', text: 'Jarir' },
    { route: 'EditPersonalScreen', params: { user: { id } }, name: 'District', text: 'Malaz' },
    { route: 'ExpenseReportsFormScreen', name: 'Report name', text: 'Trip to Jeddah' },
    {
      route: 'RequestsV2DetailsScreen',
      params: request,
      // The comment field needs two more steps after its screen is open. The other places leave
      // this out, and the optional call then does nothing.
      openComment: async () => {
        await page.getByRole('tab', { name: 'Activity' }).click();
        await press(page, 'Add comment');
      },
      name: 'Comment',
      text: 'Any news?',
    },
  ];
  await world.signIn(page, 'employee');
  await start(page);
  for (const { route, params, openComment, name, text } of places) {
    await test.step(route, async () => {
      await openScreen(page, route, params);
      await openComment?.();
      await page.getByLabel(name).last().fill(text);
    });
  }
  // Set only after all four fields are filled, as any GET would use it. Opening one more screen
  // then ends the session with four drafts pending.
  await world.answer({ method: 'GET', path: '*', status: 401, body: { error: 'Unknown token' } });
  await openScreen(page, 'LoansScreen', { user: { id } });
  await expect(page.getByRole('alertdialog')).toContainText('Your session has ended');
  await press(page, 'OK');
  await signInAs(page, world, 'employee');
  for (const { route, params, openComment, name, text } of places) {
    await test.step(`${route} again`, async () => {
      await openScreen(page, route, params);
      await openComment?.();
      await expect(page.getByLabel(name).last()).toHaveValue(text);
    });
  }
});

test('an unsent comment keeps its file after leaving the screen and after signing in again', async ({
  page,
  world,
}) => {
  const [request] = await world.requestsOf('employee');
  const openComment = async () => {
    await openScreen(page, 'RequestsV2DetailsScreen', request);
    await page.getByRole('tab', { name: 'Activity' }).click();
    await press(page, 'Add comment');
  };
  await world.signIn(page, 'employee');
  await start(page);
  await openComment();
  await press(page, 'Attachment Type');
  await pickFile(page, { name: 'offer.pdf' });
  await field(page, 'Comment').fill('The newer one');
  // The request gets no answer at all, so the app can't know whether the comment arrived and has
  // to keep both text and file.
  await world.answer({ method: 'POST', path: '/comments', drop: true });
  await press(page, 'Send');
  await expect(page.getByText('No answer came')).toBeVisible();
  await press(page, 'Back');
  await press(page, 'Add comment');
  await expect(page.getByRole('heading', { name: 'offer.pdf' })).toBeVisible();
  await expect(field(page, 'Comment')).toHaveValue('The newer one');
  await expire(page, world, 'Send');

  await signInAs(page, world, 'employee');
  await openComment();
  await expect(page.getByRole('heading', { name: 'offer.pdf' })).toBeVisible();
  await expect(field(page, 'Comment')).toHaveValue('The newer one');
  await press(page, 'Send');
  await expect(page.getByText('offer.pdf')).toBeVisible();
  // After a successful send the draft must be gone, so a new comment starts empty.
  await press(page, 'Add comment');
  await expect(field(page, 'Comment')).toHaveValue('');
});

test('a refused change of the profile keeps the typed value', async ({ page, world }) => {
  const { id } = world.people.employee;
  await world.signIn(page, 'employee');
  await start(page);
  await openScreen(page, 'EditPersonalScreen', { user: { id } });
  await page.getByLabel('District').fill('Malaz');
  await world.answer({ method: 'POST', path: '*', status: 403, body: { error: 'Not you' } });
  // Accepts either label of the button that saves the profile.
  await press(page, /^(Save|Submit Changes)$/);
  await press(page, 'OK');
  await expect(page.getByText('Not you')).toBeVisible();
  // The first OK comes before the refusal is shown, this one after it. The typed value must
  // outlast both.
  await press(page, 'OK');
  await expect(page.getByLabel('District')).toHaveValue('Malaz');
});

test('people may open their profile without access to the lists that the client looks up by itself', async ({
  page,
  world,
}) => {
  const lookups = [
    '*/finance/currencies',
    '*/organizations',
    '*/employees_by_group',
    '*/mobile_notification_settings',
  ];
  // Set before signing in, because the client asks for these lists by itself. Nine times leaves
  // room for repeated requests.
  for (const path of lookups) {
    const body = { error: 'Not for you' };
    await world.answer({ method: 'GET', path, times: 9, status: 403, body });
  }
  await world.signIn(page, 'employee');
  await startAt(page, 'ProfileScreen');
  await expect(page.getByText('Logout')).toBeVisible();
  for (const path of lookups) {
    const refused = { method: 'GET', path: path.slice(2) };
    await expect.poll(async () => (await world.calls(refused)).at(-1)?.status).toBe(403);
  }
  // A check for hidden text passes at once if the message simply hasn't appeared yet, so the page
  // has to come to rest first.
  await isIdle(page);
  await expect(page.getByText('Not for you')).toBeHidden();
  await expect(page.getByText('Logout')).toBeVisible();
});

test("signing out doesn't wait long for a silent service, and sends no requests without a session", async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await press(page, 'Spend');
  await expect(page.getByRole('button', { name: 'March subscriptions' })).toBeVisible();
  await openScreen(page, 'ProfileScreen');
  await world.answer({ method: 'DELETE', path: '/sessions', delay: 25_000 });
  await page.getByText('Logout').click();
  await press(page, 'OK');
  // The service holds its answer for 25 seconds, while the sign-in must appear within 12. The app
  // therefore can't be waiting for that answer.
  await expect(field(page, 'E-mail')).toBeVisible({ timeout: 12_000 });
  expect(await readStorage(page)).not.toContain('access_token');
  const calls = await world.calls();
  const last = calls.findIndex(({ method, path }) => method === 'DELETE' && path === '/sessions');
  // Looks at the calls after the sign-out request and keeps those without a session token. Listing
  // them as method and path makes a failure name the requests.
  const withoutSession = calls.slice(last + 1).filter(({ headers }) => !headers['access-token']);
  expect(withoutSession.map(({ method, path }) => `${method} ${path}`)).toEqual([]);
});

test('for people who are signed out, a link opens the sign-in, at its company if it names one', async ({
  page,
  world,
}) => {
  await page.goto(world.address);
  await expect(field(page, 'E-mail')).toBeVisible();
  await page.evaluate(() => window.device.openLink('raziziru://home'));
  await expect(field(page, 'E-mail')).toBeVisible();
  // A link that names no company must leave the sign-in as it is, without asking for any company's
  // sign-in details.
  expect(await world.calls({ path: 'sso_login' })).toEqual([]);

  const { secondRegion, employee } = world.people;
  const follow = async (slug: string, path: string) => {
    const link = `https://${slug}.kelvo.example/en/${path}`;
    // The address is passed as an argument, because the function runs in the browser and can't see
    // the test's variables.
    await page.evaluate((address) => window.device.openLink(address), link);
  };
  await follow(secondRegion.slug, 'change_password?token=one');
  await expect(field(page, 'New Password')).toBeVisible();
  await press(page, 'Back');
  await expect(button(page, new RegExp(secondRegion.slug))).toBeVisible();
  // The second link names another company, which must replace the one kept from the first. Signing
  // in there then has to work.
  await follow(employee.slug, 'profile');
  await expect(button(page, new RegExp(employee.slug))).toBeVisible();
  await field(page, 'Email or Employee ID').fill(employee.login);
  await field(page, 'Password').fill(employee.password);
  await press(page, 'Sign in');
  await expect(button(page, 'Home')).toBeVisible();
});
