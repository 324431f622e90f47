/*
 * Plays the life of an expense in the browser: photographing or typing it, filling in the form,
 * saving, submitting, reviewing and deleting. The tests share one pattern. They prepare answers of
 * the service with world.answer, act through the page, and then check both what is shown and,
 * through world.calls, what was sent. Many are about timing, such as receipt data, refusals or
 * policy checks that arrive while the user is typing or on another screen. An answer therefore has
 * to be prepared before the step that triggers its request, and a camera before the page is
 * loaded.
 */
import type { Page } from '@playwright/test';
import { makePdf } from '../sandbox/world/pdf.ts';
import { button, press } from './controls.ts';
import { pickDay, pickFile, setDay } from './forms.ts';
import { openScreen, start, startAt } from './openScreen.ts';
import { expect, test } from './world.ts';

/** Replaces the browser's camera with one that films a drawing. */
const giveCamera = (page: Page) =>
  page.addInitScript(() => {
    // Runs before the page's own scripts on each load, so giveCamera has to be called before the
    // first goto.
    navigator.mediaDevices.getUserMedia = async () => {
      const canvas = document.createElement('canvas');
      const context = canvas.getContext('2d');
      // The stream gets a new frame when the canvas is drawn on, so the repeated drawing keeps the
      // film running.
      setInterval(() => context?.fillRect(0, 0, 100, 100), 50);
      return canvas.captureStream();
    };
  });

/** Photographs a receipt, starting on the Spend tab. The photo opens the expense form. */
async function scan(page: Page) {
  await press(page, 'Create new');
  await page.getByRole('menuitem', { name: 'Expense' }).click();
  await page.getByRole('menuitem', { name: 'Scan receipt' }).click();
  // The introduction with this button isn't there on a second scan, which is why the test that
  // photographs twice repeats the other steps by hand.
  await press(page, 'Get started');
  await press(page, 'Take Photo');
}

test('a photographed receipt becomes an expense, and its report is submitted and reviewed', async ({
  page,
  browser,
  world,
}) => {
  test.setTimeout(60_000);
  await giveCamera(page);
  await world.signIn(page, 'employee');
  await page.goto(world.address);
  await press(page, 'Spend');
  await scan(page);

  // The service reads the receipt while the form is being filled in.
  await expect(page.getByText('Extracting your receipt details')).toBeVisible();
  // Typed while the receipt is still being read. Once the amount has been filled in from the
  // receipt, the merchant must still be the typed one.
  await page.getByRole('textbox', { name: 'Merchant' }).fill('Airport taxi');
  await expect(page.getByRole('textbox', { name: 'Amount' })).not.toHaveValue('');
  await expect(page.getByText('Extracting your receipt details')).toBeHidden();
  await expect(page.getByRole('textbox', { name: 'Merchant' })).toHaveValue('Airport taxi');

  await page.getByRole('combobox', { name: /^Add to expense report/ }).click();
  await page.getByRole('radio', { name: /March subscriptions/ }).click();
  // The double click checks that two quick presses file the expense once: the list of further
  // finalize calls has to be empty.
  await page.getByRole('button', { name: 'Create expense claim' }).dblclick();
  await expect(page.getByText('Expense claim saved')).toBeVisible();
  const [filed, ...more] = await world.calls({ path: /\/finalize$/ });
  expect(more).toEqual([]);
  expect(filed?.body).toMatchObject({
    merchant: 'Airport taxi',
    attachment: { content_type: 'image/jpeg' },
  });

  await press(page, 'March subscriptions');
  await press(page, 'Submit report');
  await expect(page.getByRole('dialog')).toContainText('HR director');
  await page.getByRole('dialog').getByRole('button', { name: 'Submit for review' }).click();
  await expect(page.getByText('Expense report sent for review')).toBeVisible();
  await expect(page.getByRole('button', { name: 'March subscriptions' })).toContainText(
    'In review',
  );

  // A separate context has its own storage, so the manager's sign-in doesn't replace the
  // employee's, and both pages stay usable side by side.
  const desk = await (await browser.newContext({ baseURL: world.address })).newPage();
  await world.signIn(desk, 'manager');
  await desk.goto('/');
  await press(desk, 'Spend');
  await press(desk, 'March subscriptions');
  await desk.getByRole('tab', { name: 'Expenses' }).click();
  await press(desk, 'Airport taxi');
  await expect(desk.getByText('Expense details')).toBeVisible();
  await press(desk, 'Back');
  await desk.getByRole('tab', { name: 'Activity' }).click();
  await press(desk, 'Add comment');
  const sheet = desk.getByRole('dialog');
  // Sending an empty comment must show an error and keep the sheet open for the real one.
  await sheet.getByRole('button', { name: 'Add comment' }).click();
  await expect(sheet.getByText('Required')).toBeVisible();
  await sheet.getByRole('textbox').fill('Which meeting was this for?');
  await sheet.getByRole('button', { name: 'Add comment' }).click();

  // The employee's page hasn't been reloaded since the report was submitted, so the comment has to
  // be fetched on opening the report.
  await press(page, 'March subscriptions');
  await page.getByRole('tab', { name: 'Activity' }).click();
  await expect(page.getByText('Which meeting was this for?')).toBeVisible();
});

