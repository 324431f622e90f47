/*
 * Follows one leave through two sessions: the employee files it, the manager approves it, and the
 * employee's client then has to show the effect. Each person has a browser context of their own,
 * so both stay signed in side by side. The dates rest on the fixed time of the plan, which makes
 * 16 and 17 March lie in the days ahead.
 */
import { choose, openCatalogue, pickDay, seeRequest } from './forms.ts';
import { expect, test } from './world.ts';

test.use({ plan: { now: Date.parse('2026-03-10T09:00:00+03:00') } });

test("a leave is filed and approved, and then counts in the employee's balance", async ({
  page,
  browser,
  world,
}) => {
  await world.signIn(page, 'employee');
  await openCatalogue(page);
  await page.getByRole('button', { name: 'Leave', exact: true }).click();
  await choose(page, /^Leave type/, /^Bereavement 5 days/);
  await page.getByRole('button', { name: /^Start/ }).click();
  await pickDay(page, / 16 March/);
  await pickDay(page, / 17 March/);
  await page.getByRole('button', { name: 'Submit' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(seeRequest(page, '16 Mar - 17 Mar, 2026')).toBeVisible();

  const desk = await (await browser.newContext({ baseURL: world.address })).newPage();
  await world.signIn(desk, 'manager');
  await desk.goto('/');
  await desk.getByRole('button', { name: 'Requests', exact: true }).click();
  await desk.getByText('Team Requests', { exact: true }).click();
  await seeRequest(desk, '16 Mar - 17 Mar, 2026').click();
  await desk.getByRole('button', { name: 'Approve' }).click();
  await expect(desk.getByLabel('Badge: Approved').filter({ visible: true }).first()).toBeVisible();

  // The employee's list has been open since the filing, and has to be loaded again.
  await page.getByRole('button', { name: 'Home', exact: true }).click();
  // After 31 minutes the list counts as outdated and is loaded again. The leave then disappears
  // from it, as it is no longer pending.
  await world.passTime(page, 31);
  await page.getByRole('button', { name: 'Requests', exact: true }).click();
  await expect(seeRequest(page, '16 Mar - 17 Mar, 2026')).toBeHidden();

  await page.getByRole('button', { name: 'New request' }).click();
  await page.getByRole('button', { name: 'Leave', exact: true }).click();
  await page.getByRole('button', { name: /^Leave type/ }).click();
  // Two of the five days are used up by 16 and 17 March, which leaves three.
  await expect(page.getByRole('radio', { name: 'Bereavement 3 days' })).toBeVisible();
});
