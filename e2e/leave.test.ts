/*
 * Plays leave journeys in a browser and compares what the client sends with what was entered. A
 * test shapes the data with `world.patch` where needed, signs a person in, fills the form by its
 * visible labels and checks messages on the way. At the end, `getFiled` reads the recorded calls;
 * only the last test, about displayed balances, does without it. `world.answer` refuses, drops or
 * delays a response where a journey needs that. The clock is fixed because days are picked by
 * names without a year, such as 16 March.
 */
import { expectSignFirst } from './expectSignFirst.ts';
import { choose, openCatalogue, pickDay, pickFile, seeRequest } from './forms.ts';
import { openScreen, startAt } from './openScreen.ts';
import { expect, type JourneyWorld, test } from './world.ts';

// A Tuesday; the office works from Sunday to Thursday, 9 to 5.
test.use({ plan: { now: Date.parse('2026-03-10T09:00:00+03:00') } });

/**
 * Reduces each recorded write to one flat object: `call` holds method and path, and the fields of
 * the body stand beside it, so that a single comparison covers all three. Reads are left out,
 * since loading a form is no filing.
 */
const getFiled = async (world: JourneyWorld) => {
  // The optional number takes in both a new request and a change under `/leave_requests/12`. The
  // `$` keeps out longer paths such as `/leave_requests/new`.
  const calls = await world.calls({ path: /\/leave_requests(\/\d+)?$/ });
  return calls
    .filter(({ method }) => method !== 'GET')
    .map(({ method, path, body }) => ({ call: `${method} ${path}`, ...(body as object) }));
};

/**
 * The patterns for fields stay open at the end because a field's accessible name can go on with
 * its value, as that of the end date does. The space before a day number matters for single
 * digits: / 8 March/ doesn't match "18 March". `as const` makes `days` a pair, so that both
 * indexes are known to exist.
 */
const WORDS = {
  en: {
    catalogue: { tab: 'Requests', add: 'New request' },
    leave: 'Leave',
    type: /^Leave type/,
    annual: /^Annual/,
    range: 'Select a range',
    start: /^Leave starts on/,
    days: [/ 16 March/, / 18 March/],
    off: '3 Days',
    submit: 'Submit',
    sent: 'Your leave request was sent.',
    ok: 'OK',
  },
  ar: {
    catalogue: { tab: 'الطلبات', add: 'طلب جديد' },
    leave: 'إجازة',
    type: /^نوع الإجازة/,
    annual: /^سنوية/,
    range: 'اختر الفترة',
    start: /^تبدأ الإجازة في/,
    days: [/ 16 مارس/, / 18 مارس/],
    off: '3 أيام',
    submit: 'إرسال',
    sent: 'تم إرسال طلب الإجازة.',
    ok: 'حسنًا',
  },
} as const;

// Both languages expect the very same body, so a translated text or an Arabic date that slipped
// into the request would fail here.
for (const locale of ['en', 'ar'] as const) {
  const words = WORDS[locale];
  test(`a leave of three days is filed (${locale})`, async ({ page, world }) => {
    await world.signIn(page, 'employee', locale);
    await openCatalogue(page, words.catalogue);
    await page.getByRole('button', { name: words.leave, exact: true }).click();
    await choose(page, words.type, words.annual);
    await page.getByRole('radio', { name: words.range }).click();
    await page.getByRole('button', { name: words.start }).click();
    await pickDay(page, words.days[0]);
    // The calendar of the last day opens by itself.
    await pickDay(page, words.days[1]);
    await expect(page.getByText(words.off).first()).toBeVisible();
    await page.getByRole('button', { name: words.submit }).click();
    await expect(page.getByText(words.sent)).toBeVisible();
    await page.getByRole('button', { name: words.ok }).click();
    await expect(seeRequest(page, '16 Mar - 18 Mar, 2026')).toBeVisible();
    // `toEqual` on the whole list also proves that exactly one request was sent. The three flags
    // are expected although the journey never touches them.
    expect(await getFiled(world)).toEqual([
      {
        call: `POST /employees/${world.people.employee.id}/leave_requests`,
        leave_request: {
          leave_type_id: 14,
          from: '2026-03-16',
          to: '2026-03-18',
          is_require_vacation_salary: false,
          is_re_entry_exit: false,
          require_ticket: false,
        },
      },
    ]);
  });
}

