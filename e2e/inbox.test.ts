/*
 * Drives the inbox of notifications and announcements in a browser, from its unread counts and
 * filters to comments, the layout of messages and pressed push messages. A test signs in through
 * world, reaches a screen by pressing its way there or directly with startAt, and then checks what
 * is shown, where it stands or what was requested. Replies prepared with world.answer have to be
 * in place before the press that takes them, and world.calls reads back the requests that were
 * made. Inside the page, window.device plays the phone: it delivers push messages, changes the app
 * state and records opened links.
 */
import type { Page } from '@playwright/test';
import { countLines } from './countLines.ts';
import { pickFile } from './forms.ts';
import { comesToRest, startAt } from './openScreen.ts';
import { expect, type JourneyWorld, test } from './world.ts';

/**
 * The pattern is bound to the start of the name alone, so a tab is still found when an unread
 * count follows its title.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name: new RegExp(`^${name}`) });
const row = (page: Page, text: string) =>
  page.getByRole('button').filter({ hasText: text, visible: true }).first();
/**
 * Hidden matches are dropped because a screen further down can hold a button of the same name. The
 * exact name keeps Requests from also matching Requests & tasks.
 */
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
/**
 * When several Back buttons count as visible, the last in document order is taken, which is meant
 * to be that of the topmost screen.
 */
const back = (page: Page) => button(page, 'Back').last().click();

/**
 * Files a letter as the employee through a session of its own, without touching the page. A
 * manager who is signed in there stays signed in, and learns of the letter only when the client
 * reads its lists again.
 */
async function fileLetter(world: JourneyWorld) {
  const { call, slug, token } = await world.openSession('employee');
  const letter = { date: '2026/03/10', letter_type_id: 1, directed_to_en: 'Gulf Bank' };
  await call(`/employees/${world.people.employee.id}/letter_requests?slug=${slug}`, {
    token,
    body: { letter_request: { ...letter, directed_to_ar: '', reason: 'A new flat' } },
  });
}

test('an unread notification opens its request, and the others can be marked as read together', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await page.goto('/');
  await button(page, 'Notifications').click();
  // Everything but digits is removed from the tab's text. A tab without a number leaves an empty
  // string, and Number turns that into 0, which the last check of this test relies on.
  const getCount = async () =>
    Number((await tab(page, 'Notifications').innerText()).replace(/\D/g, ''));
  // At least two unread notifications are needed: one is read by opening it, and another has to
  // remain for Mark all as read. Polling also waits until the count has loaded.
  await expect.poll(getCount).toBeGreaterThan(1);
  const count = await getCount();
  await page
    .getByRole('button', { name: /^Unread Leave, asked for by Sara Al-Otaibi/ })
    .first()
    .click();
  await expect(page.getByText('Sara Al-Otaibi').filter({ visible: true }).first()).toBeVisible();
  await expect(button(page, 'Approve')).toBeVisible();

  // After a comment with a file was sent, the request is shown again.
  await page.getByRole('tab', { name: 'Workflow & Comments' }).click();
  await button(page, 'Add comment').click();
  await button(page, 'Attachment Type').click();
  await pickFile(page, { name: 'Plan.csv', mimeType: 'text/csv' });
  await button(page, 'Send').click();
  await expect(page.getByTestId('activity-comment')).toContainText('Plan.csv');
  await back(page);
  // Exactly one may be gone: a count of 5 has to become 4. Opening the request, commenting on it
  // and coming back must not mark a neighbour as read.
  await expect.poll(getCount).toBe(count - 1);

  await button(page, 'Celebrations').click();
  await expect(page.getByText('No notifications yet')).toBeVisible();
  // The filter is checked by what the client asked for, since an empty list alone would not show
  // which categories were requested. The last recorded call belongs to the press on Celebrations,
  // and its page is text because it comes from a query string.
  const questions = await world.calls({ path: /\/notifications$/ });
  expect(questions.at(-1)?.query).toMatchObject({
    'category[]': ['shift_schedule_changed', 'events'],
    page: '1',
  });
  await button(page, 'All').click();

  const error = 'The inbox is being moved.';
  const path = '/notifications/mark_as_read';
  // The refusal is used up by the first press. The second press goes through, so the button has to
  // stay usable after an error.
  await world.answer({ method: 'PUT', path, status: 400, body: { error } });
  await button(page, 'Mark all as read').click();
  await expect(page.getByText(error)).toBeVisible();
  await button(page, 'Mark all as read').click();
  await expect(button(page, 'Mark all as read')).toBeHidden();
  await expect.poll(getCount).toBe(0);
});

