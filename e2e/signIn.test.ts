/*
 * Drives the client through signing in, from the first login field until home is shown, including
 * the detours: codes, refused or expired passwords, links and single sign-on. Most tests follow
 * one path: `findCompany` opens the client and enters a login, `givePassword` submits the
 * password, and `expectHome` confirms the result. The `world` fixture supplies the people and
 * plays the service: a test plans an answer before the step that sends the request, and reads
 * recorded calls, codes and letters after it. Some tests sign in twice to show what the client
 * keeps between two sessions and what it drops.
 */
import type { Page } from '@playwright/test';
import { button, field, press } from './controls.ts';
import { openScreen } from './openScreen.ts';
import { expectHome, findCompany, givePassword, TEXTS } from './signIns.ts';
import { expect, test } from './world.ts';

/** Types the whole code at once: after each digit, the focus moves to the next box. */
async function giveCode(page: Page, code: string, button: string) {
  // Keys go to whatever has the focus, so typing before the first box has it would lose digits.
  // After a refused code, this wait also proves that the focus is back at the first box.
  await expect(page.getByRole('textbox', { name: / 1$/ })).toBeFocused();
  await page.keyboard.type(code);
  await press(page, button);
}

// `as const` keeps the literal types, so that `role` can index `world.people` and `locale` can
// index `TEXTS`. The second row also covers a layout from right to left.
for (const [role, region, locale] of [
  ['employee', 'aws', 'en'],
  ['secondRegion', 'oci', 'ar'],
] as const) {
  test(`somebody of region ${region} signs in and stays signed in (${locale})`, async ({
    page,
    world,
  }) => {
    // The language has to be set before `findCompany` loads the client, because that looks up the
    // first field by its text in this language.
    await world.speak(page, locale);
    await findCompany(page, world, role, locale);
    // The login was typed on the screen before; the company's sign-in has to take it over.
    await expect(field(page, TEXTS[locale].login)).toHaveValue(world.people[role].login);
    await givePassword(page, world.people[role].password, locale);
    await expectHome(page, locale);
    // A reload drops all that the page held in memory, so home can appear again only if the
    // session was stored.
    await page.reload();
    await expectHome(page, locale);
    await expect(page.locator('html')).toHaveAttribute('dir', locale === 'ar' ? 'rtl' : 'ltr');
    // The pattern is anchored at both ends, so that calls to `/sessions/employee` are not taken
    // for the sign-in itself.
    const [session] = await world.calls({ method: 'POST', path: /^\/sessions$/ });
    expect(session).toMatchObject({ region, query: { slug: world.people[role].slug } });

    // When the service ends the session, the client opens the sign-in of the same company.
    await world.answer({ method: 'GET', path: '/sessions/employee', status: 401, times: 2 });
    // The reload makes the client read the session anew, which now meets the planned 401.
    await page.reload();
    await expect(page.getByRole('alertdialog')).toContainText(TEXTS[locale].ended);
    await expect(field(page, TEXTS[locale].password)).toBeVisible();
  });
}

