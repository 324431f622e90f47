/*
 * Describes, as data, the writes that people can make in the first generation's screens: who makes
 * them, on which route, how the form is filled, which press comes last and which path the request
 * takes. Entries about an open request are built by `details`, which has `open` look up a suitable
 * request and turn it into route parameters. The other entries name their route themselves. Small
 * helpers for the menu, the reason and the team's cards are shared, so a changed label needs
 * changing in one place.
 */
import { expect, type Page } from '@playwright/test';
import type { JourneyWorld, Role } from '../world.ts';
import { findRequest, makeSuperAdmin } from '../writes/decisionWrites.ts';
import { getAnnouncement, showComments } from '../writes/messageWrites.ts';
import {
  button,
  firstNamed,
  inDialog,
  inQuestion,
  inRequests,
  NEW_PASSWORD_ADVICE,
  named,
  saidHere,
  typeNewPassword,
  type Write,
  type Writes,
} from '../writes/Write.ts';

/**
 * Looks up a request of this kind and shapes it as the parameters of the details screen. An
 * employee searches as themselves, and other roles search as the administrator:
 * `details('manager', 'AssetRequest', …)` looks for a pending asset request with the
 * administrator's view, although the manager opens it.
 */
async function open(world: JourneyWorld, who: Role, kind: string, status = 'pending') {
  const viewer = who === 'employee' ? who : 'administrator';
  const found = await findRequest(world, kind, { who: viewer, status });
  const { requestId: id, employeeId, requestType: request_type } = found;
  return { request_detail: { id, employee: { id: employeeId }, request_type } };
}

/** A write on a request that is open in the first generation's details. */
const details = (
  who: Role,
  kind: string,
  write: Omit<Write, 'who' | 'route'>,
  status?: string,
): Write => ({
  who,
  isFirstGeneration: true,
  route: 'RequestDetailScreen',
  // The lookup is put off until a world exists. Since `write` is spread after it, an entry can
  // bring its own `getParams`, as the one for overtime does.
  getParams: (world: JourneyWorld) => open(world, who, kind, status),
  ...write,
});

/**
 * For actions that have no button of their own in the details: the item exists only after "More"
 * has been pressed.
 */
async function openMenu(page: Page, action: string) {
  await named('More')(page).click();
  await page.getByRole('menuitem', { name: action }).click();
}

/**
 * One pattern serves two forms, as it matches both "Enter the rejection reason" and "Enter the
 * correction reason".
 */
const giveReason = (page: Page) =>
  page.getByPlaceholder(/^Enter the (rejection|correction) reason/).fill('One day less');

/**
 * Switches the cards on home to the team's requests. The manager's writes on home run this before
 * they look for "Approve" or "Reject".
 */
const showTeam = async (page: Page) => {
  await page.getByTestId('dropdown-button').click();
  await page.getByTestId('team_requests-button').click();
};

