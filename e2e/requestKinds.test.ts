/*
 * Opens requests of many kinds, checks the facts on their details, and takes decisions on them. A
 * table of kinds and a table of words drive the first test once in English and once in Arabic. The
 * later tests skip the list: they look up ids through the world and open the detail screen
 * directly, for pay runs and for an approved letter. A shared text finder turns each expected fact
 * into a pattern, so facts follow the rules of regular expressions in part.
 */
import type { Page } from '@playwright/test';
import { press } from './controls.ts';
import { pickFile, scrollToRequest } from './forms.ts';
import { openScreen, start, startAt } from './openScreen.ts';
import { expect, test } from './world.ts';

test.use({ plan: { now: Date.parse('2026-03-10T09:00:00+03:00') } });

/**
 * Both languages must have the same keys, since the test picks one set by locale and then reads it
 * by key. The texts are what buttons, tabs and badges are found by.
 */
const WORDS = {
  en: {
    back: 'Back',
    requests: 'Requests',
    team: 'Team Requests',
    filters: 'Filters',
    reset: 'Reset filters',
    close: 'Close',
    approve: 'Approve',
    approved: 'Approved',
    reject: 'Reject',
    rejected: 'Rejected',
    correct: 'Ask for correction',
    returned: 'Pending for correction',
    reason: 'Kindly add reason',
  },
  ar: {
    back: 'رجوع',
    requests: 'الطلبات',
    team: 'طلبات الفريق',
    filters: 'عوامل التصفية',
    reset: 'إعادة ضبط التصفية',
    close: 'إغلاق',
    approve: 'اعتماد',
    approved: 'معتمدة',
    reject: 'رفض',
    rejected: 'مرفوضة',
    correct: 'طلب التصحيح',
    returned: 'في انتظار التصحيح',
    reason: 'يرجى إضافة السبب',
  },
} as const;

/**
 * These values are also keys of the word lists and of the outcomes in the first test, so renaming
 * one means renaming it in all three places.
 */
type Decision = 'approve' | 'reject' | 'correct';
type Kind = {
  name: Record<'en' | 'ar', string>;
  /** Name for which the list is searched. */
  person: string;
  /**
   * Dots and parentheses are matched literally, but a bar keeps its meaning of "or". 'Taxi|سيارة
   * أجرة' thus passes in either language, and 'Galaxy S24 (android 15)' needs no escaping here.
   */
  facts: string[];
  /** Left out if the request has been decided already or can only be viewed. */
  decision?: Decision;
};

const kind = (
  en: string,
  ar: string,
  person: string,
  facts: string[],
  decision?: Decision,
): Kind => ({ name: { en, ar }, person, facts, decision });

/**
 * An entry without a decision is just opened and read. Between them the entries cover approval,
 * rejection and a return for correction.
 */
const KINDS = [
  kind('Business cards', 'بطاقات عمل', 'Sara', ['250', 'English'], 'correct'),
  kind('Letter', 'خطاب', 'Sara', ['Najd National Bank', 'بنك نجد الوطني']),
  kind('Exit and re-entry visa', 'تأشيرة خروج وعودة', 'Priya', ['4 Apr|4 أبريل'], 'approve'),
  kind('Vacation settlement', 'تصفية إجازة', 'Priya', ['4,920.00', 'Noura|نورة'], 'reject'),
  kind('Earned salary', 'الراتب المكتسب', 'Priya', ['800.00', '46.00', '846.00']),
  kind('Resignation', 'استقالة', 'Priya', ['19 Apr|19 أبريل']),
  kind(
    'Expense claim',
    'مطالبة مصروفات',
    'Saad',
    ['86.50', 'Taxi|سيارة أجرة', 'Jeddah branch|فرع جدة'],
    'approve',
  ),
  kind('Return from leave', 'مباشرة العمل', 'Saad', ['2 Feb|2 فبراير'], 'approve'),
  kind('Final settlement', 'تصفية نهائية', 'Saad', ['30,000.00'], 'approve'),
  kind('Offboarding', 'إنهاء خدمة', 'Saad', ['my family|عائلتي']),
  kind('Device link', 'ربط جهاز', 'Abdulrahman', ['Galaxy S24 (android 15)'], 'approve'),
  kind('Change of information', 'تغيير معلومات', 'Abdulrahman', ['512345678'], 'approve'),
  kind('Payroll review', 'مراجعة الرواتب', 'Abdulrahman', ['400,200.00', '12,500.00'], 'reject'),
  kind('Document', 'مستند', 'Abdulrahman', ['P8451207']),
];

