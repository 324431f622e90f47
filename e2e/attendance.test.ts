/*
 * Tests the attendance tab and its report from sign-in to what appears in the day, week and month
 * views. The clock is fixed to a Thursday in March 2026, on which the dates in the checks depend.
 * Tests prepare refused, late or incomplete answers through `world`, act on the page, and then
 * read either the screen or the calls that the service received. An answer meant for a later load
 * is prepared after the earlier load has shown its result, since it would otherwise hit the wrong
 * request.
 */
import type { Locator, Page } from '@playwright/test';
import { press, swipeTo } from './controls.ts';
import { countLines } from './countLines.ts';
import { expectSignFirst } from './expectSignFirst.ts';
import { startAt } from './openScreen.ts';
import { touchScreen } from './touchScreen.ts';
import { expect, test } from './world.ts';

test.use({ plan: { now: Date.parse('2026-03-19T10:00:00+03:00') } });

async function changeView(page: Page, button: string, view: string) {
  await press(page, button);
  await page.getByRole('radio', { name: view }).click();
}

test('the month view finds a day with a missing punch, and the day view opens its correction', async ({
  page,
  world,
}) => {
  // Prepared before sign-in, these failures come to light much later, when the menu for a new
  // request opens and offers "Retry".
  await world.answer({ method: 'GET', path: '*/policies', status: 500, times: 4, body: {} });
  await world.signIn(page, 'employee');
  await page.goto('/');
  await press(page, 'Attendance');
  await changeView(page, 'Calendar View', 'Month');
  // The full month must be seen first. Its disappearance two steps on then proves that the filter
  // has worked, and the days can be counted.
  await expect(page.getByText('Sunday Mar 1', { exact: true })).toBeVisible();
  await press(page, /Incomplete/i);
  await expect(page.getByText('Sunday Mar 1', { exact: true })).toBeHidden();
  const days = page.getByText(/^\w+day Mar \d+$/);
  await expect(days).toHaveCount(1);
  // The day is read from the screen, as in "Tuesday Mar 3", which gives "3". The later steps use
  // it and need no fixed date.
  const [, day = ''] = /Mar (\d+)/.exec(await days.innerText()) ?? [];

  await changeView(page, 'Calendar View', 'Day');
  // The space in front keeps " 3 March" from also matching "Friday 13 March".
  await press(page, new RegExp(` ${day} March`));
  await expect(page.getByText('No Record')).toBeVisible();
  await press(page, /^Punches/);
  await expect(page.getByText('Punches (1)')).toBeVisible();
  await expect(page.getByText('Head office')).toBeVisible();
  await press(page, 'Show map');
  // Without access to the map service, the frame shows the coordinates.
  await expect(page.frameLocator('iframe').getByText(/^24\.\d{5}, 46\.\d{5}$/)).toBeVisible();
  // The punches stay in the sheet while it slides out.
  const isEmptied = page.getByText('Head office').evaluate(
    (punch) =>
      new Promise<boolean>((resolve) => {
        // The observer reports whether the sheet is still in the document when the punch leaves
        // it. If no sheet is found the result is true, which fails the check below.
        const sheet = punch.closest('[role="dialog"]');
        new MutationObserver(() => {
          if (!punch.isConnected) resolve(sheet?.isConnected ?? true);
        }).observe(document, { childList: true, subtree: true });
      }),
  );
  // The observer above was started without waiting for its result, because it can only finish
  // after this press.
  await press(page, 'Close');
  // False means that the punch and its sheet left the document together, so the sheet wasn't empty
  // while it closed.
  expect(await isEmptied).toBe(false);

  // The map service sends no tiles to pages that send no referrer.
  const maps = 'https://www.openstreetmap.org';
  // This small page takes the place of the embedded map and requests one tile, which is enough to
  // see the referrer.
  const body = '<img src="https://tile.openstreetmap.org/17/1/1.png">';
  await page.route(`${maps}/favicon.ico?*`, (route) =>
    route.fulfill({
      contentType: 'image/svg+xml',
      body: '<svg xmlns="http://www.w3.org/2000/svg"/>',
    }),
  );
  await page.route(`${maps}/export/**`, (route) =>
    route.fulfill({ contentType: 'text/html', body }),
  );
  // Waiting begins before the map is opened, or the request could pass unnoticed.
  const tile = page.waitForRequest(/tile\.openstreetmap/);
  await press(page, /^Punches/);
  await press(page, 'Show map');
  // `allHeaders` also returns headers that the browser adds late, such as the referrer. Here it is
  // the origin of the map page.
  expect(await (await tile).allHeaders()).toMatchObject({ referer: `${maps}/` });
  await press(page, 'Close');

  await press(page, 'New Request');
  // A failed load shows "Retry" instead of an empty list.
  await press(page, 'Retry');
  await press(page, 'Correction');
  // The form writes days with two digits: "3" becomes "03 March, 2026".
  const date = `${day.padStart(2, '0')} March, 2026`;
  await expect(page.getByText(date).first()).toBeVisible();
  // Looks at the latest call, and repeatedly, because the form may ask for this day some time
  // after it has opened.
  await expect
    .poll(async () => (await world.calls({ path: '/missing_punch_requests/new' })).at(-1)?.query)
    .toMatchObject({ 'missing_punch_request[date]': date });
});