test('home no longer counts an announcement as unread after it was opened, reacted to and commented on', async ({
  page,
  world,
  browser,
}) => {
  const comment = 'Can we order from our phones?';
  await world.signIn(page, 'employee');
  await page.goto('/');
  await expect(page.getByLabel('Badge: 4')).toBeVisible();
  await button(page, 'Notifications & announcements').click();
  await page.getByRole('button', { name: /^Unread New cafeteria hours/ }).click();
  await expect(page.getByRole('link', { name: "the cafeteria's page" })).toBeVisible();

  await button(page, 'Like').click();
  await button(page, 'Love').click();
  // A button can get its name from a label alone, so its text is checked as well. The later
  // choice, Love, has to be the one that is written there.
  await expect(button(page, 'Love')).toHaveText(/Love/);
  await button(page, 'Comments').click();
  await expect(page.getByText('Will there be karak on both floors?')).toBeVisible();
  // Counting starts at 0, so this is the second visible Like. The locator is looked up afresh at
  // each use, and therefore sees the count that appears after the press.
  const liked = button(page, 'Like').nth(1);
  await liked.click();
  await expect(liked).toHaveText(/1/);

  const field = page.getByPlaceholder('Add comment');
  const getHeight = async () => (await field.boundingBox())?.height ?? 0;
  // Measured while the field is still empty, as the height of a single line. The text filled in
  // next is 29 characters four times over, 116 in all, and has to make the field more than twice
  // as high.
  const line = await getHeight();
  await field.fill(comment.repeat(4));
  await expect.poll(getHeight, 'a long comment can be read').toBeGreaterThan(2 * line);
  const error = 'Comments are closed for a moment.';
  await world.answer({ method: 'POST', path: '/comments', status: 400, body: { error } });
  await field.fill(` ${comment} `);
  await field.press('Enter');
  await expect(page.getByText(error)).toBeVisible();
  // Enter is pressed again without filling the field anew. This works only if the refused comment
  // was kept there, and the field may be emptied only once the comment has been accepted.
  await field.press('Enter');
  await expect(page.getByText(comment)).toBeVisible();
  await expect(field).toHaveValue('');
  await expect(page.getByLabel('Badge: 5')).toBeVisible();

  await back(page);
  // One announcement was opened, so 4 unread become 3. The tab and home have to agree on that,
  // although the announcement was also reacted to and commented on.
  await expect(tab(page, 'Announcements')).toContainText('3');
  await back(page);
  await expect(page.getByLabel('Badge: 3')).toBeVisible();

  // A new browser context shares no cookies or storage with the first page, so a second person can
  // be signed in beside the employee and look at the same announcement in Arabic.
  const other = await (await browser.newContext({ baseURL: world.address })).newPage();
  await world.signIn(other, 'arabicSpeaker', 'ar');
  await other.goto('/');
  await button(other, 'الإشعارات والإعلانات').click();
  await row(other, 'مواعيد جديدة للكافتيريا').click();
  await button(other, 'التعليقات').click();
  await button(other, 'عرض المزيد من التعليقات').click();
  await expect(other.getByText(comment)).toBeVisible();
  const table = await other.getByText('الوجبة', { exact: true }).boundingBox();
  // Arabic runs from right to left, so the first heading of the table belongs in the right half.
  // On a width of 375 its left edge has to lie beyond 187.5.
  expect(table?.x, 'a table begins on the right').toBeGreaterThan(375 / 2);
  await other.context().close();
});

test('a comment that moved to the next page is shown once', async ({ page, world }) => {
  // Prepares one page of comments. The test calls it right before the press that loads that page,
  // and a next_page of null says that no further page follows.
  const answer = (next_page: number | null, ...ids: number[]) => {
    const comments = ids.map((id) => ({ id, content: `Comment ${id}` }));
    const body = { data: { comments, pagination: { next_page } } };
    return world.answer({ method: 'GET', path: '/comments', body });
  };
  await world.signIn(page, 'employee');
  await startAt(page, 'NotificationScreenV2', { category_type: 'announcements' });
  await row(page, 'New cafeteria hours').click();
  await answer(2, 9, 8, 7);
  await button(page, 'Comments').click();
  // Comment 7 comes a second time, as happens when a newer comment pushes it from the first page
  // onto the second. Pages 9, 8, 7 and 7, 6 have to add up to 9, 8, 7, 6.
  await answer(null, 7, 6);
  await button(page, 'View more comments').click();
  // Given a list, toHaveText compares the number and the order of the matches too, so a second
  // Comment 7 would fail here.
  await expect(page.getByText(/^Comment \d$/)).toHaveText(
    [9, 8, 7, 6].map((id) => `Comment ${id}`),
  );
});

test('a press on a picture opens its link', async ({ page, world }) => {
  const link = 'https://wahat.example/register';
  const picture = `${world.address}/pictures/announcement.svg`;
  // The link holds no text of its own. The alternative text of the picture gives it the name by
  // which it is found below.
  const message = `<a href="${link}"><img src="${picture}" alt="Register" width="80"></a>`;
  await world.signIn(page, 'employee');
  await startAt(page, 'NotificationDetailsScreen', { notification: { id: 1, message } });
  await page.getByRole('link', { name: 'Register' }).click();
  // The whole record is compared, so a press that opened the link twice would fail as well.
  expect(await page.evaluate(() => window.device.record.opened)).toEqual([link]);
});

