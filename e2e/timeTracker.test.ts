/*
 * Plays working days through in the browser and compares what the time tracker shows with the
 * punches that the service received. Each group sets the time at which its day begins, and
 * `world.passTime` moves it on by minutes. The tests disturb the way between a press and its
 * punch: slow or failing answers, reloads, the background, other devices and hasty fingers. The
 * number of bodies sent is the measure for most of them, since a message on the screen alone
 * doesn't prove that exactly one punch was made.
 */
import type { Page } from '@playwright/test';
import { button } from './controls.ts';
import { holdPunches } from './holdPunches.ts';
import { comesToRest, isIdle } from './openScreen.ts';
import { punchElsewhere } from './punchElsewhere.ts';
import { expect, type JourneyWorld, test } from './world.ts';

const PUNCHES = { method: 'POST', path: '/attendance/geofencing_logs' };
/**
 * The star lets the path match whatever stands before it in `world.answer`; the search through the
 * calls takes the name without it.
 */
const DAY = '*employee_punch_restriction';

const texts = {
  en: {
    ahead: 'Shift starts in 10 mins',
    punchIn: 'Punch in',
    punchOut: 'Punch out',
    break: 'Break',
    resume: 'Resume work',
    onBreak: 'On break',
    ended: 'Shift ended',
    recorded: 'Punch recorded successfully',
  },
  ar: {
    ahead: 'يبدأ الدوام خلال 10 دقيقه',
    punchIn: 'تسجيل الحضور',
    punchOut: 'تسجيل الانصراف',
    break: 'استراحة',
    resume: 'العودة إلى العمل',
    onBreak: 'في استراحة',
    ended: 'انتهى الدوام',
    recorded: 'تم تسجيل البصمة بنجاح',
  },
};

async function open(page: Page, world: JourneyWorld, locale: 'en' | 'ar' = 'en') {
  await world.signIn(page, 'employee', locale);
  await page.goto('/');
}

/**
 * Bodies come in the order of the calls. Punches made through `punchElsewhere` are among them, so
 * tests that use it count one more than the page has sent.
 */
const bodies = async (world: JourneyWorld) =>
  (await world.calls(PUNCHES)).map(({ body }) => body as Record<string, unknown>);

