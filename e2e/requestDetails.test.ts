import type { Browser, Page } from '@playwright/test';
import { button, press, swipeTo } from './controls.ts';
import { pickFile, seeRequest } from './forms.ts';
import { openScreen, start } from './openScreen.ts';
import { expect, type JourneyWorld, type Role, test } from './world.ts';

// A Tuesday. The employee's leaves in April and May are far enough in the future for every
// decision.
test.use({ plan: { now: Date.parse('2026-03-10T09:00:00+03:00') } });

const WEDDING = '19 May - 20 May, 2026';
const FLU = '9 Mar - 10 Mar, 2026';
const ABHA = '17 Apr - 21 Apr, 2026';

const WORDS = {
  en: {
    requests: 'Requests',
    team: 'Team Requests',
    facts: ['Product designer | E1012', 'To deduct from Annual leave'],
    activity: 'Activity',
    addComment: 'Add comment',
    comment: 'Comment',
    send: 'Send',
    details: 'Request Details',
    askForCorrection: 'Ask for correction',
    reason: 'Kindly add reason',
    isRequired: 'field is Required',
    returned: 'Pending for correction',
    returnedBy: 'Returned for correction by Khalid Al-Harbi',
    edit: 'Edit',
    submit: 'Submit',
    ok: 'OK',
    approve: 'Approve',
    approved: 'Approved',
    back: 'Back',
    home: 'Home',
    balance: 'Available: 17 days',
  },
  ar: {
    requests: 'الطلبات',
    team: 'طلبات الفريق',
    facts: ['مصممة منتجات | E1012', 'سيتم الخصم من إجازة سنوية'],
    activity: 'النشاط',
    addComment: 'إضافة تعليق',
    comment: 'تعليق',
    send: 'إرسال',
    details: 'تفاصيل الطلب',
    askForCorrection: 'طلب التصحيح',
    reason: 'يرجى إضافة السبب',
    isRequired: 'الحقل مطلوب',
    returned: 'في انتظار التصحيح',
    returnedBy: 'أعاده للتصحيح خالد الحربي',
    edit: 'تعديل',
    submit: 'إرسال',
    ok: 'حسنًا',
    approve: 'اعتماد',
    approved: 'معتمدة',
    back: 'رجوع',
    home: 'الرئيسية',
    balance: 'المتاح: 17',
  },
} as const;

async function openAt(
  browser: Browser,
  world: JourneyWorld,
  role: Role,
  locale: 'en' | 'ar' = 'en',
) {
  const page = await (await browser.newContext({ baseURL: world.address })).newPage();
  await world.signIn(page, role, locale);
  await start(page);
  return page;
}

/** Finds a status badge on the visible screen. Screens below it may have the same badge. */
const badge = (page: Page, status: string) =>
  page.getByLabel(`: ${status}`).filter({ visible: true }).first();
type Words = (typeof WORDS)['en' | 'ar'];

async function openFromTeamList(page: Page, { requests, team }: Words) {
  await press(page, requests);
  await page.getByRole('tab', { name: team }).click();
  // The list of the manager's own requests has a search field, too.
  await expect(seeRequest(page, FLU).last()).toBeInViewport();
  await page.getByRole('textbox').last().fill('Sara');
  await expect(seeRequest(page, FLU).filter({ visible: true })).toHaveCount(0);
  await seeRequest(page, WEDDING).click();
}

