/*
 * Files excuses, overtime, corrections and changes of leave through the forms, then compares what
 * the service received with what was entered. The shared helpers send a form and collect the
 * bodies of the filed requests, while `world` changes rules, people and time behind the page.
 * Rules and shifts are set before the form that needs them loads. Some tests let the service store
 * a request but lose its answer, or let a night pass, to see that a form looks up the current
 * state.
 */
import type { Page } from '@playwright/test';
import { choose, openCatalogue, seeRequest, setDay, setTime } from './forms.ts';
import { isIdle, openScreen, startAt } from './openScreen.ts';
import { punchElsewhere } from './punchElsewhere.ts';
import { expect, type JourneyWorld, test } from './world.ts';

// A Tuesday; the office works from Sunday to Thursday, 9 to 5.
test.use({ plan: { now: Date.parse('2026-03-10T11:00:00+03:00') } });

/**
 * Returns what was sent, not what the service made of it. The patterns end with `$`, which leaves
 * out calls to addresses below the collection, such as an approval.
 */
const getFiled = async (world: JourneyWorld, path: RegExp) => {
  const calls = await world.calls({ method: 'POST', path });
  return calls.map(({ body }) => body);
};

/**
 * Returns after the confirmation has been closed, so the request is known to be accepted and
 * nothing covers the next step. Arabic tests pass their own words.
 */
async function submit(
  page: Page,
  words = { submit: 'Submit', sent: 'Your request was sent.', ok: 'OK' },
) {
  await page.getByRole('button', { name: words.submit, exact: true }).click();
  await expect(page.getByText(words.sent)).toBeVisible();
  await page.getByRole('button', { name: words.ok }).click();
}

/**
 * Both languages have the same keys, so one test body serves both. With `as const` the pairs keep
 * their fixed length and can be spread into the arguments of `choose` and `setDay`.
 */
const WORDS = {
  en: {
    catalogue: { tab: 'Requests', add: 'New request' },
    excuse: 'Excuse',
    type: [/^Type/, /^Late arrival/],
    date: [/^Date/, / 3 March/],
    reason: [/^Specify why/, /^Business/],
    recorded: 'Absence duration as per system records is 22 mins',
    submitting: { submit: 'Submit', sent: 'Your request was sent.', ok: 'OK' },
  },
  ar: {
    catalogue: { tab: 'الطلبات', add: 'طلب جديد' },
    excuse: 'استئذان',
    type: [/^النوع/, /^تأخر/],
    date: [/^التاريخ/, / 3 مارس/],
    reason: [/^وضّح سبب/, /^عمل/],
    recorded: 'مدة الغياب المسجلة على النظام 22 د',
    submitting: { submit: 'إرسال', sent: 'تم إرسال طلبك.', ok: 'حسنًا' },
  },
} as const;

for (const locale of ['en', 'ar'] as const) {
  const words = WORDS[locale];
  test(`an excuse for a late arrival takes over the recorded minutes (${locale})`, async ({
    page,
    world,
  }) => {
    await world.signIn(page, 'employee', locale);
    await openCatalogue(page, words.catalogue);
    await page.getByRole('button', { name: words.excuse, exact: true }).click();
    await choose(page, ...words.type);
    await setDay(page, ...words.date);
    await choose(page, ...words.reason);
    // Nobody enters a duration. The form must have found the 22 minutes in the records of that day
    // before it is sent.
    await expect(page.getByText(words.recorded)).toBeVisible();
    await submit(page, words.submitting);
    await expect(seeRequest(page, '3 Mar, 2026')).toBeVisible();
    // The minutes travel as text, "22". The shift's id is given out by the service, so any number
    // is accepted for it.
    expect(await getFiled(world, /excuse_requests$/)).toEqual([
      {
        excuse_request: {
          date: '2026-03-03',
          excuse_type: 'late_arrival',
          reason_type: 'business',
          excuse_time: '22',
          employee_shift_id: expect.any(Number),
          employee_id: world.people.employee.id,
        },
      },
    ]);
  });
}

