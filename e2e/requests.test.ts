import { expect, test } from './world.ts';

test('a leave goes from its form through the manager to the balance', async ({
  page,
  browser,
  world,
}) => {
  const balance = () =>
    page
      .getByText(/^\d+ days?$/)
      .first()
      .innerText();
  await world.signIn(page, 'employee');
  await page.goto('/');
  await page.getByRole('button', { name: 'Requests' }).click();
  await page.getByRole('button', { name: 'Add' }).click();
  await expect(page.getByText('Annual')).toBeVisible();
  const before = await balance();
  await page.getByText('Annual').click();
  const day = new Date(Date.now() + 14 * 86_400_000).toISOString().slice(0, 10);
  for (const date of await page.getByPlaceholder('YYYY-MM-DD').all()) await date.fill(day);
  await page.getByRole('button', { name: 'Submit' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Leave', { exact: true }).first()).toBeVisible();

  const desk = await (await browser.newContext({ baseURL: world.address })).newPage();
  await world.signIn(desk, 'manager');
  await desk.goto('/');
  await desk.getByRole('button', { name: 'Requests' }).click();
  await desk.getByText('Team Requests').click();
  await desk.getByText('Leave', { exact: true }).first().click();
  await desk.getByRole('button', { name: 'Approve' }).click();
  await expect(desk.getByLabel('Badge: Approved')).toBeVisible();

  await page.getByRole('button', { name: 'Add' }).click();
  await expect(page.getByText('Annual')).toBeVisible();
  expect(Number.parseInt(await balance(), 10)).toBe(Number.parseInt(before, 10) - 1);
});
