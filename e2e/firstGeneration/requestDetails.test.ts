/*
 * Browser tests of the screen with a request's details: commenting, approving, rejecting,
 * returning, cancelling, changing an overtime rate, and the layout on narrow or Arabic screens. A
 * typical test picks a request from the service's lists, signs in with enter, opens the request
 * directly with show, acts on it, and then checks the page or the recorded calls. Answers that are
 * delayed, dropped or changed have to be registered with the world before the page makes the call
 * they are meant for. The clock is fixed by the plan, and two tests also pause it to time a double
 * tap.
 */
import type { Locator, Page } from '@playwright/test';
import { press } from '../controls.ts';
import { pickFile } from '../forms.ts';
import { comesToRest, isIdle, openScreen, start } from '../openScreen.ts';
import { expire, signInAs } from '../signIns.ts';
import { expect, type JourneyWorld, type Role, test } from '../world.ts';

// Outside the peak hours, in which the first generation opens with the punch screen.
test.use({ plan: { now: '2026-03-10T11:00:00+03:00' } });

/**
 * Taken from what requestsOf resolves to, so that the helpers below follow its shape without a
 * second declaration.
 */
type Request = Awaited<ReturnType<JourneyWorld['requestsOf']>>[number];

/**
 * The labels by which the comment form is found in both languages. The count expects exactly one
 * comment, so a test that uses it also shows that a repeated attempt was not stored twice.
 */
const WORDS = {
  en: {
    comments: 'Workflow & Comments',
    add: 'Add a comment',
    attach: 'Attachment Type',
    upload: 'Upload File',
    send: 'Send',
    count: 'Comments (1)',
  },
  ar: {
    comments: 'مسار الاعتماد والتعليقات',
    add: 'أضف تعليقًا',
    attach: 'نوع المرفق',
    upload: 'رفع ملف',
    send: 'إرسال',
    count: 'التعليقات (1)',
  },
};

/** Signs in and opens the client with the redesign switched off. */
async function enter(page: Page, world: JourneyWorld, role: Role, locale: 'en' | 'ar' = 'en') {
  await world.signIn(page, role, locale);
  await world.showFirstGeneration(page);
  await start(page);
}

/**
 * Goes straight to the details without passing through a list. The screen gets only the two ids
 * and the type, so the rest of what it shows has to be loaded, which is what lets change alter it.
 */
const show = (page: Page, { requestId, employeeId, requestType }: Request) =>
  openScreen(page, 'RequestDetailScreen', {
    request_detail: { id: requestId, employee: { id: employeeId }, request_type: requestType },
  });

/**
 * Looks as the administrator, whatever role the test signs in with, and takes the first pending
 * request of the type. If there is none it throws with the type's name, so that a test stops here
 * and not later at a screen opened without a request.
 */
async function findPending(world: JourneyWorld, type: string): Promise<Request> {
  const asked = { type: 'permitted_requests', status: 'pending' };
  const requests = await world.requestsOf('administrator', asked);
  const request = requests.find(({ requestType }) => requestType === type);
  if (!request) throw new Error(`No ${type} waits`);
  return request;
}

/** Expects the service's message and, after it was closed, the lists of requests. */
async function expectDone(page: Page) {
  const message = page.getByRole('alertdialog');
  // Waits until the dialog has some text, as the wording differs between the actions that end
  // here. The dialog is closed by its button before the tabs are checked.
  await expect(message).not.toBeEmpty();
  await message.getByRole('button').click();
  await expect(page.getByRole('tab', { name: 'Request Details' })).toBeHidden();
  await expect(page.getByRole('tab', { name: 'Requests', exact: true })).toBeVisible();
}

/** Expects a spinner in the button, in another colour than the button itself. */
async function expectSpinner(page: Page, name: string) {
  const spinner = page.getByRole('button', { name, exact: true }).getByRole('progressbar');
  await expect(spinner).toBeVisible();
  // Reads the colours as the browser computed them: the stroke of the spinner's circle and the
  // background of the nearest button around it. Both come in the same notation, so comparing the
  // strings is enough. Without a circle or a button the spinner's own element is used.
  const [line, ground] = await spinner.evaluate((element) => [
    getComputedStyle(element.querySelector('circle') ?? element).stroke,
    getComputedStyle(element.closest('[role=button], button') ?? element).backgroundColor,
  ]);
  expect(line).not.toBe(ground);
}