test('another reason resets the picked duration, because each reason has its own limits', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await openCatalogue(page);
  await page.getByRole('button', { name: 'Excuse', exact: true }).click();
  await choose(page, /^Type/, /^Late arrival/);
  await setDay(page, /^Date/, / 3 March/);
  await choose(page, /^Specify why/, /^Personal/);
  await page.getByRole('button', { name: /00:22$/ }).click();
  // The keys are pressed faster than the wheel turns.
  const minutes = page.getByRole('slider', { name: 'Min' });
  // Each press lowers the value by one: 22 - 12 = 10.
  for (let press = 0; press < 12; press += 1) await minutes.press('ArrowUp');
  // Confirming before the wheel has come to rest could take over a value on the way to 10.
  await expect(minutes).toHaveAttribute('aria-valuetext', '10');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByRole('button', { name: /00:10$/ })).toBeVisible();
  await choose(page, /^Specify why/, /^Business/);
  // The 10 minutes chosen for a personal reason are dropped, and the recorded 22 are suggested
  // again.
  await expect(page.getByRole('button', { name: /00:22$/ })).toBeVisible();
});

test("an excuse can't exceed the daily hours or the monthly number of requests", async ({
  page,
  world,
}) => {
  // Two limits are set low enough to be reached in one test: two requests a month and two hours a
  // day.
  const policies = { employee: { excusesPerMonth: 2, excuseHoursPerDay: 2 } };
  await world.patch({ set: { policies } });
  await world.signIn(page, 'employee');
  await openCatalogue(page);
  await page.getByRole('button', { name: 'Excuse', exact: true }).click();
  await choose(page, /^Type/, /^Middle of the day/);
  await setDay(page, /^Date/, / 9 March/);
  await choose(page, /^Specify why/, /^Personal/);
  await expect(page.getByText('Daily allowance for 9 Mar')).toBeVisible();

  // The form suggests the whole shift, which is more than the day allows.
  const button = page.getByRole('button', { name: 'Submit', exact: true });
  // A shift from 9 to 5 has eight hours, and the day allows two, so the suggestion itself already
  // blocks the form.
  await expect(page.getByText('You can request up to 2h for 9 Mar.')).toBeVisible();
  await expect(button).toBeDisabled();
  await page.getByRole('button', { name: /^From/ }).click();
  // With the end left at 05:00 PM, a start at 03:30 PM makes one and a half hours, which fits into
  // the two allowed.
  await setTime(page, { Hour: '03', Min: '30', 'AM / PM': 'PM' });
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('(1 hr 30 mins)')).toBeVisible();
  await submit(page);
  expect(await getFiled(world, /excuse_requests$/)).toMatchObject([
    { excuse_request: { from_time: '03:30 PM', to_time: '05:00 PM' } },
  ]);

  await page.getByRole('button', { name: 'New request' }).click();
  await page.getByRole('button', { name: 'Excuse', exact: true }).click();
  await choose(page, /^Type/, /^Full day/);
  await setDay(page, /^Date/, / 9 March/);
  await choose(page, /^Specify why/, /^Personal/);
  // The request that was just sent blocks a second one for the same day, before the monthly limit
  // comes into play.
  await expect(page.getByText('You have a pending excuse request for this date')).toBeVisible();
  await setDay(page, /^Date/, / 5 March/);
  // Another day removes that first obstacle and shows the next. This test has filed one request,
  // so the other was there from the start.
  await expect(page.getByText('You have submitted 2 out of 2 requests')).toBeVisible();
  await expect(button).toBeDisabled();
});

test('choosing the day of an excuse for a whole day moves no field below', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await startAt(page, 'RequestSubmissionScreen', { request_type: 'excuse' });
  await choose(page, /^Type/, /^Full day/);
  const reason = page.getByRole('textbox');
  const place = await reason.boundingBox();
  // The wait is set up before the day is chosen, because the records may arrive while `setDay` is
  // still at work.
  const day = page.waitForResponse(/attendance\/employees\/\d+\/records/);
  await setDay(page, /^Date/, / 11 March/);
  // The position is compared after the answer has been read completely and the page has settled.
  // Earlier, a shift might still be to come.
  await (await day).finished();
  await isIdle(page);
  expect(await reason.boundingBox()).toEqual(place);
});

