/*
 * Covers the states in which a person is known to the client but kept out: the lock, and a device
 * that is blocked at the start or at the sign-in. The tests bring these about through local
 * storage, the device hooks or a patch of the account, and reload where the client has to meet the
 * state as it starts. Prepared answers are set right before the press that needs them, because
 * each replaces the next matching call and later calls reach the ordinary service again.
 */
import { field, press } from './controls.ts';
import { openScreen } from './openScreen.ts';
import { expectHome, findCompany, givePassword } from './signIns.ts';
import { expect, test } from './world.ts';

test('after a failed biometric prompt the lock stays, and the password opens it', async ({
  page,
  world,
}) => {
  const { login, password, name } = world.people.employee;
  await findCompany(page, world, 'employee');
  await givePassword(page, password);
  await expectHome(page);
  // Both settings have to be in place before the reload, since the lock appears when the client
  // starts again.
  await page.evaluate(() => {
    localStorage.setItem('general/is_biometric_enabled', 'true');
    window.device.set({ biometrics: 'throws' });
  });
  await page.reload();
  await press(page, 'Login with biometric');
  await expect(page.getByRole('alert').filter({ hasText: 'Try again later' })).toBeVisible();
  await expect(page.getByText(name)).toBeVisible();
  // This attempt is refused by the world itself. The two after it get prepared answers, so three
  // kinds of failure are tried before the lock may open.
  await givePassword(page, 'not this one');
  await expect(page.getByRole('alertdialog')).toContainText(
    'The login or the password is not right.',
  );
  await press(page, 'OK');
  // A response that doesn't confirm the password must not open the lock.
  await world.answer({ method: 'POST', path: '/sessions', body: {} });
  await givePassword(page, 'not this one');
  await expect(page.getByRole('alertdialog')).toContainText('Something went wrong');
  await press(page, 'OK');
  await expect(page.getByRole('button', { name: 'Home' })).toBeHidden();
  const error = 'Your password has to be changed.';
  const body = { error, required_change_password: true };
  // Here even the right password is refused. The reason appears as a passing alert and not as a
  // dialog, so the next attempt needs no "OK" first.
  await world.answer({ method: 'POST', path: '/sessions', status: 403, body });
  await givePassword(page, password);
  await expect(page.getByRole('alert').filter({ hasText: error })).toBeVisible();
  await givePassword(page, password);
  await expectHome(page);
  // Several sign-ins were sent by now, and the last one opened the lock. It must carry the login,
  // although only the password was typed.
  expect((await world.calls({ method: 'POST', path: /^\/sessions$/ })).at(-1)?.body).toMatchObject({
    login,
  });
});

test('the lock over an open screen closes with the right password', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await expectHome(page);
  await openScreen(page, 'BioMetricScreen');
  await givePassword(page, world.people.employee.password);
  await expect(page.getByText('Switch account')).toBeHidden();
  await expectHome(page);
});

test('on a blocked device, people can request a device link', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await expectHome(page);
  const deviceBlock = 'create_registration_request';
  // The client is already on home, so it meets the block only after the reload.
  await world.patch({ set: { people: { employee: { account: { deviceBlock } } } } });
  await page.reload();
  const expectSheet = (name: string) => expect(page.getByRole('heading', { name })).toBeVisible();
  await expectSheet('Device not linked');
  await press(page, 'Request new device link');
  await expectSheet('Confirm device link request');
  // The delay of a second leaves time to close the sheet while the request is still on its way.
  await world.answer({
    method: 'POST',
    path: '/attendance/employees/*/device_registration_requests',
    delay: 1000,
    body: { success: true },
  });
  await press(page, 'Submit request');
  // The result is shown even if the sheet was closed while the request was being sent.
  await page.keyboard.press('Escape');
  await expectSheet('Request submitted');
  const requests = await world.calls({ method: 'POST', path: 'device_registration_requests' });
  // Closing the sheet must neither cancel the request nor send it twice.
  expect(requests).toHaveLength(1);
});

test('if the device is blocked at the sign-in, the client says who can link it', async ({
  page,
  world,
}) => {
  // This is the same block as in the test above, but it is met during the sign-in. There the
  // client offers no request for a link and names the administrator instead.
  const account = { deviceBlock: 'create_registration_request' };
  await world.patch({ set: { people: { blockedDevice: { account } } } });
  await findCompany(page, world, 'blockedDevice');
  await givePassword(page, world.people.blockedDevice.password);
  await expect(page.getByText('Ask your administrator to link this device')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Request new device link' })).toBeHidden();
  await press(page, 'Log out');
});

test('signing out of a blocked device works even if the service refuses it', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await expectHome(page);
  await world.patch({
    set: { people: { employee: { account: { deviceBlock: 'pending_device' } } } },
  });
  await page.reload();
  const block = page.getByRole('heading', { name: 'Device link pending approval' });
  await expect(block).toBeVisible();
  const body = { error: 'device_binding_restriction', block_type: 'pending_device' };
  // The block also applies to the call that ends the session. The client must drop the session on
  // the device all the same, or the person could never reach the sign-in form from here.
  await world.answer({ method: 'DELETE', path: '/sessions', status: 401, body });
  await press(page, 'Log out');
  await press(page, 'OK');
  await expect(field(page, 'E-mail')).toBeVisible();
  await expect(block).toBeHidden();
});
