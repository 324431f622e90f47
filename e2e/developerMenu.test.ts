/*
 * Walks through the developer menu as an employee in a client whose ENV setting is "beta", and
 * checks that the same sign-in on the production client shows no such menu. The first test goes
 * from the list of requests to the console and then to the environment switch, which comes last
 * because it logs the user out and reloads the page.
 */
import { expect, test } from './world.ts';

test.describe('outside production', () => {
  test.use({ plan: { settings: { ENV: 'beta' } }, permissions: ['clipboard-write'] });

  test('the developer menu lists requests without secrets, and switches to another environment', async ({
    page,
    world,
  }) => {
    // Staging has the same origin as the test's own server, so the client still reaches it after
    // the switch.
    const staging = { BASE_URL: `${new URL(world.address).origin}/aws/mobile/v2` };
    // ENVS is itself a JSON string. The null entry checks that an unusable environment doesn't
    // break the menu.
    await world.patch({ settings: { ENVS: JSON.stringify({ staging, broken: null }) } });
    await world.signIn(page, 'employee');
    await page.goto('/');
    await expect(page.getByRole('button', { name: 'Home', exact: true })).toBeVisible();

    await page.getByRole('button', { name: 'Developer menu' }).click();
    // The capitals check that the search ignores case, as the listed URL has "sessions" in small
    // letters.
    await page.getByPlaceholder('Search by URL').fill('SESSIONS/employee');
    const call = page.getByRole('button', { name: /GET .*sessions\/employee/ }).first();
    await call.click();
    await expect(page.getByText('Response:')).toBeVisible();
    await page.getByRole('button', { name: 'Copy', exact: true }).click();
    const copied = await page.evaluate(() => window.device.record.copied.at(-1) ?? '');
    expect(JSON.parse(copied)).toHaveProperty('data.employee.id');
    // Fails on a key that ends in token and has a readable value: "token": "abc" matches, "token":
    // "•••" doesn't.
    expect(copied).not.toMatch(/token": "[^•]/);
    await page.getByRole('button', { name: 'PATCH' }).click();
    await expect(page.getByText('No PATCH requests found')).toBeVisible();
    await page.getByRole('button', { name: 'Reset Filter' }).click();
    await page.getByPlaceholder('Search by URL').fill('');

    await page.getByRole('tab', { name: 'Console' }).click();
    await page.evaluate(() => console.log('a line', 7));
    await expect(page.getByText('a line 7')).toBeVisible();

    await page.getByRole('tab', { name: 'Switch Env' }).click();
    // Listens before the click, as the reload could otherwise be over before anyone waits for it.
    const restart = page.waitForEvent('load');
    await page.getByRole('button', { name: /staging/ }).click();
    await expect(page.getByRole('alertdialog')).toContainText('Logout Successfully');
    await restart;
    const kept = await page.evaluate(() => localStorage.getItem('persist/custom_env'));
    // The name is encoded twice: the stored string is JSON for a text that is again JSON, quotes
    // included.
    expect(kept).toBe(JSON.stringify('"staging"'));
    await expect(page.getByRole('button', { name: 'Developer menu' })).toBeVisible();
  });
});

test('the production client has no developer menu', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  // Waits for the loaded page first, because toBeHidden also passes on a page that is still empty.
  await expect(page.getByRole('button', { name: 'Home', exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Developer menu' })).toBeHidden();
});