test.describe('an ordinary day', () => {
  // Ten minutes before nine, which is why the tracker announces the shift as starting in 10
  // minutes.
  test.use({ plan: { now: '2026-03-10T08:50:00+03:00' } });

  for (const locale of ['en', 'ar'] as const) {
    test(`an employee punches in, takes a break and punches out (${locale})`, async ({
      page,
      world,
    }) => {
      const text = texts[locale];
      await open(page, world, locale);
      await expect(page.getByText(text.ahead)).toBeVisible();
      // The second press of the double click must not become a punch of its own; the list of sent
      // punches below would show it.
      await button(page, text.punchIn).dblclick();
      await expect(page.getByText(text.recorded)).toBeVisible();
      await expect(page.getByText('00:00')).toBeVisible();

      // 190 minutes are 3 hours and 10 minutes, counted from the punch and not from the start of
      // the shift.
      await world.passTime(page, 190);
      await expect(page.getByText('03:10')).toBeVisible();
      await button(page, text.break).click();
      await expect(page.getByRole('heading', { name: text.onBreak })).toBeVisible();
      // Half a minute more: page and service may be a few seconds apart.
      await world.passTime(page, 12.5);
      // The break counts down from 30 minutes: after 12.5 of them about 17:30 is left, and the
      // pattern accepts 17 or 18 minutes.
      await expect(page.getByText(/^00:1[78]:\d\d$/)).toBeVisible();
      await button(page, text.resume).click();
      await expect(button(page, text.break)).toBeVisible();
      // The finished break appears in whole minutes, so 12.5 become 00:12:00.
      await expect(page.getByText('00:12:00')).toBeVisible();

      await world.passTime(page, 300);
      await button(page, text.punchOut).click();
      await expect(page.getByText(text.ended)).toBeVisible();

      const sent = await bodies(world);
      // Punching in and out carry no `log_type`; just the two ends of the break are named. Their
      // place in the order tells the first from the last.
      expect(sent.map(({ log_type }) => log_type)).toEqual([
        undefined,
        'break_start',
        'break_end',
        undefined,
      ]);
      // The latitude travels as a string, and the time zone in seconds: 3 hours × 3600 = 10800,
      // which fits the +03:00 of the plan.
      expect(sent[0]).toMatchObject({
        latitude: '24.7136',
        location_id: expect.any(Number),
        timezone: 10800,
        timestamp: expect.any(Number),
      });
      // `expect.any(Number)` would accept 0 as well, so that value is ruled out separately.
      expect(sent[0]?.location_id).not.toBe(0);
      const events = await page.evaluate(() => window.device.record.events);
      expect(events).toContainEqual(
        expect.objectContaining({
          name: 'Mobile_Home_Tracker_PunchIn_Clicked',
          values: expect.objectContaining({
            locationPermission: 'granted',
            locationRestrictionKey: 'any_location',
          }),
        }),
      );
    });
  }

  test('no punch is sent from outside the permitted places', async ({ page, world }) => {
    await open(page, world);
    // This is 0.02 degrees north of the latitude sent in the test above, a little over 2 km, and
    // matches the distance shown in the list of places.
    await page.evaluate(() =>
      window.device.set({ position: { latitude: 24.7336, longitude: 46.6753 } }),
    );
    await button(page, texts.en.punchIn).click();
    await expect(page.getByText('Make sure you are in the designated area')).toBeVisible();
    await button(page, '3 locations allowed').click();
    await expect(page.getByRole('dialog')).toContainText('2.1 km');
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toBeHidden();
    // Nothing may have been sent up to here. The check comes before the move back, after which a
    // punch is expected.
    expect(await bodies(world)).toEqual([]);

    // Now the difference is 0.0001 degrees, about 11 metres, and the same button has to work
    // without a reload.
    await page.evaluate(() =>
      window.device.set({ position: { latitude: 24.7137, longitude: 46.6753 } }),
    );
    await button(page, texts.en.punchIn).click();
    await expect(page.getByText(texts.en.recorded)).toBeVisible();
  });

  for (const [report, title] of [
    [{ isPositionMocked: true }, 'Invalid location'],
    [{ locationPermission: 'blocked' }, 'Allow using location'],
    [{ areLocationServicesEnabled: false }, 'Enable geolocation'],
  ] as const) {
    test(`no punch is sent with ${JSON.stringify(report)}`, async ({ page, world }) => {
      // An init script runs before the page's own scripts, so the report is already stored when
      // the client starts.
      await page.addInitScript(
        (value) => sessionStorage.setItem('device-hooks:report', JSON.stringify(value)),
        report,
      );
      await open(page, world);
      await button(page, texts.en.punchIn).click();
      await expect(page.getByRole('alert').filter({ hasText: title })).toBeVisible();
      expect(await bodies(world)).toEqual([]);
    });
  }

  test("a punch that the service doesn't return yet is not offered again", async ({
    page,
    world,
  }) => {
    await open(page, world);
    // An enabled button shows that the day has been loaded, so the failures set next meet the
    // requests that follow the punch.
    await expect(button(page, texts.en.punchIn)).toBeEnabled();
    // With the day unavailable after the punch, the client has to rely on the accepted punch
    // itself to show the new state.
    await world.answer({ method: 'GET', path: DAY, status: 503, times: 2, body: {} });
    await button(page, texts.en.punchIn).click();
    await expect(page.getByText(texts.en.recorded)).toBeVisible();
    await expect(page.getByText('Punched in')).toBeVisible();
    await expect(button(page, texts.en.punchIn)).toBeHidden();
    await expect(button(page, texts.en.break)).toBeEnabled();
    expect(await bodies(world)).toHaveLength(1);
  });

  for (const [end, answer] of [
    ['after', {}],
    ['before', { isDone: true, delay: 5000 }],
  ] as const) {
    test(`when the client is closed ${end} the answer to a punch, it doesn't offer the punch again`, async ({
      page,
      world,
    }) => {
      const release = await holdPunches(page, world);
      await open(page, world);
      await expect(button(page, texts.en.punchIn)).toBeEnabled();
      await world.answer({ ...PUNCHES, ...answer });
      await button(page, texts.en.punchIn).click();
      // The reload must wait until the service has the punch; otherwise it could cut off the
      // request and there would be nothing to remember.
      await expect.poll(() => bodies(world)).toHaveLength(1);
      if (end === 'after') await expect(page.getByText(texts.en.recorded)).toBeVisible();
      await page.reload();
      const punchIn = button(page, texts.en.punchIn);
      if (end === 'after') {
        await expect(page.getByText('Punched in')).toBeVisible();
        await expect(punchIn).toBeHidden();
      } else {
        // After a reload without an answer the client can't know yet whether the punch counted. It
        // keeps the button busy, and the press on it must not send a second one.
        await expect(punchIn).toHaveAttribute('aria-busy', 'true');
        await punchIn.click();
      }
      release();
      await expect(button(page, texts.en.break)).toBeEnabled();
      // In both cases the punch from before the reload stays the only one.
      expect(await bodies(world)).toHaveLength(1);
    });
  }

  test("a punch that is still waiting for the day's data is cancelled when the client goes to the background", async ({
    page,
    world,
  }) => {
    await open(page, world);
    await expect(button(page, texts.en.punchIn)).toBeEnabled();
    const setState = (appState: 'background' | 'active') =>
      page.evaluate((state) => window.device.set({ appState: state }), appState);
    await setState('background');
    // The delay is set while the client is in the background, so that it meets the request made on
    // its return, and the press then has to wait for it.
    await world.answer({ method: 'GET', path: DAY, delay: 2000 });
    await setState('active');
    await button(page, texts.en.punchIn).click();
    await setState('background');
    await world.passTime(page, 5);
    await setState('active');
    await expect(page.getByText('No punch was recorded')).toBeVisible();
    await expect(button(page, texts.en.punchIn)).toBeEnabled();
    // The message and the service have to agree: a punch that is reported as not recorded must not
    // be sent later, when the day has arrived.
    expect(await bodies(world)).toEqual([]);
  });

  test("hours after a punch, its success doesn't look like that of the next one", async ({
    page,
    world,
  }) => {
    const setState = (appState: 'background' | 'active') =>
      page.evaluate((state) => window.device.set({ appState: state }), appState);
    await open(page, world);
    await button(page, texts.en.punchIn).click();
    const recorded = page.getByText(texts.en.recorded);
    await expect(recorded).toBeVisible();
    // The phone is put away at once.
    await setState('background');
    // After a minute the message may still be news to someone who put the phone away at once, so
    // it has to stay.
    await world.passTime(page, 1);
    await setState('active');
    await expect(recorded).toBeVisible();
    await setState('background');
    // 495 minutes later the punch-out is due, and an old success message could be mistaken for its
    // confirmation.
    await world.passTime(page, 8 * 60 + 15);
    await setState('active');
    // Sooner than it would close by itself.
    await expect(recorded).toBeHidden({ timeout: 3000 });
    await expect(button(page, texts.en.punchOut)).toBeEnabled();
  });

  test("after a punch-in on another device, the next press doesn't punch out", async ({
    page,
    world,
  }) => {
    await open(page, world);
    await expect(button(page, texts.en.punchIn)).toBeEnabled();
    await punchElsewhere(world, 'employee');
    // The page isn't told about the other punch and still offers to punch in, with a day that is
    // two minutes old.
    await world.passTime(page, 2);
    await button(page, texts.en.punchIn).click();
    await expect(page.getByText('No punch was recorded')).toBeVisible();
    await expect(button(page, texts.en.break)).toBeEnabled();
    // The single punch is the one from the other device; the press has added none.
    expect(await bodies(world)).toHaveLength(1);
  });

  for (const [day, answer] of [
    ['fails to load', { status: 503, body: {} }],
    ['takes too long to load', { delay: 20_000 }],
  ] as const) {
    test(`a punch is recorded even if the day ${day}`, async ({ page, world }) => {
      await open(page, world);
      await expect(button(page, texts.en.punchIn)).toBeEnabled();
      await world.passTime(page, 2);
      // The page has loaded its day once before this, so the trouble meets the press and not the
      // opening. A day that can't be checked in time must not cost the employee the punch.
      await world.answer({ method: 'GET', path: DAY, ...answer });
      await button(page, texts.en.punchIn).click();
      await expect(page.getByText(texts.en.recorded)).toBeVisible();
      expect(await bodies(world)).toHaveLength(1);
    });
  }

  test("a device that isn't linked can punch only after the link is approved", async ({
    page,
    world,
  }) => {
    const link = (deviceBlock: string | null) =>
      world.patch({
        set: { people: { employee: { account: { deviceBlock, deviceBlockScope: 'punches' } } } },
      });
    // The block is set before the page opens. Its scope is the punches, so the tracker itself
    // still appears and the notice comes with the press.
    await link('create_registration_request');
    await open(page, world);
    await button(page, texts.en.punchIn).click();
    await expect(page.getByText('Device not linked')).toBeVisible();
    await link(null);
    await page.keyboard.press('Escape');
    await expect(page.getByText('Device not linked')).toBeHidden();
    // The approval doesn't send the earlier press afterwards: the employee has to press once more.
    expect(await bodies(world)).toEqual([]);
    await button(page, texts.en.punchIn).click();
    await expect(page.getByText(texts.en.recorded)).toBeVisible();
  });

  test("three quick presses punch in once, and don't start a break", async ({ page, world }) => {
    await open(page, world);
    // The place is measured once and used for all presses, so the button must have stopped moving.
    await comesToRest(button(page, texts.en.punchIn));
    const place = await button(page, texts.en.punchIn).boundingBox();
    // Clicking at a point, not through a locator, hits whatever lies there at that moment, as a
    // finger would. A locator would look for the old button and wait for it.
    const press = () => page.mouse.click((place?.x ?? 0) + 100, (place?.y ?? 0) + 20);
    await press();
    await press();
    await expect(page.getByText('Punched in')).toBeVisible();
    await press();
    await expect(button(page, texts.en.break)).toBeEnabled();
    // Break takes exactly the place of the punch button. Without this the third press might have
    // missed it, and the test would prove nothing.
    expect(await button(page, texts.en.break).boundingBox()).toEqual(place);
    expect(await bodies(world)).toHaveLength(1);
  });

  test('the message about a punch covers no tabs, and closes with the next screen once it was shown long enough', async ({
    page,
    world,
  }) => {
    await open(page, world);
    await button(page, texts.en.punchIn).click();
    const message = page.getByRole('alert').filter({ hasText: texts.en.recorded });
    await expect(message).toBeVisible();
    await page.getByRole('button', { name: 'Spend', exact: true }).click();
    await page.getByRole('button', { name: 'Expenses', exact: true }).click();
    await expect(message).toBeVisible();
    // Before this jump the message has outlived two changes of screen. With 2.5 seconds more on
    // the page's clock, the next change closes it.
    await page.clock.fastForward(2500);
    await page.getByRole('button', { name: 'Requests', exact: true }).click();
    await expect(message).toBeHidden();
  });

  test('a day that fails to load shows the error, not a day without a shift', async ({
    page,
    world,
  }) => {
    // The refusal is set before the page opens and holds for nine requests, so that repeated
    // loading doesn't get a proper day by accident.
    await world.answer({
      method: 'GET',
      path: DAY,
      status: 403,
      times: 9,
      body: { error: 'Later' },
    });
    await open(page, world);
    await expect(page.getByText('Later')).toBeVisible();
  });
});

