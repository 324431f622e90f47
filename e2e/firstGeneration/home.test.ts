/*
 * Checks the home screen of the first generation and what can be reached from it: tabs, cards of
 * requests, announcements, the assistant, sheets and shortcuts. Each test starts with `open`,
 * which signs in and switches the redesign off before the page loads, then changes the world
 * behind the client's back or delays an answer to catch the screen in between. Several tests press
 * at fixed coordinates, since a locator's click would wait until its own element is free and so
 * could never hit what has just moved under the finger. The page's clock is fixed by the plan and
 * moved by hand where timing matters.
 */
import type { Page } from '@playwright/test';
import { askForLoan } from '../askForLoan.ts';
import { setDay } from '../forms.ts';
import { comesToRest, isIdle } from '../openScreen.ts';
import { rejectElsewhere } from '../requestListSteps.ts';
import { expect, type JourneyWorld, type Role, test } from '../world.ts';

// Outside the peak hours, in which the first generation opens with the punch screen.
test.use({ plan: { now: '2026-03-10T11:00:00+03:00' } });

/** Opens the client with the redesign switched off, and returns its tabs. */
async function open(page: Page, world: JourneyWorld, role: Role, locale: 'en' | 'ar' = 'en') {
  // The role and the generation are set before the first navigation, so the page starts with both.
  // Waiting for the first tab lets callers press one right away.
  await world.signIn(page, role, locale);
  await world.showFirstGeneration(page);
  await page.goto('/');
  const tabs = page.getByRole('tablist').last().getByRole('tab');
  await expect(tabs.first()).toBeVisible();
  return tabs;
}

test('each tab opens, and a dot marks "Requests" while some are pending', async ({
  page,
  world,
}) => {
  const tabs = await open(page, world, 'manager');
  await expect(tabs).toHaveText(['Home', 'Attendance', 'Requests', 'Spend', 'Employees']);
  await expect(page.getByTestId('requests-dot')).toBeVisible();
  expect(await page.evaluate(() => window.device.record.badge), 'counts messages alone').toBe(0);
  for (const [name, sign] of [
    ['Attendance', 'Records'],
    ['Requests', 'My requests'],
    ['Employees', 'Sara Al-Otaibi'],
  ] as const) {
    // The sign may also exist in a screen that is mounted but hidden, hence the filter for visible
    // matches.
    await tabs.filter({ hasText: name }).click();
    await expect(page.getByText(sign).filter({ visible: true }).first()).toBeVisible();
  }
  await tabs.filter({ hasText: 'Home' }).click();
  await page.getByTestId('calendar-date-button').click();
  await expect(page.getByText('Records').filter({ visible: true }).first()).toBeVisible();
  const profile = page.getByRole('button', { name: 'Profile', exact: true });
  // The count is taken among visible buttons only, so a profile button in a hidden screen does no
  // harm.
  await expect(profile.filter({ visible: true }), 'which would lead home').toHaveCount(0);
});

test('the age of announcements is updated while home stays open', async ({ page, world }) => {
  await open(page, world, 'employee');
  await expect(page.getByText('5 hours ago')).toBeAttached();
  // 180 minutes are three hours, so "5 hours ago" has to become "8 hours ago" without a reload.
  await world.passTime(page, 180);
  await expect(page.getByText('8 hours ago')).toBeAttached();
});

test("home reloads the team's requests before they can be decided on", async ({ page, world }) => {
  const tabs = await open(page, world, 'manager');
  await page.getByTestId('dropdown-button').click();
  await page.getByTestId('team_requests-button').click();
  const cards = page.getByTestId('request-list-card');
  await expect(cards.first()).toContainText('Abdulrahman');

  // The client is not told of this rejection: its first card is still Abdulrahman's until home is
  // shown again, and only the reload brings Saad's to the front.
  await rejectElsewhere(world);
  await tabs.filter({ hasText: 'Attendance' }).click();
  await expect(page.getByText('Records').filter({ visible: true }).first()).toBeVisible();
  // Set after home's first load, so that it holds up the reload that follows. The second of delay
  // is the time in which the missing buttons can be observed.
  await world.answer({ method: 'GET', path: '/requests/approvals', delay: 1000 });
  await tabs.filter({ hasText: 'Home' }).click();
  // While the cards are reloaded, there are no buttons: the next request could move under the
  // finger.
  await expect(page.getByTestId('approve-button')).toHaveCount(0);
  await expect(cards.first()).toContainText('Saad');
});