test('receipt data that arrive late change neither a typed amount nor its currency', async ({
  page,
  world,
}) => {
  await giveCamera(page);
  // The client doesn't get to know the company's currency, and takes it to be riyals.
  await world.answer({ method: 'GET', path: '/organizations', times: 99, status: 403 });
  await world.signIn(page, 'employee');
  await page.goto(world.address);
  await press(page, 'Spend');
  // The service accepts the photo, but its response is lost.
  await world.answer({ method: 'POST', path: '*/v3/expense_claims', isDone: true, drop: true });
  // Keeps the receipt unread for now. The finished claim is prepared only after the amount has
  // been typed, which makes its data late.
  const unread = { data: { expense_claim: { ocr_status: 'processing' } } };
  await world.answer({ method: 'GET', path: '*/expense_claims/*', body: unread });
  await scan(page);
  await expect(page.getByText('Extracting your receipt details')).toBeVisible();
  const amount = page.getByRole('textbox', { name: 'Amount', exact: true });
  await amount.fill('78');
  // The receipt says 20 USD, converted to 75 SAR. None of these may replace the typed 78 or the
  // currency it was typed in.
  const claim = {
    merchant: 'Duty free shop',
    purchase_date: new Date().toISOString().slice(0, 10),
    spend_category_id: 4,
    original_amount: 20,
    original_currency: 'USD',
    amount: 75,
    currency: 'SAR',
    ocr_status: 'processed',
  };
  const body = { data: { expense_claim: claim } };
  await world.answer({ method: 'GET', path: '*/expense_claims/*', body, times: 9 });
  // The merchant was left empty, so it does take the late value. This also proves that the data
  // have arrived, without which the next two checks would mean little.
  await expect(page.getByRole('textbox', { name: 'Merchant' })).toHaveValue(claim.merchant);
  await expect(amount).toHaveValue(/^78/);
  await expect(page.getByRole('button', { name: 'SAR' })).toBeVisible();

  await press(page, 'Create expense claim');
  await press(page, 'Create as draft');
  await expect(page.getByText('Expense claim saved')).toBeVisible();
  // Matches both the upload and the finalize call. Exactly two bodies are expected, so the photo
  // whose response was lost isn't uploaded again.
  const sent = await world.calls({ method: 'POST', path: /\/expense_claims(\/\d+\/finalize)?$/ });
  expect(sent.map(({ body }) => body)).toEqual([
    { attachment: expect.anything() },
    expect.objectContaining({ amount: 78, original_amount: 78, currency: 'SAR' }),
  ]);
  // Needs its own check, because objectContaining says nothing about additional fields. The amount
  // counts as riyals, with 78 both as the amount and as the original one, so there is no foreign
  // currency to send.
  expect(sent[1]?.body).not.toHaveProperty('original_currency');
});