test.describe('at noon', () => {
  test.use({ plan: { now: '2026-03-10T12:00:00+03:00' } });

  test('after a late punch-in on another device, two quick presses on "Record punch" start no break', async ({
    page,
    world,
  }) => {
    await open(page, world);
    const record = button(page, 'Record punch');
    await expect(record).toBeEnabled();
    // Both presses go to this point, even if another button has taken the place of the first by
    // then.
    const place = await record.boundingBox();
    const press = () => page.mouse.click((place?.x ?? 0) + 100, (place?.y ?? 0) + 20);
    await punchElsewhere(world, 'employee');
    await world.passTime(page, 2);
    await press();
    await expect(page.getByText('You clocked in at 12:00 PM')).toBeVisible();
    // The second press follows 0.7 seconds after the new state became visible, which is soon
    // enough to be meant for the old button.
    await page.clock.runFor(700);
    await press();
    await expect(button(page, texts.en.break)).toBeEnabled();
    expect(await bodies(world)).toHaveLength(1);
  });
});

test.describe('at noon, without breaks', () => {
  // Without breaks there is no Break button to move to after a punch-in, so a further press on the
  // same button could end the shift.
  const set = { companies: { wahat: { hasShiftBreaks: false } } };
  test.use({ plan: { now: '2026-03-10T12:00:00+03:00', set } });

  test('after a late punch-in on another device, "Record punch" doesn\'t punch out', async ({
    page,
    world,
  }) => {
    await open(page, world);
    const record = button(page, 'Record punch');
    await expect(record).toBeEnabled();
    await punchElsewhere(world, 'employee');
    await world.passTime(page, 2);
    // The client still believes that the employee hasn't punched in. The press was meant as a
    // start, so it must not be carried out as an end.
    await record.click();
    await expect(page.getByText('No punch was recorded')).toBeVisible();
    await expect(page.getByText('You clocked in at 12:00 PM')).toBeVisible();
    await expect(page.getByText('Working...')).toBeVisible();
    // A hasty second press.
    await record.click();
    await expect(record).not.toHaveAttribute('aria-busy', 'true');
    // Still just the punch from the other device, counted once the button is no longer busy, so
    // that one on its way isn't overlooked.
    expect(await bodies(world)).toHaveLength(1);
    // Whoever sees that and presses again wants to leave.
    await record.click();
    await expect(page.getByText(texts.en.recorded)).toBeVisible();
    // The earlier refusal has to give way quickly, or both messages would contradict each other.
    await expect(page.getByText('No punch was recorded')).toBeHidden({ timeout: 1000 });
  });

  test("the next day's first punch needs one press, also while that day is still loading", async ({
    page,
    world,
  }) => {
    await punchElsewhere(world, 'employee');
    await open(page, world);
    await expect(page.getByText('Working...')).toBeVisible();
    let release = () => {};
    // The function given to a promise runs at once, so `release` is already the real one when the
    // route is set up.
    const isReleased = new Promise<void>((resolve) => {
      release = resolve;
    });
    // Only the request for the following day is held back, so the client has to deal with the
    // press without knowing that day.
    await page.route('**/employee_punch_restriction?*11-03-2026*', async (route) => {
      await isReleased;
      await route.continue();
    });
    await page.evaluate(() => window.device.set({ appState: 'background' }));
    // From noon to noon: yesterday's shift was never punched out, yet the press has to begin the
    // new day and not end the old one.
    await world.passTime(page, 24 * 60);
    await page.evaluate(() => window.device.set({ appState: 'active' }));
    await button(page, 'Record punch').click();
    release();
    await expect(page.getByText(texts.en.recorded)).toBeVisible();
    // One punch is from the other device the day before, the other from this press.
    expect(await bodies(world)).toHaveLength(2);
  });
});