test('a menu that was left open no longer covers the requests when home is shown again', async ({
  page,
  world,
}) => {
  const tabs = await open(page, world, 'employee');
  await page.getByTestId('dropdown-button').click();
  await expect(page.getByRole('menu')).toBeVisible();
  await tabs.filter({ hasText: 'Attendance' }).click();
  await expect(page.getByText('Records').filter({ visible: true }).first()).toBeVisible();
  await tabs.filter({ hasText: 'Home' }).click();
  // Home's own button is awaited first. Otherwise the menu could count as hidden merely because
  // another screen is still showing.
  await expect(page.getByTestId('dropdown-button')).toBeVisible();
  await expect(page.getByRole('menu')).toBeHidden();
});

test('a double press in the menu above the requests opens none of them', async ({
  page,
  world,
}) => {
  const tabs = await open(page, world, 'employee');
  // A card has to be there before the double press, or the second click would have nothing to open
  // and the test would prove nothing.
  await expect(page.getByTestId('request-list-card').first()).toBeVisible();
  await page.getByTestId('dropdown-button').click();
  await page.getByTestId('my_requests-button').dblclick();
  await expect(page.getByRole('menu')).toBeHidden();
  // The tab bar must still respond, which shows that home was not left for a request.
  await tabs.filter({ hasText: 'Attendance' }).click();
  await expect(page.getByText('Records').filter({ visible: true }).first()).toBeVisible();
});

test('a press on home meets no request that has just taken the place of another one', async ({
  page,
  world,
}) => {
  const tabs = await open(page, world, 'employee');
  const cards = page.getByTestId('request-list-card');
  await expect(cards.first()).toContainText('Annual');
  await tabs.filter({ hasText: 'Attendance' }).click();
  await expect(page.getByText('Records').filter({ visible: true }).first()).toBeVisible();
  // The new loan is filed while home is out of sight, and its amount makes the card recognisable.
  // The delayed answer lets home appear with the old cards first, so that the new one really takes
  // another's place.
  await askForLoan(world, 900);
  await world.answer({ method: 'GET', path: '/requests/approvals', delay: 1500 });
  // Not awaited yet: the observer has to be in place before "Home" is pressed, and its result is
  // read afterwards.
  const metAtOnce = page.evaluate(
    () =>
      new Promise<string | undefined>((resolve) => {
        // The callback runs right after a change to the document, before the next frame is
        // painted, so it sees the new card at the earliest moment. Changes are ignored until the
        // first card shows 900.00; then it stops observing and answers once.
        new MutationObserver((_, observer) => {
          const card = document.querySelector('[data-testid=request-list-card]');
          if (!card?.textContent.includes('900.00')) return;
          observer.disconnect();
          const { left, top } = card.getBoundingClientRect();
          // Asks the browser what a finger would meet 50 pixels inside the card. The result is
          // undefined unless that element lies within a button.
          const met = document.elementFromPoint(left + 50, top + 50);
          resolve(met?.closest('[role=button]')?.textContent ?? undefined);
        }).observe(document.body, { childList: true, subtree: true, attributes: true });
      }),
  );
  await tabs.filter({ hasText: 'Home' }).click();
  expect(await metAtOnce).toBeUndefined();
  // A locator's click waits until the card accepts presses, so this shows that the protection ends
  // by itself.
  await cards.first().click();
  await expect(page.getByText('900.00').filter({ visible: true }).first()).toBeVisible();
});

test('a double press on the plus chooses nothing in the sheet that opens', async ({
  page,
  world,
}) => {
  await open(page, world, 'employee');
  const plus = page.getByRole('tablist').last().getByRole('button', { name: 'New request' });
  const heading = page.getByText('Select Request Type');
  await plus.click();
  await expect(heading).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await expect(heading).toBeHidden();
  // Measured while the sheet is closed, as both presses go to this point whatever lies there by
  // then. A box at x 160 that is 56 wide gives 188 as the middle.
  const { x = 0, y = 0, width = 0, height = 0 } = (await plus.boundingBox()) ?? {};
  const tap = () => page.mouse.click(x + width / 2, y + height / 2);
  // The clock stands still, so that the second press comes 350 ms after the first on any machine.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await tap();
  // Runs the page's timers for 350 ms, so the sheet is already on its way when the second press
  // lands.
  await page.clock.runFor(350);
  await tap();
  await page.clock.resume();
  await expect(heading).toBeVisible();
  // A form opened by mistake could take a moment to appear, so the page is left to settle before
  // its absence is checked.
  await isIdle(page);
  await expect(page.getByText('Traveler information')).toBeHidden();
});

