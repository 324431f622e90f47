/*
 * Checks how the first generation records a punch: from the button on home, from the punch screen
 * it may open with, and next to punches made on another device. Each group fixes the clock and
 * often the shifts with `plan`, because the time of day decides which screen and which buttons
 * appear. Within a test, `world.passTime` moves the clock, `world.answer` delays or refuses
 * requests, and `window.device` sets what the phone reports. Most tests end by counting the
 * punches that arrived, through `bodies`.
 */
import type { Page } from '@playwright/test';
import { button } from '../controls.ts';
import { expectSignFirst } from '../expectSignFirst.ts';
import { holdPunches } from '../holdPunches.ts';
import { comesToRest, isIdle } from '../openScreen.ts';
import { punchElsewhere } from '../punchElsewhere.ts';
import { signInAs } from '../signIns.ts';
import { expect, type JourneyWorld, test } from '../world.ts';

/**
 * Serves both to look up the punches that arrived and, spread into `world.answer`, to delay or
 * refuse the next one.
 */
const PUNCHES = { method: 'POST', path: '/attendance/geofencing_logs' };
/**
 * The latitude is 0.02 degrees north of the 24.7136 that the first test finds in its punch, which
 * is a little over two kilometres.
 */
const AWAY = { latitude: 24.7336, longitude: 46.6753 };

/**
 * Punches made with `punchElsewhere` are in this list as well, so a test that uses it once expects
 * one entry when the client itself has sent nothing.
 */
const bodies = async (world: JourneyWorld) =>
  (await world.calls(PUNCHES)).map(({ body }) => body as Record<string, unknown>);

/** Opens the client with the redesign switched off. */
async function open(page: Page, world: JourneyWorld, locale: 'en' | 'ar' = 'en') {
  await world.signIn(page, 'employee', locale);
  await world.showFirstGeneration(page);
  await page.goto('/');
}