/**
 * Lists the calls that change requests, in the order they were recorded. Reading calls are left
 * out, and numbers in the path become N, so that /requests/approvals/17/approve is compared as
 * /requests/approvals/N/approve and no test depends on an id. The reason comes from the query and
 * is undefined for calls that carry it in the body or not at all.
 */
const getWrites = async (world: JourneyWorld) =>
  (await world.calls())
    .filter(({ method, path }) => method !== 'GET' && /requests/.test(path))
    .map(({ method, path, query, body }) => ({
      call: `${method} ${path.replace(/\d+/g, 'N')}`,
      reason: query.reason,
      body,
    }));

// Declares the same test once per language. The locale stands in the title because two tests in a
// file can't have the same one.
for (const locale of ['en', 'ar'] as const) {
  const words = WORDS[locale];
  test(`a comment with a file can be sent again after a failure (${locale})`, async ({
    page,
    world,
  }) => {
    await enter(page, world, 'manager', locale);
    await show(page, await findPending(world, 'AssetRequest'));
    await page.getByRole('tab', { name: words.comments }).click();
    const box = page.getByRole('textbox', { name: words.add });
    await box.fill('Which model?');
    await page.getByRole('button', { name: words.attach }).click();
    await pickFile(
      page,
      { name: 'Models.csv', content: 'A,B', mimeType: 'text/csv' },
      words.upload,
    );
    // The content "A,B" has 3 bytes, which gives 0.003 KB at three decimals, whether a KB is
    // counted as 1000 or 1024 bytes.
    await expect(page.getByText('0.003 KB')).toBeVisible();

    // Only the first attempt is meant to fail. The text and the file must still be in the form
    // afterwards, because the second press sends them without entering anything again.
    await world.answer({ method: 'POST', path: '/comments', status: 500, body: {} });
    await page.getByRole('button', { name: words.send }).click();
    await expect(box).toHaveValue('Which model?');
    await expect(page.getByText('Models.csv')).toBeVisible();
    await page.getByRole('button', { name: words.send }).click();
    await expect(page.getByText(words.count)).toBeVisible();
    const comment = page.getByTestId('comment-item');
    await expect(comment).toContainText('Which model?');
    await expect(comment).toContainText('Models.csv');
    await expect(box).toHaveValue('');
  });
}

test('a comment that is being sent can only be read, also after another tab was open', async ({
  page,
  world,
}) => {
  await enter(page, world, 'manager');
  await show(page, await findPending(world, 'AssetRequest'));
  const comments = page.getByRole('tab', { name: WORDS.en.comments });
  await comments.click();
  const box = page.getByRole('textbox', { name: WORDS.en.add });
  await box.fill('Which model?');
  // The delay of 4 seconds keeps the comment on its way while the test leaves the tab and returns.
  // With a quick answer the box would already be empty when its text and its read-only state are
  // checked.
  await world.answer({ method: 'POST', path: '/comments', delay: 4000 });
  await page.getByRole('button', { name: WORDS.en.send }).click();
  await page.getByRole('tab', { name: 'Request Details' }).click();
  await expect(box).toBeHidden();
  await comments.click();
  await expect(box).toHaveValue('Which model?');
  await expect(box).not.toBeEditable();
  await expect(page.getByText(WORDS.en.count)).toBeVisible();
  await expect(box).toHaveValue('');
  await expect(page.getByRole('alertdialog')).toBeHidden();
});

test('a comment without an answer can be continued, and what was added to it is kept', async ({
  page,
  world,
}) => {
  await enter(page, world, 'manager');
  await show(page, await findPending(world, 'AssetRequest'));
  const box = page.getByRole('textbox', { name: WORDS.en.add });
  // Leaves the comments and opens them again. Waiting for the box to disappear makes sure that the
  // tab really changed, so that the text found afterwards was kept across the change and is not
  // just the form that never closed.
  const comeBack = async () => {
    await page.getByRole('tab', { name: 'Request Details' }).click();
    await expect(box).toBeHidden();
    await page.getByRole('tab', { name: WORDS.en.comments }).click();
  };
  await comeBack();
  await box.fill('Which model?');
  // The call gets no answer at all, unlike the status 500 above, and the page offers "Continue"
  // for it. The text is then edited and must survive another change of tabs. Two presses on "Send"
  // have to end as one comment.
  await world.answer({ method: 'POST', path: '/comments', drop: true });
  await press(page, WORDS.en.send);
  await expect(page.getByText('No answer came')).toBeVisible();
  await comeBack();
  await press(page, 'Continue');
  await box.fill('Which model, and for whom?');
  await comeBack();
  await expect(box).toHaveValue('Which model, and for whom?');
  await press(page, WORDS.en.send);
  await expect(page.getByText(WORDS.en.count)).toBeVisible();
});

