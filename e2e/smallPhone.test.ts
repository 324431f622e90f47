/*
 * Checks layouts at the size of a small phone: what must stay in view, on one line or in its place
 * when there is little room. The tests sign somebody in, open one screen and then measure boxes or
 * ask whether elements are in the viewport. A keyboard is imitated by making the page lower, after
 * the screen has been opened at full height.
 */
import { write } from './filings.ts';
import { setDay } from './forms.ts';
import { comesToRest, start, startAt } from './openScreen.ts';
import { expect, test } from './world.ts';

// Applies to all tests below; those that need another size change it on the way.
test.use({ viewport: { width: 360, height: 640 } });

test('above the keyboard, a filter sheet still shows its options and the button that applies them', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await page.goto('/');
  await page.getByRole('button', { name: 'Requests', exact: true }).click();
  await page.getByRole('button', { name: 'Filters' }).click();
  const sheet = page.getByRole('dialog');
  // Serves as the marker of the sheet's position: its distance to the lower edge shows when the
  // sheet has arrived.
  const reset = sheet.getByRole('button', { name: 'Reset filters' });
  // The field gets the focus while the sheet is still sliding in.
  await sheet.getByRole('textbox').evaluate((field) => field.focus());
  // The room between the button and the lower edge of the 640 pixel page: with its top at 576 and
  // a height of 48, it is 640 - 576 - 48 = 16. Without a box the result is null, and polling goes
  // on.
  const getRoomBelow = async () => {
    const box = await reset.boundingBox();
    return box && Math.round(640 - box.y - box.height);
  };
  await expect.poll(getRoomBelow).toBe(16);

  // The size that the page has above a phone's keyboard.
  await page.setViewportSize({ width: 360, height: 380 });
  // The button to reset gives up its room on the low page, so that the options and "Apply filters"
  // fit, and returns with the full height.
  await expect(reset).toBeHidden();
  await expect(sheet.getByText('Apply filters')).toBeInViewport({ ratio: 1 });
  await expect(sheet.getByText('Excuse', { exact: true })).toBeInViewport({ ratio: 1 });
  await page.setViewportSize({ width: 360, height: 640 });
  await expect(reset).toBeVisible();

  // Escape closes the sheet even while the field has the focus.
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
});

test('on a low page, a calendar shows its title and all weeks', async ({ page, world }) => {
  await world.signIn(page, 'manager');
  await startAt(page, 'RequestSubmissionScreen', { request_type: 'delegation' });
  await page.getByRole('button', { name: /^From/ }).click();
  const calendar = page.getByRole('dialog');
  await page.setViewportSize({ width: 640, height: 360 });
  // The button to close stands in for the title: if the top of the calendar were cut off, it would
  // not be fully in view.
  await expect(calendar.getByRole('button', { name: 'Close' })).toBeInViewport({ ratio: 1 });
  // Every month has a 28th, so this works whichever month is open. The spaces keep the pattern
  // from matching inside a longer number.
  await calendar.getByRole('button', { name: / 28 / }).click();
  await expect(calendar).toBeHidden();
});

test('submitting an incomplete form scrolls to the missing field', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await startAt(page, 'RequestSubmissionScreen', { request_type: 'business_trip' });
  const destination = page.getByRole('button', { name: /^Destination/ });
  await page.getByRole('button', { name: /Click to upload/ }).scrollIntoViewIfNeeded();
  // Makes sure that the field has really left the view. Otherwise the last check would pass
  // without any scrolling.
  await expect(destination).not.toBeInViewport();
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByRole('alertdialog')).toContainText('Kindly select Destination');
  await expect(destination).toBeInViewport({ ratio: 1 });
});

test('submitting an incomplete onboarding step scrolls to the missing document', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'newHire');
  await startAt(page, 'OnboardingFormScreen', { stepName: 'employee_docs' });
  // The step is opened first and lowered afterwards, so that the documents above can be scrolled
  // out of view.
  await page.setViewportSize({ width: 360, height: 400 });
  await page.getByRole('button', { name: /^Expiry date/ }).scrollIntoViewIfNeeded();
  const paper = page.getByText('Highest degree');
  await expect(paper).not.toBeInViewport();
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(paper).toBeInViewport({ ratio: 1 });
});

