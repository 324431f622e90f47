import { expect, test } from './world.ts';

test('the client opens at the address of its world', async ({ page }) => {
  await page.goto('/');
  await expect(page.locator('#root')).not.toBeEmpty();
});