// Two different codes are needed here: one after the login, before any company is shown, and one
// after the password. Both steps are also tried with a failure first.
test('with a second factor, codes are requested before the companies and after the password', async ({
  page,
  world,
}) => {
  const { password } = world.people.secondFactor;
  // For this person `findCompany` ends at the boxes for the first code and not at the company's
  // sign-in.
  await findCompany(page, world, 'secondFactor');
  await expect(page.getByText('Resend code in')).toBeVisible();
  await giveCode(page, '000000', 'Continue');
  await expect(
    page.getByRole('alert').filter({ hasText: 'This code is not right.' }),
  ).toBeVisible();
  // Without a response the code stays, and can be sent again.
  await world.answer({ method: 'POST', path: '/company_subdomains', drop: true });
  // The right code is typed over the refused one, and its request then gets no response because of
  // the planned drop.
  await giveCode(page, await world.code(), 'Continue');
  await expect(
    page.getByRole('alert').filter({ hasText: 'Something went wrong try again' }),
  ).toBeVisible();
  // Nothing is typed before this press, so it succeeds only if the boxes still hold the code from
  // the lost request.
  await press(page, 'Continue');
  await givePassword(page, password);
  await expect(page.getByText('We have sent the OTP code to your email')).toBeVisible();
  // The code is read only after the page says that it was sent. Read earlier, it could still be
  // the one of the first step.
  const code = await world.code();
  // A refused code stays in its boxes, and typing replaces it, even where some digits are the same.
  const error = 'Sign in from the beginning.';
  // This refusal is meant for the request that carries the code. Its body also has a captcha
  // policy, and the error text must be shown in spite of that.
  await world.answer({
    method: 'POST',
    path: '/sessions',
    status: 409,
    body: { error, policies: { is_google_captcha_enabled: true } },
  });
  await giveCode(page, code, 'Send');
  await expect(page.getByRole('alert').filter({ hasText: error })).toBeVisible();
  // The boxes are full after the refusal. The click puts the focus on the first one, which
  // `giveCode` waits for.
  await page.getByRole('textbox').first().click();
  // Adds 1 to the first, third and fifth digit, modulo 10, and leaves the others: 123456 becomes
  // 224466, and a 9 becomes 0. So the code is surely wrong, while every second box receives the
  // digit that it already holds and must still pass the focus on.
  const wrongCode = [...code].map((digit, index) => (Number(digit) + ((index + 1) % 2)) % 10);
  await giveCode(page, wrongCode.join(''), 'Send');
  await press(page, 'OK');
  await page.getByRole('textbox').first().click();
  await page.keyboard.type(code);
  await press(page, 'Send');
  await expectHome(page);
  // Home's scripts have been loaded meanwhile, so it is shown at once.
  await expect
    .poll(
      () => page.evaluate(() => window.device.record.events[0]),
      'home reports that it is shown',
    )
    .toMatchObject({ name: 'page_click_all_pages_mobile', person: expect.any(String) });
});

test("the sign-in shows the service's errors and keeps what was typed", async ({ page, world }) => {
  await page.goto('/');
  // The first text is no e-mail address at all; the second is well-formed but belongs to nobody,
  // so the two refusals have different causes.
  for (const [typed, refusal] of [
    ['nonsense', 'Please enter a valid email address'],
    ['nobody@nowhere.example', 'We could not find an account'],
  ] as const) {
    await field(page, 'E-mail').fill(typed);
    await press(page, 'Continue');
    await expect(page.getByRole('alert')).toContainText(refusal);
  }
  // Here the service finds nothing but reports it with `organizations: null` instead of a list.
  // The client has to cope with that and name the address that was typed.
  await world.answer({
    method: 'POST',
    path: '/company_subdomains',
    body: { success: false, data: { two_factor_required: false, organizations: null } },
  });
  await press(page, 'Continue');
  await expect(page.getByText(/nobody@nowhere\.example/)).toBeVisible();
  // Starts over from the first page, so nothing of the failed logins above matters from here on.
  await findCompany(page, world, 'lastAttempt');
  await givePassword(page, 'not this one');
  await expect(page.getByRole('alertdialog')).toContainText(
    'The login or the password is not right.',
  );
  await press(page, 'OK');
  // That was the last attempt: a new password is the only way on.
  await expect(page.getByRole('heading', { name: 'Forgot password' })).toBeVisible();
  await press(page, 'Back');
  // Going back must not cost the typed password, though it can't be sent again.
  await expect(field(page, 'Password')).toHaveValue('not this one');
  await expect(page.getByRole('button', { name: 'Sign in' })).toBeDisabled();
  // Enter is the other way to submit the form. It must do as little as the disabled button; the
  // count of calls below checks that.
  await field(page, 'Password').press('Enter');
  await page.getByRole('link', { name: 'Forgot password' }).click();
  await expect(page.getByRole('heading', { name: 'Forgot password' })).toBeVisible();
  // One call is the single wrong attempt above. A second one would mean that Enter got past the
  // disabled button.
  expect(await world.calls({ method: 'POST', path: /^\/sessions$/ })).toHaveLength(1);

  await field(page, 'Email address').fill(world.people.lastAttempt.login);
  await press(page, 'Send code');
  await press(page, 'OK');
  const [letter] = await world.outbox();
  // The link is handed to the page that is already open, not navigated to, so the running client
  // has to react to it.
  await page.evaluate((link) => window.device.openLink(link), letter?.link ?? '');
  await field(page, 'New Password').fill('a better 1');
  await field(page, 'Confirm Password').fill('a better 1');
  await press(page, 'Change password');
  await press(page, 'OK');
  // Only the password is given: the client still has to know the login and the company after the
  // reset.
  await givePassword(page, 'a better 1');
  await expectHome(page);
});