test('a manager approves, rejects without a reason, and returns a request for correction', async ({
  page,
  world,
}) => {
  await enter(page, world, 'manager');
  await show(page, await findPending(world, 'AssetRequest'));
  // The double click must approve once: the list of writes at the end has a single approval, and a
  // second one would make it longer than expected.
  await page.getByRole('button', { name: 'Approve', exact: true }).dblclick();
  await expectDone(page);

  await show(page, await findPending(world, 'MissingPunchRequest'));
  // The delay leaves time to see the spinner before the answer closes the screen. It has to be
  // registered before "Submit" sends the call.
  await world.answer({ method: 'POST', path: '/requests/approvals/*/reject', delay: 1500 });
  await press(page, 'Reject');
  await press(page, 'Submit');
  await expectSpinner(page, 'Reject');
  await expectDone(page);

  await show(page, await findPending(world, 'LeaveRequest'));
  await press(page, 'More');
  await page.getByRole('menuitem', { name: 'Return for correction' }).click();
  // A return needs a reason, so the button is disabled while the box is empty. The rejection above
  // was submitted without one and sends empty comments.
  await expect(page.getByRole('button', { name: 'Submit', exact: true })).toBeDisabled();
  await page.getByRole('textbox', { name: 'Reason' }).fill('One day less');
  await press(page, 'Submit');
  await expectDone(page);

  // Compares the number and order of the calls, while each call may have more fields than are
  // named here. A rejection carries its text in the body as comments, a return carries it in the
  // query as reason.
  expect(await getWrites(world)).toMatchObject([
    { call: 'POST /requests/approvals/N/approve', body: { archive_leave_request: false } },
    { call: 'POST /requests/approvals/N/reject', body: { request: { comments: '' } } },
    { call: 'PUT /employees/N/requests/return_for_correction', reason: 'One day less' },
  ]);
});

test('the reason of a rejection is restored after an expired session', async ({ page, world }) => {
  await enter(page, world, 'manager');
  // Kept in a variable because the same request must be opened again after the second sign-in.
  // Another one would not show that the reason was restored for this request.
  const request = await findPending(world, 'LeaveRequest');
  await show(page, request);
  await press(page, 'Reject');
  const reason = page.getByRole('textbox', { name: 'Reason' });
  const isReturn = page.getByRole('checkbox', { name: /Return for correction/ });
  await reason.fill('One day less');
  await isReturn.check();
  // The ticked checkbox turns the rejection into a return for correction, which is sent with PUT,
  // as the test above shows. That is why PUT is named here and not POST.
  await expire(page, world, 'Submit', 'PUT');

  await signInAs(page, world, 'manager');
  await show(page, request);
  await press(page, 'Reject');
  await expect(reason).toHaveValue('One day less');
  await expect(isReturn).toBeChecked();
  await press(page, 'Submit');
  await expectDone(page);
  expect((await getWrites(world)).at(-1)).toMatchObject({ reason: 'One day less' });
});