test("an excuse whose answer got lost is named in its form, which can't be sent again", async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await openCatalogue(page);
  await page.getByRole('button', { name: 'Excuse', exact: true }).click();
  await choose(page, /^Type/, /^Late arrival/);
  await setDay(page, /^Date/, / 3 March/);
  await choose(page, /^Specify why/, /^Business/);
  // The service stores the request, but the answer never reaches the client, which has to treat
  // the sending as failed.
  await world.answer({ method: 'POST', path: '*/excuse_requests', isDone: true, drop: true });
  const button = page.getByRole('button', { name: 'Submit', exact: true });
  await button.click();
  await page.getByRole('button', { name: 'OK' }).click();
  // The form must look the day up again after the failure. That is how it learns that its own
  // request exists, and a second copy is prevented.
  await expect(page.getByText('You have a pending excuse request for this date')).toBeVisible();
  await expect(button).toBeDisabled();
});

test('overtime begun from a day of the calendar is for that day alone', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await startAt(page, 'HomeScreen');
  await page.getByRole('button', { name: 'Attendance', exact: true }).click();
  // Starts at the calendar and ends with the day added to the form, so the calendar has to be
  // visible whenever this is called.
  const begin = async (day: string) => {
    await page.getByRole('button', { name: day }).click();
    await page.getByRole('button', { name: 'New Request' }).click();
    await page.getByRole('button', { name: 'Overtime' }).click();
    await page.getByRole('dialog').getByRole('button', { name: 'Add' }).click();
  };
  await begin('Tuesday 3 March');
  // Losing the answer leaves the form filled with 3 March when it is closed. Those entries are
  // what could leak into the next form.
  await world.answer({ method: 'POST', path: '*/overtime_requests', isDone: true, drop: true });
  await page.getByRole('radio', { name: 'Time off in lieu' }).click();
  await page.getByRole('button', { name: 'Submit' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Back' }).first().click();
  await begin('Wednesday 4 March');
  await page.getByRole('radio', { name: 'Time off in lieu' }).click();
  await submit(page);
  const filed = await getFiled(world, /overtime_requests$/);
  // Arrays must match in length here, so the second request holds 4 March and nothing left over
  // from 3 March.
  expect(filed).toMatchObject(
    ['2026-03-03', '2026-03-04'].map((date) => ({
      overtime_request: { overtime_logs_attributes: [{ date }] },
    })),
  );
});

test("for a day without overtime, the service's error is shown and the form stays open", async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await openCatalogue(page);
  await page.getByRole('button', { name: 'Overtime', exact: true }).click();
  // 6 March is a Friday, outside the working week, so there is nothing recorded that could be
  // claimed.
  await setDay(page, /^Date/, / 6 March/);
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('There is no overtime on this day.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  // After the error is closed, the button can be pressed again, so people can choose another day
  // without starting over.
  await expect(page.getByRole('button', { name: 'Submit' })).toBeEnabled();
});

test('overtime of two days is filed as one request', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await openCatalogue(page);
  await page.getByRole('button', { name: 'Overtime', exact: true }).click();
  await setDay(page, /^Date/, / 3 March/);
  await expect(page.getByText('00:25')).toBeVisible();
  await page.getByRole('button', { name: 'Add' }).click();
  // Searched inside the dialog, because the form behind it has a button with the same name.
  const add = page.getByRole('dialog').getByRole('button', { name: 'Add' });
  // Pressed before a day is chosen, to see that the sheet asks for the missing entry instead of
  // adding an empty one.
  await add.click();
  await expect(page.getByText('Please select duration')).toBeVisible();
  await setDay(page, /^Date/, / 4 March/);
  // The sheet suggests one minute for 4 March, which is replaced by two hours.
  await page.getByRole('button', { name: /^Overtime, 00:01/ }).click();
  await setTime(page, { Hour: '02', Min: '00' });
  await page.getByRole('button', { name: 'Confirm' }).click();
  await add.click();
  await page.getByRole('radio', { name: 'Time off in lieu' }).click();
  // The page's clock is under the test's control, so it has to be moved for timers to fire. A
  // second is enough for the time off to appear.
  await page.clock.runFor(1000);
  await expect(page.getByText('0.45 days')).toBeVisible();
  await submit(page);
  // Both days stand in one request, in the order in which they were entered: 25 minutes as
  // recorded, and the two hours that were set.
  expect(await getFiled(world, /overtime_requests$/)).toEqual([
    {
      overtime_request: {
        input_type: 'multiple',
        compensation: 'time_off_in_lieu',
        overtime_logs_attributes: [
          { date: '2026-03-03', duration: '00:25', employee_shift_id: expect.any(Number) },
          { date: '2026-03-04', duration: '02:00', employee_shift_id: expect.any(Number) },
        ],
      },
    },
  ]);
});

