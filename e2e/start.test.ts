/*
 * Drives the client in a browser through its start and through what may interrupt it: another
 * language, maintenance, a forced update, an unlinked device, a lost connection, a new build or a
 * link. The tests prepare the service through `world` before the page loads, because the first
 * screen depends on it. Later changes come from `world.patch` on the service's side or from
 * `window.device` on the phone's side, without a new `page.goto`. What counts is what the page
 * then shows, in some tests together with the calls or page loads that were recorded.
 */
import { write } from './filings.ts';
import { choose, openCatalogue } from './forms.ts';
import { isIdle, openScreen } from './openScreen.ts';
import { expect, test } from './world.ts';

const homeTab = { en: 'Home', ar: 'الرئيسية' };

test('a language that was chosen on another device restarts the client once', async ({
  page,
  world,
}) => {
  let starts = 0;
  page.on('request', (request) => {
    if (request.isNavigationRequest()) starts += 1;
  });
  // The session is stored with English while the person's own language is Arabic; this difference
  // is what makes the restart necessary.
  await world.signIn(page, 'arabicSpeaker', 'en');
  await page.goto('/');
  await expect(page.getByRole('button', { name: homeTab.ar, exact: true })).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');
  // The listener was added before the first navigation, so `page.goto` counts as one and the
  // restart as the second. A third would mean that the client goes on restarting.
  expect(starts).toBe(2);
});

test('an update from an earlier release keeps the session, the language and the quick actions', async ({
  page,
  world,
}) => {
  const quickActions = JSON.stringify({ state: { quickActions: ['ExcuseRequest'] }, version: 0 });
  await world.updateFromEarlierRelease(page, 'employee', { '@lang': 'ar', quickActions });
  await page.goto('/');
  await expect(page.getByRole('button', { name: homeTab.ar, exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'استئذان' })).toBeVisible();
  // The stored choice holds ExcuseRequest alone. If the update lost it and other quick actions
  // took its place, this button could appear.
  await expect(page.getByRole('button', { name: 'إجازة', exact: true })).toBeHidden();
  await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');
  // Home being open shows that the session was carried over; its token must not stay behind under
  // this key.
  expect(await page.evaluate(() => localStorage.getItem('@token'))).toBeNull();
});

test('for a company of the second region, only that region is called', async ({ page, world }) => {
  await world.signIn(page, 'secondRegion');
  await page.goto('/');
  await expect(page.getByRole('button', { name: homeTab.en, exact: true })).toBeVisible();
  // Repeated calls fall together in the set, so their number doesn't matter. One call to another
  // region breaks the comparison, and so does a start without calls.
  const regions = new Set((await world.calls()).map(({ region }) => region));
  expect([...regions]).toEqual(['oci']);
});

test('the maintenance notice closes as soon as the maintenance is over', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee', 'ar');
  await world.patch({ settings: { MAINTENANCE_MODE: true } });
  await page.goto('/');
  await expect(page.getByText('صيانة جارية')).toBeVisible();
  await world.patch({ settings: { MAINTENANCE_MODE: false } });
  // The page isn't reloaded. Going to the background and coming back has to be enough for the
  // client to notice the change, and the two states must follow each other in this order.
  for (const appState of ['background', 'active'] as const) {
    await page.evaluate((state) => window.device.set({ appState: state }), appState);
  }
  await expect(page.getByRole('button', { name: homeTab.ar, exact: true })).toBeVisible();
});