test('a double press on the checkbox for a team member leaves the sheet open', async ({
  page,
  world,
}) => {
  await open(page, world, 'manager');
  await page.getByRole('tablist').last().getByRole('button', { name: 'New request' }).click();
  const checkbox = page.getByRole('checkbox');
  // Hovering scrolls the checkbox into view. It must also have stopped moving, or the coordinates
  // taken next would be out of date.
  await checkbox.hover();
  await comesToRest(checkbox);
  const { x = 0, y = 0 } = (await checkbox.boundingBox()) ?? {};
  await page.mouse.click(x + 10, y + 10);
  // The footer has grown, and "Cancel" is below the finger.
  await expect.poll(async () => (await checkbox.boundingBox())?.y).toBeLessThan(y - 50);
  // The mouse has not moved, so this lands on the old spot, and a click count of 2 makes it the
  // second half of a double click.
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
  await isIdle(page);
  // Fails both if the sheet was closed and if the second press unticked the box.
  await expect(checkbox).toBeChecked();
});

test('a double press on "Next" opens the form for the team member, without the sheet above it', async ({
  page,
  world,
}) => {
  await open(page, world, 'manager');
  await page.getByRole('tablist').last().getByRole('button', { name: 'New request' }).click();
  const heading = page.getByText('Select Request Type');
  await page.getByRole('checkbox').click();
  await page.getByText('Select One Team Member').click();
  await page.getByText('Sara Al-Otaibi').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Loan' }).click();
  const next = page.getByRole('button', { name: 'Next', exact: true });
  // A press by coordinates does not wait for the button to be enabled or at rest, so both are
  // checked by hand.
  await expect(next).toBeEnabled();
  await comesToRest(next);
  const { x = 0, y = 0 } = (await next.boundingBox()) ?? {};
  const tap = () => page.mouse.click(x + 20, y + 20);
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await tap();
  // Only 100 ms lie between the presses, whatever the speed of the machine.
  await page.clock.runFor(100);
  await tap();
  await page.clock.resume();
  // The form's own button proves that it opened; the heading then shows that no sheet was left
  // above it.
  await expect(page.getByRole('button', { name: 'Submit' })).toBeVisible();
  await expect(heading).toBeHidden();
});

test('the shortcuts to requests move nothing below when they arrive, in Arabic on a wide phone either', async ({
  page,
  world,
}) => {
  await page.setViewportSize({ width: 412, height: 915 });
  await open(page, world, 'employee', 'ar');
  const shortcut = page.getByRole('button', { name: 'تصحيح البصمة' });
  await expect(shortcut).toBeVisible();
  // From the second start on, the heights of the cards above are known.
  await world.answer({ method: 'GET', path: '*/applicable_request_types', delay: 2000 });
  await page.reload();
  const menu = page.getByTestId('dropdown-button');
  await expect(page.getByTestId('request-list-card').first()).toBeVisible();
  await expect(shortcut).toBeHidden();
  // The menu stands below the shortcuts. Its box is taken before and after they arrive, and
  // position and size must both be the same.
  const before = await menu.boundingBox();
  await expect(shortcut).toBeVisible();
  expect(await menu.boundingBox()).toEqual(before);
});

test('home shows announcements, unless the company hides them', async ({ page, world }) => {
  const balance = page.getByText('Remaining balance');
  const announcements = page.getByTestId('announcements-btn');
  // Measures from the top of the announcements to the top of the balance, so scrolling does not
  // affect it: tops at 300 and 520.4 give 220. Without a box for either, the result is null.
  const getRoom = async () => {
    const [from, to] = [await announcements.boundingBox(), await balance.boundingBox()];
    return from && to && Math.round(to.y - from.y);
  };
  await open(page, world, 'employee');
  await expect(page.getByText('New cafeteria hours')).toBeAttached();
  // On the very first start nobody knows yet that this card will stand between the two.
  await expect(page.getByText('Back from leave?')).toBeAttached();
  const room = await getRoom();
  // Replaces the unread announcements by the short message that there are none, which must take up
  // the same room.
  await world.answer({
    method: 'GET',
    path: '/hr/announcement_recipients/unread_exists',
    body: { data: { unread_exists: false } },
  });
  await page.reload();
  await expect(page.getByText('You’re up to date!')).toBeAttached();
  expect(await getRoom(), 'what stands below keeps its place').toBe(room);
  await world.patch({ set: { people: { employee: { hidesAnnouncements: true } } } });
  await page.reload();
  // The balance is awaited first, so that a count of zero means hidden announcements and not a
  // page that is still loading.
  await expect(balance).toBeAttached();
  await expect(announcements).toHaveCount(0);
});