test('editing the overtime of one shift leaves the other shift of that day unchanged', async ({
  page,
  world,
}) => {
  // Two shifts on one day mean that a date alone doesn't identify an entry. The shift has to be
  // kept with it.
  const shifts = [
    { start: '08:00', end: '12:00' },
    { start: '14:00', end: '18:00' },
  ];
  await world.patch({ set: { punching: { employee: { shifts } } } });
  await world.signIn(page, 'employee');
  await openCatalogue(page);
  await page.getByRole('button', { name: 'Overtime', exact: true }).click();
  const add = page.getByRole('dialog').getByRole('button', { name: 'Add' });
  // The form and the sheet can show buttons of the same name. The last one belongs to the sheet,
  // which comes later in the document.
  const setHours = async (name: RegExp, Hour: string) => {
    await page.getByRole('button', { name }).last().click();
    await setTime(page, { Hour, Min: '00' });
    await page.getByRole('button', { name: 'Confirm' }).click();
  };
  await setDay(page, /^Date/, / 9 March/);
  await page.getByRole('button', { name: 'Add' }).click();
  await setDay(page, /^Date/, / 9 March/);
  // The later shift gets two hours and the earlier one gets one hour further down, so a mix-up
  // would show in the durations.
  await choose(page, /^Shift/, /^02:00 PM/);
  await setHours(/^Overtime, /, '02');
  await add.click();
  await page.getByRole('button', { name: /08:00 AM-12:00 PM/ }).click();
  await setHours(/^Overtime, /, '01');
  await add.click();
  await page.getByRole('radio', { name: 'Time off in lieu' }).click();
  await submit(page);

  const [request] = await world.requestsOf('employee');
  await openScreen(page, 'RequestsV2DetailsScreen', request);
  await page.getByRole('button', { name: 'Edit' }).click();
  await page.getByRole('button', { name: /02:00 PM-06:00 PM/ }).click();
  // The sheet has to open with the shift of the entry that was pressed. Falling back to the day's
  // first shift would change the wrong one on saving.
  await expect(page.getByRole('button', { name: /^Shift/ }).last()).toHaveAccessibleName(
    /02:00 PM/,
  );
  // Saved without a change, the entry has to replace itself and neither add a third nor overwrite
  // the other shift.
  await add.click();
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Your request was changed.')).toBeVisible();
  // The fallback keeps the destructuring from throwing when no such call was recorded.
  const [{ body: filed } = { body: {} }] = await world.calls({
    method: 'POST',
    path: /overtime_requests$/,
  });
  const [change] = await world.calls({ method: 'PUT', path: '/overtime_requests/' });
  // Recorded bodies have no known type, so the cast states the shape that overtime requests have
  // in this test.
  const getDays = (body: unknown) =>
    (body as { overtime_request: { overtime_logs_attributes: object[] } }).overtime_request
      .overtime_logs_attributes;
  // Comparing the two lists alone would also pass if both had lost the same entry, so the number
  // is checked first.
  expect(getDays(change?.body)).toHaveLength(2);
  expect(getDays(change?.body)).toEqual(getDays(filed));
});