test('in Arabic, a lacking or additional hour has its sign in front of the number', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee', 'ar');
  await startAt(page, 'AttendanceScreen');
  await press(page, / 11 مارس/);
  // The pattern allows one character before the sign that is not part of a word, such as an
  // invisible direction mark.
  await expectSignFirst(page.getByText(/^\W?[+-]\d/));
});

test('a manager opens the monthly report of a team member, and from it the days of that month', async ({
  page,
  world,
}) => {
  const { employee } = world.people;
  await world.signIn(page, 'manager');
  // The profile is opened with the team member's data, so the manager sees that person's records
  // instead of their own.
  const userData = { id: employee.id, name: employee.name };
  await startAt(page, 'ProfileScreen', { userData });
  await page.getByText('Records & Reports').click();
  await expect(page.getByText(employee.name).last()).toBeVisible();
  await press(page, 'Attendance / Report');
  await press(page, 'Report');
  await press(page, 'Previous');
  await expect(page.getByText('Total worked hrs')).toBeVisible();
  await press(page, /^Absent/);

  // The list shows the month that was open in the report.
  await expect(page.getByText(/^\w+day Feb \d+$/).first()).toBeVisible();
  const calls = await world.calls({ path: /\/attendance\/employees\/\d+\/records/ });
  // A month can be asked for by its number, as in `month=2`, or by a range such as one from
  // 2026-02-01. Both count as February.
  const ofFebruary = calls.filter(
    ({ query }) => query.month === '2' || /-02-/.test(String(query.from)),
  );
  // Split at the slashes, `/attendance/employees/7/records` has "7" at index 3. Comparing sets
  // fails when the manager's own id appears among the calls, and also when February was never
  // loaded.
  expect(new Set(ofFebruary.map(({ path }) => path.split('/')[3]))).toEqual(
    new Set([String(employee.id)]),
  );

  // Opened from the menu, the report starts with the current month again.
  await press(page, 'Attendance / Report');
  await press(page, 'Report');
  await expect(page.getByRole('heading', { name: 'March' })).toBeVisible();
  await press(page, 'Profile');
  await expect(page.getByText('Records & Reports')).toBeVisible();
});