test('an expense can be left while its receipt is being read, and finished later', async ({
  page,
  world,
}) => {
  await giveCamera(page);
  await world.signIn(page, 'employee');
  await page.goto(world.address);
  await press(page, 'Spend');
  await press(page, 'Expenses');
  const reading = page.getByText('Extracting your receipt details');
  const amount = page.getByRole('textbox', { name: 'Amount', exact: true });
  const reason = page.getByRole('textbox', { name: /^Reason for purchase/ });
  await scan(page);
  await expect(reading).toBeVisible();
  // While its clock is set back, the service doesn't finish reading the receipt.
  await world.patch({ now: Date.now() - 3_600_000 });
  await amount.fill('78');
  await reason.fill('Gifts for the team');
  await press(page, 'Back');

  // Without a merchant, the expense is listed under the name "-". The merchant isn't known before
  // the receipt has been read, so this is how the test finds it.
  const unread = page.getByRole('button', { name: '-', exact: true }).filter({ hasText: '•' });
  await unread.click();
  await expect(reading).toBeVisible();
  await expect(page.getByText('Required'), 'it may still be read').toBeHidden();
  await expect(reason).toHaveValue('Gifts for the team');
  // The second text differs from the first, so that the check after the next return shows that the
  // latest draft was kept and not the earlier one.
  await reason.fill('Gifts for visitors');
  await press(page, 'Back');

  // The list updates by itself once the receipt has been read.
  await expect(unread).toBeVisible();
  await world.patch({ now: Date.now() });
  await expect(unread).toBeHidden();
  // The test can't know which merchant the service reads from the photo. It takes the path of the
  // last request for a single claim and asks the service for that claim directly.
  const { path = '' } = (await world.calls({ path: /\/expense_claims\/\d+$/ })).at(-1) ?? {};
  type Claim = { expense_claim: { merchant: string } };
  const { expense_claim: claim } = await world.ask<Claim>('employee', `/spend${path}?`);
  // Several entries may have this merchant, and a click on more than one match would fail, hence
  // the first.
  await button(page, claim.merchant).filter({ hasText: 'SAR' }).first().click();
  await expect(page.getByRole('textbox', { name: 'Merchant' })).toHaveValue(claim.merchant);
  await expect(reason).toHaveValue('Gifts for visitors');
  await press(page, 'Save changes');
  await expect(page.getByText('Expense claim saved')).toBeVisible();
  // The path is the one found above, so a change to another expense wouldn't count. The 78 was
  // typed before the form was left twice.
  const [saved] = await world.calls({ method: 'PATCH', path });
  expect(saved?.body).toMatchObject({ amount: 78, description: 'Gifts for visitors' });

  // From then on, leaving the form discards the changes, as for any other expense.
  await button(page, claim.merchant).filter({ hasText: '78.00 SAR' }).click();
  // Unlike the drafts above, this 999 must be gone when the form is opened again.
  await amount.fill('999');
  await press(page, 'Back');
  await button(page, claim.merchant).filter({ hasText: '78.00 SAR' }).click();
  await expect(amount).toHaveValue(/^78(\.00)?$/);
});

test('an expense that was taken out of its report stays out when it is saved', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await page.goto(world.address);
  await press(page, 'Spend');
  await press(page, 'Expenses');
  // The form stays open below the report, so the expense is unlinked while its own form still
  // holds the old report.
  await press(page, 'Saudi Railways Company');
  await press(page, 'Usability tests in Dammam');
  await page.getByRole('tab', { name: 'Expenses' }).click();
  // The form below must not wait for its reload to know about it.
  await world.answer({ method: 'GET', path: '*/expense_claims/*', delay: 20_000 });
  await press(page, 'Unlink Saudi Railways Company');
  await expect(page.getByText('Removed')).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByRole('combobox', { name: /^Add to expense report/ })).toBeVisible();
  await page.getByRole('textbox', { name: 'Merchant' }).fill('Saudi Railways');
  await press(page, 'Save changes');
  await expect(page.getByText('Expense claim saved')).toBeVisible();
  const [saved] = await world.calls({ method: 'PATCH', path: /\/expense_claims\// });
  // The null has to be sent: toMatchObject fails if the field is missing, and also if the old
  // report's number is still in it.
  expect(saved?.body).toMatchObject({ expense_report_id: null });
});