test.describe('a night shift', () => {
  const shifts = [{ start: '22:00', end: '06:00' }];
  test.use({
    plan: { now: '2026-03-10T21:55:00+03:00', set: { punching: { employee: { shifts } } } },
  });

  test('goes on after midnight, even while the client is in the background', async ({
    page,
    world,
  }) => {
    await open(page, world);
    await button(page, texts.en.punchIn).click();
    await expect(button(page, texts.en.break)).toBeEnabled();
    // From 21:55 this leads to 23:59, and the tracker shows 124 minutes as 02:04.
    await world.passTime(page, 124);
    await expect(page.getByText('02:04')).toBeVisible();
    // Two more minutes lead to 00:01 on the next date, and the count has to continue instead of
    // starting again.
    await world.passTime(page, 2);
    await expect(page.getByText('02:06')).toBeVisible();
    const getDays = async () =>
      new Set((await world.calls({ path: DAY.slice(1) })).map(({ query }) => query.date));
    // After midnight the client has to ask for the new date too. The set ignores how often each
    // day was requested.
    await expect.poll(getDays).toEqual(new Set(['10-03-2026', '11-03-2026']));

    await page.evaluate(() => window.device.set({ appState: 'background' }));
    // The client stops its clock only with its next drawing.
    await isIdle(page);
    await world.passTime(page, 340);
    // In the background the display stands still although 340 minutes have passed.
    await expect(page.getByText('02:06')).toBeVisible();
    await page.evaluate(() => window.device.set({ appState: 'active' }));
    // On return the missed time is added at once: 02:06 and 5 hours 40 minutes make 07:46.
    await expect(page.getByText('07:46')).toBeVisible();
    await button(page, texts.en.punchOut).click();
    await expect(page.getByText(texts.en.ended)).toBeVisible();
  });
});