test.describe('from home', () => {
  // At 11:20 the shift has been running for twenty minutes, which makes a first punch late.
  const shifts = [{ start: '11:00', end: '19:00' }];
  test.use({
    plan: { now: '2026-03-10T11:20:00+03:00', set: { punching: { employee: { shifts } } } },
  });

  test('a late punch is sent once and offers an excuse, and the next punch has to wait', async ({
    page,
    world,
  }) => {
    await open(page, world);
    await expect(page.getByText('In range')).toBeVisible();
    await button(page, 'Punch in/out').click();
    // Both presses land before a response can have changed the button. The list of bodies below
    // has to hold a single punch all the same.
    await button(page, 'CLOCK IN').dblclick();
    await expect(page.getByText('late punch in recorded successfully')).toBeVisible();
    await button(page, 'Submit excuse request').click();
    await expect(button(page, 'Excuse')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(button(page, 'Excuse')).toBeHidden();
    await button(page, 'Punch in/out').click();
    await expect(button(page, /^You can record punch in 00:\d\d$/)).toBeDisabled();
    // Comparing with a list of one checks the number of punches together with the content. The
    // position is sent as a string, and the time zone in seconds: 3 hours × 3600 = 10800 for
    // +03:00.
    expect(await bodies(world)).toEqual([
      expect.objectContaining({ latitude: '24.7136', timezone: 10800 }),
    ]);

    await page.keyboard.press('Escape');
    // The step is in minutes: sixty of them after the punch, one of the shift's eight hours has
    // been worked.
    await world.passTime(page, 60);
    await expect(page.getByText('01:00/08:00')).toBeVisible();
  });

  test('after a punch-in on another device, "CLOCK IN" sends nothing and offers to clock out', async ({
    page,
    world,
  }) => {
    await open(page, world);
    await expect(page.getByText('In range')).toBeVisible();
    await button(page, 'Punch in/out').click();
    // The sheet has to be ready before the other device punches, so that it still offers the
    // punch-in that is about to be outdated.
    await expect(button(page, 'CLOCK IN')).toBeEnabled();
    await punchElsewhere(world, 'employee');
    await world.passTime(page, 1);
    await button(page, 'CLOCK IN').click();
    await expect(page.getByText('No punch was recorded')).toBeVisible();
    await expect(page.getByText('Sure you want to clock out early?')).toBeVisible();
    // The one punch is that of the other device.
    expect(await bodies(world)).toHaveLength(1);
    await button(page, 'CLOCK OUT').click();
    await expect(page.getByText('early punch out recorded successfully')).toBeVisible();
  });

  test("a punch isn't sent hours later because the phone was put away while the day was loading", async ({
    page,
    world,
  }) => {
    await open(page, world);
    await expect(page.getByText('In range')).toBeVisible();
    await button(page, 'Punch in/out').click();
    await world.passTime(page, 1);
    // The delay keeps the request for the day open, so that the clock can be moved between the
    // press and the answer.
    await world.answer({ method: 'GET', path: '*employee_punch_restriction', delay: 2000 });
    // Set up before the press, and awaited before the clock moves. Otherwise the hour might pass
    // before the client had started to load.
    const day = page.waitForRequest(/employee_punch_restriction/);
    await button(page, 'CLOCK IN').click();
    await day;
    await world.passTime(page, 60);
    await expect(page.getByText('No punch was recorded')).toBeVisible();
    expect(await bodies(world)).toEqual([]);
  });

  // Both events discard what the running page has in memory. The pending punch must still be known
  // afterwards, or a second one could be made.
  for (const [event, happen] of [
    ['a new start', (page: Page) => page.reload()],
    [
      'a new sign-in',
      async (page: Page, world: JourneyWorld) => {
        // The next GET, which pressing a tab causes, is told that the session is no longer valid.
        // The client then shows a dialog, and after "OK" the test can sign in anew.
        await world.answer({ method: 'GET', path: '*', status: 401, body: {} });
        await page.getByRole('tab', { name: 'Requests' }).click();
        await button(page, 'OK').click();
        await signInAs(page, world, 'employee');
      },
    ],
  ] as const) {
    test(`a punch that may be made anywhere isn't offered again after ${event}`, async ({
      page,
      world,
    }) => {
      // Changed before the client opens, so that the first load of the settings already has it.
      await world.patch({ set: { punching: { employee: { policy: 'no_restriction' } } } });
      // Held until `release` is called near the end. The success message and the disabled button
      // have to appear before that, without waiting for the service.
      const release = await holdPunches(page, world);
      await open(page, world);
      await button(page, 'Punch in/out').click();
      await button(page, 'CLOCK IN').click();
      await expect(page.getByText('late punch in recorded successfully')).toBeVisible();
      await page.keyboard.press('Escape');
      await happen(page, world);
      await button(page, 'Punch in/out').click();
      await expect(button(page, 'CLOCK IN')).toBeDisabled();
      // From here on the punch can go through, and the client has to move on to the punch-out by
      // itself, with one punch in total.
      release();
      await expect(button(page, 'CLOCK OUT')).toBeEnabled();
      expect(await bodies(world)).toHaveLength(1);
    });
  }

  test('content below the punch card keeps its position while the card loads', async ({
    page,
    world,
  }) => {
    await open(page, world);
    await expect(page.getByText('In range')).toBeVisible();
    await expect(page.getByText('Back from leave?')).toBeVisible();
    // The client stores the heights of the cards only after they were rendered.
    await isIdle(page);
    // This heading is below the cards that load late, so a change of their height would move it.
    const requests = page.getByText('Your requests', { exact: true });
    const getTop = async () => (await requests.boundingBox())?.y;
    const top = await getTop();
    // Four seconds leave enough time to measure the heading while these cards are still loading.
    for (const path of [
      'employee_punch_restriction',
      'applicable_request_types',
      'leaves/summary',
    ]) {
      await world.answer({ method: 'GET', path: `*/${path}`, delay: 4000 });
    }
    await page.reload();
    await expect(requests).toBeVisible();
    expect(await getTop()).toBe(top);
    // Shows that the position above was measured before the card had its content. If the card were
    // already complete, the comparison would prove nothing.
    await expect(button(page, 'Punch in/out')).toBeHidden();
    await expect(page.getByText('In range')).toBeVisible();
    await expect(button(page, 'Leave request')).toBeVisible();
    // Measured a second time with the loaded cards, which must take up the room that was reserved
    // for them.
    expect(await getTop()).toBe(top);
  });

  test('nothing below the punch card moves while a punch is on its way (ar)', async ({
    page,
    world,
  }) => {
    await open(page, world, 'ar');
    await expect(page.getByText('ضمن النطاق')).toBeVisible();
    const requests = page.getByText('طلباتي', { exact: true });
    await comesToRest(requests);
    const place = await requests.boundingBox();
    // Keeps the punch on its way for two seconds, long enough to compare the positions while the
    // progress text is shown.
    await world.answer({ ...PUNCHES, delay: 2000 });
    await button(page, 'تسجيل الحضور أو الانصراف').click();
    await button(page, 'تسجيل الحضور').click();
    await expect(page.getByText('جاري تحديد الموقع...')).toBeVisible();
    // The whole box is compared, so a change in width or height fails as well as a shift.
    expect(await requests.boundingBox()).toEqual(place);
  });

  test('no punch is sent from outside the permitted places or with a faked position', async ({
    page,
    world,
  }) => {
    await open(page, world);
    // Runs in the page, where the `device` object lives; the position is handed over as an
    // argument because the function can't see constants of the test.
    await page.evaluate((position) => window.device.set({ position }), AWAY);
    await expect(page.getByText('Out of range')).toBeVisible();
    await page.getByText('+2 other allowed locations').click();
    await expect(page.getByText('You’re currently out of range.')).toBeVisible();
    await page.keyboard.press('Escape');
    await button(page, 'Punch in/out').click();
    await button(page, 'CLOCK IN').click();
    await expect(page.getByText('Make sure you are in the designated area')).toBeVisible();
    await button(page, 'OK').click();

    // A position reported as mocked gets a message of its own, different from the one for being
    // too far away.
    await page.evaluate(() => window.device.set({ isPositionMocked: true }));
    await button(page, 'Punch in/out').click();
    await button(page, 'CLOCK IN').click();
    await expect(page.getByText('Disable any apps that can change your location')).toBeVisible();
    expect(await bodies(world)).toEqual([]);
    // Besides the message, the attempt has to be recorded as an event. Other events may be in the
    // list, so only the presence of this one is checked.
    const events = await page.evaluate(() => window.device.record.events);
    expect(events.map(({ name }) => name)).toContain('fake_gps_msg_home_page_mobile');
  });

  test("the tabs of the permitted places don't move, whether a place is in range or none", async ({
    page,
    world,
  }) => {
    // The ids of the places are asked from the service rather than written down here. The date in
    // the query is the planned day with the day first.
    const { locations } = await world.ask<{ locations: { id: number }[] }>(
      'employee',
      '/mobile/v2/attendance/configurations/punch_restriction_policies/employee_punch_restriction?date=10-03-2026&template=public&device_identifier=1',
    );
    // The first place is for punching in and the others for punching out. With ids 1, 2 and 3,
    // that gives [1] and [2, 3]. The default of 0 only satisfies the type.
    const [office = 0, ...others] = locations.map(({ id }) => id);
    const places = { punchInPlaceIds: [office], punchOutPlaceIds: others };
    await world.patch({
      set: { punching: { employee: { source: 'custom', hasSeparatePlaces: true, ...places } } },
    });
    await open(page, world);
    await page.getByText('+2 other allowed locations').click();
    const tabs = page.getByRole('tab', { name: /^Punch (in|out)/ });
    // Both tabs are measured together, each time anew, so the two results can be compared as a
    // whole.
    const getPlaces = async () => Promise.all((await tabs.all()).map((tab) => tab.boundingBox()));
    await expect(page.getByText('1 in range')).toBeVisible();
    // `click` waits until the sheet has stopped moving.
    await tabs.first().click();
    const before = await getPlaces();
    // The first tab has a place in range and this one has none, so the content above or below the
    // tabs differs between the two measurements.
    await tabs.last().click();
    await expect(page.getByText('You’re currently out of range.')).toBeVisible();
    expect(await getPlaces()).toEqual(before);
  });

  test('people who have blocked the location can allow it and punch, and a refused punch shows the service’s error', async ({
    page,
    world,
  }) => {
    const body = { error: 'Your shift was cancelled' };
    // Queued from the beginning, yet it meets only a punch that is really sent. The press with the
    // blocked location ends in a dialog instead.
    await world.answer({ ...PUNCHES, status: 400, body });
    await open(page, world);
    await expect(page.getByText('In range')).toBeVisible();
    await page.evaluate(() => window.device.set({ locationPermission: 'blocked' }));
    await button(page, 'Punch in/out').click();
    await button(page, 'CLOCK IN').click();
    await expect(page.getByRole('alertdialog')).toContainText('let the app access your location');
    await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
    await page.evaluate(() => window.device.set({ locationPermission: 'granted' }));
    // The sheet wasn't opened again, so cancelling the dialog must have left it usable, and the
    // new permission has to be noticed without a reload.
    await button(page, 'CLOCK IN').click();
    await expect(page.getByRole('alertdialog')).toContainText(body.error);
  });

  test('in Arabic, additional minutes have their sign in front of the number', async ({
    page,
    world,
  }) => {
    // Punched in at 11:20 and out 500 minutes later, at 19:40, the employee has worked 8:20 hours.
    // That is 20 minutes more than the shift of eight.
    await punchElsewhere(world, 'employee');
    await open(page, world, 'ar');
    await world.passTime(page, 8 * 60 + 20);
    await punchElsewhere(world, 'employee');
    await page.reload();
    // One character may precede the plus sign, such as an invisible mark for the text direction.
    // The text alone doesn't tell where the sign is drawn, hence the helper.
    await expectSignFirst(page.getByText(/^\W?\+20/));
  });
});

test.describe('at noon, after the time to punch in', () => {
  test.use({ plan: { now: '2026-03-10T12:00:00+03:00' } });

  test('after a punch-in on another device, "Record a punch" doesn\'t punch out', async ({
    page,
    world,
  }) => {
    await open(page, world);
    await expect(page.getByText('In range')).toBeVisible();
    await button(page, 'Punch in/out').click();
    const record = button(page, 'Record a punch');
    await expect(record).toBeEnabled();
    // The button was enabled for a punch in. After this, the same press would end the work that
    // has only just begun.
    await punchElsewhere(world, 'employee');
    await world.passTime(page, 1);
    await record.click();
    await expect(page.getByText('No punch was recorded')).toBeVisible();
    await expect(page.getByText('You clocked in at 12:00 PM')).toBeVisible();
    // A hasty second press would punch out.
    await expect(record).toBeDisabled();
    // Still only the punch of the other device: the press was used up by finding that out.
    expect(await bodies(world)).toHaveLength(1);
    // Playwright waits until the button is enabled again, so this is a deliberate second press,
    // and it has to record the punch.
    await record.click();
    await expect(page.getByText('Punch recorded successfully')).toBeVisible();
  });
});

test.describe('in the hour in which most people punch', () => {
  test.use({ plan: { now: '2026-03-10T08:30:00+03:00' } });

  // The texts are given per language, since the test finds the buttons by their names.
  for (const [locale, record, done, home, title] of [
    ['en', 'Record punch', 'Done', 'Go to home', 'Remaining balance'],
    ['ar', 'تسجيل بصمة', 'تم', 'الذهاب إلى الرئيسية', 'الرصيد المتبقي'],
  ] as const) {
    test(`the client opens with the punch screen, and with home after the punch (${locale})`, async ({
      page,
      world,
    }) => {
      await open(page, world, locale);
      // The first start may show either screen, depending on how fast the punch settings load.
      await expect(page.getByText(title).or(button(page, record))).toBeVisible();
      // From the second start on, the client waits for the punch settings, but only for a short
      // time. What arrives later doesn't change the first screen.
      const day = { method: 'GET', path: '*employee_punch_restriction' };
      // This answer comes after the client has given up waiting, so home is shown. The one below,
      // after 1.5 seconds, is still in time for the punch screen; the limit is somewhere between
      // the two.
      await world.answer({ ...day, delay: 3400 });
      await world.answer({ method: 'GET', path: '*/sessions/employee', delay: 4200 });
      await page.reload();
      // The placeholders of a first start may take another four seconds.
      await expect(page.getByText(title)).toBeVisible({ timeout: 15_000 });
      await world.answer({ ...day, delay: 1500 });
      await page.reload();
      await expect(button(page, record)).toBeEnabled();
      // The punch settings can't be loaded again right after the punch.
      await world.answer({ ...day, status: 503, times: 2, body: {} });
      await button(page, record).click();
      await button(page, done).click();
      // The failed readings of the settings may hold this button back, so it gets more time than
      // usual.
      await button(page, home).click({ timeout: 15_000 });
      await expect(page.getByText(title)).toBeVisible();
      expect(await bodies(world)).toHaveLength(1);

      // The time is still within the hour of punching, but with the punch made, a new start has to
      // lead to home.
      await page.reload();
      await expect(page.getByText(title)).toBeVisible();
      await expect(button(page, home)).toBeHidden();
    });
  }
});

test.describe('when work begins in the afternoon', () => {
  // The end at midnight makes this a shift of eight hours, and the start is five minutes ago. The
  // punch screen thus has to follow the person's own shift and not only the morning.
  const shifts = [{ start: '16:00', end: '00:00' }];
  test.use({
    plan: { now: '2026-03-10T16:05:00+03:00', set: { punching: { employee: { shifts } } } },
  });

  test('the client opens with the punch screen, and a running punch disables the button on home too', async ({
    page,
    world,
  }) => {
    await open(page, world);
    // As in the group above, either screen is accepted on the first start.
    await expect(button(page, 'Punch in/out').or(button(page, 'Record punch'))).toBeVisible();
    // From the second start on, the client waits for the punch settings.
    await page.reload();
    await expect(button(page, 'Record punch')).toBeEnabled();
    await world.passTime(page, 1);
    // Keeps the punch running for three seconds, in which the screen is closed and home has to
    // show the same state.
    await world.answer({ method: 'GET', path: '*employee_punch_restriction', delay: 3000 });
    await button(page, 'Record punch').click();
    await button(page, 'Close').click();
    await expect(button(page, 'Punch in/out')).toBeDisabled();
    // The confirmation has to appear although the screen on which the punch began was closed.
    await button(page, 'Done').click();
    expect(await bodies(world)).toHaveLength(1);
    await world.passTime(page, 2);
    await page.reload();
    await expect(page.getByText('Remaining balance')).toBeVisible();
    await expect(button(page, 'Record punch')).toBeHidden();
  });
});

test.describe('in the peak hours', () => {
  test.use({ plan: { now: '2026-03-10T08:30:00+03:00' } });

  test('on the punch screen, push messages are shown, and a pressed one opens its screen', async ({
    page,
    world,
  }) => {
    await open(page, world);
    await expect(
      page.getByText('Remaining balance').or(button(page, 'Record punch')),
    ).toBeVisible();
    await page.reload();
    await expect(button(page, 'Record punch')).toBeVisible();
    const title = 'New cafeteria hours';
    const data = { category_type: 'announcements' };
    // The client may not listen for messages yet when its first button is visible. The message is
    // therefore delivered again in each round until a notification was shown.
    await expect
      .poll(async () => {
        await page.evaluate((message) => window.device.deliverMessage(message), {
          messageId: 'm1',
          notification: { title },
          data,
        });
        return page.evaluate(() => window.device.record.notifications.length);
      })
      .toBeGreaterThan(0);
    // Only the data is passed, without title or id, so the category alone has to lead to the
    // announcements.
    await page.evaluate((message) => window.device.pressMessage(message), { data });
    await expect(page.getByText(title).filter({ visible: true }).first()).toBeVisible();
  });

  test('the biometric lock comes before the punch screen, and a link opens after unlocking', async ({
    page,
    world,
  }) => {
    await world.signIn(page, 'employee');
    await world.showFirstGeneration(page);
    // Init scripts run before the page's own ones, so the client finds the lock switched on and
    // the prompt set to be cancelled at its very first start.
    await page.addInitScript(() => {
      localStorage.setItem('general/is_biometric_enabled', 'true');
      sessionStorage.setItem('device-hooks:report', JSON.stringify({ biometrics: 'cancelled' }));
    });
    await page.goto('/');
    await expect(button(page, 'Login with biometric')).toBeVisible();
    // This is the planned time, as the punch screen would show it. Its absence means that the
    // screen isn't visible behind the lock.
    await expect(page.getByText('08:30')).toBeHidden();
    // The client shows a first prompt by itself. It has to be cancelled before the test lets the
    // next one pass.
    await page.clock.runFor(500);
    // The link arrives while the client is locked. It has to be remembered until the prompt
    // passes, and then opened in place of the punch screen.
    await page.evaluate(() => {
      window.device.openLink('raziziru://survey?id=7');
      window.device.set({ biometrics: 'passes' });
    });
    await button(page, 'Login with biometric').click();
    await expect(button(page, 'Start survey')).toBeVisible();
  });
});

test.describe('before a shift from midnight', () => {
  // Day 0 is Sunday. The plan's clock stands at 23:50 on a Saturday, so the shift that begins ten
  // minutes later belongs to the next date.
  const employee = { shifts: [{ start: '00:00', end: '08:00' }], workdays: [0, 1, 2, 3, 4] };
  // The evening before the week's first shift.
  test.use({ plan: { now: '2026-03-14T23:50:00+03:00', set: { punching: { employee } } } });

  test('after one punch, only a punch out is offered, and the time worked counts from it', async ({
    page,
    world,
  }) => {
    await open(page, world);
    await expect(page.getByText('00:00/08:00')).toBeVisible();
    await button(page, 'Punch in/out').click();
    await button(page, 'Record a punch').click();
    await button(page, 'Done').click();
    // It is now 23:52. The two minutes count although the shift itself hasn't begun.
    await world.passTime(page, 2);
    await expect(page.getByText('00:02/08:00')).toBeVisible();
    await button(page, 'Punch in/out').click();
    await expect(page.getByText('Sure you want to clock out early?')).toBeVisible();
    await expect(button(page, 'CLOCK OUT')).toBeEnabled();
    await page.keyboard.press('Escape');
    // 2 + 128 minutes are 130, or 02:10, at two o'clock in the morning. Counting from the start of
    // the shift would give 02:00, and losing the punch at the change of date would show even less.
    await world.passTime(page, 128);
    await expect(page.getByText('02:10/08:00')).toBeVisible();
    expect(await bodies(world)).toHaveLength(1);
  });
});