/** Writes for which the first generation has code of its own. */
export const firstGenerationWrites: Writes = {
  "punching in on the first generation's home": {
    who: 'employee',
    isFirstGeneration: true,
    route: 'HomeScreen',
    openers: [named('Punch in/out')],
    last: named('Record a punch'),
    unanswered: 'found',
    isShownLate: true,
    path: '/attendance/geofencing_logs',
  },
  "an approval on a card of the first generation's home": {
    who: 'manager',
    isFirstGeneration: true,
    route: 'HomeScreen',
    fill: showTeam,
    last: firstNamed('Approve'),
    unanswered: 'found',
    path: '/requests/approvals/*/approve',
  },
  "a rejection on a card of the first generation's home": {
    who: 'manager',
    isFirstGeneration: true,
    route: 'HomeScreen',
    // Three steps that build on each other: the team's cards bring the "Reject" buttons, and the
    // first of these brings the field for the reason. "Submit" is left to `last`.
    fill: async (page) => {
      await showTeam(page);
      await firstNamed('Reject')(page).click();
      await giveReason(page);
    },
    last: named('Submit'),
    unanswered: 'found',
    path: '/requests/approvals/*/reject',
  },
  "an approval in the first generation's list": {
    who: 'manager',
    isFirstGeneration: true,
    route: 'RequestsTabsScreen',
    last: firstNamed('Approve'),
    unanswered: 'found',
    path: '/requests/approvals/*/approve',
  },
  "a rejection in the first generation's list": {
    who: 'manager',
    isFirstGeneration: true,
    route: 'RequestsTabsScreen',
    // This list needs no switch to the team first, unlike the cards on home.
    fill: async (page) => {
      await firstNamed('Reject')(page).click();
      await giveReason(page);
    },
    openers: [firstNamed('Reject')],
    last: named('Submit'),
    unanswered: 'found',
    path: '/requests/approvals/*/reject',
  },
  "an approval in the first generation's details": details('manager', 'AssetRequest', {
    last: named('Approve'),
    unanswered: 'found',
    path: '/requests/approvals/*/approve',
  }),
  "a rejection in the first generation's details": details('manager', 'AssetRequest', {
    // The details show a single request, so `named` is enough here where the lists need
    // `firstNamed`.
    fill: async (page) => {
      await named('Reject')(page).click();
      await giveReason(page);
    },
    openers: [named('Reject')],
    last: named('Submit'),
    unanswered: 'found',
    path: '/requests/approvals/*/reject',
  }),
  "a return for correction in the first generation's details": details('manager', 'LeaveRequest', {
    // Returning sits in the menu, whereas approving and rejecting have buttons. The reason is
    // still typed through the shared helper.
    fill: async (page) => {
      await openMenu(page, 'Return for correction');
      await giveReason(page);
    },
    last: named('Submit'),
    method: 'PUT',
    unanswered: 'found',
    path: '/employees/*/requests/return_for_correction',
  }),
  "a cancellation in the first generation's details": details('employee', 'LoanRequest', {
    last: named('Cancel'),
    unanswered: 'found',
    path: '/requests/approvals/*/cancel',
  }),
  "a cancellation request in the first generation's details": details(
    'employee',
    'LeaveRequest',
    {
      // This entry passes "approved" as the status, so `open` looks for a leave that has already
      // been granted instead of a pending one. The reason goes into the dialog's text box, of
      // which there must be exactly one, since Playwright refuses to fill an ambiguous match.
      fill: async (page) => {
        await openMenu(page, 'Cancel Request');
        await page.getByRole('dialog').getByRole('textbox').fill('The hotel is closed');
      },
      last: inDialog('Confirm'),
      place: inRequests(/^Leave cancellation/),
      path: '/employees/*/cancellation_requests',
    },
    'approved',
  ),
  "a change of overtime's compensation in the first generation's details": details(
    'manager',
    'OvertimeRequest',
    {
      // Replaces the `getParams` from `details`, because the manager's rights have to be raised as
      // well. That is awaited before the request is looked up, and the status falls back to
      // "pending".
      getParams: async (world) => {
        await makeSuperAdmin(world);
        return open(world, 'manager', 'OvertimeRequest');
      },
      // Choosing the option is itself the last press; no button to confirm follows.
      last: (page) => page.getByRole('radio', { name: 'Time off in lieu' }),
      method: 'PUT',
      path: '/attendance/overtime_requests/*/update_compensation',
    },
  ),
  "a comment in the first generation's details": details('manager', 'AssetRequest', {
    // The text box belongs to the second tab, so the tab is opened before anything is typed.
    fill: async (page) => {
      await page.getByRole('tab', { name: 'Workflow & Comments' }).click();
      await page.getByRole('textbox', { name: 'Add a comment' }).fill('Which model?');
    },
    last: named('Send'),
    // Expects the typed text to stand in the box again. The tab has to be opened once more to see
    // it, and the text must stay the same as in `fill` and `place`.
    findAgain: async (page) => {
      await page.getByRole('tab', { name: 'Workflow & Comments' }).click();
      await expect(page.getByRole('textbox', { name: 'Add a comment' })).toHaveValue(
        'Which model?',
      );
    },
    place: saidHere('Which model?'),
    path: '/comments',
  }),
  "marking an announcement as read on the first generation's home": {
    who: 'employee',
    isFirstGeneration: true,
    route: 'HomeScreen',
    last: firstNamed('Mark as read'),
    method: 'PUT',
    path: '/hr/announcement_recipients/mark_as_read',
  },
  'a reaction in the first generation': {
    who: 'employee',
    isFirstGeneration: true,
    route: 'AnnouncementDetailsScreen',
    getParams: getAnnouncement,
    openers: [firstNamed('Like')],
    last: named('Celebrate'),
    unanswered: 'repeated',
    isOnce: true,
    path: '/common/reactions',
  },
  'a comment on an announcement in the first generation': {
    who: 'employee',
    isFirstGeneration: true,
    route: 'AnnouncementDetailsScreen',
    getParams: getAnnouncement,
    // The field for the comment is reached through the "Comment" button, and `findAgain` has to
    // take the same way.
    fill: async (page) => {
      await named('Comment')(page).click();
      await page.getByPlaceholder('Add comment').fill('Can we order from our phones?');
    },
    last: named('Send'),
    findAgain: async (page) => {
      await named('Comment')(page).click();
      const field = page.getByPlaceholder('Add comment');
      await expect(field).toHaveValue('Can we order from our phones?');
    },
    place: saidHere('Can we order from our phones?', showComments),
    path: '/comments',
  },
  "marking all notifications as read in the first generation's inbox": {
    who: 'manager',
    isFirstGeneration: true,
    route: 'NotificationScreenV2',
    last: named('Mark all as read'),
    method: 'PUT',
    isOnce: true,
    path: '/notifications/mark_as_read',
  },
  "the notification settings in the first generation's inbox": {
    who: 'employee',
    isFirstGeneration: true,
    route: 'NotificationScreenV2',
    // The switches are behind the icon, so it is pressed before `last` looks for one.
    fill: (page) => page.getByTestId('notification-settings-icon').click(),
    // Chosen by position: the first switch has to be the one for web push, which the path below
    // names.
    last: (page) => page.getByRole('switch').first(),
    method: 'PUT',
    path: '/employees/*/configurations/web_push_notification',
  },
  "a new password in the first generation's profile": {
    who: 'employee',
    isFirstGeneration: true,
    route: 'ProfileScreen',
    // The button that opens the form and the one that sends it share the name "Change password".
    // This step presses the first and types; `last` then presses the second.
    fill: async (page, world) => {
      await button(page, 'Change password').click();
      await typeNewPassword(page, world);
    },
    last: named('Change password'),
    advice: NEW_PASSWORD_ADVICE,
    path: '/passwords/change',
  },
  "a new language in the first generation's profile": {
    who: 'employee',
    isFirstGeneration: true,
    route: 'ProfileScreen',
    openers: [named(/^Language/)],
    // The option is written in Arabic even while the rest of the page is in English.
    last: (page) => page.getByRole('radio', { name: 'عربي' }),
    method: 'PUT',
    path: '/employees/*/configurations/language_preference',
  },
  "a new address in the first generation's profile": {
    who: 'employee',
    isFirstGeneration: true,
    route: 'EditPersonalScreen',
    // The screen needs only the employee's id, which the world already holds, so nothing is looked
    // up.
    getParams: ({ people }) => ({ user: { id: people.employee.id } }),
    // "Submit Changes" merely raises a question, and its "OK" is the last press. The result is
    // then sought among the requests, because the address is changed by way of a request.
    fill: (page) => page.getByLabel('Street Name').fill('Olaya Street'),
    openers: [named('Submit Changes')],
    last: inQuestion('OK'),
    place: inRequests(/^Change of information/),
    path: '/employees/*/info_change_requests',
  },
  'a payslip by e-mail in the first generation': {
    who: 'employee',
    isFirstGeneration: true,
    route: 'SalaryAndFinancialScreen',
    openers: [named('View February 2026')],
    last: named('Send by email'),
    unanswered: 'repeated',
    path: '/employees/*/payslip_requests',
  },
};