for (const locale of ['en', 'ar'] as const) {
  const words = WORDS[locale];
  test(`a leave is commented on, returned, corrected and approved (${locale})`, async ({
    page: desk,
    browser,
    world,
  }) => {
    test.setTimeout(60_000);
    await world.signIn(desk, 'manager', locale);
    await desk.goto('/');
    await openFromTeamList(desk, words);
    for (const fact of words.facts) await expect(desk.getByText(fact)).toBeVisible();

    await desk.getByRole('tab', { name: words.activity }).click();
    await press(desk, words.addComment);
    await desk.getByRole('textbox', { name: words.comment }).fill('  ');
    await desk.keyboard.press('Enter');
    await desk.getByRole('textbox', { name: words.comment }).fill('Is the 22nd needed?');
    await desk.keyboard.press('Enter');
    await expect(desk.getByTestId('activity-comment')).toContainText('Is the 22nd needed?');

    await desk.getByRole('tab', { name: words.details }).click();
    await press(desk, words.askForCorrection);
    await press(desk, words.askForCorrection);
    await expect(desk.getByText(words.isRequired)).toBeVisible();
    await desk.getByRole('textbox', { name: words.reason }).fill('Three days, please');
    await desk.getByRole('button', { name: words.askForCorrection }).dblclick();
    await expect(badge(desk, words.returned)).toBeVisible();
    await expect(desk.getByRole('button', { name: words.approve })).toBeHidden();

    const page = await openAt(browser, world, 'employee', locale);
    await seeRequest(page, WEDDING).click();
    await page.getByRole('tab', { name: words.activity }).click();
    await expect(page.getByText(words.returnedBy)).toBeVisible();
    await expect(page.getByText('"Three days, please"')).toBeVisible();
    await page.getByRole('tab', { name: words.details }).click();
    await press(page, words.edit);
    await press(page, words.submit);
    await press(page, words.ok);

    await press(desk, words.back);
    await desk.reload();
    await openFromTeamList(desk, words);
    await press(desk, words.approve);
    await expect(badge(desk, words.approved)).toBeVisible();
    await press(desk, words.back);
    await expect(desk.getByRole('tab', { name: words.team })).toBeVisible();
    await expect(seeRequest(desk, WEDDING).getByLabel(`: ${words.approved}`)).toBeVisible();
    await press(desk, words.home);
    // Cards further back are rendered only when the row is scrolled.
    await seeRequest(desk, ABHA).first().hover();
    // The closing details may still contain the same text, so the first match is used.
    await expect(seeRequest(desk, WEDDING).first()).toBeVisible();
    await page.goto('/');
    await seeRequest(page, ABHA).first().hover();
    await expect(page.getByText(words.balance)).toBeVisible();

    const written = (await world.calls()).filter(
      ({ method, path }) => method !== 'GET' && /comments$|return_for|approve$/.test(path),
    );
    expect(written.map(({ method, path }) => `${method} ${path.replace(/\d+/g, 'N')}`)).toEqual([
      'POST /comments',
      'PUT /employees/N/requests/return_for_correction',
      'POST /requests/approvals/N/approve',
    ]);
  });
}

/** Scrolls the cards of the manager's home to the leave for the wedding. */
async function pullToWedding(page: Page) {
  const wedding = seeRequest(page, WEDDING);
  await swipeTo(page, button(page, 'Approve').first(), wedding);
  return wedding;
}

test('a manager rejects a leave with a reason; a failure keeps what was typed', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await page.goto('/');
  await (await pullToWedding(page)).click();
  await press(page, 'Reject');
  // The first press also takes the focus from the empty reason.
  const toCorrection = page.getByText('Employee will be able to resubmit');
  await toCorrection.click();
  await expect(page.getByRole('button', { name: 'Ask for correction' })).toBeVisible();
  await toCorrection.click();
  const reason = page.getByRole('textbox', { name: 'Kindly add reason' });
  await reason.fill('The release is that week.');
  await world.answer({
    method: 'POST',
    path: '/requests/approvals/*/reject',
    status: 400,
    body: { error: 'The workflow is being changed.' },
    delay: 500,
  });
  await press(page, 'Reject');
  // The manager can't leave before the response: they would take the leave for rejected.
  await button(page, 'Back').click({ force: true });
  await expect(page.getByRole('alert')).toHaveText('The workflow is being changed.');
  await expect(reason).toHaveValue('The release is that week.');
  await press(page, 'Reject');
  await expect(badge(page, 'Rejected')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Approve' })).toBeHidden();
  await press(page, 'Back');
  await expect(seeRequest(page, WEDDING).getByLabel('Badge: Rejected')).toBeVisible();
});