test('an employee shares and cancels a request, and requests the cancellation of an approved one', async ({
  page,
  world,
}) => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await enter(page, world, 'employee');
  // Picks the first pending loan among the employee's own requests. With no match the destructured
  // value is undefined, which the next check turns into a clear error.
  const [loan] = (await world.requestsOf('employee', { status: 'pending' })).filter(
    ({ requestType }) => requestType === 'LoanRequest',
  );
  if (!loan) throw new Error('No loan waits');
  await show(page, loan);
  await press(page, 'Share');
  await expect(page.getByText(/request_type=LoanRequest/)).toBeVisible();
  await press(page, 'Copy');
  await world.answer({ method: 'POST', path: '/requests/approvals/*/cancel', delay: 1500 });
  await press(page, 'Cancel');
  await expectSpinner(page, 'Cancel');
  await expectDone(page);

  const approved = await world.requestsOf('employee', { status: 'approved' });
  const leave = approved.find(({ requestType }) => requestType === 'LeaveRequest');
  if (!leave) throw new Error('No leave was approved');
  await show(page, leave);
  await press(page, 'More');
  await page.getByRole('menuitem', { name: 'Cancel Request' }).click();
  const sheet = page.getByRole('dialog');
  // First confirmed with an empty box, to see the message about the required field. The sheet must
  // stay open, since the reason is then typed into the same box and confirmed again.
  await sheet.getByRole('button', { name: 'Confirm' }).click();
  await expect(sheet.getByText('field is Required')).toBeVisible();
  await sheet.getByRole('textbox').fill('The hotel is closed');
  await sheet.getByRole('button', { name: 'Confirm' }).click();
  await expectDone(page);
  expect((await getWrites(world)).at(-1)).toMatchObject({
    call: 'POST /employees/N/cancellation_requests',
    body: { cancellation_request: { reason: 'The hotel is closed' } },
  });
});

test('an overtime rate is saved even if it is changed again meanwhile, or the request approved at once', async ({
  page,
  world,
}) => {
  await enter(page, world, 'manager');
  await show(page, await findPending(world, 'OvertimeRequest'));
  await page.getByRole('button', { name: /^Change Hourly rate/i }).click();
  const rate = page.getByRole('textbox', { name: /Hourly rate/i });
  const path = '/attendance/overtime_requests/*/hour_rate_update';
  await world.answer({ method: 'PUT', path, delay: 1500 });
  // The wait is set up before the rate is typed, or the request could leave unnoticed. Awaiting it
  // before the next edit makes sure that 2 is already on its way, held back for 1.5 seconds, when
  // 2.5 is typed.
  const isFirstSent = page.waitForRequest(/hour_rate_update/);
  await rate.fill('2');
  await isFirstSent;
  await rate.fill('2.5');
  const readRates = async () =>
    (await world.calls({ path: /hour_rate_update$/ })).map(
      ({ query }) => query['overtime_request[hour_rate]'],
    );
  await expect.poll(readRates).toEqual(['2', '2.5']);
  // The answer to the first rate must not put 2 back into the box after 2.5 was entered.
  await expect(rate).toHaveValue('2.5');

  // An invalid rate is reported, and the request isn't approved with the old rate.
  await rate.fill('1..5');
  await press(page, 'Approve');
  await expect(page.getByText('Must be a number')).toBeVisible();
  await expect(rate).toHaveValue('2.5');

  // A new rate is sent before an immediate approval, also on the other tab.
  await rate.fill('3.');
  await page.getByRole('tab', { name: WORDS.en.comments }).click();
  await press(page, 'Approve');
  await expect(page.getByText('The request was approved.')).toBeVisible();
  // Of the four values typed after 2, three steps matter here: 2.5 was sent, 1..5 never was, and
  // the unfinished "3." went out as 3, although the tab with the box had been left.
  expect(await readRates()).toEqual(['2', '2.5', '3']);
});

test('a rate that somebody else has set is shown before it can be approved', async ({
  page,
  world,
}) => {
  const overtime = await findPending(world, 'OvertimeRequest');
  await enter(page, world, 'manager');
  await show(page, overtime);
  await page.getByRole('button', { name: /^Change Hourly rate/i }).click();
  const rate = page.getByRole('textbox', { name: /Hourly rate/i });
  const countRates = async () => (await world.calls({ path: /hour_rate_update$/ })).length;
  await rate.fill('3');
  // The manager's rate has to be sent before the administrator sets another one. In the reverse
  // order 3 would be the latest rate and there would be nothing to warn about.
  await expect.poll(countRates).toBe(1);
  // Plays the other person through a session of their own, without the page, which therefore still
  // shows 3 while the service has 2.
  const { token, call } = await world.openSession('administrator');
  const query = `employee_id=${overtime.employeeId}&overtime_request[hour_rate]=2`;
  const path = `/attendance/overtime_requests/${overtime.requestId}/hour_rate_update?${query}`;
  await call(path, { token, method: 'PUT' });
  await world.passTime(page, 1);
  await press(page, 'Approve');
  await expect(page.getByText('This request was changed')).toBeVisible();
  await expect(rate).toHaveValue('2');
  await rate.fill('3');
  // Counts the calls of both people: the manager's 3, the administrator's 2, and the manager's 3
  // again. Only then is the second approval pressed, this time on a rate the manager has seen.
  await expect.poll(countRates).toBe(3);
  await press(page, 'Approve');
  await expect(page.getByText('The request was approved.')).toBeVisible();
});