test('an outdated client is blocked until the service accepts its version again', async ({
  page,
  world,
}) => {
  // All three fields get the same version, so the outcome doesn't depend on which of them the
  // client compares with its own.
  const ask = (version: string) => ({
    ios_store_version: version,
    android_store_version: version,
    android_min_version: version,
  });
  await world.signIn(page, 'employee');
  await world.patch({ settings: ask('99.0.0') });
  await page.goto('/');
  const question = page.getByRole('alertdialog');
  await expect(question).toContainText('Please Update');
  // A list as the expected text must match all buttons found, so a second one that lets the user
  // skip the update would fail here.
  await expect(question.getByRole('button')).toHaveText(['Update']);
  await world.patch({ settings: ask('1.0.0') });
  // Neither a reload nor a change of the app's state helps the client here. It has to find out by
  // itself that its version is accepted, hence the longer wait.
  await expect(page.getByRole('button', { name: homeTab.en, exact: true })).toBeVisible({
    timeout: 15_000,
  });
  await expect(question).toBeHidden();
});

test("on a device that isn't linked, home opens only once the link is approved", async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  const deviceBlock = 'create_registration_request';
  await world.patch({ set: { people: { employee: { account: { deviceBlock } } } } });
  await page.goto('/');
  await expect(page.getByText('Device not linked')).toBeVisible();
  const home = page.getByRole('button', { name: homeTab.en, exact: true });
  // This check passes at once for a button that isn't drawn yet, so it has to come after the wait
  // for the notice.
  await expect(home).toBeHidden();

  await world.patch({ set: { people: { employee: { account: { deviceBlock: null } } } } });
  for (const appState of ['background', 'active'] as const) {
    await page.evaluate((state) => window.device.set({ appState: state }), appState);
  }
  await expect(home).toBeVisible();
  await expect(page.getByText('Device not linked')).toBeHidden();
});

test('a lost connection closes no sheet and loses no typed text', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await openCatalogue(page);
  await page.getByRole('button', { name: 'Letter', exact: true }).click();
  await write(page, 'Reason', 'For the embassy');
  await page.getByRole('button', { name: /^Letter Type/ }).click();
  const choice = page.getByRole('radio', { name: 'Employment certificate' });
  await expect(choice).toBeVisible();

  // At this moment a sheet is open above a form with typed text, so both could be lost.
  await page.evaluate(() => window.device.set({ isOnline: false }));
  // The notice gets its role when it starts to handle keys, shortly after it was rendered.
  const cover = page.getByRole('dialog').filter({ hasText: 'No internet connection' });
  await expect(cover).toBeVisible();
  // Neither Escape nor Refresh may remove the cover while the device is offline, and Escape must
  // not reach the sheet below it either.
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(cover).toBeVisible();

  await page.evaluate(() => window.device.set({ isOnline: true }));
  await expect(cover).toBeHidden();
  // The sheet isn't opened again before this click, which therefore succeeds only if it stayed
  // open under the cover.
  await choice.click();
  await expect(page.getByRole('textbox', { name: 'Reason' })).toHaveValue('For the embassy');
});

test('a form stays where it was scrolled to when the connection returns', async ({
  page,
  world,
}) => {
  // On a screen this small the form is higher than the window and can be scrolled.
  await page.setViewportSize({ width: 320, height: 568 });
  await world.signIn(page, 'employee');
  await openCatalogue(page);
  await page.getByRole('button', { name: 'Letter', exact: true }).click();
  await choose(page, /^Letter Type/, /^Employment certificate/);
  const first = page.getByRole('button', { name: /^Letter Type/ });
  // The wheel turns whatever lies under the mouse, so the sheet has to be gone before the form can
  // be scrolled.
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.mouse.move(160, 300);
  await page.mouse.wheel(0, 400);
  await expect(first).not.toBeInViewport();

  const cover = page.getByText('No internet connection');
  await page.evaluate(() => window.device.set({ isOnline: false }));
  await expect(cover).toBeVisible();
  await page.evaluate(() => window.device.set({ isOnline: true }));
  await expect(cover).toBeHidden();
  // The last check is already true when the cover disappears. Without waiting for the page to
  // settle, a late jump to the top would go unnoticed.
  await isIdle(page);
  await expect(first).not.toBeInViewport();
});

/** Where the server keeps the scripts of a build. */
const SCRIPTS = '/_expo/static/js/web/';