test('an employee cancels a pending leave, and requests the cancellation of an approved one', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await seeRequest(page, WEDDING).click();
  await press(page, 'Cancel request');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel request' }).dblclick();
  await expect(badge(page, 'Cancelled')).toBeVisible();
  await press(page, 'Back');
  await expect(seeRequest(page, WEDDING).getByLabel('Badge: Cancelled')).toBeVisible();

  await seeRequest(page, ABHA).first().click();
  await press(page, 'Cancel request');
  await page.getByRole('textbox', { name: 'Kindly add reason' }).fill('The hotel is closed');
  await press(page, 'Cancel request');
  await expect(badge(page, 'Approved')).toBeVisible();
  await press(page, 'Back');
  // The next visit shows the new request first.
  await press(page, 'Attendance');
  await press(page, 'Home');
  await seeRequest(page, `Leave cancellation.*${ABHA}`).click();
  await expect(badge(page, 'Cancellation')).toBeVisible();
  await expect(page.getByText('The hotel is closed')).toBeVisible();
  expect(await world.calls({ method: 'POST', path: /cancel$/ })).toHaveLength(1);
});

test('the approver of a sick leave in another sick-leave year chooses what happens to the balances', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await page.goto('/');
  await seeRequest(page, FLU).click();
  await press(page, 'Approve');
  await press(page, 'Archive only');
  await expect(badge(page, 'Approved')).toBeVisible();
  const approvals = await world.calls({ path: /approve$/ });
  expect(approvals.map(({ body }) => body)).toEqual([{ archive_leave_request: true }]);
});

test("an employee shares a request, reminds the manager and adds a file; an administrator approves on the manager's behalf", async ({
  page,
  browser,
  world,
}) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await seeRequest(page, WEDDING).click();
  await press(page, 'Share');
  const shared = await page.evaluate(() => window.device.record.shared);
  expect(shared).toEqual([
    {
      url: expect.stringMatching(
        /^https:\/\/wahat\..*request_type=LeaveRequest&sequential_id=\d+$/,
      ),
    },
  ]);

  await page.getByRole('tab', { name: 'Activity' }).click();
  await press(page, 'Notify');
  await expect(page.getByText('Sara Al-Otaibi notified Khalid Al-Harbi')).toBeVisible();
  await press(page, 'Add comment');
  await press(page, 'Attachment Type');
  await pickFile(page, { name: 'Hotel.csv', mimeType: 'text/csv' });
  await page.getByRole('textbox', { name: 'Comment' }).fill('Booked already');
  await press(page, 'Back');
  await press(page, 'Add comment');
  await press(page, 'Attachment Type');
  await pickFile(page, { name: 'Ticket.csv', mimeType: 'text/csv' });
  await expect(page.getByRole('heading', { name: 'Ticket.csv' })).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Comment' })).toHaveValue('Booked already');
  await press(page, 'Send');
  const comment = page.getByTestId('activity-comment');
  await expect(comment).toContainText('Booked already');
  await expect(comment).toContainText('Ticket.csv');

  const [leave] = await world.requestsOf('employee');
  const office = await openAt(browser, world, 'administrator');
  await openScreen(office, 'RequestsV2DetailsScreen', leave);
  await office.getByRole('tab', { name: 'Activity' }).click();
  await press(office, 'Approve');
  const question = office.getByRole('dialog');
  await expect(question).toContainText('on behalf of Khalid Al-Harbi?');
  await question.getByRole('button', { name: 'Approve' }).click();
  await expect(office.getByText(/approved on behalf of Khalid Al-Harbi/)).toBeVisible();
});

