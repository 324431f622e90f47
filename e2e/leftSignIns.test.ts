/*
 * Checks that a sign-in left halfway can't affect a later one, and that a link waits for a running
 * sign-in. `holdBack` catches one call and gives back two handles, `sent` and `release`, between
 * which the person goes back and signs in to another company. Only then is the late response let
 * through, and the greeting and the calls after a reload show whose session remained.
 */
import type { Page } from '@playwright/test';
import { button, field, press } from './controls.ts';
import { followCalls } from './followCalls.ts';
import { expectHome, givePassword } from './signIns.ts';
import { expect, type JourneyWorld, type Role, test } from './world.ts';

// Outside the peak hours, in which the first generation opens with the punch screen.
test.use({ plan: { now: '2026-03-10T11:00:00+03:00' } });

async function findCompanies(page: Page, { people }: JourneyWorld) {
  await field(page, 'E-mail').fill(people.manager.login);
  await press(page, /^(Continue|Login)$/);
}

async function chooseCompany(page: Page, slug: string) {
  // A company appears either as a radio button that needs Continue, or as a button that is enough
  // by itself. `isVisible` answers at once without waiting, so the expectation on either of them
  // has to come first.
  const choice = page.getByRole('radio', { name: slug });
  await expect(choice.or(button(page, slug))).toBeVisible();
  if (await choice.isVisible()) {
    await choice.click();
    await press(page, 'Continue');
  } else await press(page, slug);
}

async function enter(page: Page, { people }: JourneyWorld, role: Role) {
  await field(page, 'Email or Employee ID').fill(people[role].login);
  await givePassword(page, people[role].password);
}

/** Holds back the response to the next call of this path. */
async function holdBack(page: Page, path: string) {
  // `sent` tells the test that the page has made the call, while `released` keeps the handler
  // waiting. `times: 1` limits this to one call, so the second sign-in over the same path isn't
  // held.
  const sent = Promise.withResolvers<void>();
  const released = Promise.withResolvers<void>();
  await page.route(
    ({ pathname }) => pathname.endsWith(path),
    async (route) => {
      sent.resolve();
      await released.promise;
      // The client may have given up the request.
      await route.continue().catch(() => undefined);
    },
    { times: 1 },
  );
  return { sent: sent.promise, release: released.resolve };
}

for (const isFirstGeneration of [false, true]) {
  for (const [left, path] of [
    ['a sign-in', '/sessions'],
    ["a company's check", '/sessions/validate_company'],
  ] as const) {
    const look = isFirstGeneration ? ' (first generation)' : '';
    test(`the late response to ${left} that was left changes nothing${look}`, async ({
      page,
      world,
    }) => {
      const { groupEmployee: first, manager: second } = world.people;
      const organizations = [first, second].map(({ slug }, id) => ({
        id,
        slug,
        name_i18n: slug,
        status: 'live',
        logged_in_before: true,
      }));
      await world.answer({
        method: 'POST',
        path: '/company_subdomains',
        times: 2,
        body: { data: { organizations } },
      });
      const greeting = page.getByText(second.name.split(' ')[0] ?? '').first();
      if (isFirstGeneration) await world.showFirstGeneration(page);
      const isQuiet = followCalls(page, 300);
      await page.goto('/');
      await findCompanies(page, world);

      const { sent, release } = await holdBack(page, path);
      await chooseCompany(page, first.slug);
      const isCheck = path === '/sessions/validate_company';
      if (!isCheck) await enter(page, world, 'groupEmployee');
      await sent;
      await page.goBack();
      // Going back from the check leads to the e-mail step, which asks for the companies a second
      // time; hence `times: 2` above.
      if (isCheck) await findCompanies(page, world);
      await chooseCompany(page, second.slug);
      await enter(page, world, 'manager');
      await expect(greeting).toBeVisible();

      release();
      await isQuiet();
      await expect(greeting).toBeVisible();
      const before = (await world.calls()).length;
      await page.reload();
      await expect(greeting).toBeVisible();
      await isQuiet();
      // Only calls after the reload count, since the first company was called before it. Calls
      // without a slug are dropped; an empty set would fail.
      const slugs = (await world.calls()).slice(before).map(({ headers }) => headers.slug);
      expect(new Set(slugs.filter(Boolean))).toEqual(new Set([second.slug]));
    });
  }
}

test('a link that is opened during a sign-in waits for it', async ({ page, world }) => {
  await page.goto('/');
  await field(page, 'E-mail').fill(world.people.employee.login);
  await press(page, 'Continue');
  await expect(field(page, 'Password')).toBeVisible();
  const { sent, release } = await holdBack(page, '/sessions');
  await givePassword(page, world.people.employee.password);
  await sent;
  await page.evaluate(() => window.device.openLink('raziziru://home'));
  // The password still stands in its field, so the link hasn't replaced the form yet.
  await expect(field(page, 'Password')).not.toHaveValue('');
  release();
  await expectHome(page);
});
