/*
 * Describes as data how people comment, react, mark messages as read and answer a survey. The
 * announcement entries share `getAnnouncement`, which finds one announcement by its title and
 * passes it to the details screen. Comments are checked with `saidHere`, and `showComments` first
 * loads the whole list so that a new one can be seen.
 */
import { expect, type Page } from '@playwright/test';
import type { JourneyWorld } from '../world.ts';
import { button, named, saidHere, type Writes } from './Write.ts';

/**
 * Asks as the employee for the first 20 announcements and picks one by its exact title. If it
 * isn't among them, `announcementRecipient` is undefined and no error is thrown here.
 */
export async function getAnnouncement(world: JourneyWorld) {
  type Recipients = { announcement_recipients: { announcement: { title: string } }[] };
  const { announcement_recipients: all } = await world.ask<Recipients>(
    'employee',
    '/mobile/v2/hr/announcement_recipients?page=1&rpp=20',
  );
  const found = all.find(({ announcement }) => announcement.title === 'New cafeteria hours');
  return { announcementRecipient: found };
}

/** Loads all comments, because the newest ones are at the end. */
export const showComments = (page: Page) =>
  expect(async () => {
    // `toPass` runs the function again until the check below holds, and each run presses the
    // button at most once. With two more pages, it presses twice and ends when neither the button
    // nor a loader is left.
    const more = button(page, 'View more comments');
    // `count` doesn't wait, so a missing button is simply skipped.
    if (await more.count()) await more.click();
    // While comments are loading, a loader replaces the button.
    expect(await more.or(page.getByRole('progressbar')).count()).toBe(0);
  }).toPass();

/**
 * Goes through five questions and leaves the answers ready to be submitted.
 */
async function answerSurvey(page: Page) {
  const next = button(page, 'Next');
  await page.getByRole('radio', { name: 'Strongly agree' }).click();
  await next.click();
  // Without `exact`, the name would also match 10.
  await page.getByRole('radio', { name: '0', exact: true }).click();
  // Runs for 2, 3 and 4, so it presses Next three times: from the second question past two
  // unanswered ones to the fifth, which takes text.
  for (let question = 2; question < 5; question++) await next.click();
  await page.getByPlaceholder('Type your answer').fill('Better coffee');
}

/** Writes about announcements, notifications and surveys. */
export const messageWrites: Writes = {
  'a comment on an announcement': {
    who: 'employee',
    route: 'AnnouncementDetailsScreen',
    getParams: getAnnouncement,
    fill: async (page) => {
      await named('Comments')(page).click();
      await page.getByPlaceholder('Add comment').fill('Can we order from our phones?');
    },
    last: named('Send'),
    // Opens the comments again without typing, so the field can only hold a text that was kept.
    findAgain: async (page) => {
      await named('Comments')(page).click();
      const field = page.getByPlaceholder('Add comment');
      await expect(field).toHaveValue('Can we order from our phones?');
    },
    place: saidHere('Can we order from our phones?', showComments),
    path: '/comments',
  },
  "a comment's like": {
    who: 'employee',
    route: 'AnnouncementDetailsScreen',
    getParams: getAnnouncement,
    fill: (page) => named('Comments')(page).click(),
    // `nth` counts from zero, so this is the second visible Like on the screen.
    last: (page) => button(page, 'Like').nth(1),
    unanswered: 'repeated',
    isOnce: true,
    path: '/common/reactions',
  },
  'a reaction': {
    who: 'employee',
    route: 'AnnouncementDetailsScreen',
    getParams: getAnnouncement,
    openers: [named('Like')],
    last: named('Love'),
    unanswered: 'repeated',
    isOnce: true,
    path: '/common/reactions',
  },
  'marking all notifications as read': {
    who: 'manager',
    route: 'NotificationScreenV2',
    last: named('Mark all as read'),
    method: 'PUT',
    isOnce: true,
    path: '/notifications/mark_as_read',
  },
  'marking all announcements as read': {
    who: 'employee',
    route: 'NotificationScreenV2',
    // Opens the same screen as the entry above, but for announcements, whose button writes to a
    // path of their own.
    getParams: () => ({ category_type: 'announcements' }),
    last: named('Mark all as read'),
    method: 'PUT',
    isOnce: true,
    path: '/hr/announcement_recipients/mark_as_read',
  },
  "a survey's answers": {
    who: 'employee',
    route: 'SurveyQuestionsScreen',
    getParams: () => ({ id: '7' }),
    fill: answerSurvey,
    last: named('Submit'),
    unanswered: 'found',
    path: '/common/survey_answers',
  },
};