test('the form of a rejected expense says that the amount exceeds the limit', async ({
  page,
  world,
}) => {
  // The expense is valid in itself and fails only on compliance, so both texts must come from that
  // part of the claim.
  const compliance = { value: false, reason_i18n: 'Taxis cost 50 at most.' };
  const claim = { id: 7, status: 'REJECTED', amount: 90, valid: { value: true }, compliance };
  const body = { data: { expense_claim: claim } };
  await world.answer({ method: 'GET', path: '*/expense_claims/*', body, times: 9 });
  await world.signIn(page, 'employee');
  await startAt(page, 'ExpenseClaimsFormScreen', { claim_id: claim.id });
  await expect(page.getByText(compliance.reason_i18n)).toBeVisible();
  await expect(page.getByText('Amount exceeds policy limit')).toBeVisible();
});

test('no screen of a deleted expense or report is left below', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await page.goto(world.address);
  await press(page, 'Spend');
  const report = 'Usability tests in Dammam';
  // Deletes whatever is in front, as the expense form and the report have the same menu and
  // dialog.
  const remove = async () => {
    await press(page, 'Manage');
    await page.getByRole('menuitem', { name: 'Delete' }).click();
    await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  };
  // Opens the same expense twice with its report in between: form, report, form. Deleting it from
  // the upper form must remove the lower one as well.
  await press(page, 'Expenses');
  await press(page, 'Saudi Railways Company');
  await press(page, report);
  await page.getByRole('tab', { name: 'Expenses' }).click();
  await press(page, 'Saudi Railways Company');
  await remove();
  await expect(page.getByText('Expense claim deleted')).toBeVisible();
  // The expense's first form was below the report.
  await press(page, 'Braira Hotel Dammam');
  // Now the report is open both above and below the hotel expense, so deleting it has to take away
  // two screens around a form that stays.
  await press(page, report);
  await remove();
  await expect(page.getByText('Expense report deleted')).toBeVisible();
  // The expense outlives its report, so its form is in front again and still filled in.
  await expect(page.getByRole('textbox', { name: 'Merchant' })).toHaveValue('Braira Hotel Dammam');
  // A single step back must lead to the list. If the deleted report were still below, it would
  // appear here instead.
  await press(page, 'Back');
  await expect(button(page, 'Careem')).toBeVisible();
});

test('the form shows the pages of a PDF receipt, and a double tap zooms them', async ({
  page,
  world,
}) => {
  // Listens before the first load, so that the check for early requests below misses none.
  const fetched: string[] = [];
  page.on('request', (request) => fetched.push(new URL(request.url()).pathname));
  await world.signIn(page, 'employee');
  await page.goto(world.address);
  await press(page, 'Spend');
  await press(page, 'Usability tests in Dammam');
  await page.getByRole('tab', { name: 'Expenses' }).click();
  // Nothing under /pdf/ may be fetched before a PDF is opened, not even for a report that contains
  // one.
  expect(fetched.filter((path) => path.startsWith('/pdf/'))).toEqual([]);
  await press(page, 'Braira Hotel Dammam');

  const first = page.getByRole('img', { name: 'Receipt.pdf 1/2' });
  await expect(first.locator('canvas')).toBeVisible();
  // The width before zooming is the measure for getWidth: a page 390 wide that grows to 1170 gives
  // 3.
  const { x = 0, y = 0, width = 0 } = (await first.boundingBox()) ?? {};
  // Two quick taps on the same spot, 50 pixels in from the page's corner, make a double tap.
  const tapTwice = async () => {
    await page.touchscreen.tap(x + 50, y + 50);
    await page.touchscreen.tap(x + 50, y + 50);
  };
  const getWidth = async () => Math.round(((await first.boundingBox())?.width ?? 0) / width);
  await tapTwice();
  // Polls, since the width may still be changing right after the taps.
  await expect.poll(getWidth).toBe(3);
  await tapTwice();
  await expect.poll(getWidth).toBe(1);
  // The wheel scrolls what is under the mouse, so the mouse has to be over the receipt first.
  await page.mouse.move(x + 50, y + 50);
  await page.mouse.wheel(0, 200);
  const second = page.getByRole('img', { name: 'Receipt.pdf 2/2' });
  await expect(second.locator('canvas')).toBeInViewport();

  // A replacement is shown before it is uploaded, and a damaged one shows an error.
  const replace = async (name: string, content: string | Buffer) => {
    await press(page, 'Attachment Type');
    await pickFile(page, { name, content });
  };
  await replace('invoice.pdf', makePdf(['Invoice 1042']));
  await expect(page.getByRole('img', { name: 'invoice.pdf' }).locator('canvas')).toBeVisible();
  // Has the name and the first bytes of a PDF but no content, so the fault comes out only when the
  // file is read.
  await replace('torn.pdf', '%PDF-1.4');
  await expect(page.getByText('Something went wrong')).toBeVisible();
});

