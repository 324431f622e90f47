/*
 * Builds up a history of screens through presses, `openScreen` and pressed messages, then goes
 * back and checks what is in front. Two tests revisit a screen that is already open and expect no
 * second copy of it; the other two put a message's screen above something unfinished, which has to
 * be there afterwards. Covered screens can stay in the DOM, so locators filter by visibility or
 * pick the first or last match.
 */
import type { Page } from '@playwright/test';
import { openScreen, start } from './openScreen.ts';
import { expect, test } from './world.ts';
import { button } from './writes/Write.ts';

// Where "Back" leads. The browser's own stands for that of the phone.

const pressMessage = (page: Page, data: Record<string, string>) =>
  page.evaluate((about) => window.device.pressMessage({ data: about }), data);
/**
 * Without the filter, a heading on a covered screen could match as well, and the check would say
 * nothing about the screen in front.
 */
const heading = (page: Page, name: string) =>
  page.getByRole('heading', { level: 1, name }).filter({ visible: true });

test('the menu returns to the screen from which it was opened, instead of opening it twice', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await start(page);
  await openScreen(page, 'TeamScreenV2');
  await button(page, /Sara/).first().click();
  await button(page, 'More').last().click();
  await button(page, 'Employees').click();
  await expect(heading(page, 'Employees')).toBeVisible();
  await openScreen(page, 'NotificationScreenV2', { category_type: 'announcements' });
  await button(page, 'More').last().click();
  await button(page, 'Notifications').click();
  await expect(page.getByRole('tab', { selected: true, name: 'Notifications' })).toBeVisible();

  // Notifications were open before the menu was. Had the menu opened them again, this step would
  // lead to the first copy instead of to Employees.
  await page.goBack();
  await expect(heading(page, 'Employees')).toBeVisible();
  // Team, Sara and the first menu were opened before Employees, yet one more step has to reach a
  // screen with the Home button.
  await page.goBack();
  await expect(button(page, 'Home')).toBeVisible();
});

test('"Back" from a pressed message leads to where the person was, also after a survey', async ({
  page,
  world,
}) => {
  // A locator is evaluated anew at each use, so the later checks pass only when the form is
  // visible again with its text.
  const reason = page.getByRole('textbox', { name: 'Reason' }).filter({ visible: true });
  await world.signIn(page, 'employee');
  await start(page);
  await openScreen(page, 'RequestSubmissionScreen', { request_type: 'letter' });
  // Until somebody has touched the page, the browser's "Back" closes it.
  await reason.click();
  await reason.fill('For the embassy');

  await pressMessage(page, { category_type: 'announcements' });
  await expect(page.getByRole('tab', { selected: true, name: 'Announcements' })).toBeVisible();
  await page.goBack();
  await expect(reason).toHaveValue('For the embassy');

  await pressMessage(page, { category_type: 'survey', survey_id: '9' });
  await button(page, 'Start survey').click();
  await page.getByRole('radio').last().click();
  await button(page, 'Submit').click();
  await expect(page.getByText('End of the survey')).toBeVisible();
  // A single step has to skip all that the survey showed, from its start to its end, and reach the
  // form.
  await page.goBack();
  await expect(reason).toHaveValue('For the embassy');
});

test('"Back" above the assistant closes the screen in front, and asks nothing about the chat', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await start(page);
  await openScreen(page, 'KelvoAiScreen');
  await button(page, 'English').click();
  await pressMessage(page, { category_type: 'requests' });
  await expect(heading(page, 'Notifications & announcements')).toBeVisible();
  // The first step may close only the notifications. The question about ending the chat belongs to
  // the second, when the chat itself is in front.
  await page.goBack();
  await expect(page.getByPlaceholder('Message...')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('End this chat?')).toBeVisible();
});

test('an expense and its report, which link to each other, open only once', async ({
  page,
  world,
}) => {
  const title = 'Design conference, Dubai';
  await world.signIn(page, 'employee');
  await start(page);
  await openScreen(page, 'SpendTabScreen');
  await button(page, title).click();
  await page.getByRole('tab', { name: 'Expenses' }).click();
  // Two rounds follow the links four times: expense, report, expense, report. If each press added
  // a screen, the one "Back" after the loop would show the expense again. The Expenses tab is
  // chosen just once, so the second round also needs the report to have kept it.
  for (const merchant of [/Flynas/, /Flynas/]) {
    await button(page, merchant).first().click();
    await expect(heading(page, 'Expense details')).toBeVisible();
    await button(page, title).click();
    await expect(heading(page, title)).toBeVisible();
  }
  await button(page, 'Back').last().click();
  await expect(button(page, 'Home')).toBeVisible();
});
