/*
 * Takes people through earned salary in the browser, from accepting its terms to confirming a
 * request with a code. The first test signs in through the form and finally asks the service what
 * it stored. The second replaces the world's plan and stops at activation; the third starts the
 * client again while an answer is outstanding. Codes come from the world's outbox, which is read
 * once per call, so a code must have been sent before a test asks for it.
 */
import { WRITES } from './allWrites.ts';
import { button } from './controls.ts';
import { startAt } from './openScreen.ts';
import { expect, test } from './world.ts';
import type { Write } from './writes/Write.ts';

test('earned salary is requested: terms, residence permit, amount, code', async ({
  page,
  world,
}) => {
  const { login, password } = world.people.wageAccess;
  await page.goto('/');
  await page.getByRole('textbox', { name: 'E-mail' }).fill(login);
  await button(page, 'Continue').click();
  // Waits until the client has loaded home's data ahead of the sign-in.
  await page.waitForLoadState('networkidle');
  await page.getByRole('textbox', { name: 'Password' }).fill(password);
  await page.keyboard.press('Enter');
  await expect(page.getByText('Welcome to Earned salary')).toBeVisible();
  await expect(button(page, 'Get started')).toBeDisabled();
  await page.getByRole('link', { name: 'terms and conditions' }).click();
  await expect(page.getByText('No interest')).toBeVisible();
  await button(page, 'Accept and proceed').click();
  await button(page, 'Confirm and proceed').click();

  await button(page, 'New request').click();
  // If several buttons match, a click without `last()` would fail, because Playwright refuses
  // ambiguous targets.
  await button(page, 'Earned salary').last().click();
  const amount = page.getByLabel('Request amount');
  await amount.fill('99');
  await expect(page.getByText('Must be at least 100')).toBeVisible();
  // 99 is one below the minimum. For 1001 the screen shows 1,093.00, which is 92 more, and the
  // same total has to come back after the code.
  await amount.fill('1001');
  await expect(page.getByText('1,093.00 SAR')).toBeVisible();
  await page.getByLabel('Add a reason').fill('The car broke down');
  await page.getByRole('checkbox').click();
  await button(page, 'Continue').click();
  await button(page, 'OK').click();

  const firstBox = page.getByLabel('Verify identity 1');
  await firstBox.click();
  // The keyboard types into whatever has the focus, so this also needs the client to move on from
  // box to box.
  await page.keyboard.type('0000');
  await button(page, 'Verify now').click();
  await expect(page.getByText('This code is not right.')).toBeVisible();
  await button(page, 'OK').click();
  await expect(firstBox).toHaveValue('0');
  await firstBox.click();
  // A box selects its content on focus. Only a test can type so fast that this comes too late.
  await page.keyboard.type(await world.code(), { delay: 50 });
  await button(page, 'Verify now').click();
  await expect(
    page.getByRole('button').filter({ hasText: 'Total amount: 1,093.00 SAR' }),
  ).toBeVisible();
  // An array has to match in length too, so a request that was stored twice fails here.
  expect(await world.requestsOf('wageAccess')).toMatchObject([{ requestType: 'EwaRequest' }]);
});

test.describe("in a company that verifies people's identity", () => {
  test.use({
    plan: { set: { companies: { wahat: { wageAccess: { isAbsherEnabled: true } } } } },
  });

  test('a code activates earned salary, in Arabic', async ({ page, world }) => {
    // Has to come before `goto`: the session and the language are put into the storage as the
    // first page loads.
    await world.signIn(page, 'wageAccess', 'ar');
    await page.goto('/');
    await page.getByRole('checkbox').click();
    // The labels mean "Start now", "Confirm and proceed" and "Verify now"; the last text says that
    // earned salary was activated.
    await button(page, 'ابدأ الآن').click();
    await button(page, 'تأكيد ومتابعة').click();
    await page.getByRole('textbox').first().click();
    await page.keyboard.type(await world.code());
    await button(page, 'تحقق الآن').click();
    await expect(page.getByText('تم تفعيل الراتب المكتسب')).toBeVisible();
  });
});

test('after a request whose answer never came, the client asks to look for it first', async ({
  page,
  world,
}) => {
  const write = WRITES['the code for a request for earned salary'] as Write;
  const { who, route, path } = write;
  await world.signIn(page, who);
  // Made once for both starts, so that the client comes back to the same screen.
  const params = await write.getParams?.(world);
  await startAt(page, route, params);
  await write.fill?.(page, world);
  await world.answer({ method: 'POST', path, delay: 60_000 });
  await button(page, 'Verify now').click();
  // The click doesn't wait for the request. Starting again before the service has received it
  // could cancel it.
  await expect.poll(() => world.calls({ method: 'POST', path: /send_otp$/ })).toHaveLength(1);

  // The client is closed before the answer comes.
  await startAt(page, route, params);
  await expect(page.getByRole('alertdialog')).toContainText('No answer came. Look whether it is');
  await button(page, 'Start anew').click();
  await expect(page.getByLabel('Request amount')).toHaveValue('');
});
