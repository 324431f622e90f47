/*
 * Checks home as people use it: greetings, sections that load on their own, rows of cards, pull to
 * refresh, shortcuts and push messages. Many checks compare positions and not texts: where a card
 * rests, or where the last section stands before and after something above it changes. While
 * things may still move, a position is polled or read after `isIdle`. The state of the device,
 * such as background or foreground, is set and read through `window.device`, and requests are
 * delayed or refused to hold home in a state that would otherwise pass too quickly.
 */
import type { Page } from '@playwright/test';
import type { DeviceReport } from '../src/platform/testHooks/contract.ts';
import { button, press, swipeTo } from './controls.ts';
import { isIdle, openScreen } from './openScreen.ts';
import { touchScreen } from './touchScreen.ts';
import { expect, test } from './world.ts';

/** The distance between the screen's edge and its content. */
const MARGIN = 16;

/** Pulls the page down until it refreshes. */
async function pull(page: Page) {
  // The pull goes 280 pixels down, from 80 to 360. The steps split it into eight moves, so the
  // page sees a drag and not one jump.
  await page.mouse.move(180, 80);
  await page.mouse.down();
  await page.mouse.move(180, 200, { steps: 4 });
  await page.mouse.move(180, 360, { steps: 4 });
  await page.mouse.up();
}

/** Returns a function that reads where the last section stands. */
async function scrollToEnd(page: Page) {
  // The wheel turns much further than needed, and the page stops at its end. Waiting for `isIdle`
  // keeps late content from shifting the place that callers take as their reference.
  const last = button(page, 'My items');
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 5000);
  await expect(last).toBeInViewport();
  await isIdle(page);
  return async () => (await last.boundingBox())?.y;
}

test.describe('a Wednesday, shortly before noon', () => {
  // The start is two minutes before noon, so three minutes later it is 12:01 and another greeting
  // is due. The manager's birthday is on the same day for the Arabic greeting.
  test.use({
    plan: {
      now: '2026-03-11T11:58:00+03:00',
      set: { people: { manager: { dateOfBirth: '1985-03-11' } } },
    },
  });

  test('the greeting changes only when the client comes back, so that no button moves in between', async ({
    page,
    world,
  }) => {
    await world.signIn(page, 'employee');
    await page.goto('/');
    await expect(page.getByText('Let’s get started, Sara').first()).toBeVisible();
    // The button's label depends on the state of the day's punches, so all three wordings are
    // accepted.
    const punch = button(page, /^(Record punch|Punch in|Punch out)$/);
    const place = await punch.boundingBox();
    await world.passTime(page, 3);
    // A new greeting could have another height and push the button away from under a finger. The
    // same box after noon shows that the text was left alone.
    expect(await punch.boundingBox()).toEqual(place);
    // Each state is set by its own call, so the client first notices that it went to the
    // background and then that it is active again.
    const comeBack = async () => {
      for (const appState of ['background', 'active'] as const) {
        await page.evaluate((state) => window.device.set({ appState: state }), appState);
      }
    };
    await comeBack();
    await expect(page.getByText('Here’s what’s happening, Sara').first()).toBeVisible();
    // Twelve hours after 12:01 it is 00:01, which still gets the evening greeting.
    await world.passTime(page, 12 * 60);
    await comeBack();
    await expect(page.getByText('Evening, Sara').first()).toBeVisible();
  });

  test('the Arabic birthday greeting uses the person’s Arabic name', async ({ page, world }) => {
    await world.signIn(page, 'manager', 'ar');
    await page.goto('/');
    await expect(page.getByText('يوم ميلاد سعيد، خالد').first()).toBeVisible();
  });

  for (const isFirstGeneration of [false, true]) {
    test(`nobody has to close a message when home may not read everything (${isFirstGeneration ? 'older' : 'newer'} look)`, async ({
      page,
      world,
    }) => {
      const reads = [
        '/employee_punch_restriction',
        '/leaves/summary',
        '/notifications/unread',
        '/announcement_recipients/unread_exists',
        ...(isFirstGeneration ? ['/requests/statistics', '/attendance_overview'] : []),
      ];
      // The refusals are set before the sign-in, so that the very first reads meet them too. Nine
      // times leaves room for reads that are repeated.
      for (const read of reads) {
        const body = { error: 'Not for you' };
        await world.answer({ method: 'GET', path: `*${read}`, times: 9, status: 403, body });
      }
      await world.signIn(page, 'employee');
      if (isFirstGeneration) await world.showFirstGeneration(page);
      await page.goto('/');
      // A check for a missing dialog proves nothing before the refusals have arrived. So every
      // read must first have ended with 403; as long as a path has no call, the status is
      // undefined and the poll goes on.
      for (const path of reads) {
        await expect
          .poll(async () => (await world.calls({ method: 'GET', path })).at(-1)?.status)
          .toBe(403);
      }
      // The part of home that stays empty says why.
      await expect(page.getByText('Not for you').first()).toBeVisible();
      // `toBeHidden` passes at once if a dialog is merely late, so the page has to come to rest
      // first.
      await isIdle(page);
      await expect(page.getByRole('alertdialog')).toBeHidden();
    });
  }
});

