/*
 * Walks through the ways into the first generation: codes and password, the choice of a company, a
 * forgotten password, and a device that must be linked first. The small helpers share the first
 * steps, and each test goes on from the screen they lead to. Apart from the reset of the password,
 * each path ends on home, recognised by its tab.
 */
import type { Page } from '@playwright/test';
import { field, press } from '../controls.ts';
import { expect, type JourneyWorld, type Role, test } from '../world.ts';

// Outside the peak hours, in which the first generation opens with the punch screen.
test.use({ plan: { now: '2026-03-10T11:00:00+03:00' } });

const heading = (page: Page, name: string) => page.getByRole('heading', { name });

/** Opens the first generation and enters the person's login on its first screen. */
async function nameOneself(page: Page, world: JourneyWorld, role: Role) {
  await world.showFirstGeneration(page);
  await page.goto('/');
  await field(page, 'E-mail').fill(world.people[role].login);
  await press(page, 'Login');
}

async function givePassword(page: Page, password: string) {
  await field(page, 'Password').fill(password);
  await press(page, 'Sign in');
}

const expectHome = (page: Page) =>
  expect(page.getByRole('tab', { name: 'Home', exact: true })).toBeVisible();

test('somebody signs in with a code, a password and a second code', async ({ page, world }) => {
  await nameOneself(page, world, 'secondFactor');
  await expect(heading(page, 'Enter verification code')).toBeVisible();
  // The digits go to whatever has the focus, so the screen must put the cursor into the code
  // itself, and have it there again after "Resend code".
  await page.keyboard.type('000000');
  await press(page, 'Continue');
  await expect(
    page.getByRole('alert').filter({ hasText: 'This code is not right.' }),
  ).toBeVisible();
  // A new code can be requested at once.
  await page.getByRole('link', { name: 'Resend code' }).click();
  await expect(page.getByRole('alert').filter({ hasText: 'OTP sent' })).toBeVisible();
  await page.keyboard.type(await world.code());
  // The code is right this time, but the service fails once. The second "Continue" must work
  // without typing the code again, so the digits have to survive the failure.
  await world.answer({ method: 'POST', path: '/company_subdomains', status: 503, body: {} });
  await press(page, 'Continue');
  await expect(
    page.getByRole('alert').filter({ hasText: 'Something went wrong try again' }),
  ).toBeVisible();
  await press(page, 'Continue');

  // The wrong password comes first: its message has to be closed, after which the same field must
  // accept the right one.
  await givePassword(page, 'not this one');
  await expect(page.getByRole('alertdialog')).toContainText('is not right');
  await press(page, 'OK');
  await givePassword(page, world.people.secondFactor.password);
  await expect(page.getByText('We have sent the OTP code')).toBeVisible();
  // Asked for only after the screen says that a code was sent, so that this is the second code and
  // not the one used above.
  await page.keyboard.type(await world.code());
  await press(page, 'Send');
  await expectHome(page);
});

test('a listed company is chosen with one press, another one by its subdomain', async ({
  page,
  world,
}) => {
  const { slug, login, password } = world.people.employee;
  const company = { status: 'live', logged_in_before: true };
  const organizations = [
    { ...company, id: 1, slug, name_i18n: 'One' },
    { ...company, id: 2, slug: 'another', name_i18n: 'Two' },
  ];
  await world.answer({
    method: 'POST',
    path: '/company_subdomains',
    // No code was sent, so the client must not ask for one.
    body: { success: false, data: { organizations } },
  });
  await nameOneself(page, world, 'employee');
  // The button of a company is found by its slug. The login given on the first screen must be
  // carried over into the next form.
  await press(page, slug);
  await expect(field(page, 'Email or Employee ID')).toHaveValue(login);

  await page.getByRole('link', { name: 'Change Company Space' }).click();
  await field(page, 'Company Sub Domain').fill('nobody');
  await press(page, 'Continue');
  await expect(
    page.getByRole('alert').filter({ hasText: 'There is no company with this name.' }),
  ).toBeVisible();
  // An unknown company is reported beside the form only, so no message may cover the field that is
  // to be corrected.
  await expect(page.getByRole('alertdialog')).toBeHidden();
  // Every later request carries the company's subdomain as the service spells it, not as it was
  // typed.
  await field(page, 'Company Sub Domain').fill(` ${slug.toUpperCase()} `);
  await press(page, 'Continue');
  await field(page, 'Email or Employee ID').fill(login);
  await givePassword(page, password);
  // It was this person's first sign-in on this device.
  await expect(heading(page, 'Device linked')).toBeVisible();
  await press(page, 'Done');
  await expectHome(page);
});

test('a new password is requested by e-mail address', async ({ page, world }) => {
  await nameOneself(page, world, 'employee');
  await page.getByRole('link', { name: 'Forgot password' }).click();
  await press(page, 'Send code');
  await expect(
    page.getByRole('alert').filter({ hasText: 'Email address feild is Required' }),
  ).toBeVisible();
  await field(page, 'Email address').fill(world.people.employee.login);
  await press(page, 'Send code');
  await press(page, 'OK');
  await expect(page.getByText('Email is sent')).toBeVisible();
});

test('a device link is requested in the sheets, and home opens once the link is approved', async ({
  page,
  world,
}) => {
  // Sets what the service says about the employee's device; null lifts the block.
  const block = (deviceBlock: 'create_registration_request' | null) =>
    world.patch({ set: { people: { employee: { account: { deviceBlock } } } } });
  await world.signIn(page, 'employee');
  await world.showFirstGeneration(page);
  await page.goto('/');
  await expectHome(page);
  await block('create_registration_request');
  // The block is set after home has opened, so the app learns of it only through this reload.
  await page.reload();
  await press(page, 'Request new device link');
  await press(page, 'Cancel');
  // Cancelling must lead back to a state in which the link can be requested again.
  await press(page, 'Request new device link');
  await press(page, 'Submit request');
  await expect(heading(page, 'Request submitted')).toBeVisible();
  // The sheet was opened twice, but only the submitted request may reach the service.
  expect(await world.calls({ method: 'POST', path: 'device_registration_requests' })).toHaveLength(
    1,
  );
  // The link is approved before "Okay" is pressed, as that press has to lead to home, with no
  // sheet left over it.
  await block(null);
  await press(page, 'Okay');
  await expectHome(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
