import { expect, test } from './world.ts';

const homeTab = { en: 'Home', ar: 'الرئيسية' };

for (const locale of ['en', 'ar'] as const) {
  test(`a stored session opens home and survives a reload (${locale})`, async ({ page, world }) => {
    await world.signIn(page, 'employee', locale);
    await page.goto('/');
    const home = page.getByRole('button', { name: homeTab[locale] });
    await expect(home).toBeVisible();
    await page.reload();
    await expect(home).toBeVisible();
    await expect(page.locator('html')).toHaveAttribute('dir', locale === 'ar' ? 'rtl' : 'ltr');
  });
}

test('the Arabic that somebody chose elsewhere costs one restart', async ({ page, world }) => {
  let loads = 0;
  page.on('load', () => {
    loads += 1;
  });
  await world.signIn(page, 'arabicSpeaker', 'en');
  await page.goto('/');
  await expect(page.getByRole('button', { name: homeTab.ar })).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');
  expect(loads).toBe(2);
});

test('a company of the second region is served there', async ({ page, world }) => {
  await world.signIn(page, 'secondRegion');
  await page.goto('/');
  await expect(page.getByRole('button', { name: homeTab.en })).toBeVisible();
  const regions = new Set((await world.calls()).map(({ region }) => region));
  expect([...regions]).toEqual(['oci']);
});

test('maintenance keeps everybody out only while it lasts', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await world.patch({ settings: { MAINTENANCE_MODE: true } });
  await page.goto('/');
  await expect(page.getByText('Maintenance in Progress')).toBeVisible();
  await world.patch({ settings: { MAINTENANCE_MODE: false } });
  await page.reload();
  await expect(page.getByRole('button', { name: homeTab.en })).toBeVisible();
});

test('an outdated client asks for its update', async ({ page, world }) => {
  const newer = '99.0.0';
  await world.patch({
    settings: {
      ios_store_version: newer,
      android_store_version: newer,
      android_min_version: newer,
    },
  });
  await page.goto('/');
  await expect(page.getByRole('alertdialog')).toContainText('Please Update');
});

test('a device that is not linked shows nothing else', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  const deviceBlock = 'create_registration_request';
  await world.patch({ set: { people: { employee: { account: { deviceBlock } } } } });
  await page.goto('/');
  await expect(page.getByText('Device not linked')).toBeVisible();
  await expect(page.getByRole('button', { name: homeTab.en })).toBeHidden();
});

test('without a connection the client says so until it is back', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await expect(page.getByRole('button', { name: homeTab.en })).toBeVisible();
  await page.evaluate(() => window.device.set({ isOnline: false }));
  await expect(page.getByText('No internet connection')).toBeVisible();
  await page.evaluate(() => window.device.set({ isOnline: true }));
  await expect(page.getByText('No internet connection')).toBeHidden();
});