test('the assistant shows its welcome only when it is first opened', async ({ page, world }) => {
  await open(page, world, 'employee');
  const assistant = page.getByRole('button', { name: 'Kelvi' });
  await assistant.click();
  const welcome = page.getByText('Welcome to Kelvi');
  await expect(welcome).toBeVisible();

  await page.reload();
  // The assistant's button hides while people scroll down.
  await expect(page.getByTestId('request-list-card').first()).toBeVisible();
  // The wheel acts on whatever is under the mouse, so the mouse is moved over the page's content
  // first.
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 200);
  await expect(assistant).toHaveCSS('opacity', '0');
  // Scrolling back by half the distance is enough; the button does not wait for the top of the
  // page.
  await page.mouse.wheel(0, -100);
  await assistant.click();
  await expect(page.getByPlaceholder('Message...')).toBeVisible();
  await expect(welcome).toBeHidden();
});

test('home opens the return from leave, a leave form, the leave balance and the catalogue of requests', async ({
  page,
  world,
}) => {
  await open(page, world, 'onLeave');
  // Screens that lie beneath may hold a button of the same name, so the last match in the document
  // is pressed.
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  const back = () => press('Back');

  const resume = page.getByRole('button', { name: /^Resume work today/ });
  await resume.click();
  await expect(page.getByText('Annual', { exact: true })).toBeVisible();
  // The plan's day is 10 March, so this return lies two days ahead.
  await setDay(page, /^Return Date/, / 12 March/);
  await press('Submit');
  await press('OK');
  await page.getByRole('tab', { name: 'Home' }).click();
  // Home counts as loaded once this card is there; only then does the absence of the question mean
  // anything.
  await expect(page.getByRole('button', { name: /^Leave request/ })).toBeVisible();
  await expect(resume, 'nobody is asked twice').toBeHidden();
  await press(/^Leave request/);
  await expect(page.getByRole('button', { name: 'Submit' })).toBeVisible();
  await back();

  await press(/^Annual balance/);
  await expect(page.getByText('Projected at year-end')).toBeVisible();
  await press('Close');
  await press('New request');
  await expect(page.getByText('Select Request Type')).toBeVisible();
});

test('a return that was filed on another device is not filed again', async ({ page, world }) => {
  await open(page, world, 'onLeave');
  const resume = page.getByRole('button', { name: /^Resume work today/ });
  await expect(resume).toBeVisible();
  // The return is filed straight through the API for the approved leave, while the open page still
  // offers the button.
  const [leave] = await world.requestsOf('onLeave', { status: 'approved' });
  await world.ask(
    'onLeave',
    `/mobile/v2/employees/${leave?.employeeId}/leave_resumption_requests?`,
    {
      leave_resumption_request: {
        leave_request_id: leave?.requestId,
        is_early_return: true,
        return_date: '2026-03-12',
      },
    },
  );
  // The page learns of the other return only through this press. The card must then go, and the
  // greeting shows that home is still in front.
  await resume.click();
  await expect(resume).toBeHidden();
  await expect(page.getByText('Good morning')).toBeVisible();
});

test('sheets on home close when a pressed push message opens another screen', async ({
  page,
  world,
}) => {
  await open(page, world, 'onLeave');
  for (const [name, sign] of [
    [/^Annual balance/, 'Projected at year-end'],
    ['New request', 'Select Request Type'],
  ] as const) {
    await page.getByRole('button', { name }).last().click();
    await expect(page.getByText(sign)).toBeVisible();
    // Stands in for a press on a push message about announcements, which leads to another screen
    // while the sheet is open.
    await page.evaluate(() =>
      window.device.pressMessage({ data: { category_type: 'announcements' } }),
    );
    await expect(page.getByText(sign)).toBeHidden();
    // Leads back to home, where the second round needs its button.
    await page.getByRole('button', { name: 'Back' }).last().click();
  }
});

test('a shortcut to a kind of request that the employee may not file shows a message', async ({
  page,
  world,
}) => {
  // Leave is the only kind the server now allows, so the shortcut for overtime leads to a refusal.
  await world.answer({
    method: 'GET',
    path: '/employees/*/applicable_request_types',
    times: 3,
    body: { data: { request_types: [{ type: 'LeaveRequest' }] } },
  });
  await open(page, world, 'employee');
  await page.getByRole('button', { name: 'Overtime request' }).click();
  await expect(page.getByText(/permissions to create a Overtime request/)).toBeVisible();
});