test('after the last attempt, an error that comes with a challenge is shown too', async ({
  page,
  world,
}) => {
  await findCompany(page, world, 'employee');
  const error = 'That was the last attempt.';
  // The two policies pull in different directions: the captcha invites another try, while
  // `attempts: 0` leaves none. The test expects the error first and then the way to a new
  // password, not the challenge.
  const policies = { is_google_captcha_enabled: true, attempts: 0 };
  await world.answer({ method: 'POST', path: '/sessions', status: 400, body: { error, policies } });
  await givePassword(page, 'not this one');
  await expect(page.getByRole('alertdialog')).toContainText(error);
  await press(page, 'OK');
  await expect(page.getByRole('heading', { name: 'Forgot password' })).toBeVisible();
});

for (const isFirstGeneration of [false, true]) {
  test(`a logo that can't be loaded leaves no gap beside the company's name (${isFirstGeneration ? 'older' : 'newer'} look)`, async ({
    page,
    world,
  }) => {
    // The address leads to no picture, and the patch comes before the first page is opened, so
    // that the company arrives with this logo.
    const logo = `${world.address}/pictures/gone.png`;
    await world.patch({ set: { companies: { wahat: { logo } } } });
    if (isFirstGeneration) await world.showFirstGeneration(page);
    // Waiting starts before the page is opened and is awaited further down. Started after the
    // press, it could miss a quick response and hang until the timeout.
    const asked = page.waitForResponse(logo);
    await page.goto('/');
    await field(page, 'E-mail').fill(world.people.employee.login);
    // The pattern covers both looks, whose buttons have different names.
    await press(page, /^(Continue|Login)$/);
    // Only after this response can the client know that the picture failed. A check before it
    // might pass on what is shown while loading.
    await asked;
    // Matches the element itself or something inside it. `local-name()` is needed because a plain
    // `svg` in XPath doesn't match elements of the SVG namespace.
    const drawing = 'descendant-or-self::*[@role="img" or local-name()="svg"]';
    const beside = page
      .getByText('wahat', { exact: true })
      .locator(`xpath=preceding-sibling::*[1]/${drawing}`);
    // `preceding-sibling::*[1]` is the nearest element before the name, so a drawing must stand
    // directly beside it. An empty element there would be the gap.
    await expect(beside).toBeVisible();
  });
}

test('a password that must be changed is changed during the sign-in', async ({ page, world }) => {
  await findCompany(page, world, 'forcedPassword');
  await givePassword(page, world.people.forcedPassword.password);
  // Five characters are too few for the minimum of 8, so the client refuses; "a better 1" has ten
  // and passes.
  await field(page, 'New Password').fill('short');
  await field(page, 'Confirm Password').fill('short');
  await press(page, 'Create Password');
  await expect(page.getByRole('alertdialog')).toContainText('at least 8 characters');
  await press(page, 'OK');
  await field(page, 'New Password').fill('a better 1');
  await field(page, 'Confirm Password').fill('a better 1');
  await press(page, 'Create Password');
  await press(page, 'Sign In to Kelvo');
  // The replaced password must not wait in the field, where it would be sent again and refused.
  await expect(field(page, 'Password')).toHaveValue('');
  await expect(page.getByText('Choose a new password first.')).toBeHidden();
  await givePassword(page, 'a better 1');
  await expectHome(page);
});

test.describe('for a suspended account', () => {
  // The plan changes this person for the tests of this block only.
  test.use({ plan: { set: { people: { challenged: { account: { isSuspended: true } } } } } });

  test('the sign-in can be tried again after its challenge was passed', async ({ page, world }) => {
    await findCompany(page, world, 'challenged');
    await givePassword(page, world.people.challenged.password);
    await press(page, 'Go on');
    await expect(page.getByRole('alertdialog')).toContainText('Your account is suspended.');
    await press(page, 'OK');
    // The refusal comes after the challenge, a later point than a wrong password. The button has
    // to become usable again there too.
    await expect(page.getByRole('button', { name: 'Sign in' })).toBeEnabled();
  });
});

test('an expired password can be replaced during the sign-in', async ({ page, world }) => {
  await findCompany(page, world, 'expiredPassword');
  await givePassword(page, world.people.expiredPassword.password);
  await expect(page.getByText('Your previous password has been expired')).toBeVisible();
  await field(page, 'New Password').fill('a better 1');
  await field(page, 'Confirm Password').fill('a better 1');
  await press(page, 'Change password');
  await expect(page.getByRole('alertdialog')).toContainText('Password changed successfully!');
  await press(page, 'OK');
  await givePassword(page, 'a better 1');
  await expectHome(page);
});