test('a missing punch is requested from the calendar, and appears there once it is approved', async ({
  page,
  browser,
  world,
}) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await page.getByRole('button', { name: 'Attendance', exact: true }).click();
  await page.getByRole('button', { name: 'Monday 9 March' }).click();
  await page.getByRole('button', { name: 'New Request' }).click();
  await page.getByRole('button', { name: 'Correction' }).click();
  await page.getByRole('button', { name: 'Tap to propose correction' }).click();
  // A clock-out time before the clock-in means the next day.
  await setTime(page, { Hour: '08', Min: '30', 'AM / PM': 'AM' });
  // At 08:30 AM the proposed clock-out lies before the morning's clock-in, so it is taken as the
  // following day. At 05:10 PM it is 9 March again.
  await expect(page.getByText('Next day')).toBeVisible();
  await setTime(page, { Hour: '05', Min: '10', 'AM / PM': 'PM' });
  await expect(page.getByText('Next day')).toBeHidden();
  await page.getByRole('dialog').getByRole('button', { name: 'Submit' }).click();
  await choose(page, /^Select reason/, /^Forgot to punch/);
  await submit(page);
  // Just the clock-out was corrected, so the clock-in stays null. The time is sent together with
  // its date, which settles the day.
  expect(await getFiled(world, /missing_punch_requests$/)).toEqual([
    {
      missing_punch_request: {
        attendance_record_id: expect.any(Number),
        in_time: null,
        out_time: '09 March, 2026 05:10 PM',
        in_time_log_id: null,
        out_time_log_id: null,
        employee_shift_id: expect.any(Number),
        reason: 'forgot_to_punch',
      },
    },
  ]);

  // A second browser context has its own storage, so the manager can be signed in while the
  // employee's page stays as it is.
  const desk = await (await browser.newContext({ baseURL: world.address })).newPage();
  await world.signIn(desk, 'manager');
  await desk.goto('/');
  await desk.getByRole('button', { name: 'Requests', exact: true }).click();
  await desk.getByText('Team Requests', { exact: true }).click();
  await seeRequest(desk, '9 Mar, 2026').first().click();
  await desk.getByRole('button', { name: 'Approve' }).click();
  // Screens further down may stay in the document, so hidden badges are filtered out before the
  // first is taken.
  await expect(desk.getByLabel('Badge: Approved').filter({ visible: true }).first()).toBeVisible();

  // The approval happened in another context. Loading the page again makes the calendar fetch the
  // corrected day.
  await page.reload();
  await page.getByRole('button', { name: 'Attendance', exact: true }).click();
  await page.getByRole('button', { name: 'Monday 9 March' }).click();
  await expect(page.getByText('05:10 PM').first()).toBeVisible();
});

test.describe('after a shift from midnight', () => {
  const now = '2026-03-11T11:00:00+03:00';
  // With a start at midnight, people who come a little early punch on the day before the shift's
  // date.
  const shifts = [{ start: '00:00', end: '08:00' }];
  test.use({ plan: { now, set: { punching: { employee: { shifts } } } } });

  test('punches are corrected on their own day, the evening before or the morning', async ({
    page,
    world,
  }) => {
    // The clock goes back to ten minutes before midnight for the early punch and then forward
    // again. Signing in earlier would show the page a time that later changes.
    await world.patch({ now: '2026-03-10T23:50:00+03:00' });
    await punchElsewhere(world, 'employee');
    await world.patch({ now });
    await world.signIn(page, 'employee');
    await startAt(page, 'RequestSubmissionScreen', { request_type: 'correction' });
    await setDay(page, /^Date/, / 11 March/);
    const propose = page.getByRole('button', { name: 'Tap to propose correction' });
    const send = page.getByRole('dialog').getByRole('button', { name: 'Submit' });
    await propose.click();
    await setTime(page, { Hour: '08', Min: '05', 'AM / PM': 'AM' });
    // 08:05 AM is earlier on the clock than the punch at 11:50 PM, but it belongs to the shift's
    // own date. Comparing clock times alone would move it to 12 March.
    await expect(page.getByText('Next day')).toBeHidden();
    await send.click();
    // Choosing the recorded clock-in makes the next proposal apply to it instead of to the
    // clock-out.
    await page.getByText('Recorded clock-in time').click();
    await propose.click();
    await setTime(page, { Hour: '11', Min: '45', 'AM / PM': 'PM' });
    await send.click();
    // For this shift 11:45 PM is a quarter of an hour early and not almost a day late, so it
    // counts for 10 March.
    await expect(page.getByRole('button', { name: '11:45 PM' })).toContainText(
      'Previous day, 10 Mar',
    );
    await choose(page, /^Select reason/, /^Forgot to punch/);
    await submit(page);
    // The two times carry different dates, although the form was filled for 11 March alone.
    expect(await getFiled(world, /missing_punch_requests$/)).toMatchObject([
      {
        missing_punch_request: {
          in_time: '10 March, 2026 11:45 PM',
          out_time: '11 March, 2026 08:05 AM',
        },
      },
    ]);
  });
});