test('values stand below their headings, also in a row that lacks its last cell', async ({
  page,
  world,
}) => {
  // The second row has two cells under three headings. If its cells shared the full width between
  // them, 9:00 would begin at a half of the table instead of under the second heading.
  const message = `<table><tr><th>Day</th><th>Hours</th><th>Place</th></tr>
    <tr><td>Sunday and Monday</td><td>9:00</td></tr></table>`;
  await world.signIn(page, 'employee');
  await startAt(page, 'NotificationDetailsScreen', { notification: { id: 1, message } });
  const heading = page.getByText('Hours', { exact: true });
  // Positions are compared exactly, so the screen must have stopped moving before the first one is
  // read.
  await comesToRest(heading);
  const { x } = (await heading.boundingBox()) ?? {};
  expect((await page.getByText('9:00').boundingBox())?.x).toBe(x);
});

test('a long address in a notification is not cut off', async ({ page, world }) => {
  // The address has no spaces at which a line could be broken, so it has to be broken within
  // itself to end before the right edge at 375.
  const address = 'https://wahat.example/policies/working_from_home_and_elsewhere_from_2026';
  await world.signIn(page, 'employee');
  await startAt(page, 'NotificationDetailsScreen', {
    notification: {
      id: 1,
      title: 'A new policy',
      message: `<p><a href="${address}">${address}</a></p>`,
    },
  });
  const link = page.getByRole('link', { name: address });
  await comesToRest(link);
  expect(await link.evaluate((text) => text.getBoundingClientRect().right)).toBeLessThan(375);
});

test("a small picture with a link that can't be loaded has room for its error", async ({
  page,
  world,
}) => {
  // Names under .invalid are reserved and never resolve, so the picture fails to load wherever the
  // test runs. Its width of 40 is far less than the error text needs on one line.
  const picture = '<img src="https://nowhere.invalid/logo.png" width="40">';
  const message = `<a href="https://wahat.example">${picture}</a>`;
  await world.signIn(page, 'employee');
  await startAt(page, 'NotificationDetailsScreen', { notification: { id: 1, message } });
  await comesToRest(button(page, 'Retry'));
  const text = 'Something went wrong try again';
  expect(await countLines(page.getByText(text), text)).toBe(1);
});

test("a small picture that can't be loaded covers nothing below it", async ({ page, world }) => {
  const message = '<img src="https://nowhere.invalid/logo.png" width="60"><p>Read on</p>';
  await world.signIn(page, 'employee');
  await startAt(page, 'NotificationDetailsScreen', { notification: { id: 1, message } });
  await comesToRest(button(page, 'Retry'));
  const retry = await button(page, 'Retry').boundingBox();
  const text = await page.getByText('Read on').boundingBox();
  // The top of the paragraph is compared with the bottom of the button. A button at 100 with a
  // height of 30 ends at 130, and the text has to begin below that.
  expect(text?.y).toBeGreaterThan((retry?.y ?? 0) + (retry?.height ?? 0));
});

test('an inbox for which the service sends no list is empty', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  // The list is null rather than empty, so the client must not take it for granted that there is
  // something to go through.
  const body = { data: { notifications: null, pagination: { next_page: null } } };
  await world.answer({ method: 'GET', path: '/notifications', body });
  await startAt(page, 'NotificationScreenV2', {});
  await expect(page.getByText('No notifications yet')).toBeVisible();
});

test('a press meets no notification that has just taken the place of another one', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await startAt(page, 'NotificationScreenV2', {});
  await row(page, 'asked for by').click();
  await expect(button(page, 'Approve')).toBeVisible();
  await fileLetter(world);
  // The delay keeps the old list on the screen for a while after going back. The letter then
  // arrives in a list that is already in view, which is the moment this test is about.
  await world.answer({ method: 'GET', path: '/notifications', delay: 1500 });
  // Not awaited here, because the letter appears only after the press on Back. The observer has to
  // be watching before that, or it could miss the first appearance.
  const metAtOnce = page.evaluate(
    () =>
      new Promise<string | undefined>((resolve) => {
        // An observer is called right after the change, before anybody could press. It looks once
        // at what lies in the middle of the window and gives back the text of the button there, or
        // undefined if a press would meet none.
        new MutationObserver((_, observer) => {
          if (!document.body.textContent.includes('Letter, asked for by')) return;
          observer.disconnect();
          const met = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
          resolve(met?.closest('[role=button]')?.textContent ?? undefined);
        }).observe(document.body, { childList: true, subtree: true, attributes: true });
      }),
  );
  await back(page);
  expect(await metAtOnce).toBeUndefined();
  // The protection has to be brief: click waits until the row can receive it, and then the letter
  // opens as usual.
  await row(page, 'Letter').click();
  await expect(page.getByText('Gulf Bank')).toBeVisible();
});