test("a link from an e-mail sets the new password in the company's region", async ({
  page,
  world,
}) => {
  const { login, slug } = world.people.secondRegion;
  await page.goto('/');
  // Asks for the letter directly, without the client's own screens. The address is relative, so a
  // page must be open before `fetch` can resolve it.
  await page.evaluate(
    (address) => fetch(address, { method: 'POST' }),
    `/oci/mobile/v2/passwords?slug=${slug}&email=${login}`,
  );
  const [letter] = await world.outbox();
  // The client is still at its first screen and has been told of no company, so it can learn the
  // region only from the link.
  await expect(field(page, TEXTS.en.email)).toBeVisible();
  await page.evaluate((link) => window.device.openLink(link), letter?.link ?? '');
  await field(page, 'New Password').fill('a better 1');
  await field(page, 'Confirm Password').fill('a better 1');
  await press(page, 'Change password');
  await expect(page.getByRole('alertdialog')).toContainText('Password changed successfully!');
  await press(page, 'OK');
  // Unlike after a reset begun in the client, the login has to be typed here, as nobody has
  // entered it yet.
  await field(page, TEXTS.en.login).fill(login);
  await givePassword(page, 'a better 1');
  await expectHome(page);
});

test.describe('with sign-in by phone number', () => {
  const phone = '512345678';
  test.use({
    plan: { settings: { is_phone_login_enabled: true }, set: { people: { employee: { phone } } } },
  });

  test('after a first password was set, "Back" leads to no code that is used up', async ({
    page,
    world,
  }) => {
    const { slug } = world.people.employee;
    const company = { id: 1, slug, name_i18n: 'One', status: 'live', logged_in_before: false };
    // The order matters: the first answer asks the login for a code, and the second answers that
    // code with a company where the person has not logged in before, which leads to choosing a
    // password.
    for (const data of [{ two_factor_required: true }, { organizations: [company] }]) {
      await world.answer({ method: 'POST', path: '/company_subdomains', body: { data } });
    }
    await page.goto('/');
    await field(page, 'Email or phone number').fill(phone);
    await press(page, 'Continue');
    // Any six digits do, because the planned answer accepts them. The later code is checked by the
    // world, so it is read from there.
    await giveCode(page, '123456', 'Continue');
    await field(page, 'New Password').fill('a better 1');
    await field(page, 'Confirm Password').fill('a better 1');
    await press(page, 'Change password');
    await expect(page.getByText(phone)).toBeVisible();
    await giveCode(page, await world.code(), 'Continue');
    await expect(button(page, 'Sign in')).toBeVisible();

    // The way here was login, code, new password, code, sign-in. Going back twice must skip both
    // codes: first to the new password, then to the login.
    await page.goBack();
    await expect(field(page, 'New Password')).toBeVisible();
    await page.goBack();
    await expect(field(page, 'Email or phone number')).toHaveValue(phone);
  });

  test('a forgotten password is replaced after entering a code', async ({ page, world }) => {
    await page.goto('/');
    // The same number is entered as "+966 512345678" here and as "0512345678" below. Both have to
    // reach the same person, and the sign-in shows it as "512345678" in the end.
    await field(page, 'Email or phone number').fill(`+966 ${phone}`);
    await press(page, 'Continue');
    // The password field had the focus but was never filled in, which must not show an error.
    await page.getByRole('link', { name: 'Forgot password' }).click();
    await press(page, 'Back');
    await expect(page.getByText('password is required')).toBeHidden();
    await givePassword(page, 'not this one');
    await press(page, 'OK');
    await page.getByRole('link', { name: 'Forgot password' }).click();
    await field(page, 'Email or phone number').fill(`0${phone}`);
    await press(page, 'Send code');
    await expect(page.getByText(phone)).toBeVisible();
    await giveCode(page, await world.code(), 'Continue');
    await field(page, 'New Password').fill('a better 1');
    await field(page, 'Confirm Password').fill('a better 1');
    // The service may confirm with an empty response.
    const path = '/passwords/reset_password_with_otp';
    // The planned response is empty, yet the change itself has to take effect, since the new
    // password signs in below.
    await world.answer({ method: 'POST', path, isDone: true, body: '' });
    await press(page, 'Change password');
    await expect(field(page, 'Email or phone number')).toHaveValue(phone);
    await expect(field(page, 'Password')).toHaveValue('');
    await givePassword(page, 'a better 1');
    await expectHome(page);
  });
});

