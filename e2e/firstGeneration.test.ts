/*
 * Starts the client with the redesign switched off and checks its tab bar and the assistant's
 * first welcome. Both tests go through `open`, which signs in and switches the generation before
 * the page loads, and which returns the tabs only once the first one is visible.
 */
import type { Page } from '@playwright/test';
import { expect, type JourneyWorld, type Role, test } from './world.ts';

/** The client with the redesign switched off. */
async function open(page: Page, world: JourneyWorld, role: Role, locale: 'en' | 'ar' = 'en') {
  await world.signIn(page, role, locale);
  await world.showFirstGeneration(page);
  await page.goto('/');
  const tabs = page.getByRole('tablist').last().getByRole('tab');
  await expect(tabs.first()).toBeVisible();
  return tabs;
}

test('each of the older tabs opens, and says that requests wait', async ({ page, world }) => {
  const tabs = await open(page, world, 'manager');
  await expect(tabs).toHaveText(['Home', 'Attendance', 'Requests', 'Spend', 'Employees']);
  await expect(page.getByTestId('requests-dot')).toBeVisible();
  for (const [name, sign] of [
    ['Attendance', 'Records'],
    ['Requests', 'My Requests'],
    ['Employees', 'Sara Al-Otaibi'],
  ] as const) {
    await tabs.filter({ hasText: name }).click();
    await expect(page.getByText(sign).filter({ visible: true }).first()).toBeVisible();
  }
});

test('the assistant welcomes whoever opens it first', async ({ page, world }) => {
  await open(page, world, 'employee');
  const assistant = page.getByRole('button', { name: 'Kelvi' });
  await assistant.click();
  const welcome = page.getByText('Welcome to Kelvi');
  await expect(welcome).toBeVisible();

  // The reload makes this the second visit. The message box is awaited first, because the welcome
  // would also count as hidden while the assistant is still opening.
  await page.reload();
  await assistant.click();
  await expect(page.getByPlaceholder('Message...')).toBeVisible();
  await expect(welcome).toBeHidden();
});