test('after a refused week, the calendar and the days below it start with the same week again', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await press(page, 'Attendance');
  await changeView(page, 'Calendar View', 'Week');
  // Three Tuesdays, each a week after the one before, stand for three weeks. The cast tells
  // TypeScript that all three exist.
  const weeks = ['3', '10', '17'].map((day) => page.getByText(day, { exact: true }).first());
  const [first, second, third] = weeks as [Locator, Locator, Locator];
  await swipeTo(page, first, second);
  // The second week has to be loaded before the refusal is prepared, so that the refusal meets the
  // third.
  await expect(page.getByText('Tuesday Mar 10')).toBeVisible();
  await world.answer({ method: 'GET', path: '*/records', status: 403, body: { error: 'Not yet' } });
  await swipeTo(page, second, third);
  await press(page, 'OK');
  await press(page, 'Attendance');
  // The list and the calendar above it are checked separately, since one could go back to the
  // first week while the other stays on a later one.
  await expect(page.getByText('Tuesday Mar 3')).toBeVisible();
  await expect(first).toBeInViewport();
});

test('when the days fail to load again, that is said', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await press(page, 'Attendance');
  // Days that have loaded once can still be shown from memory. The failure below therefore
  // concerns a repeated load, where old content could hide the error.
  await expect(page.getByText('First In')).toBeVisible();
  await press(page, 'Home');
  const error = 'Under repair';
  await world.answer({ method: 'GET', path: '*/records', status: 503, times: 4, body: { error } });
  // The time is given in minutes, so two hours pass and the records are no longer fresh when the
  // tab opens again.
  await world.passTime(page, 120);
  await press(page, 'Attendance');
  // Each round moves the page's clock on by four seconds, so that pauses between the client's
  // attempts pass quickly, and then looks briefly for the error.
  await expect(async () => {
    await page.clock.fastForward(4000);
    await expect(page.getByRole('alert')).toContainText(error, { timeout: 500 });
  }).toPass();
});

test('a weekly report leads to the days of that week, and starts with the first week when opened again', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await press(page, 'Attendance');
  await press(page, 'Attendance / Report');
  await press(page, 'Report');
  await changeView(page, 'Calendar View', 'Week');
  const first = page.getByText('3', { exact: true }).first();
  const second = page.getByText('10', { exact: true }).first();
  await swipeTo(page, first, second);
  await press(page, /^Absent/);
  await expect(page.getByText('Thursday Mar 12')).toBeVisible();
  // The list has to show the report's week, and the calendar above it has to have moved there too.
  await expect(second).toBeInViewport();
  await press(page, 'Attendance / Report');
  await press(page, 'Report');
  await expect(first).toBeInViewport();
  await expect(second).not.toBeInViewport();
});

test('home shows no error when the service refuses the attendance records', async ({
  page,
  world,
}) => {
  // This path selects the recorded calls. The prepared answer replaces it with a pattern that
  // begins with a wildcard.
  const records = { method: 'GET', path: '/records' };
  await world.answer({ ...records, path: '*/records', status: 403, body: { error: 'Not yours' } });
  await world.signIn(page, 'employee');
  await page.goto('/');
  // The array must match in length, so the refused load was made once and not repeated. Waiting
  // for it also makes sure that home has had its refusal.
  await expect.poll(() => world.calls(records)).toMatchObject([{ status: 403 }]);
  await press(page, 'Attendance');
  await expect(page.getByText('Thursday 19 March')).toBeVisible();
  await expect(page.getByText('Not yours')).toBeHidden();
});

test('a month that the service refuses shows an error, and the current month stays usable', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await press(page, 'Attendance');
  // March has to be complete before the refusals are prepared. They are then met by April, which
  // "Next" opens.
  await expect(page.getByRole('button', { name: /^Punches/ })).toBeVisible();
  const body = { error: 'Not yours' };
  await world.answer({ method: 'GET', path: '*/records', times: 9, status: 403, body });
  await press(page, 'Next');
  await expect(page.getByRole('alertdialog')).toContainText(body.error);
  await press(page, 'OK');
  await press(page, 'Attendance');
  // After the error is closed, the tab returns to the month that had loaded, instead of asking for
  // the refused one again.
  await expect(page.getByRole('heading', { name: 'March', exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Punches/ })).toBeVisible();
  await expect(page.getByRole('alertdialog')).toBeHidden();
});