// Dates contain non-breaking spaces, so a space in these texts matches any white space.
const seen = (page: Page, text: string) =>
  page
    .getByText(new RegExp(text.replace(/[().]/g, '\\$&').replaceAll(' ', '\\s')))
    .filter({ visible: true })
    .first();

for (const locale of ['en', 'ar'] as const) {
  const words = WORDS[locale];
  test(`a manager opens requests of every kind and decides (${locale})`, async ({
    page,
    world,
  }) => {
    // Fourteen kinds are opened one after the other in a single test, hence the two minutes.
    test.setTimeout(120_000);
    await world.signIn(page, 'manager', locale);
    await page.goto('/');
    await press(page, words.requests);
    // The first list has to be rendered before another tab can be opened.
    await expect(page.getByRole('textbox').filter({ visible: true })).toBeVisible();
    await page.getByRole('tab', { name: words.team }).click();
    await expect(page.getByRole('tab', { name: words.team, selected: true })).toBeVisible();
    // The filters are reset first, so that none of them narrows the list in which every kind is
    // searched for afterwards.
    await page.getByRole('button', { name: words.filters, exact: true }).click();
    await press(page, words.reset);
    await press(page, words.close);
    await expect(page.getByRole('dialog')).toBeHidden();

    const outcomes = { approve: words.approved, reject: words.rejected, correct: words.returned };
    for (const { name, person, facts, decision } of KINDS) {
      await page.getByRole('textbox').filter({ visible: true }).fill(person);
      // The list keeps its place while the search stays the same.
      await page.mouse.move(180, 400);
      // The wheel acts on whatever is under the pointer, so the pointer is moved over the list
      // first. The large negative distance brings the list back to its top, from where the next
      // request is looked for.
      await page.mouse.wheel(0, -20_000);
      await (await scrollToRequest(page, name[locale])).click();
      for (const fact of facts) await expect(seen(page, fact)).toBeVisible();
      if (decision) {
        await press(page, words[decision]);
        // Rejecting and asking for correction take two presses on a button of the same name: the
        // first brings up the reason, the second sends it. An approval is done after one press.
        if (decision !== 'approve') {
          await page.getByRole('textbox', { name: words.reason }).fill('Not in this form');
          await press(page, words[decision]);
        }
        // Labels match on part of their text, so the colon and the outcome are enough whatever
        // stands before them. A return for correction is looked up as ': Pending for correction'.
        const badge = page.getByLabel(`: ${outcomes[decision]}`).filter({ visible: true });
        await expect(badge.first()).toBeVisible();
      }
      // This also runs for entries without a decision, which must not offer approval at all. The
      // exact name keeps a control called 'Approved' from matching.
      await expect(page.getByRole('button', { name: words.approve, exact: true })).toBeHidden();
      await press(page, words.back);
    }
    // The pattern ends at 'requests', so loads of a single request by id are left out. Each load
    // of a list has to carry a request_type, and the leftovers are compared with an empty array so
    // that a failure prints them.
    const loads = await world.calls({ method: 'GET', path: /employees\/\d+\/requests$/ });
    expect(loads.filter(({ query }) => !query.request_type)).toEqual([]);
  });
}

// The administrator may view the requests that the manager decides on.
for (const role of ['manager', 'administrator'] as const) {
  test(`requests about a pay run show their amounts to the ${role} even when opened from a notification`, async ({
    page,
    world,
  }) => {
    await world.signIn(page, role);
    await start(page);
    // The requests are those assigned to the manager in both runs, whichever role is signed in, so
    // both roles open the same ones.
    const waiting = await world.requestsOf('manager', { type: 'assigned_requests' });
    for (const [kind, facts] of [
      ['RegularReviewRequest', ['400,200.00', '24 Mar, 2026', '12,500.00']],
      ['VacationSettlementRequest', ['4,920.00']],
      ['FinalSettlementRequest', ['30,000.00']],
    ] as const) {
      const found = waiting.find(({ requestType }) => requestType === kind);
      await openScreen(page, 'RequestDetailScreen', {
        request_detail: {
          request: { id: found?.requestId },
          employee: { id: found?.employeeId },
          request_type: kind,
        },
      });
      for (const fact of facts) await expect(seen(page, fact)).toBeVisible();
      // Going back leaves the details before the next kind is opened on the same page.
      await press(page, 'Back');
    }
  });
}