test('a page that is open while the server gets a new build reloads once and keeps what was entered', async ({
  page,
  world,
}) => {
  const openLetter = async () => {
    await openCatalogue(page);
    await page.getByRole('button', { name: 'Letter', exact: true }).click();
  };
  const loads: string[] = [];
  page.on('load', () => loads.push(page.url()));
  await world.signIn(page, 'employee');
  await openLetter();
  await write(page, 'Reason', 'For the embassy');

  // The scripts of the new build have other names, and those of the old build are deleted.
  const read = (address: string) => page.evaluate((at) => fetch(at).then((a) => a.text()), address);
  // Page and script are read before the routes below exist, so these are the answers of the real
  // server.
  const html = await read('/');
  const [first = ''] = html.match(/[^"]*__expo[^"]*\.js/) ?? [];
  const script = await read(first);
  let isGone = true;
  await page.route(`**${SCRIPTS}*`, (route) => {
    // The renamed script gets the saved text of the old one: the new build differs in its name,
    // not in what it does.
    if (route.request().url().endsWith('-new.js'))
      return route.fulfill({ body: script, contentType: 'text/javascript' });
    return isGone ? route.fulfill({ status: 404 }) : route.continue();
  });
  await page.route(
    ({ pathname }) => pathname === '/',
    (route) => {
      // A navigation ends the 404s, since the changed page still names its other scripts as
      // before. A mere fetch of the page leaves them in force.
      if (route.request().isNavigationRequest()) isGone = false;
      // A script `entry.js` turns into `entry-new.js`, which is how the client can tell that the
      // server has another build.
      const body = html.replace(first, first.replace('.js', '-new.js'));
      return route.fulfill({ body, contentType: 'text/html' });
    },
  );
  // The array is emptied in place because the load listener keeps adding to this same one.
  loads.length = 0;
  await openScreen(page, 'SalaryAndFinancialScreen');
  await expect.poll(() => loads).toHaveLength(1);
  await openLetter();
  await expect(page.getByRole('textbox', { name: 'Reason' })).toHaveValue('For the embassy');

  // A script that can't be loaded although the page has the newest build causes no reload.
  isGone = true;
  loads.length = 0;
  await openScreen(page, 'SalaryAndFinancialScreen');
  const retry = page.getByRole('button', { name: 'Retry' });
  await expect(retry).toBeVisible();
  isGone = false;
  await retry.click();
  await expect(page.getByText('Total Salary')).toBeVisible();
  expect(loads).toEqual([]);
});

test('a link from an e-mail opens the form for a new password', async ({ page }) => {
  await page.goto('/');
  // The link is opened after the client has drawn its first field, so it reaches a client that is
  // already running.
  await expect(page.getByRole('textbox')).toBeVisible();
  const link = 'https://wahat.kelvo.example/en/change_password?token=from-e-mail';
  await page.evaluate((address) => window.device.openLink(address), link);
  await expect(page.getByRole('textbox', { name: 'New password' })).toBeVisible();
});

test('a link never ends a running session', async ({ page, world }) => {
  const home = page.getByRole('button', { name: homeTab.en, exact: true });
  await world.signIn(page, 'employee');
  await page.goto('/');
  await expect(home).toBeVisible();
  await page.evaluate(() => window.device.openLink('raziziru://oauth_redirect?token=stolen'));
  await page.evaluate(() => window.device.openLink('raziziru://home'));
  await expect(home).toBeVisible();
  // Home would also stay visible if the token had been tried and refused, so the test makes sure
  // that no such call was made.
  expect(await world.calls({ path: 'sso_login' })).toEqual([]);
});

test("a link to a survey opens it, even with the company's name in capitals", async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await expect(page.getByRole('button', { name: homeTab.en, exact: true })).toBeVisible();
  await page.evaluate(
    (address) => window.device.openLink(address),
    `https://${world.people.employee.slug.toUpperCase()}.kelvo.example/en/survey?id=7`,
  );
  await expect(page.getByRole('button', { name: 'Start survey' })).toBeVisible();
});