test('every pressed push message switches the open inbox to the tab or filter of its category', async ({
  page,
  world,
}) => {
  const press = (category_type: string) =>
    page.evaluate((data) => window.device.pressMessage({ data }), { category_type });
  const countReadings = async () =>
    (await world.calls({ method: 'GET', path: /announcement_recipients$/ })).length;
  await world.signIn(page, 'employee');
  await page.goto('/');
  await button(page, 'Notifications').click();
  for (const category of ['announcements', 'admin_announcement']) {
    await expect(tab(page, 'Notifications')).toHaveAttribute('aria-selected', 'true');
    // Taken before the message is pressed, so that a larger number afterwards proves a new
    // reading. Switching to a tab with an old list would not be enough.
    const before = await countReadings();
    await press(category);
    await expect(tab(page, 'Announcements')).toHaveAttribute('aria-selected', 'true');
    await expect.poll(countReadings, 'the new one is asked for').toBeGreaterThan(before);
    // Returns to the first tab, so that the second category has something to switch as well.
    await tab(page, 'Notifications').click();
  }
  await press('events');
  await expect(button(page, 'Celebrations')).toHaveAttribute('aria-pressed', 'true');
  await expect(row(page, "It is Dana Al-Fayez's birthday")).toBeVisible();
});

test('a pressed push message opens the inbox above a half-written reason, which is kept', async ({
  page,
  world,
}) => {
  const reason = page.getByRole('textbox', { name: 'Kindly add reason' });
  await world.signIn(page, 'manager');
  await page.goto('/');
  await button(page, 'Notifications').click();
  await button(page, 'Requests & tasks').click();
  await row(page, 'Leave, asked for by Sara Al-Otaibi').click();
  await button(page, 'Reject').click();
  await reason.fill('The month is closed.');

  // Filed after the inbox was first read. The letter can be found below only if the pressed
  // message makes the inbox read its list again.
  await fileLetter(world);
  await page.evaluate(() => window.device.pressMessage({ data: { category_type: 'requests' } }));
  await row(page, 'Letter, asked for by Sara Al-Otaibi').click();
  await expect(page.getByText('Gulf Bank')).toBeVisible();
  await back(page);
  await expect(button(page, 'Requests & tasks')).toHaveAttribute('aria-pressed', 'true');
  // The first step back led from the letter to the upper inbox, and this one leads from there to
  // the form that was left half-written.
  await back(page);
  await expect(reason).toHaveValue('The month is closed.');
});

test('a request that the inbox reports is in the open list of requests too', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await page.goto('/');
  await button(page, 'Requests').click();
  await page.getByText('Team Requests', { exact: true }).click();
  // The list has to be loaded before the letter is filed. Otherwise the letter could come with the
  // first reading, and the test would say nothing about a list that was already open.
  await expect(button(page, 'Approve').first()).toBeVisible();

  await fileLetter(world);
  await button(page, 'Home').click();
  await button(page, 'Notifications').click();
  await expect(row(page, 'Letter, asked for by Sara Al-Otaibi')).toBeVisible();
  await back(page);
  await button(page, 'Requests').click();
  // The inbox calls the request a letter and names who asked, while this list shows it by the type
  // of letter.
  await expect(row(page, 'Salary certificate')).toBeVisible();
});

test.describe('at a fixed time', () => {
  // A set clock lets the test move time forward by itself instead of waiting. It applies to this
  // group alone.
  test.use({ plan: { now: Date.parse('2026-03-10T11:00:00+03:00') } });

  test('an error that came while the client was in the background is still shown on return', async ({
    page,
    world,
  }) => {
    const look = (appState: 'background' | 'active') =>
      page.evaluate((state) => window.device.set({ appState: state }), appState);
    const error = 'The inbox is being moved.';
    const path = '/notifications/mark_as_read';
    await world.signIn(page, 'manager');
    await page.goto('/');
    await button(page, 'Notifications').click();
    // The delay leaves time to send the client to the background, so that the error arrives there.
    await world.answer({ method: 'PUT', path, status: 400, body: { error }, delay: 300 });
    await button(page, 'Mark all as read').click();
    await look('background');
    await expect(page.getByText(error)).toBeVisible();
    // A minute in the background must not use up the time for which the error is shown. Six
    // seconds after the return do, as the last check demands.
    await page.clock.fastForward(60_000);
    await look('active');
    await expect(page.getByText(error)).toBeVisible();
    await page.clock.fastForward(6000);
    await expect(page.getByText(error)).toBeHidden();
  });
});