test('a comment and its file are found together after the connection was lost', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await seeRequest(page, WEDDING).click();
  await page.getByRole('tab', { name: 'Activity' }).click();
  await press(page, 'Add comment');
  const comment = page.getByRole('textbox', { name: 'Comment' });
  await comment.fill('Booked already');
  await press(page, 'Attachment Type');
  await pickFile(page, { name: 'Ticket.csv', mimeType: 'text/csv' });
  await expect(page.getByRole('heading', { name: 'Ticket.csv' })).toBeVisible();
  await world.answer({ method: 'POST', path: '/comments', drop: true });
  // The comment's field below has such a button too.
  await page.getByRole('button', { name: 'Send' }).filter({ visible: true }).click();
  await expect(page.getByText('No answer came').first()).toBeVisible();
  await press(page, 'Back');
  await press(page, 'Add comment');
  await expect(page.getByRole('heading', { name: 'Ticket.csv' })).toBeVisible();
  await expect(comment.last()).toHaveValue('Booked already');
});

test('an approval that comes too late shows the decision that was taken', async ({
  page,
  browser,
  world,
}) => {
  await world.signIn(page, 'manager');
  await page.goto('/');
  await (await pullToWedding(page)).click();
  await expect(page.getByRole('button', { name: 'Approve' })).toBeVisible();
  const phone = await openAt(browser, world, 'manager');
  const decide = (await pullToWedding(phone)).getByRole('button', { name: 'Approve' });
  await decide.click();
  await expect(decide).toBeHidden();

  await press(page, 'Approve');
  await expect(page.getByText('Somebody has decided on this request already.')).toBeVisible();
  await expect(badge(page, 'Approved')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Approve' })).toBeHidden();
});

test('a reminder that comes too late shows the decision that was taken', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await seeRequest(page, WEDDING).click();
  await page.getByRole('tab', { name: 'Activity' }).click();
  const remind = page.getByRole('button', { name: 'Notify' });
  await expect(remind).toBeEnabled();
  const approvals = '/mobile/v2/requests/approvals';
  const waiting = `${approvals}?type=employee_requests&filter[status][]=Pending`;
  const { requests } = await world.ask<{ requests: { id: number }[] }>('employee', waiting);
  await world.ask('manager', `${approvals}/${requests[0]?.id}/approve?`, {});
  await remind.click();
  await expect(page.getByText('Somebody has decided on this request already.')).toBeVisible();
  await expect(remind).toBeHidden();
});

test('while another request is loading, nothing of the previous one is shown', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await seeRequest(page, WEDDING).click();
  await page.getByRole('tab', { name: 'Activity' }).click();
  await press(page, 'Add comment');
  await page.getByRole('textbox', { name: 'Comment' }).fill('Half a sentence');
  const [leave] = await world.requestsOf('employee');
  const { requestId: weddingId = 0, employeeId = 0 } = leave ?? {};
  const open = (requestId: number) =>
    openScreen(page, 'RequestsV2DetailsScreen', {
      requestId,
      employeeId,
      screen: 'RequestsV2DetailsInfoScreen',
    });

  const details = { method: 'GET', path: `/employees/${employeeId}/requests` };
  await world.answer({ ...details, times: 4, status: 503, body: { error: 'Try later' } });
  await open(weddingId + 1000);
  // The request that is loading already has a title, but none of the previous request's facts.
  await expect(page.getByRole('heading', { name: 'Request Details' })).toBeVisible();
  await expect(page.getByText('19 May')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Edit' })).toBeHidden();
  await expect(page.getByText('Oops! Something Went wrong')).toBeVisible({ timeout: 15_000 });
  await expect(page.getByText('Try later')).toBeVisible();
  await press(page, 'Reload');
  await expect(page.getByText('No results found')).toBeVisible();
  await open(weddingId);
  await expect(page.getByText(`${WEDDING}\n2 days`)).toBeVisible();
  await page.getByRole('tab', { name: 'Activity' }).click();
  await expect(page.getByRole('textbox', { name: 'Comment' })).toBeHidden();
});