test.describe('on a day in March', () => {
  // Sets the day to 10 March, so that the 9 March picked in these tests is yesterday and a valid
  // date of purchase.
  test.use({ plan: { now: Date.parse('2026-03-10T09:00:00+03:00') } });

  test('a photo that arrived on a bad line becomes one expense, and a refused one is never lost silently', async ({
    page,
    world,
  }) => {
    await giveCamera(page);
    await world.signIn(page, 'employee');
    await page.goto(world.address);
    await press(page, 'Spend');
    // Shared by the two uploads: the first is refused, the second is carried out but its response
    // is dropped.
    const upload = { method: 'POST', path: '*/v3/expense_claims' };
    const refusal = { error: 'The photo is too dark.' };
    // The delay leaves time to close the form, so the refusal arrives when the form that sent the
    // photo is gone. Its message must be shown all the same.
    await world.answer({ ...upload, status: 400, body: refusal, delay: 1500 });
    await scan(page);
    await press(page, 'Close');
    await expect(page.getByText(refusal.error)).toBeVisible();

    // The line is down when the client looks whether the photo has arrived, now and when the form
    // is sent.
    await world.answer({ ...upload, isDone: true, drop: true });
    // Two lost requests cover the look right after the upload and the one at the first attempt to
    // save. The second attempt gets through.
    await world.answer({ method: 'GET', path: '*/expense_claims', drop: true, times: 2 });
    await press(page, 'Create new');
    await page.getByRole('menuitem', { name: 'Expense' }).click();
    await page.getByRole('menuitem', { name: 'Scan receipt' }).click();
    await press(page, 'Take Photo');
    await expect(page.getByText('Receipt extraction delayed')).toBeVisible();
    // The space before the 9 keeps 19 and 29 March from matching.
    await setDay(page, /^Date of purchase/, / 9 March/);
    await page.getByRole('textbox', { name: 'Amount', exact: true }).fill('20');
    await page.getByRole('combobox', { name: /^Category/ }).click();
    await page.getByRole('radio', { name: 'Office supplies' }).click();
    await page.getByRole('textbox', { name: 'Merchant' }).fill('Corner shop');
    // The same two presses fail at first and then succeed, without anything being typed again.
    for (const outcome of ['Something went wrong try again', 'Expense claim saved']) {
      await press(page, 'Create expense claim');
      await press(page, 'Create as draft');
      await expect(page.getByText(outcome)).toBeVisible();
    }
    // The photo already made an expense through v3. A call to v1 would have created a second one
    // for the same purchase, so there must be none.
    expect(await world.calls({ method: 'POST', path: /v1\/expense_claims$/ })).toEqual([]);
  });

  test('saving an expense fails when its stored receipt never arrives, and works with the next press', async ({
    page,
    world,
  }) => {
    await world.signIn(page, 'employee');
    await page.goto(world.address);
    await press(page, 'Spend');
    await press(page, 'Expenses');
    await press(page, 'Saudi Railways Company');
    const reason = page.getByRole('textbox', { name: /^Reason for purchase/ });
    await reason.fill('Return journey');
    // The receipt is shown before its files are blocked, so the request awaited below is the one
    // that saving makes.
    await expect(page.getByRole('img', { name: /Receipt.pdf/ }).first()).toBeVisible();
    const asked = page.waitForRequest(/\/files\//);
    // The handler neither answers nor aborts, so the request stays open until the client gives up.
    await page.route(/\/files\//, () => {});
    await press(page, 'Save changes');
    // The clock may move only after the request has begun, as the client's time limit has to be
    // running by then.
    await asked;
    // Moves the page's clock 31 seconds ahead, so the test needn't really wait for the client to
    // give up.
    await page.clock.fastForward(31_000);
    await expect(page.getByText('Something went wrong. Please try again later')).toBeVisible();
    // Lets files through again. The failed attempt must have kept the typed text, and the next
    // press must send it along with the receipt.
    await page.unrouteAll();
    await expect(reason).toHaveValue('Return journey');
    await press(page, 'Save changes');
    await expect(page.getByText('Expense claim saved')).toBeVisible();
    const [saved] = await world.calls({ method: 'PATCH', path: /\/expense_claims\// });
    expect(saved?.body).toMatchObject({
      description: 'Return journey',
      attachment: { content_type: 'application/pdf' },
    });
  });

  test('a receipt that is read while the phone is put away is not called delayed', async ({
    page,
    world,
  }) => {
    await giveCamera(page);
    await world.signIn(page, 'employee');
    await page.goto(world.address);
    await press(page, 'Spend');
    await scan(page);
    await expect(page.getByText('Extracting your receipt details')).toBeVisible();
    const setState = (appState: 'background' | 'active') =>
      page.evaluate((state) => window.device.set({ appState: state }), appState);
    await setState('background');
    // The time passes while the app is in the background, where it must not count as waiting for
    // the receipt.
    await world.passTime(page, 10);
    await setState('active');
    // A merchant in the field shows that the reading is over, so the single look at the notice
    // below comes at the right moment.
    await expect(page.getByRole('textbox', { name: 'Merchant' })).not.toHaveValue('');
    // Waiting until it is hidden would also wait until it has been shown long enough.
    expect(await page.getByText('Receipt extraction delayed').isVisible()).toBe(false);
  });

  test('a policy warning waits until the form of its expense is in front again', async ({
    page,
    world,
  }) => {
    await world.signIn(page, 'employee');
    await page.goto(world.address);
    await press(page, 'Spend');
    await press(page, 'Create new');
    await page.getByRole('menuitem', { name: 'Expense', exact: true }).click();
    await page.getByRole('menuitem', { name: 'Enter manually' }).click();
    await setDay(page, /^Date of purchase/, / 9 March/);
    await page.getByRole('textbox', { name: 'Amount', exact: true }).fill('900');
    await page.getByRole('combobox', { name: /^Category/ }).click();
    await page.getByRole('radio', { name: 'Meals', exact: true }).click();
    await page.getByRole('textbox', { name: 'Merchant' }).fill('Corner shop');
    // Holds back the policy check for 2 seconds, enough to leave the form before the warning is
    // due.
    await world.answer({ method: 'POST', path: '*/check_compliance', delay: 2000 });
    // Starts waiting before the press, so that the response can't slip by unnoticed.
    const checked = page.waitForResponse(/check_compliance/);
    await press(page, 'Create expense claim');
    // A pressed push message opens another screen on top of the form while the check is still
    // under way.
    await page.evaluate(() =>
      window.device.pressMessage({ data: { category_type: 'announcements' } }),
    );
    await checked;
    await page.getByRole('tab', { name: 'Notifications' }).click();
    // Means something only because the response has been awaited: before that, there would be no
    // dialog in any case.
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await press(page, 'Back');
    // This button belongs to the warning, so pressing it proves that the warning has come up after
    // the return to the form.
    await press(page, 'Create as draft');
    await expect(page.getByText('Expense claim created')).toBeVisible();
  });

  test('in Arabic, the converted amount of a purchase abroad can be corrected if a reason is given', async ({
    page,
    world,
  }) => {
    await world.signIn(page, 'employee', 'ar');
    await page.goto(world.address);
    await press(page, 'إدارة النفقات');
    await press(page, 'إنشاء جديد');
    await page.getByRole('menuitem', { name: 'مصروف' }).click();
    await page.getByRole('menuitem', { name: 'إدخال يدوي' }).click();

    await page.getByRole('button', { name: /^تاريخ الشراء/ }).click();
    await pickDay(page, / 9 مارس/);
    await press(page, 'SAR');
    await page.getByRole('radio', { name: /USD/ }).click();
    // Typed in Arabic digits, these are 100 dollars. The client must read them as a number: 100 ×
    // 3.75 gives the 375.00 expected below.
    await page.getByRole('textbox', { name: 'المبلغ', exact: true }).fill('١٠٠');
    const converted = page.getByRole('textbox', { name: /المبلغ المحوّل/ });
    await expect(converted).toHaveValue('375.00');
    // Differs from the converted 375.00, which is what makes a reason necessary.
    await converted.fill('380');
    await page.getByRole('combobox', { name: /^الفئة/ }).click();
    await page.getByRole('radio', { name: 'وجبات', exact: true }).click();
    await page.getByRole('textbox', { name: 'التاجر' }).fill('مطعم الشاطئ');

    const create = page.getByRole('button', { name: 'إنشاء مطالبة مصروفات' });
    const reason = page.getByRole('textbox', { name: /سبب التعديل/ });
    // Entering and leaving the empty field brings up its error. Until a reason is given, the
    // expense can't be created.
    await reason.click();
    await reason.blur();
    await expect(page.getByText('يجب ذكر السبب عند تعديل المبلغ المحوّل')).toBeVisible();
    await expect(create).toBeDisabled();
    await reason.fill('رسوم البنك');
    await create.click();
    // The policy covers less for a meal, but the expense can still be created.
    const sheet = page.getByRole('dialog');
    await expect(sheet).toContainText('الحد الأقصى');
    await sheet.getByRole('button', { name: 'إنشاء كمسودة' }).click();
    await press(page, 'المصروفات');
    await expect(page.getByRole('button', { name: 'مطعم الشاطئ' })).toContainText('380.00 SAR');
    const [filed] = await world.calls({ method: 'POST', path: /\/expense_claims$/ });
    // Arabic input must reach the service in neutral form: the date with an English month, and the
    // amounts as plain numbers. The 100 stays the original amount beside the corrected 380.
    expect(filed?.body).toMatchObject({
      purchase_date: '09 Mar, 2026',
      original_amount: 100,
      amount: 380,
      adjustment_reason: 'رسوم البنك',
    });
  });
});

test.describe('in a company that pays in dinars', () => {
  const currency = { code: 'KWD', name: { en: 'KWD', ar: 'د.ك' } };
  // Dinars have three decimals, so the 7.5 typed below has to become 7.500; with riyals it would
  // be 7.50.
  test.use({ plan: { set: { companies: { wahat: { currency } } } } });

  test('an amount typed before the currency has loaded is one in dinars', async ({
    page,
    world,
  }) => {
    const question = { method: 'GET', path: '/organizations' };
    // The first request for the company is lost, so the client starts without knowing the
    // currency. The next answer takes 1.5 seconds, and the amount is typed in the meantime.
    await world.answer({ ...question, drop: true });
    await world.signIn(page, 'employee');
    await start(page);
    await world.answer({ ...question, delay: 1500 });
    await openScreen(page, 'ExpenseClaimsFormScreen', {});
    const amount = page.getByRole('textbox', { name: 'Amount', exact: true });
    await amount.fill('7.5');
    // The button shows that the currency has arrived. Leaving the field before that would format
    // the amount for another one.
    await expect(button(page, 'KWD')).toBeVisible();
    await amount.blur();
    await expect(amount).toHaveValue('7.500');
    // A converted amount would mean that the 7.5 had been taken for a foreign currency.
    await expect(page.getByText('Converted amount')).toBeHidden();
  });
});