test('a link signs people in at once if they began single sign-on here, and asks them otherwise', async ({
  page,
  world,
}) => {
  await findCompany(page, world, 'singleSignOn');
  // The wait begins before the press, because the new page could open before a later wait starts
  // listening.
  const opening = page.context().waitForEvent('page');
  await press(page, 'SSO');
  const company = await opening;
  const getLink = async () => (await company.getByRole('link').first().getAttribute('href')) ?? '';
  const begun = await getLink();
  // After the reload the page offers another link. The first one belongs to the sign-in begun here
  // and the second doesn't, which is the difference under test.
  await company.reload();
  const other = await getLink();
  await company.close();
  const follow = (link: string) =>
    page.evaluate((address) => window.device.openLink(address), link);
  await follow(begun);
  await expectHome(page);

  await openScreen(page, 'ProfileScreen');
  await page.getByText('Logout').click();
  await press(page, 'OK');
  // The first "OK" confirms the logout, the second closes the message that it is done.
  await press(page, 'OK');
  const question = page.getByRole('alertdialog');
  for (const answer of ['Cancel', 'Sign in']) {
    await expect(button(page, 'SSO')).toBeVisible();
    await follow(other);
    await expect(question).toContainText('Sign in with this link?');
    // The count stays at 1, from the link followed first, while the question is open. In the
    // second round it also shows that "Cancel" sent nothing.
    expect(await world.calls({ path: 'sso_login' })).toHaveLength(1);
    await question.getByRole('button', { name: answer }).click();
  }
  await expectHome(page);
});

test('the next person on the device sees nothing of the one before', async ({ page, world }) => {
  const first = world.people.employee;
  await findCompany(page, world, 'employee');
  await givePassword(page, first.password);
  await expectHome(page);
  // With biometrics switched on in the storage and cancelled on the device, the reload stops
  // before home, where "Switch account" is offered.
  await page.evaluate(() => {
    localStorage.setItem('general/is_biometric_enabled', 'true');
    window.device.set({ biometrics: 'cancelled' });
  });
  await page.reload();
  await press(page, 'Switch account');
  await expect(page.getByRole('alertdialog')).toContainText('Logout Successfully');
  await press(page, 'OK');

  // The device keeps the company, but nothing about the person.
  await expect(page.getByRole('button', { name: first.slug })).toBeVisible();
  await expect(field(page, 'Email or Employee ID')).toHaveValue('');
  const kept = await page.evaluate(() => JSON.stringify(localStorage));
  // The whole storage is searched as one text, so a trace is found under whatever key it was kept.
  for (const trace of [first.login, first.name, first.password]) expect(kept).not.toContain(trace);

  const second = world.people.quiet;
  await field(page, 'Email or Employee ID').fill(second.login);
  await givePassword(page, second.password);
  await expectHome(page);
  await expect(page.getByText(first.name)).toBeHidden();
});

test('browser tabs share one session: signing in or out in one changes all', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await expectHome(page);
  // A page of the same context shares its storage, as a second tab of one browser does.
  const other = await page.context().newPage();
  await other.goto('/');
  await expectHome(other);

  await press(other, 'More');
  await press(other, 'View full profile');
  await other.getByText('Logout').click();
  await press(other, 'OK');
  await expect(other.getByRole('alertdialog')).toContainText('Logout Successfully');
  await press(other, 'OK');
  // Nothing was pressed in this tab; it has to notice the logout of the other by itself.
  await expect(field(page, TEXTS.en.email)).toBeVisible();

  const { login, password } = world.people.quiet;
  await field(other, TEXTS.en.email).fill(login);
  await press(other, TEXTS.en.next);
  await givePassword(other, password);
  await expectHome(other);
  await expectHome(page);
  await page.reload();
  await expectHome(page);
  const calls = await world.calls({ method: 'GET', path: '/sessions/employee' });
  // Two tokens in all, one for each sign-in. A third would mean that a tab or the reload had
  // obtained a session of its own.
  expect(new Set(calls.map(({ headers }) => headers['access-token'])).size).toBe(2);
});
