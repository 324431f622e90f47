/*
 * Drives the notification inbox and the announcement cards of the first generation in a browser.
 * The tests sign in through `world`, switch to the first generation and start at a route, mostly
 * by way of `open`, and then find everything by role, text or test id. A refusal is queued with
 * `world.answer` before the press that should meet it, and the same press is then repeated and has
 * to succeed. `world.calls` tells afterwards which requests the client made.
 */
import type { Page } from '@playwright/test';
import { comesToRest, startAt } from '../openScreen.ts';
import { expect, type JourneyWorld, type Role, test } from '../world.ts';

// Outside the peak hours, in which the first generation opens with the punch screen.
test.use({ plan: { now: '2026-03-10T11:00:00+03:00' } });

/**
 * A string has to match the whole accessible name, upper and lower case included; a regular
 * expression ignores `exact` and matches as it is written. Hidden matches are dropped, as an
 * action on a locator fails when several elements match.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

/** Signs in and opens a screen of the first generation. */
async function open(page: Page, world: JourneyWorld, role: Role, route: string, params?: object) {
  await world.signIn(page, role);
  await world.showFirstGeneration(page);
  await startAt(page, route, params);
}

/**
 * Meant to be spread into `world.answer` next to a method and a path. The tests expect to read
 * `error` on the screen word for word.
 */
const refuse = (error: string) => ({ status: 400, body: { error } });

test('the inbox opens a notification, reports refused changes and saves its settings', async ({
  page,
  world,
}) => {
  await open(page, world, 'employee', 'NotificationScreenV2', { category_type: 'events' });
  await expect(page.getByRole('tab', { name: 'Celebrations' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await button(page, /Your schedule for next week/).click();
  await expect(page.getByText('You start at 9:00', { exact: false })).toBeVisible();
  await expect(button(page, 'Download Schedule.pdf')).toBeVisible();
  await button(page, 'Close').last().click();

  const configuration = '/configurations/web_push_notification';
  // The refusal meets only the first PUT. The second press on the switch goes through without
  // anything being reset.
  await world.answer({ method: 'PUT', path: `*${configuration}`, ...refuse('Not today.') });
  await page.getByTestId('notification-settings-icon').click();
  const celebrations = page.getByRole('switch', { name: 'Celebrations' });
  await expect(celebrations).toBeChecked();
  await celebrations.click();
  await expect(page.getByText('Not today.')).toBeVisible();
  // After the refusal, the switch has to show the stored value again, so it is on although it was
  // just pressed.
  await expect(celebrations).toBeChecked();
  await celebrations.click();
  await expect(celebrations).not.toBeChecked();
  await page.keyboard.press('Escape');
  await expect(
    page.getByText('Your notifications have been disabled', { exact: false }),
  ).toBeVisible();
  // Only the latest PUT counts, so it doesn't matter whether the refused one is in the list too.
  // The setting travels in the query, not in the body. Without any PUT, `saved` is undefined and
  // the next assertion fails.
  const [saved] = (await world.calls({ method: 'PUT', path: configuration })).slice(-1);
  expect(JSON.stringify(saved?.query)).toContain('false');

  const markAll = button(page, 'Mark all as read');
  const path = '/notifications/mark_as_read';
  await world.answer({ method: 'PUT', path, ...refuse('The inbox is being moved.') });
  await markAll.click();
  await expect(page.getByText('The inbox is being moved.')).toBeVisible();
  await markAll.click();
  await expect(markAll).toBeHidden();
});

test("a tab of the inbox keeps its scroll offset, and isn't loaded again", async ({
  page,
  world,
}) => {
  await open(page, world, 'manager', 'NotificationScreenV2');
  const rows = button(page, /asked for by/);
  const older = button(page, /^Loan, asked for by/);
  // The wheel scrolls what is under the mouse, so the pointer has to be over the list first.
  await rows.first().hover();
  // One turn of the wheel may not reach the older row, so the block is repeated until it does. The
  // short timeout inside ends each round after half a second; with the default one, a round would
  // wait far longer before scrolling on.
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    await expect(older).toBeInViewport({ timeout: 500 });
  }).toPass();
  // The `$` keeps `/notifications/mark_as_read` out of the count.
  const countReadings = async () => (await world.calls({ path: /\/notifications$/ })).length;
  await page.getByRole('tab', { name: 'Requests & tasks' }).click();
  await expect(rows.first()).toBeInViewport();
  // Counted only once the other tab shows its rows, so that its own loading is already included.
  // Any increase after this comes from going back to the first tab.
  const before = await countReadings();
  await page.getByRole('tab', { name: 'All' }).click();
  await expect(older).toBeInViewport();
  expect(await countReadings()).toBe(before);
});

test('the inbox without announcements loads each tab when it is shown, and older notifications last', async ({
  page,
  world,
}) => {
  await open(page, world, 'employee', 'NotificationScreen');
  const rows = page.getByRole('tabpanel').filter({ visible: true }).first();
  await expect(rows.getByText("It is Dana Al-Fayez's birthday")).toBeVisible();
  // Reads with another `rpp` than 10 are left out. Query values are strings, hence '10' and '1'.
  const getQuestions = async () =>
    (await world.calls({ path: /\/notifications$/ }))
      .map(({ query }) => query)
      .filter(({ rpp }) => rpp === '10');
  // If the hidden tabs were loaded at the start as well, there would be several requests for a
  // first page. In this callback, `page` is the query's value and not the browser page.
  expect((await getQuestions()).filter(({ page }) => page === '1')).toHaveLength(1);

  await rows.hover();
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(rows.getByText('You have been with us for a year')).toBeVisible({ timeout: 500 });
  }).toPass();
  expect((await getQuestions()).at(-1)).toMatchObject({ old_notifications: 'true' });
});