test('a leave whose dates came first keeps them, and a change keeps its time off in lieu', async ({
  page,
  world,
}) => {
  await world.patch({ set: { leaves: { employee: { toilDays: 3 } } } });
  await world.signIn(page, 'employee');
  await openCatalogue(page);
  await page.getByRole('button', { name: 'Leave', exact: true }).click();
  await page.getByRole('button', { name: /^Start/ }).click();
  await pickDay(page, / 16 March/);
  await pickDay(page, / 18 March/);
  await choose(page, /^Leave type/, /^Annual/);
  await expect(page.getByRole('button', { name: /^Leave ends on/ })).toHaveAccessibleName(
    /18 March/,
  );
  const tick = page.getByRole('checkbox', { name: 'Use TOIL balance first' });
  await tick.click();
  await page.getByRole('button', { name: 'Submit' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await seeRequest(page, '16 Mar - 18 Mar, 2026').click();

  await page.getByRole('button', { name: 'Edit' }).click();
  await expect(tick).toBeChecked();
  await page.getByRole('textbox', { name: 'Reason' }).fill('Moving house');
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Your leave request was changed.')).toBeVisible();
  // The same values are expected from the filing and from the change. `toMatchObject` ignores
  // further fields such as the reason, but the arrays must be equally long, so a third write would
  // fail.
  const kept = { from: '2026-03-16', to: '2026-03-18', toil_balance_deduction_enabled: true };
  expect(await getFiled(world)).toMatchObject([{ leave_request: kept }, { leave_request: kept }]);
});

test('a manager files a half-day leave for a team member', async ({ page, world }) => {
  const { employee } = world.people;
  // A third makes rounding visible: 3.333… is shown as 3.33, and after half a day 2.833… is shown
  // as 2.83.
  await world.patch({ set: { leaves: { employee: { toilDays: 10 / 3 } } } });
  await world.signIn(page, 'manager');
  await openCatalogue(page);
  await page.getByRole('button', { name: 'Change' }).click();
  const team = page.getByRole('dialog');
  await expect(team.getByRole('button', { name: 'Select', exact: true })).toBeDisabled();
  await team.getByRole('textbox').fill('zara');
  await expect(team.getByText('No results found').first()).toBeVisible();
  // After the search text was corrected, "No results found" disappears before the response comes.
  await world.answer({ method: 'GET', path: `/employees/*/team_members`, delay: 1500 });
  await team.getByRole('textbox').fill('sara');
  await page.clock.runFor(600);
  // The limit of 1200 ms is below the 1500 ms by which the response is delayed, so the message
  // must go while the answer is still outstanding. That is why the next check finds no person yet,
  // and the one after it waits for exactly one.
  await expect(team.getByText('No results found')).toHaveCount(0, { timeout: 1200 });
  await expect(team.getByRole('radio')).toHaveCount(0);
  await expect(team.getByRole('radio')).toHaveCount(1);
  await team.getByRole('radio', { name: employee.name }).click();
  await team.getByRole('button', { name: 'Select', exact: true }).click();
  await page.getByRole('button', { name: 'Leave', exact: true }).click();

  await choose(page, /^Leave type/, /^Annual/);
  // 10 March is a Tuesday, so the 13th is a Friday, outside the office's week, and no time can be
  // chosen. Monday the 16th makes the time selectable.
  await page.getByRole('button', { name: /^On what day/ }).click();
  await pickDay(page, / 13 March/);
  await expect(page.getByText('You’re off on this day')).toBeVisible();
  await expect(page.getByRole('button', { name: /^On what time/ })).toBeDisabled();
  await page.getByRole('button', { name: /^On what day/ }).click();
  await pickDay(page, / 16 March/);
  await choose(page, /^On what time/, /1:00 PM - 5:00 PM/);
  await expect(page.getByText('Available 3.33 days - Booked 0 days')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Use TOIL balance first' }).click();
  await expect(page.getByText('To deduct from Time off in lieu')).toBeVisible();
  await expect(page.getByText('2.83 days')).toBeVisible();
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Your leave request was sent.')).toBeVisible();

  // A half-day leave has `from` but no `to`; a defined `to` would make `toEqual` fail.
  expect(await getFiled(world)).toEqual([
    {
      call: `POST /employees/${employee.id}/leave_requests`,
      leave_request: {
        leave_type_id: 14,
        from: '2026-03-16',
        half_day_leave: { time: 'second_half' },
        toil_balance_deduction_enabled: true,
        is_require_vacation_salary: false,
        is_re_entry_exit: false,
        require_ticket: false,
      },
    },
  ]);
  const asked = await world.calls({ path: /employee_leaves|leave_requests\/new|\/records/ });
  // Monthly records are requested by the manager's own attendance tab, not by the form.
  const ofForm = asked.filter(({ query }) => query.view_type !== 'monthly');
  // The person stands either in the query or in the path, and the query goes first. A call that
  // names nobody gives `Number(undefined)`, which is NaN, and so fails the comparison below.
  const askedFor = ofForm.map(({ path, query }) =>
    Number(query.employee_id ?? /employees\/(\d+)/.exec(path)?.[1]),
  );
  // Several calls for the employee are fine, but one for the manager isn't. Without any call the
  // set would be empty, which fails too.
  expect(new Set(askedFor)).toEqual(new Set([employee.id]));
});

test('a sick leave is filed with its report, after a question about the sick-leave year that it changes', async ({
  page,
  world,
}) => {
  // The sick-leave year began on 12 March, but the leave to be filed begins on the 8th. That
  // earlier day leads to the question whether the year is to start on the 8th instead.
  await world.patch({
    set: {
      leaves: {
        employee: {
          sickYear: { mustBeUpdated: true, mayBeArchived: true, startedOn: '2026-03-12' },
        },
      },
    },
  });
  await world.signIn(page, 'employee');
  await openCatalogue(page);
  await page.getByRole('button', { name: 'Leave', exact: true }).click();
  await choose(page, /^Leave type/, /^Sick/);
  await page.getByRole('button', { name: /^Start/ }).click();
  await pickDay(page, / 8 March/);
  await pickDay(page, / 9 March/);
  await page.getByRole('checkbox', { name: 'Pregnancy sick leave' }).click();

  const submit = page.getByRole('button', { name: 'Submit' });
  // The small letters are refused here. The second entry has capitals and surrounding spaces; it
  // is accepted, and the body holds `PSL77` without the spaces.
  await page.getByRole('textbox', { name: 'Seha ID' }).fill('psl77');
  await expect(page.getByText('Enter a Seha leave ID starting with PSL or GSL')).toBeVisible();
  await expect(submit).toBeDisabled();
  await page.getByRole('textbox', { name: 'Seha ID' }).fill(' PSL77 ');
  await page.getByRole('textbox', { name: 'Reason' }).fill('Flu');
  await page.getByRole('button', { name: /Click to upload/ }).click();
  await pickFile(page, { name: 'report.pdf' });
  await expect(page.getByRole('button', { name: 'Delete report.pdf' })).toBeInViewport({
    ratio: 1,
  });
  await submit.click();
  await expect(page.getByText('to start on 2026-03-08 instead of 2026-03-12')).toBeVisible();
  // Nothing may have been sent while the question is open, because its answer becomes a field of
  // the request, `archive_leave_request`.
  expect(await getFiled(world)).toEqual([]);
  await page.getByRole('button', { name: 'Archive only' }).click();
  await expect(page.getByText('Your leave request was sent.')).toBeVisible();

  expect(await getFiled(world)).toEqual([
    {
      call: `POST /employees/${world.people.employee.id}/leave_requests`,
      leave_request: {
        leave_type_id: 2,
        from: '2026-03-08',
        to: '2026-03-09',
        is_pregnancy_leave: true,
        seha_id: 'PSL77',
        reason: 'Flu',
        attachments: [{ data: 'data:application/pdf;base64,JVBERg==', filename: 'report.pdf' }],
        archive_leave_request: true,
        is_require_vacation_salary: false,
        is_re_entry_exit: false,
        require_ticket: false,
      },
    },
  ]);
});

test('a leave form keeps its values after a failure, and a double press files one request', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await openCatalogue(page);
  await page.getByRole('button', { name: 'Leave', exact: true }).click();
  // This label is shown only for leave types that require an attachment.
  const fileLabel = page.getByText('Attachment', { exact: true });
  // Marriage comes first so that the label is seen once; its absence with Unpaid then means that
  // the type made the difference.
  await choose(page, /^Leave type/, /^Marriage/);
  await expect(fileLabel).toBeVisible();
  await choose(page, /^Leave type/, /^Unpaid/);
  await expect(fileLabel).toBeHidden();
  await page.getByRole('button', { name: /^Start/ }).click();
  // The first press sets the first day and the second the last one, so the same day twice is a
  // leave of one day.
  await pickDay(page, / 16 March/);
  await pickDay(page, / 16 March/);
  const submit = page.getByRole('button', { name: 'Submit' });
  await expect(submit).toBeDisabled();
  const reason = page.getByRole('textbox', { name: 'Reason' });
  await reason.fill('Moving house');

  // The values stay after a refusal and after a lost connection.
  const path = '*/leave_requests';
  await world.answer({ method: 'POST', path, status: 400, body: { error: 'Ask again tomorrow.' } });
  await submit.click();
  await expect(page.getByText('Ask again tomorrow.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await world.answer({ method: 'POST', path, drop: true });
  await submit.click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(reason).toHaveValue('Moving house');

  // While a slow request is running, a second press, typing and "Back" have no effect.
  await world.answer({ method: 'POST', path, delay: 1500 });
  await submit.dblclick();
  // Focus and raw key presses are used because `fill` would wait until the field is editable
  // again, and so would miss the moment being tested.
  await reason.focus();
  await page.keyboard.type(' too late');
  await expect(reason).toHaveValue('Moving house');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('Your leave request was sent.')).toBeVisible();
  await expect(submit).toBeDisabled();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(seeRequest(page, '16 Mar, 2026')).toBeVisible();
  // One refused, one lost and one accepted call make three; a double press that got through would
  // make four.
  expect(await getFiled(world)).toHaveLength(3);
});

test('a leave returned for correction is edited in the form in which it was filed', async ({
  page,
  browser,
  world,
}) => {
  // A context of its own gives the manager separate cookies and storage, so the two sign-ins don't
  // disturb each other.
  const desk = await (await browser.newContext({ baseURL: world.address })).newPage();
  await world.signIn(desk, 'manager');
  await desk.goto('/');
  await desk.getByRole('button', { name: 'Requests', exact: true }).click();
  await desk.getByText('Team Requests', { exact: true }).click();
  await seeRequest(desk, '19 May - 20 May, 2026').click();
  await desk.getByRole('button', { name: 'Ask for correction' }).click();
  await desk.getByRole('textbox').fill('Please come a week later.');
  await desk.getByRole('button', { name: 'Ask for correction' }).click();
  await expect(desk.getByLabel('Badge: Pending for correction')).toBeVisible();
  // The number is taken from the manager's own recorded call, so no fixed id is needed. Without
  // such a call it would be NaN, and the path expected below wouldn't match.
  const [returned] = await world.calls({ path: 'return_for_correction' });
  const requestId = Number(returned?.query.request_id);

  await world.signIn(page, 'employee');
  await startAt(page, 'RequestsV2DetailsScreen', { requestId });
  await page.getByRole('button', { name: 'Edit' }).click();
  await expect(page.getByText('Please come a week later.').last()).toBeVisible();
  await page.getByRole('button', { name: /^Leave starts on/ }).click();
  await pickDay(page, / 26 May/);
  await pickDay(page, / 27 May/);
  // A stored file isn't simply left out of the change: it is sent with its id and `delete: true`,
  // and its `data` is a path instead of the content.
  await page.getByRole('button', { name: 'Delete Invitation.pdf' }).click();
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Your leave request was changed.')).toBeVisible();
  expect(await getFiled(world)).toEqual([
    {
      call: `PUT /employees/${world.people.employee.id}/leave_requests/${requestId}`,
      leave_request: {
        leave_type_id: 14,
        from: '2026-05-26',
        to: '2026-05-27',
        reason: 'My sister gets married',
        attachments: [
          {
            id: expect.any(Number),
            delete: true,
            data: expect.stringContaining('/files/'),
            filename: 'Invitation.pdf',
          },
        ],
        is_require_vacation_salary: false,
        is_re_entry_exit: false,
        require_ticket: false,
      },
    },
  ]);
});

test('in Arabic, an overdrawn balance has its sign in front of the number', async ({
  page,
  world,
}) => {
  await world.patch({ set: { leaves: { employee: { takenBefore: { annual: 34 } } } } });
  await world.signIn(page, 'employee', 'ar');
  await page.goto('/');
  // `\W?` lets one invisible direction mark stand between the label and the minus.
  await expectSignFirst(page.getByText(/^المتاح: \W?-/));
  await openScreen(page, 'RequestSubmissionScreen', { request_type: 'leave' });
  await page.getByRole('button', { name: WORDS.ar.type }).click();
  const annual = page.getByRole('radio', { name: WORDS.ar.annual });
  await expectSignFirst(annual);
  await annual.click();
  await expect(annual).toHaveCount(0);
  const [leave] = await world.requestsOf('employee');
  await openScreen(page, 'RequestsV2DetailsScreen', leave);
  await expectSignFirst(page.getByText(/^\W?-\d/));
});
