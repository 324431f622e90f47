/*
 * Loads home with a stored session in both locales, then reloads, and checks that a session
 * refused with 401 ends at the password field.
 */
import { expect, test } from './world.ts';

const tabs = { en: 'Home', ar: 'الرئيسية' };

for (const locale of ['en', 'ar'] as const) {
  test(`a stored session opens home and survives a reload (${locale})`, async ({ page, world }) => {
    await world.signIn(page, 'employee', locale);
    await page.goto('/');
    const home = page.getByRole('button', { name: tabs[locale] });
    await expect(home).toBeVisible();
    await page.reload();
    await expect(home).toBeVisible();
    await expect(page.locator('html')).toHaveAttribute('dir', locale === 'ar' ? 'rtl' : 'ltr');
  });
}

test('a session that the service ended leads back to signing in', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await expect(page.getByRole('button', { name: tabs.en })).toBeVisible();
  // The refusal is set after home was visible, so that it meets the reload and not the first
  // start.
  await world.answer({ method: 'GET', path: '/sessions/employee', status: 401, times: 2 });
  await page.reload();
  await expect(page.getByRole('textbox', { name: 'Password' })).toBeVisible();
});