test('announcements can be marked as read, reacted to and commented on', async ({
  page,
  world,
}) => {
  await open(page, world, 'employee', 'HomeScreen');
  const markRead = button(page, 'Mark as read');
  await expect(markRead).toHaveCount(4);
  // The read card keeps its place, so that the second press of a double press hits no other one.
  await markRead.first().scrollIntoViewIfNeeded();
  // The place is measured once, and both presses go to these coordinates rather than to a locator,
  // which would look for the next unread card after the first press. With a box at (100, 300),
  // both hit (140, 320).
  const place = await markRead.first().boundingBox();
  const [x, y] = [(place?.x ?? 0) + 40, (place?.y ?? 0) + 20];
  await page.mouse.click(x, y);
  await expect(button(page, 'Read')).toBeVisible();
  await page.mouse.click(x, y);
  // Three of the four are left: the second press has marked nothing else.
  await expect(markRead).toHaveCount(3);
  await page.getByTestId('announcements-btn').click();
  await expect(page.getByRole('heading', { name: 'Earlier' })).toBeVisible();
  await expect(markRead).toHaveCount(3);
  await button(page, 'Like').first().click();
  await button(page, 'Celebrate').click();
  await expect(button(page, 'Celebrate')).toBeVisible();

  await button(page, /New cafeteria hours/)
    .first()
    .click();
  await button(page, 'View more comments').click();
  await expect(page.getByText('Will there be karak on both floors?')).toBeVisible();
  const comment = 'Can we order from our phones?';
  await world.answer({ method: 'POST', path: '/comments', ...refuse('Closed for a moment.') });
  const field = page.getByPlaceholder('Add comment');
  await field.fill(comment);
  await button(page, 'Send').click();
  await expect(page.getByText('Closed for a moment.')).toBeVisible();

  // The refused comment is still in its field after leaving the screen and coming back.
  await button(page, 'Back').last().click();
  await button(page, /New cafeteria hours/)
    .first()
    .click();
  await button(page, 'Comment').last().click();
  await expect(field).toHaveValue(comment);
  // Sent without filling the field again, so what arrives is the text that was kept.
  await button(page, 'Send').click();
  await expect(page.getByText(comment)).toBeVisible();
  await expect(field).toHaveValue('');
  await button(page, 'Mark all as read').last().click();
  await expect(button(page, 'Mark all as read')).toBeHidden();
});

test('a double press on a reaction does not mark the announcement as read, too', async ({
  page,
  world,
}) => {
  await open(page, world, 'employee', 'HomeScreen');
  await button(page, 'Like').first().click();
  // Waiting starts before the double press, since a response that comes earlier would be missed.
  const answer = page.waitForResponse(/reactions/);
  await button(page, 'Celebrate').dblclick();
  await answer;
  // The next press is possible again, and was the only one to arrive.
  await button(page, 'Mark as read').nth(1).click();
  await expect(button(page, 'Read')).toBeVisible();
  // A second press falling through to the card would have sent a PUT of its own, making two.
  expect(await world.calls({ method: 'PUT', path: /mark_as_read$/ })).toHaveLength(1);
});

test('home is up to date after all announcements were marked as read on their own screen', async ({
  page,
  world,
}) => {
  // The manager has more unread announcements than home shows.
  await open(page, world, 'manager', 'HomeScreen');
  await page.getByTestId('announcements-btn').click();
  const markAll = button(page, 'Mark all as read');
  await markAll.click();
  await expect(markAll).toBeHidden();
  await button(page, 'Back').last().click();
  await expect(page.getByText('You’re up to date!')).toBeVisible();
});

test('nothing moves when an announcement below a long title is marked as read (ar)', async ({
  page,
  world,
}) => {
  // The steps of `open` are written out here because it takes no locale.
  await world.signIn(page, 'employee', 'ar');
  await world.showFirstGeneration(page);
  await startAt(page, 'HomeScreen');
  await button(page, 'تعليق').first().click();
  const markRead = button(page, 'تحديد كمقروء');
  const like = button(page, 'إعجاب').first();
  await expect(markRead).toHaveCount(2);
  // A position measured while the screen is still moving would differ from the later one for
  // reasons unrelated to the press.
  await comesToRest(like);
  const top = (await like.boundingBox())?.y;
  await markRead.first().click();
  await expect(markRead).toHaveCount(1);
  // Read once, without retries, and compared exactly: a shift of a single pixel fails.
  expect((await like.boundingBox())?.y).toBe(top);
});