test('a double press on "Approve" does not also choose what happens to the sick-leave balances', async ({
  page,
  world,
}) => {
  const waiting = { type: 'assigned_requests', status: 'pending' };
  const [sickLeave] = await world.requestsOf('manager', waiting);
  if (!sickLeave) throw new Error('Nothing waits');
  await enter(page, world, 'manager');
  await show(page, sickLeave);
  const approve = page.getByRole('button', { name: 'Approve', exact: true }).last();
  const question = page.getByRole('button', { name: 'Archive only' });
  // The script of the sheet is loaded when it first opens.
  await approve.click();
  await expect(question).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(question).toBeHidden();
  // The position is measured while nothing covers the button. The taps then go to that point with
  // the mouse and hit whatever lies there, as a finger would. A click on the locator would instead
  // wait until the button itself can be reached.
  const { x = 0, y = 0, width = 0, height = 0 } = (await approve.boundingBox()) ?? {};
  const tap = () => page.mouse.click(x + width / 2, y + height / 2);
  // The clock stands still, so that the second tap comes 350 ms after the first on any machine.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await tap();
  await expect(page.getByRole('dialog')).toBeAttached();
  await page.clock.runFor(350);
  await tap();
  await page.clock.resume();
  // The question must still be open after the second tap, and no approval may have been sent. The
  // writes are read after isIdle, so that a call started by the tap is not overlooked.
  await expect(question).toBeInViewport();
  await isIdle(page);
  expect(await getWrites(world)).toEqual([]);
});

test('a double tap on "More" only opens the menu, and a request is cancelled from it after a question', async ({
  page,
  world,
}) => {
  const hiring = await findPending(world, 'HiringRequest');
  await enter(page, world, 'administrator');
  await show(page, hiring);
  const more = page.getByRole('button', { name: 'More', exact: true }).last();
  // The button is measured only when it can be used, as the coordinates are not looked up again
  // for the taps.
  await expect(more).toBeEnabled();
  const { x = 0, y = 0, width = 0, height = 0 } = (await more.boundingBox()) ?? {};
  const tap = () => page.mouse.click(x + width / 2, y + height / 2);
  const cancel = page.getByRole('menuitem', { name: 'Cancel Request' });
  // The clock stands still, so that the second tap comes 350 ms after the first on any machine.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await tap();
  await page.clock.runFor(350);
  // Without a box for the menu item this gives NaN, which is less than no number, so the poll goes
  // on until the item is there and its top edge lies above the tapped point. Polling runs outside
  // the page and works while the page's clock stands still.
  const getTop = async () => (await cancel.boundingBox())?.y ?? Number.NaN;
  await expect.poll(getTop).toBeLessThan(y + height / 2);
  await tap();
  await page.clock.resume();
  await cancel.click();
  const question = page.getByRole('alertdialog');
  await expect(question).toContainText('Are you sure');
  // Neither the second tap nor the choice in the menu may have sent anything. The call is allowed
  // only after the button in the question was pressed.
  expect(await getWrites(world)).toEqual([]);
  await question.getByRole('button', { name: 'Cancel Request' }).click();
  await expect(page.getByText('The request was cancelled.')).toBeVisible();
});

/** Changes what the service answers about a request, also when it is loaded again. */
async function change(world: JourneyWorld, request: Request, changes: object) {
  const path = `/employees/${request.employeeId}/requests`;
  const query = `request_id=${request.requestId}&request_type=${request.requestType}`;
  // Starts from the service's real answer and lays the changes over it, so a test names only the
  // fields it needs. The merge is shallow: a nested object such as metadata is replaced as a
  // whole. The answer is matched by the employee's path and not by the request's id, and it must
  // be set before the request is shown.
  const known = await world.ask<object>('manager', `/mobile/v2${path}?${query}`);
  await world.answer({ method: 'GET', path, times: 5, body: { data: { ...known, ...changes } } });
}

