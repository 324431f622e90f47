import { startAt } from './openScreen.ts';
import { expect, test } from './world.ts';

test.use({ viewport: { width: 360, height: 640 } });

test('the keyboard leaves a filter sheet its choices and the button that applies them', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Requests' }).or(page.getByText('Requests')).first().click();
  await page.getByRole('button', { name: 'Filters' }).click();
  const sheet = page.getByRole('dialog');
  await expect(sheet.getByText('Reset filters')).toBeVisible();

  await sheet.getByRole('textbox').click();
  // What a phone's keyboard leaves of the page.
  await page.setViewportSize({ width: 360, height: 380 });
  await expect(sheet.getByText('Reset filters')).toBeHidden();
  await expect(sheet.getByText('Apply filters')).toBeInViewport({ ratio: 1 });
  await expect(sheet.getByText('Excuse', { exact: true })).toBeInViewport({ ratio: 1 });

  await page.setViewportSize({ width: 360, height: 640 });
  await expect(sheet.getByText('Reset filters')).toBeVisible();
});

test('an approver has one whole button, and the other two beside each other', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  const [request] = await world.requestsOf('manager', { type: 'assigned_requests' });
  await startAt(page, 'RequestsV2DetailsScreen', request);
  const [approve, correct, reject] = await Promise.all(
    ['Approve', 'Ask for correction', 'Reject'].map(async (name) => {
      const button = page.getByRole('button', { name, exact: true });
      await expect(button).toBeVisible();
      return button.boundingBox();
    }),
  );
  expect(correct?.y).toBe(reject?.y);
  expect(approve?.width).toBeGreaterThan((correct?.width ?? 0) + (reject?.width ?? 0));
});

test('a field that is typed into while its sheet slides in leaves the sheet in its place', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await page.goto('/');
  await page.getByRole('button', { name: 'Requests', exact: true }).click();
  await page.getByRole('button', { name: 'Filters' }).click();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('textbox').evaluate((field) => field.focus());
  const getRoomBelow = async () => {
    const box = await sheet.getByRole('button', { name: 'Reset filters' }).boundingBox();
    return box && Math.round(640 - box.y - box.height);
  };
  await expect.poll(getRoomBelow).toBe(16);
  // The way back leads out of the sheet also from within the field.
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
});

test('the keyboard leaves the sign-in its fields and the button', async ({ page, world }) => {
  await world.speak(page, 'ar');
  await page.goto('/');
  await page.getByRole('textbox').fill(world.people.employee.login);
  await page.keyboard.press('Enter');
  await page.getByRole('textbox', { name: 'كلمة المرور' }).click();
  await page.setViewportSize({ width: 360, height: 380 });
  for (const field of await page.getByRole('textbox').all()) {
    await expect(field).toBeInViewport({ ratio: 1 });
  }
  // The first one, above, leads to another company.
  const signIn = page.getByRole('button', { name: 'تسجيل الدخول', exact: true }).last();
  await expect(signIn).toBeInViewport({ ratio: 1 });
});