for (const isFirstGeneration of [false, true]) {
  const look = isFirstGeneration ? 'the first generation' : "today's look";
  test(`a request about a pay run can't be decided on before its amount has loaded, in ${look}`, async ({
    page,
    world,
  }) => {
    await world.signIn(page, 'manager');
    if (isFirstGeneration) await world.showFirstGeneration(page);
    await start(page);
    const waiting = await world.requestsOf('manager', { type: 'assigned_requests' });
    const found = waiting.find(({ requestType }) => requestType === 'FinalSettlementRequest');
    // The remarks are held back for 2.5 seconds, set before the screen opens, so there is a
    // stretch in which the request is shown but its amount may not have arrived.
    await world.answer({ method: 'GET', path: '/finance/payruns/*/remarks', delay: 2500 });
    await openScreen(page, 'RequestDetailScreen', {
      request_detail: {
        request: { id: found?.requestId },
        employee: { id: found?.employeeId },
        request_type: 'FinalSettlementRequest',
      },
    });
    const approve = page.getByRole('button', { name: 'Approve', exact: true });
    // The limit of 15 seconds leaves ample room for the delay of 2.5 seconds.
    await expect(approve.last()).toBeEnabled({ timeout: 15_000 });
    // isVisible() answers at once and doesn't retry. An expect that waits would also pass if the
    // amount arrived after the button was enabled, which is the very case to be caught.
    expect(await seen(page, '30,000.00').isVisible()).toBe(true);
  });
}

test('an approved letter can be downloaded, and commented on with a file', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  const requests = await world.requestsOf('employee');
  const letter = requests.find(({ requestType }) => requestType === 'LetterRequest');
  await startAt(page, 'RequestDetailScreen', {
    request_detail: {
      id: letter?.requestId,
      employee: { id: letter?.employeeId },
      request_type: 'LetterRequest',
    },
  });
  const document = '/employees/*/letter_requests/*/export.json';
  // The first download is answered with an error, whose text must reach the user. The same button
  // then has to work on the second press, without reopening the screen.
  await world.answer({ method: 'GET', path: document, status: 400, body: { error: 'Try later' } });
  const keep = page.getByRole('button', { name: /^Download letter_\d+\.pdf$/ });
  await keep.click();
  await expect(page.getByText('Try later')).toBeVisible();
  // Listening starts before the click and isn't awaited yet; otherwise a quick download could be
  // over before anyone waits for it.
  const kept = page.waitForEvent('download');
  await keep.click();
  const stream = await (await kept).createReadStream();
  const [start] = (await stream.take(1).toArray()) as Buffer[];
  // A PDF starts with the bytes '%PDF-', so the first five bytes tell a real document from, say,
  // an error saved as a file.
  expect(start?.subarray(0, 5).toString()).toBe('%PDF-');
  await expect(page.getByText('File downloaded successfully')).toBeVisible();

  await page.getByRole('tab', { name: 'Workflow & Comments' }).click();
  await press(page, 'Add comment');
  await press(page, 'Attachment Type');
  await pickFile(page, { name: 'Stamp.csv', mimeType: 'text/csv' });
  await page.getByRole('textbox', { name: 'Comment' }).fill('The bank wants this stamp');
  await press(page, 'Send');
  const comment = page.getByTestId('activity-comment');
  await expect(comment).toContainText('The bank wants this stamp');
  await expect(comment).toContainText('Stamp.csv');
  // A single press on "Back" leaves the details: sending the comment must not open them again.
  await press(page, 'Back');
  await expect(page.getByRole('button', { name: 'Requests', exact: true })).toBeVisible();
});