test.describe('a shift from midnight', () => {
  // Workdays are counted from Sunday as 0. The plan begins on a Saturday evening, so the first
  // shift starts on Sunday at midnight.
  const employee = { shifts: [{ start: '00:00', end: '08:00' }], workdays: [0, 1, 2, 3, 4] };
  // The evening before the week's first shift.
  test.use({ plan: { now: '2026-03-14T22:55:00+03:00', set: { punching: { employee } } } });

  test('one punch in the evening before begins it', async ({ page, world }) => {
    await open(page, world);
    await expect(page.getByText('No shift scheduled')).toBeVisible();
    // It is now 23:50, ten minutes before the shift, and the punch is offered although the date is
    // still that of the free day.
    await world.passTime(page, 55);
    await button(page, texts.en.punchIn).click();
    await expect(button(page, texts.en.break)).toBeEnabled();
    await world.passTime(page, 2);
    // The count runs from the punch at 23:50 and not from midnight, so it already shows two
    // minutes at 23:52.
    await expect(page.getByText('00:02')).toBeVisible();
    await expect(button(page, texts.en.break)).toBeEnabled();
    await page.reload();
    await expect(button(page, texts.en.break)).toBeEnabled();
    // This step crosses midnight, after a reload. The punch was made on the date before, and the
    // count still has to include it: 2 + 60 minutes are 01:02.
    await world.passTime(page, 60);
    await expect(page.getByText('01:02')).toBeVisible();
    // 430 minutes after 00:52 it is 08:02, just past the end of the shift.
    await world.passTime(page, 430);
    await button(page, texts.en.punchOut).click();
    await expect(page.getByText(texts.en.ended)).toBeVisible();

    // The second night.
    await world.passTime(page, 950);
    // The service records this punch but its answer is lost. The client has to find out that it
    // counted instead of sending it again.
    await world.answer({ ...PUNCHES, isDone: true, drop: true });
    await button(page, texts.en.punchIn).click();
    await expect(button(page, texts.en.break)).toBeEnabled();
    // In and out on the first night and in on the second; a repeated punch would make four.
    expect(await bodies(world)).toHaveLength(3);
  });

  test("a press after a new start doesn't end it while the day is still loading", async ({
    page,
    world,
  }) => {
    await open(page, world);
    await expect(page.getByText('No shift scheduled')).toBeVisible();
    await world.passTime(page, 55);
    await button(page, texts.en.punchIn).click();
    await expect(button(page, texts.en.break)).toBeEnabled();
    // The route is added after the punch, so the delay of 3 seconds meets the loading that follows
    // the reload.
    await page.route('**/employee_punch_restriction?*15-03-2026*', async (route) => {
      await new Promise((resolve) => setTimeout(resolve, 3000));
      await route.continue();
    });
    await page.reload();
    // While the day is missing, the button doesn't say whether it starts or ends a shift, and a
    // press in that state must not undo the start made just before.
    await button(page, 'Record punch').click();
    await expect(page.getByText('No punch was recorded')).toBeVisible();
    await expect(button(page, texts.en.break)).toBeEnabled();
    expect(await bodies(world)).toHaveLength(1);
  });
});