test.describe('an ordinary Tuesday', () => {
  test.use({ plan: { now: '2026-03-10T09:30:00+03:00' } });

  test("a leave approved on the manager's home appears on the employee's after a pull to refresh", async ({
    page,
    world,
    browser,
  }) => {
    const days = '19 May - 20 May, 2026';
    await world.signIn(page, 'employee');
    await page.goto('/');
    // The request's card adds the number of days to the dates, while an approved leave shows the
    // bare dates. The exact match below therefore finds only the approved leave, which doesn't
    // exist yet.
    await expect(page.getByText(`${days} (2 days)`)).toBeVisible();
    await expect(page.getByText(days, { exact: true })).toBeHidden();

    // A context of its own has its own storage, so the manager can be signed in beside the
    // employee.
    const office = await browser.newContext({ baseURL: world.address });
    const desk = await office.newPage();
    await world.signIn(desk, 'manager');
    await desk.goto('/');
    await expect(desk.getByText('Team leave')).toBeVisible();
    const asked = desk.getByRole('button').filter({ hasText: `${days} (2 days)` });
    await swipeTo(desk, button(desk, 'Approve').first(), asked);
    // Every waiting card has an "Approve" button. `and` keeps only the one that lies inside the
    // card of this leave.
    await button(desk, 'Approve').and(asked.getByRole('button')).click();
    await expect(asked.getByLabel('Badge: Approved')).toBeVisible();
    await swipeTo(
      desk,
      desk.getByText('Currently on leave').first(),
      desk.getByText(days, { exact: true }),
    );
    await button(desk, 'Team requests').click();
    await expect(desk.getByRole('tab', { name: 'Team Requests', selected: true })).toBeVisible();
    await button(desk, 'Home').click();
    await button(desk, 'My items').click();
    await expect(desk.getByRole('heading', { name: 'My leave' })).toBeVisible();
    await expect(desk.getByText('Team leave')).toBeHidden();
    await office.close();

    // The employee's page has stayed open and was never reloaded, so the pull alone must bring the
    // approved leave.
    await pull(page);
    await expect(page.getByText(days, { exact: true })).toBeVisible();
  });

  test('after the window was widened, every card of a row can still be reached', async ({
    page,
    world,
  }) => {
    await world.signIn(page, 'manager');
    await page.goto('/');
    const decision = button(page, 'Approve').first();
    await expect(decision).toBeVisible();
    // The cards are on the screen before the window grows, so the row has to adapt what it worked
    // out for the narrow width.
    await page.setViewportSize({ width: 1100, height: 812 });
    const asked = page.getByRole('button').filter({ hasText: '19 May - 20 May, 2026 (2 days)' });
    await swipeTo(page, decision, asked);
  });

  test('a row of cards stays where it was while another tab was open', async ({ page, world }) => {
    await world.signIn(page, 'manager');
    await page.goto('/');
    const approve = button(page, 'Approve');
    await expect(approve.first()).toBeVisible();
    const cards = page.getByRole('button').filter({ has: approve });
    const card = cards.nth(1);
    // Swiping on to the third card should leave the second one resting at the start of the row.
    await swipeTo(page, approve.first(), cards.nth(2));
    // Boxes can have fractions, hence the rounding. A card without a box counts as 0, which
    // differs from `MARGIN` and keeps the poll waiting.
    const getStart = async () => Math.round((await card.boundingBox())?.x ?? 0);
    await expect.poll(getStart).toBe(MARGIN);

    await press(page, 'Requests');
    await expect(page.getByRole('tab', { name: 'My Requests' })).toBeVisible();
    await press(page, 'Home');
    await expect(card).toBeVisible();
    await isIdle(page);
    // This is read once, without polling: after the return the row must already stand there.
    expect(await getStart()).toBe(MARGIN);
  });

  test('a row of cards rests at a card, even if its screen was left during the swipe', async ({
    page,
    world,
  }) => {
    await world.signIn(page, 'manager');
    await page.goto('/');
    const approve = button(page, 'Approve');
    await approve.first().scrollIntoViewIfNeeded();
    const card = page.getByRole('button').filter({ has: approve }).nth(1);
    // The finger touches 20 pixels below the top edge of the second card, so that the swipe starts
    // on the row.
    const finger = await touchScreen(page, ((await card.boundingBox())?.y ?? 0) + 20);
    await finger.start(320);
    await finger.moveTo(60);
    await finger.end();
    // The other screen opens right after the finger is lifted, when the row may still be gliding.
    // It must not stay between two cards.
    await openScreen(page, 'LanguageSettingsScreen');
    await expect(card).toBeHidden();
    await press(page, 'Back');
    await expect.poll(async () => Math.round((await card.boundingBox())?.x ?? 0)).toBe(MARGIN);
  });

  test('in Arabic, a swipe leads to the next request, also when one is added meanwhile', async ({
    page,
    world,
  }) => {
    await world.signIn(page, 'manager', 'ar');
    await page.goto('/');
    const approve = button(page, 'اعتماد');
    await approve.first().scrollIntoViewIfNeeded();
    const cards = page.getByRole('button').filter({ has: approve });
    // A handle stays with this one element. The locator would count again after the approval, when
    // the first card may have lost its button, and `nth(1)` could then be another card.
    const next = await cards.nth(1).elementHandle();
    const { y = 0 } = (await next?.boundingBox()) ?? {};
    const finger = await touchScreen(page, y + 20);
    // After a decision, the list is loaded again and has one more request at its end.
    const isReleased = Promise.withResolvers<void>();
    // The reload is held until the swipe is over, so that the new list arrives at a row that has
    // just been moved.
    await page.route(/requests\/approvals\?/, async (route) => {
      await isReleased.promise;
      await route.continue();
    });
    // Both waits are set up before the press, because a request that is sent at once would
    // otherwise be missed.
    const reload = page.waitForResponse(/requests\/approvals\?/);
    const asked = page.waitForRequest(/requests\/approvals\?/);
    await approve.first().click();
    await asked;
    // In Arabic the row runs from right to left, so the finger moves to the right to reach the
    // next card.
    await finger.start(60);
    await finger.moveTo(320);
    await finger.end();
    isReleased.resolve();
    await reload;
    // Measures from the right edge of a screen that is 375 wide, where an Arabic row begins. A
    // card at x = 39 with a width of 320 gives 375 - 39 - 320 = 16.
    const getEnd = async () => {
      const { x = 0, width = 0 } = (await next?.boundingBox()) ?? {};
      return Math.round(375 - x - width);
    };
    // The place is checked twice: first until the swipe has settled, then after the longer list
    // was rendered, which must not move the row.
    await expect.poll(getEnd).toBe(MARGIN);
    await isIdle(page);
    expect(await getEnd()).toBe(MARGIN);
  });

  test('after a pull to refresh, the newest request is the first card', async ({ page, world }) => {
    await world.signIn(page, 'employee');
    await page.goto('/');
    await expect(page.getByRole('heading', { name: 'My requests' })).toBeVisible();
    const directedTo = { directed_to_en: 'Gulf Bank', directed_to_ar: '' };
    const { id } = world.people.employee;
    const path = `/mobile/v2/employees/${id}/letter_requests?`;
    // The letter is filed directly with the service, so the open page learns of it only through
    // the pull.
    await world.ask('employee', path, {
      letter_request: { letter_type_id: 1, date: '2026/03/10', reason: '', ...directedTo },
    });
    await pull(page);
    const filed = page.getByRole('button').filter({ hasText: 'Salary certificate' });
    // The row must both put the new card first and stand at its beginning. If it kept its place by
    // the old first card, the new one would lie outside the margin.
    await expect
      .poll(async () => Math.round((await filed.first().boundingBox())?.x ?? 0))
      .toBe(MARGIN);
  });

  test('at the end of home, nothing moves when a section above turns out to be empty', async ({
    page,
    world,
  }) => {
    await world.signIn(page, 'manager');
    // Nobody of the team is on leave, which the service says late.
    await page.route(/approvals\?.*filter\[duration]/, async (route) => {
      // Three seconds are enough to see the heading and scroll to the end before the empty answer
      // removes the section.
      await new Promise((resolve) => setTimeout(resolve, 3000));
      await route.fulfill({ json: { data: { requests: [], pagination: {} } } });
    });
    await page.goto('/');
    const heading = page.getByRole('heading', { name: 'Team leave' });
    await expect(heading).toBeVisible();
    const getPlace = await scrollToEnd(page);
    const place = await getPlace();
    await expect(heading).toBeHidden();
    // The section above is gone, so the content has become shorter. An equal place means that the
    // scroll position made up for its height.
    expect(await getPlace()).toBe(place);
  });

  test('at the end of home, nothing moves while the requests are loaded again after hours', async ({
    page,
    world,
  }) => {
    await world.signIn(page, 'manager');
    await page.goto('/');
    await expect(button(page, 'Approve').first()).toBeVisible();
    const getPlace = await scrollToEnd(page);
    const place = await getPlace();
    await page.evaluate(() => window.device.set({ appState: 'background' }));
    await world.passTime(page, 120);
    // The delay is set after home was loaded and before the client comes back, so it slows down
    // only the reload.
    await world.answer({ method: 'GET', path: '/requests/approvals', delay: 1500, times: 9 });
    await page.evaluate(() => window.device.set({ appState: 'active' }));
    // No "Approve" button marks the moment when the old cards are gone and the new ones are still
    // loading. The place is compared in this state and again after the cards are back.
    await expect(button(page, 'Approve')).toHaveCount(0);
    expect(await getPlace()).toBe(place);
    await expect(button(page, 'Approve').first()).toBeVisible();
    expect(await getPlace()).toBe(place);
  });

  test('a section that fails to load shows the reason and can be loaded again', async ({
    page,
    world,
  }) => {
    const error = 'Announcements are being moved.';
    // The client may load announcements before home does, so every request fails until "Retry" is
    // pressed.
    const announcements = '**/hr/announcement_recipients*';
    await page.route(announcements, (route) => route.fulfill({ status: 404, json: { error } }));
    await world.signIn(page, 'employee');
    await page.goto('/');
    await expect(page.getByText(error)).toBeVisible();
    await expect(page.getByRole('heading', { name: 'My leave' })).toBeVisible();
    // The refusal must end before "Retry" is pressed, or the new attempt would fail as well.
    await page.unroute(announcements);
    await button(page, 'Retry').click();
    await expect(page.getByText('Questions and answers on working from home')).toBeVisible();
  });

  test('the chosen shortcuts stay on the device and open their forms', async ({ page, world }) => {
    await world.signIn(page, 'employee');
    await page.goto('/');
    await button(page, 'Add new quick action').click();
    for (const name of ['Punch correction', 'Overtime', 'Leave', 'Excuse']) {
      await page.getByRole('checkbox', { name }).click();
    }
    await button(page, 'Add as quick action').click();
    await expect(button(page, 'Punch correction')).toBeHidden();
    // After a reload, only what was stored is left of the choice. "New request" is awaited first,
    // because on an empty page "Leave" would be hidden in any case.
    await page.reload();
    await expect(button(page, 'New request')).toBeVisible();
    await expect(button(page, 'Leave')).toBeHidden();
    await button(page, 'Excuse').click();
    await expectScreen(page, 'RequestSubmissionScreen');
  });
});

