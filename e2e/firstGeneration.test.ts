import { expect, test } from './world.ts';

test('the older tabs lead everywhere, to the assistant too, which welcomes once', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await world.showFirstGeneration(page);
  await page.goto('/');
  const tabs = page.getByRole('tablist').last().getByRole('tab');
  await expect(tabs).toHaveText(['Home', 'Attendance', 'Requests', 'Spend', 'Employees']);
  await expect(page.getByTestId('requests-dot')).toBeVisible();

  for (const [name, sign] of [
    ['Attendance', 'Records'],
    ['Requests', 'My Requests'],
    ['Employees', 'Sara Al-Otaibi'],
  ] as const) {
    await tabs.filter({ hasText: name }).click();
    await expect(page.getByText(sign, { exact: true }).first()).toBeVisible();
  }

  const assistant = page.getByRole('button', { name: 'Kelvi' });
  await assistant.click();
  const welcome = page.getByText('Welcome to Kelvi');
  await expect(welcome).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(welcome).toBeHidden();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByRole('button', { name: 'End' }).click();
  await expect(tabs.filter({ hasText: 'Employees' })).toHaveAttribute('aria-selected', 'true');
  await assistant.click();
  await expect(page.getByPlaceholder('Message...')).toBeVisible();
  await expect(welcome).toBeHidden();
});