test('records and counts that are missing in a response are shown as none', async ({
  page,
  world,
}) => {
  const records = { method: 'GET', path: '*/records' };
  // One count is null, one is a number and the others are absent. The null is expected to be shown
  // as 0.
  const stats = { present: null, absent: 2 };
  const shift = { id: 1, shift_start_time: '09:00 AM', shift_end_time: '05:00 PM' };
  const day = {
    date: '2026-03-19',
    employee_shifts: [{ ...shift, out_time: { value: 'no_record' } }],
  };
  // The client may load the records at its start, before the tab does.
  await world.answer({ ...records, times: 2, body: { data: null } });
  await world.signIn(page, 'employee');
  await page.goto('/');
  await press(page, 'Attendance');
  await expect(page.getByText('Thursday 19 March')).toBeVisible();
  // Prepared before the view changes, so that the week is filled from this answer and not from the
  // empty one.
  await world.answer({ ...records, times: 9, body: { data: { records: [day], stats } } });
  await changeView(page, 'Calendar View', 'Week');
  await page.getByText('19', { exact: true }).first().scrollIntoViewIfNeeded();
  // A count of zero leads to no days, so its button can't be pressed.
  await expect(page.getByRole('button', { name: /^0\s*Present/i })).toBeDisabled();
  await expect(page.getByText('No Record', { exact: true })).toBeVisible();
});

test("content that loads late doesn't move anything that can be pressed", async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await page.goto('/');
  // The delays are set after the start page and before the tab opens, so that the tab first
  // appears without this content.
  await world.answer({ method: 'GET', path: '*/company_calendars/details', delay: 400 });
  await world.answer({ method: 'GET', path: '*/reminders/stats', delay: 800 });
  await press(page, 'Attendance');
  // Measures a day of the calendar, a tab and the punches button, which stand at different
  // heights, so that a shift in one part of the screen is noticed.
  const places = async () =>
    Promise.all(
      [
        page.getByRole('button', { name: 'Tuesday 10 March' }),
        page.getByRole('tab', { name: 'My leave' }),
        page.getByRole('button', { name: /^Punches/ }),
      ].map((target) => target.boundingBox()),
    );
  const atFirst = await places();
  // This and the next two checks wait until the late content has arrived. Measuring earlier would
  // compare the unfinished screen with itself.
  await expect(page.getByRole('button', { name: /^Leave request/ })).toHaveText(/2$/);
  await expect(page.getByText(/^New: Punching from specific/)).toBeVisible();
  await expect(page.getByText('09:00 AM — 05:00 PM')).toBeVisible();
  expect(await places()).toEqual(atFirst);
});

test('a tab that stayed open overnight shows the new day', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await press(page, 'Attendance');
  await expect(page.getByText('Thursday 19 March')).toBeVisible();
  // A new punch has to be listed at the next visit. Without it people would punch again, which
  // would clock them out.
  const punches = page.getByRole('button', { name: /^Punches/ });
  await expect(punches).toHaveText('0');
  await press(page, 'Home');
  await press(page, 'Record punch');
  await expect(page.getByText('Punch recorded successfully')).toBeVisible();
  await press(page, 'Attendance');
  await expect(punches).toHaveText('1');

  await page.evaluate(() => window.device.set({ appState: 'background' }));
  // From Thursday at 10:00, 23 hours lead to Friday at 09:00. The client spends them in the
  // background, as on a phone put away for the night.
  await world.passTime(page, 23 * 60);
  await page.evaluate(() => window.device.set({ appState: 'active' }));
  await expect(page.getByText('Friday 20 March')).toBeVisible();
});

