/*
 * Checks the team list, the member profile, the account settings and the personal form of the
 * first generation. Two tests enter through the last tab, whose content depends on the role, while
 * the form is opened directly for a given employee. Later steps build on what earlier ones left in
 * the page, such as a search text or a half-filled form, so their order matters.
 */
import type { Page } from '@playwright/test';
import { startAt } from '../openScreen.ts';
import { expect, type JourneyWorld, type Role, test } from '../world.ts';

// Outside the peak hours, in which the first generation opens with the punch screen.
test.use({ plan: { now: '2026-03-10T11:00:00+03:00' } });

/**
 * Opens the last tab of the first generation: the team for a manager, the profile for an employee.
 */
async function openLastTab(page: Page, world: JourneyWorld, role: Role) {
  await world.signIn(page, role);
  await world.showFirstGeneration(page);
  await page.goto('/');
  // Other tab lists may come earlier in the document, so the last list is taken, and then its last
  // tab.
  await page.getByRole('tablist').last().getByRole('tab').last().click();
}

/** Picks a photo of this size from the gallery. */
async function pickPhoto(page: Page, width: number, height: number) {
  // The image is made in the browser: an empty canvas of the wanted size, encoded as a JPEG data
  // URL. No image file is needed, and the size is known exactly.
  const data = await page.evaluate(
    ([w, h]) =>
      Object.assign(document.createElement('canvas'), { width: w, height: h }).toDataURL(
        'image/jpeg',
      ),
    [width, height] as const,
  );
  // The listener has to exist before the presses that open the chooser, or the event would be
  // missed.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Update photo' }).click();
  await page.getByText('From Gallery').click();
  // What follows the first comma of the data URL is the base64 content.
  const buffer = Buffer.from(data.slice(data.indexOf(',') + 1), 'base64');
  await (await chooser).setFiles({ name: 'me.jpg', mimeType: 'image/jpeg', buffer });
}

test("a manager searches the team, and sees only the permitted parts of a member's profile", async ({
  page,
  world,
}) => {
  await openLastTab(page, world, 'manager');
  const search = page.getByRole('textbox', { name: 'Search' });
  await search.fill('priya');
  await search.press('Enter');
  await expect(page.getByText('Sara Al-Otaibi')).toBeHidden();
  // The manager's own entry stays in the list although the search is for someone else.
  await expect(page.getByText('You', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: /Priya Nair/ }).click();
  await expect(page.getByText('Kelvo support')).toBeVisible();
  await expect(page.getByText('Logout')).toBeHidden();
  await page.getByRole('button', { name: /^Staffing/ }).click();
  await expect(page.getByText('Organization info')).toBeVisible();
  await expect(page.getByText('Full time')).toBeVisible();

  const back = page.getByRole('button', { name: 'Back' });
  // The first press leaves the staffing section, the second the profile. The locator is resolved
  // anew for each.
  await back.click();
  await back.click();
  await page.getByRole('button', { name: 'Clear' }).click();
  await expect(page.getByText('Sara Al-Otaibi')).toBeVisible();

  await search.fill('priya');
  await search.press('Enter');
  await expect(page.getByText('Sara Al-Otaibi')).toBeHidden();
  // Emptying the field is enough to bring the whole team back; unlike a search, it needs no Enter.
  await search.fill('');
  await expect(page.getByText('Sara Al-Otaibi')).toBeVisible();
});

test('a refused password can be corrected in its form, and choosing the current language saves it again', async ({
  page,
  world,
}) => {
  await openLastTab(page, world, 'employee');
  await page.getByRole('button', { name: 'Language' }).click();
  await page.getByRole('radio', { name: 'English' }).click();
  // The request may leave a little after the press, so the count is polled. Choosing the language
  // that is already set has to send one, too.
  await expect
    .poll(() => world.calls({ method: 'PUT', path: 'language_preference' }))
    .toHaveLength(1);

  await page.getByRole('button', { name: 'Change password' }).click();
  // The entry that opens the form has the same name as the button that submits it, so the last
  // match is used.
  const submit = page.getByRole('button', { name: 'Change password' }).last();
  await page.getByLabel('Current Password').fill('wrong');
  await page.getByLabel('New Password').fill('Another-secret-1');
  // Differs from the new password only in the case of its first letter, which has to count as a
  // mismatch.
  await page.getByLabel('Confirm Password').fill('another-secret-1');
  await submit.click();
  await expect(page.getByText('Passwords must match')).toBeVisible();
  await page.getByLabel('Confirm Password').fill('Another-secret-1');
  await submit.click();
  await expect(page.getByText('Your current password is not right.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  // Only the current password is typed again. The other two fields must have survived the refusal,
  // or this submission couldn't succeed.
  await page.getByLabel('Current Password').fill(world.people.employee.password);
  await submit.click();
  await expect(page.getByText('Password changed successfully')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByLabel('New Password')).toBeHidden();
});

test('a changed address is in the form when it is opened again', async ({ page, world }) => {
  await world.signIn(page, 'administrator');
  await world.showFirstGeneration(page);
  const user = { id: world.people.employee.id };
  await startAt(page, 'PersonalScreen', { user });
  const edit = page.getByRole('button', { name: 'Edit' });
  await edit.click();
  // This field isn't touched again before saving, so the changes that follow have to enable the
  // button by themselves.
  await page.getByLabel('Building Number').fill('30 12.');
  await expect(page.getByRole('button', { name: 'Save' })).toBeDisabled();
  await page.getByLabel('District').fill('Malaz');
  // The photo is scaled down with its proportions kept: 3000 by 2000 becomes 600 by 400, a fifth
  // of each side. The natural size is that of the image data, whatever size the page displays it
  // at.
  await pickPhoto(page, 3000, 2000);
  const photo = page.locator('img[src^="data:image/jpeg"]');
  await expect
    .poll(() =>
      photo.evaluate(({ naturalWidth, naturalHeight }: HTMLImageElement) => [
        naturalWidth,
        naturalHeight,
      ]),
    )
    .toEqual([600, 400]);
  await page.getByRole('button', { name: 'Save' }).click();
  // Loading the profile again is slow, but the response to the write already has the new address.
  await world.answer({ method: 'GET', path: `/employees/${user.id}`, delay: 9000, times: 4 });
  await page.getByRole('button', { name: 'OK' }).click();
  await edit.click();
  // Four seconds are less than the nine by which the reading is delayed, so the value can't come
  // from there.
  await expect(page.getByLabel('District')).toHaveValue('Malaz', { timeout: 4000 });
});