/** Taps a button three times at once. */
async function pressHastily(page: Page, name: string) {
  // The place is measured once, before the first tap. The taps go to coordinates and not to the
  // button, so the later ones hit whatever stands there by then.
  const box = await button(page, name).first().boundingBox();
  if (!box) throw new Error(`"${name}" is not there`);
  const tap = () => page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2);
  await Promise.all([tap(), tap(), tap()]);
}

test('extra taps on a button press nothing on the screen that it opens', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await page.goto('/');
  await expect(button(page, 'New request')).toBeVisible();
  // On the next screen, a kind of request takes the place of this shortcut.
  await pressHastily(page, 'New request');
  await expectScreen(page, 'RequestsV2CreateScreen');
  await expect(button(page, 'Leave')).toBeVisible();
});

/**
 * Reads the newest note that the client left about its navigation. It is polled because the note
 * may come some time after the press. Tests above can use this constant since they run after the
 * whole module was loaded.
 */
const expectScreen = (page: Page, route: string) =>
  expect
    .poll(() => page.evaluate(() => window.device.record.crashNotes.at(-1)))
    .toContain(`Navigated to ${route}`);

test('a pressed push message opens the screen that it is about', async ({ page, world }) => {
  const launchMessage = { data: { category_type: 'survey', survey_id: '7' } };
  await page.addInitScript(
    (report: Partial<DeviceReport>) => {
      // The script runs again at every load of the page. Without this check, a later load would
      // write the launch message over what the report holds by then.
      if (sessionStorage.getItem('device-hooks:report')) return;
      sessionStorage.setItem('device-hooks:report', JSON.stringify(report));
    },
    { launchMessage },
  );
  await world.signIn(page, 'employee');
  await page.goto('/');
  await expectScreen(page, 'StartSurveyScreen');

  await page.evaluate(() =>
    window.device.pressMessage({ data: { category_type: 'announcements' } }),
  );
  await expectScreen(page, 'NotificationScreenV2');

  // This message arrives while the client is active, so it becomes a notification on the device
  // first and opens nothing until that is pressed.
  await page.evaluate(() => {
    const data = { category_type: 'attendance_reminder', notification_type: 'before_shift_ends' };
    window.device.deliverMessage({ messageId: 'm1', notification: { title: 'Punch out' }, data });
  });
  const getShown = () => page.evaluate(() => window.device.record.notifications);
  await expect
    .poll(async () => (await getShown()).map(({ title }) => title))
    .toEqual(['Punch out']);
  await page.evaluate(() => {
    const [shown] = window.device.record.notifications;
    if (shown) window.device.pressNotification(shown);
  });
  // A pressed attendance reminder leaves the open screen as it is.
  await expect.poll(getShown).toEqual([]);
  // The newest note is still that of the announcements' tab, so the reminder led nowhere.
  await expectScreen(page, 'NotificationsV2AnnouncementsTab');

  // While the client is in the background, messages are counted on its icon.
  await page.evaluate(() => {
    // The state has to change before the messages arrive, as they are treated by the state at
    // their arrival. Three messages make a badge of 3 and no notification of the client's own.
    window.device.set({ appState: 'background' });
    for (const messageId of ['m2', 'm3', 'm4']) window.device.deliverMessage({ messageId });
  });
  await expect.poll(() => page.evaluate(() => window.device.record.badge)).toBe(3);
  expect(await getShown()).toEqual([]);
});