test('a leave without a reason says that it is about a pregnancy, and a return without one quotes nothing', async ({
  page,
  world,
}) => {
  const leave = await findPending(world, 'LeaveRequest');
  // Both forms of the reason are null and the correction has no reason field, so the page has to
  // do without either text.
  await change(world, leave, {
    is_pregnancy_leave: true,
    reason: null,
    reason_i18n: null,
    attachments: [],
    request_corrections: [{ employee: { full_name_i18n: 'Omar Saleh' } }],
  });
  await enter(page, world, 'manager');
  await show(page, leave);
  await expect(page.getByText('Returned for correction by Omar Saleh')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Reason - Pregnancy sick leave' })).toBeVisible();
  // A missing reason put into a text would appear as this word. The check would also pass on an
  // empty page, so it comes after the two texts that show the request is loaded.
  await expect(page.getByText('undefined')).toBeHidden();
});

test('on a small phone, the buttons of a leave and the time of a comment are each on one line', async ({
  page,
  world,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  const leaves = await world.requestsOf('onLeave', { status: 'approved' });
  const leave = leaves.find(({ requestType }) => requestType === 'LeaveRequest');
  if (!leave) throw new Error('Nobody is on leave');
  // A long name competes with the time for the width of 360 pixels, which is where the time would
  // wrap first.
  const employee = { name: 'Abdulrahman bin Abdulaziz Al-Muhaisen Al-Tamimi' };
  const comments = [{ id: 1, content: 'Enjoy it', display_time: '2 hours ago', employee }];
  // These two flags go with the two buttons measured below, "Extend Leave" and "Resume Leave".
  const leave_resumption_keys = { extend: true, early_return: true };
  const can = { can_take_action: false, can_cancel: true, leave_resumption_keys };
  await change(world, leave, { ...can, comments });
  await enter(page, world, 'onLeave');
  await show(page, leave);
  await page.getByRole('tab', { name: WORDS.en.comments }).click();
  const getHeight = async (target: Locator) => (await target.boundingBox())?.height;
  // The height stands for the number of lines: a time broken over two lines would exceed 25
  // pixels, and a wrapped label would make a button higher than 44.
  expect(await getHeight(page.getByText('2 hours ago'))).toBeLessThan(25);
  expect(await getHeight(page.getByRole('button', { name: 'Extend Leave' }))).toBe(44);
  expect(await getHeight(page.getByRole('button', { name: 'Resume Leave' }))).toBe(44);
});

test('on a small phone, a long word in a question does not cover the answer', async ({
  page,
  world,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  const question = 'Acknowledgement of responsibilities for the equipment';
  const answer = 'I return it when I leave the company or change my department';
  const fields_value = [{ name_en: question, name_ar: question, type: 'text', value: [answer] }];
  const request = await findPending(world, 'Request');
  await change(world, request, { metadata: { fields_value } });
  await enter(page, world, 'manager');
  await show(page, request);
  const { x = 0, width = 0 } = (await page.getByText(question).boundingBox()) ?? {};
  // The question's right edge must lie left of where the answer begins. If the question starts at
  // 16 and is 140 wide, the answer has to start beyond 156. An answer without a box counts as 0
  // and fails.
  expect(x + width).toBeLessThan((await page.getByText(answer).boundingBox())?.x ?? 0);
});

test('in Arabic, the amounts of a loan begin below its name', async ({ page, world }) => {
  const loan = await findPending(world, 'LoanRequest');
  const name = 'سلفة سكن طويلة الأجل لموظفي الفروع خارج المدن الرئيسية';
  const active_loans = [{ id: 1, loan_type: { name }, pending_amount: 4500, amount: 12_000 }];
  await change(world, loan, { active_loans });
  await enter(page, world, 'administrator', 'ar');
  await show(page, loan);
  // Arabic runs from right to left, so a text begins at its right edge, x plus width. Rounding
  // lets edges such as 199.6 and 200.4 count as the same 200.
  const getEdge = async (text: string) => {
    const { x = 0, width = 0 } = (await page.getByText(text).boundingBox()) ?? {};
    return Math.round(x + width);
  };
  // Both edges are measured one after the other, so a screen still sliding in would give different
  // values for texts that are aligned.
  await comesToRest(page.getByText('12000'));
  expect(await getEdge('12000')).toBe(await getEdge(name));
});