test('"Approve" fills a row, and the other two decisions share one', async ({ page, world }) => {
  await world.signIn(page, 'manager');
  const [request] = await world.requestsOf('manager', { type: 'assigned_requests' });
  await startAt(page, 'RequestsV2DetailsScreen', request);
  // `Promise.all` keeps the order of the names, so the three boxes can be taken apart by position.
  const [approve, correct, reject] = await Promise.all(
    ['Approve', 'Ask for correction', 'Reject'].map(async (name) => {
      const button = page.getByRole('button', { name, exact: true });
      await expect(button).toBeVisible();
      return button.boundingBox();
    }),
  );
  // The same top edge means the same row. "Approve" must be wider than the other two together,
  // because their row also has the gap between them.
  expect(correct?.y).toBe(reject?.y);
  expect(approve?.width).toBeGreaterThan((correct?.width ?? 0) + (reject?.width ?? 0));
});

test('the fields and the button of the sign-in fit above the keyboard', async ({ page, world }) => {
  await world.speak(page, 'ar');
  await page.goto('/');
  await page.getByRole('textbox').fill(world.people.employee.login);
  await page.keyboard.press('Enter');
  await page.getByRole('textbox', { name: 'كلمة المرور' }).click();
  await page.setViewportSize({ width: 360, height: 380 });
  // `all` doesn't wait for elements; the click on the password above ensures that the sign-in is
  // there before its fields are listed.
  for (const field of await page.getByRole('textbox').all()) {
    await expect(field).toBeInViewport({ ratio: 1 });
  }
  // The first button of this name leads to another company.
  const signIn = page.getByRole('button', { name: 'تسجيل الدخول', exact: true }).last();
  await expect(signIn).toBeInViewport({ ratio: 1 });
});

test('the narrowest phone breaks no word of the menu', async ({ page, world }) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await world.signIn(page, 'manager');
  await startAt(page, 'MoreScreen');
  // Measures the text inside the button, not the button, whose height could stay the same when a
  // word breaks.
  const getHeight = async (word: string) => {
    const label = page.getByRole('button', { name: word, exact: true }).last().getByText(word);
    return (await label.boundingBox())?.height;
  };
  // A broken word takes two lines and is taller, so equal heights mean that the longer word still
  // fits on one line like the shorter.
  expect(await getHeight('Attendance')).toBe(await getHeight('Requests'));
});

test('the tabs of the inbox stay in place when "Mark all as read" disappears', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee', 'ar');
  await startAt(page, 'NotificationScreenV2');
  const tab = page.getByRole('tab').first();
  const markAll = page.getByRole('button', { name: 'تحديد الكل كمقروء' });
  // The place of the tabs is measured only after the button has stopped moving, so that both
  // measurements are taken at rest.
  await comesToRest(markAll);
  const place = await tab.boundingBox();
  await markAll.click();
  await expect(markAll).toBeHidden();
  // Compares the whole box, so a tab that became wider or taller would fail as well as one that
  // moved.
  expect(await tab.boundingBox()).toEqual(place);
});

test('home says in full that the location is off', async ({ page, world }) => {
  await world.signIn(page, 'employee', 'ar');
  await start(page);
  await page.evaluate(() => window.device.set({ areLocationServicesEnabled: false }));
  // Starts once more, so that home is also built with the location already off and not only told
  // of the change.
  await start(page);
  const status = page.getByText('تحديد الموقع متوقف', { exact: true });
  await expect(status).toBeVisible();
  // Text that is cut off is wider than the room it is shown in. A difference of 0 means that all
  // of it is visible.
  expect(await status.evaluate((text) => text.scrollWidth - text.clientWidth)).toBe(0);
});

test('the long name of an expense leaves its caption on one line', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await startAt(page, 'RequestSubmissionScreen', { request_type: 'expense_claim' });
  const name = 'Taxi from the international airport to the hotel of the conference';
  await write(page, 'Item Name', name);
  await setDay(page, /^Date/, / 1 /);
  await write(page, 'Amount', '86.5');
  await write(page, 'Description', 'To the hotel');
  // The first expense is complete here; "Add" opens a sheet for a second one, whose fields have
  // the same names and are therefore looked up inside the sheet.
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('textbox', { name: 'Item Name' }).fill('Lunch');
  await setDay(page, /^Date/, / 1 /);
  await sheet.getByRole('textbox', { name: 'Amount' }).fill('40');
  await sheet.getByRole('textbox', { name: 'Description' }).fill('With the speakers');
  await sheet.getByRole('button', { name: 'Add' }).click();
  // Looks inside the button whose name contains the long expense, so that the captions of the
  // other expense are not measured.
  const getHeight = async (text: string) =>
    (await page.getByRole('button', { name }).getByText(text, { exact: true }).boundingBox())
      ?.height;
  // "Amount" is the yardstick, as its value is short. If the long name squeezed its own caption
  // onto a second line, that caption would be taller.
  expect(await getHeight('Item Name')).toBe(await getHeight('Amount'));
});