test('forms that stay open overnight apply the rules and records of the new day', async ({
  page,
  world,
}) => {
  // Sets how many days may pass before an excuse for a personal reason is too late.
  const setWindow = (personal: number) =>
    world.patch({ set: { policies: { employee: { excuseWindowDays: { personal } } } } });
  await setWindow(1);
  await world.signIn(page, 'employee');
  await startAt(page, 'RequestSubmissionScreen', { request_type: 'excuse' });
  await choose(page, /^Type/, /^Full day/);
  await setDay(page, /^Date/, / 10 March/);
  await choose(page, /^Specify why/, /^Personal/);
  const submit = page.getByRole('button', { name: 'Submit', exact: true });
  await expect(submit).toBeEnabled();
  // From 11:00, 14 hours lead to 01:00 on 11 March. The chosen day was today and is now yesterday,
  // which this rule no longer allows.
  await world.passTime(page, 14 * 60);
  const tooLate = page.getByText(/must be requested within 1 day/);
  await expect(tooLate).toBeVisible();
  await expect(submit).toBeDisabled();
  await setWindow(7);
  // The day doesn't change, but choosing it has to fetch the rules again. With remembered rules,
  // the window of one day would still apply.
  await setDay(page, /^Date/, / 10 March/);
  await expect(tooLate, 'the same day is looked up again').toBeHidden();
  await expect(submit).toBeEnabled();

  await openScreen(page, 'RequestSubmissionScreen', { request_type: 'correction' });
  await setDay(page, /^Date/, / 11 March/);
  // It is 01:00 on 11 March, so that day's shift, which ends at 5 in the afternoon, is still
  // ahead.
  await expect(page.getByText('Shift not yet ended')).toBeVisible();
  const description = page.getByRole('textbox').filter({ visible: true });
  await description.fill('I was at the branch');
  // The state is passed as an argument, because the function runs in the page and can't see the
  // test's variables.
  const look = (appState: 'background' | 'active') =>
    page.evaluate((state) => window.device.set({ appState: state }), appState);
  await look('background');
  // After another 24 hours it is 12 March and the shift of 11 March is over. The client learns of
  // this when it comes back to the foreground.
  await world.passTime(page, 24 * 60);
  await look('active');
  await expect(page.getByText('Recorded clock-out time')).toBeVisible();
  await expect(page.getByText('Shift not yet ended')).toBeHidden();
  // New records must not rebuild the form from scratch, or the text typed the day before would be
  // lost.
  await expect(description).toHaveValue('I was at the branch');
  await setDay(page, /^Date/, / 12 March/);
  // 12 March was in the future when the form opened. The calendar has to allow it now.
  await expect(page.getByRole('button', { name: /^Date/ })).toContainText('12 March, 2026');
});