test("the attendance tab's counter of leave requests opens them, and drops after an approval", async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await page.goto('/');
  await press(page, 'Attendance');
  const counters = page.getByRole('button', { name: /^Leave request/ });
  await expect(counters).toHaveText(/2$/);
  await counters.click();
  await expect(page.getByRole('tab', { name: 'Leave requests 2' })).toBeVisible();
  await page.getByRole('button', { name: 'Approve', exact: true }).first().click();
  await expect(page.getByRole('tab', { name: 'Leave requests 1' })).toBeVisible();
  await press(page, 'Back');
  // The counter on the tab has to follow the approval made on another screen, without a new start
  // of the client.
  await expect(counters).toHaveText(/1$/);
});

test('in Arabic a swipe to the right shows the next week', async ({ page, world }) => {
  await world.signIn(page, 'employee', 'ar');
  await page.goto('/');
  await press(page, 'الحضور');
  await changeView(page, 'عرض التقويم', 'أسبوع');
  await expect(page.getByText('الأحد 1 مارس')).toBeVisible();
  // Waits until the menu of views has gone, since it could otherwise catch the swipe.
  await expect(page.getByRole('radio')).toHaveCount(0);
  const row = await page.getByText('3', { exact: true }).first().boundingBox();
  // The finger touches five pixels below the top of the number 3, which puts it in the row of
  // days.
  const finger = await touchScreen(page, (row?.y ?? 0) + 5);
  const swipe = async (from: number, to: number) => {
    await finger.start(from);
    await finger.moveTo(to);
    await finger.end();
  };
  // From 60 to 260 the finger moves right. Arabic runs from right to left, so this goes forward,
  // from the week of 1 March to that of 8 March.
  await swipe(60, 260);
  await expect(page.getByText('الأحد 8 مارس')).toBeVisible();
  await swipe(60, 260);
  await expect(page.getByText('الأحد 15 مارس')).toBeVisible();
  await swipe(260, 60);
  await expect(page.getByText('الأحد 8 مارس')).toBeVisible();
  // Choosing the view that is already active must keep the week that is open.
  await changeView(page, 'عرض التقويم', 'أسبوع');
  await expect(page.getByText('الأحد 8 مارس')).toBeVisible();
  const weeks = (await world.calls({ path: '/records' })).filter(
    ({ query }) => query.view_type === 'weekly',
  );
  // The week of 8 March runs from Sunday to Saturday. The service has to be asked for exactly
  // these limits.
  const week = { from: '2026-03-08', to: '2026-03-14', day: '8' };
  expect(weeks.map(({ query }) => query)).toContainEqual(expect.objectContaining(week));
});

// The pattern finds the text and the last value names the part that must stay in one line. For
// 1268.4 minutes of overtime, 21 hours take 1260 and "8 mins" remain.
for (const [locale, text, part] of [
  ['en', /^21\shrs/, '8 mins'],
  ['ar', /^مرن/, '06:00 AM'],
] as const) {
  test(`on a small phone, a day breaks no "${part}" apart, and its punches are readable`, async ({
    page,
    world,
  }) => {
    await page.setViewportSize({ width: 360, height: 640 });
    const day = {
      id: 5,
      date: '2026-03-19',
      employee_shifts: [
        {
          id: 1,
          open_shift_type: 'open',
          shift_start_time: '10:00 PM',
          shift_end_time: '06:00 AM',
          half_day_leave_type: 'first_half',
        },
      ],
      approved_overtimes: [{ employee_shift_id: 1, overtime_reflection: 1268.4 }],
    };
    const method = 'Face recognition at the northern entrance of the warehouse';
    for (const [path, data] of [
      ['*/records', { records: [day] }],
      ['*/attendance_logs', { attendance_logs: [{ id: 1, reporting_method_i18n: method }] }],
    ] as const) {
      await world.answer({ method: 'GET', path, times: 9, body: { data } });
    }
    await world.signIn(page, 'employee', locale);
    await startAt(page, 'AttendanceScreen');
    expect(await countLines(page.getByText(text), part)).toBe(1);
    await press(page, /\(0\)$/);
    // A ratio of 1 requires the whole text to be on the screen, so a long name that is cut off at
    // the edge fails.
    await expect(page.getByText(method)).toBeInViewport({ ratio: 1 });
  });
}