test('an approved leave can be extended, and ended early', async ({ page, world }) => {
  await world.signIn(page, 'onLeave');
  await page.goto('/');
  await page.getByRole('button', { name: 'Requests', exact: true }).click();
  await page.getByRole('button', { name: 'Filters', exact: true }).click();
  await page.getByRole('button', { name: 'Reset filters' }).click();
  await page.getByRole('button', { name: 'Close' }).click();
  const leave = seeRequest(page, '8 Mar - 14 Mar, 2026');
  await leave.click();
  await page.getByRole('button', { name: 'Extend Leave' }).click();
  await choose(page, /^Leave type/, /^Unpaid/);
  // Sent without a return date first: the form has to name the missing entry and stay open.
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Kindly select return date')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await setDay(page, /^Return Date/, / 18 March/);
  await submit(page);
  // The leave ended on 14 March. The extension starts the day after and lasts until the day before
  // the return on the 18th.
  await expect(seeRequest(page, '15 Mar - 17 Mar, 2026')).toBeVisible();

  await leave.click();
  await page.getByRole('button', { name: 'Resume Leave' }).click();
  // An early return shortens the existing leave, so its type is fixed.
  await expect(page.getByRole('button', { name: /^Leave type/ })).toBeDisabled();
  await setDay(page, /^Return Date/, / 12 March/);
  await submit(page);
  const requests = await world.requestsOf('onLeave', { status: 'Approved' });
  await openScreen(page, 'RequestsV2DetailsScreen', requests[0]);
  await expect(page.getByRole('button', { name: 'Extend Leave' })).toBeVisible();
  // The request to return is pending and can't be filed twice, while an extension is still
  // offered.
  await expect(page.getByRole('button', { name: 'Resume Leave' }), 'it was filed').toBeHidden();
  // The pattern covers both kinds of request. 12 March lies within the leave, so the return counts
  // as early, and `return_date` is the first day back, not the last day off.
  expect(await getFiled(world, /leave_(extensions|resumption_requests)$/)).toEqual([
    {
      leave_extension: {
        extended_request_id: expect.any(Number),
        leave_type_id: 3,
        return_date: '2026-03-18',
      },
    },
    {
      leave_resumption_request: {
        leave_request_id: expect.any(Number),
        is_early_return: true,
        return_date: '2026-03-12',
      },
    },
  ]);
});

test('an employee confirms the return from leave, and the form closes even below another screen', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'returning');
  const [leave] = await world.requestsOf('returning');
  await startAt(page, 'RequestsV2DetailsScreen', leave);
  await page.getByRole('button', { name: 'Back from leave' }).click();
  await setDay(page, /^Return Date/, / 9 March/);
  await submit(page);
  // Another screen is opened on top right after the sending, so the form has to close while it
  // isn't the visible one.
  await openScreen(page, 'RequestsV2CreateScreen');
  // Lets the page's timers of the next three seconds fire while the form is still covered.
  await page.clock.fastForward(3000);
  await page.getByRole('button', { name: 'Back' }).last().click();
  // Going back from the upper screen leads past the form to the list, which shows that the form
  // was removed and not merely hidden.
  await expect(page.getByRole('button', { name: 'New request' })).toBeVisible();
  expect(await getFiled(world, /leave_resumption_requests$/)).toMatchObject([
    { leave_resumption_request: { is_early_return: false, return_date: '2026-03-09' } },
  ]);
  await openScreen(page, 'RequestsV2DetailsScreen', leave);
  await expect(page.getByText('Requested on')).toBeVisible();
  // Once the return is confirmed, the leave offers no second confirmation.
  await expect(page.getByRole('button', { name: 'Back from leave' })).toBeHidden();
});

test('an approver turns paid overtime into time off before approving it', async ({
  page,
  world,
}) => {
  // The extra right is set before sign-in, so the page starts with it.
  await world.patch({ set: { people: { manager: { isSuperAdmin: true } } } });
  await world.signIn(page, 'manager');
  await page.goto('/');
  await page.getByRole('button', { name: 'Requests', exact: true }).click();
  await page.getByRole('tab', { name: 'Team Requests' }).click();
  await seeRequest(page, 'Overtime').last().click();
  await expect(page.getByText('As payment')).toBeVisible();
  // Approvers may set the compensation of people whose attendance they can't see.
  const body = { error: 'Not yours to see' };
  // Prepared after the details have appeared, so the refusals meet the editing, which has to work
  // without the attendance records.
  await world.answer({ method: 'GET', path: '*/records', status: 403, body, times: 9 });
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await page.getByRole('radio', { name: 'Time off in lieu' }).click();
  await page.getByRole('button', { name: 'Save', exact: true }).click();
  // The change is saved and shown before the approval, which is a separate step that follows.
  await expect(page.getByText('As time off')).toBeVisible();
  await expect(page.getByText('Approved compensation')).toBeVisible();
  await page.getByRole('button', { name: 'Approve', exact: true }).click();
  await expect(page.getByLabel('Badge: Approved').filter({ visible: true })).toBeVisible();
});
