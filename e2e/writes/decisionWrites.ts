/*
 * Describes as data how a request that already exists is approved, rejected, returned, commented
 * on, cancelled or changed. Nothing runs on import, because the entries hold functions that get
 * the page or the world later. In most entries `getParams` reads a request from the world, the
 * details screen opens with it, `fill` goes as far as the last press, and `last` finds the button
 * for that press. Entries that depend on the kind of request look it up with `findRequest`, and
 * those that need more rights patch the world first.
 */
import { expect, type Page } from '@playwright/test';
import { write } from '../filings.ts';
import type { JourneyWorld, Role } from '../world.ts';
import {
  firstNamed,
  inDialog,
  inQuestion,
  inRequests,
  named,
  onScreen,
  saidHere,
  type Writes,
} from './Write.ts';

/**
 * Screen that most entries open, with a whole request as its parameters.
 */
const DETAILS = 'RequestsV2DetailsScreen';
/**
 * Takes the first of the employee's own requests, also when a manager or an administrator opens it
 * afterwards. An empty list gives `{}`, so the screen would open without a request and no error
 * would come from here.
 */
const getLeave = async (world: JourneyWorld) => (await world.requestsOf('employee'))[0] ?? {};

/** The newest request of a kind that somebody may see. */
export async function findRequest(
  world: JourneyWorld,
  kind: string,
  { who = 'administrator' as Role, status = 'pending' } = {},
) {
  // The employee is looked up in their own list and any other role in the list of what they are
  // permitted to see, so `who` decides which requests can be found at all.
  const type = who === 'employee' ? 'employee_requests' : 'permitted_requests';
  const requests = await world.requestsOf(who, { type, status });
  // `find` stops at the first match, which is the newest only as long as the list arrives with the
  // newest first.
  const found = requests.find(({ requestType }) => requestType === kind);
  // Fails here with a text such as "No OvertimeRequest is pending", so that a change in the test
  // data isn't mistaken for a broken screen.
  if (!found) throw new Error(`No ${kind} is ${status}`);
  return found;
}

/** Super administrators may change more of a request than its approvers. */
export const makeSuperAdmin = (world: JourneyWorld) =>
  world.patch({ set: { people: { manager: { isSuperAdmin: true } } } });

/**
 * The buttons for reminders, comments and approvals on somebody's behalf are reached through this
 * tab, so their entries open it first.
 */
const openActivity = (page: Page) => page.getByRole('tab', { name: 'Activity' }).click();

export const decisionWrites: Writes = {
  'an approval': {
    who: 'manager',
    route: DETAILS,
    getParams: getLeave,
    last: named('Approve'),
    unanswered: 'found',
    path: '/requests/approvals/*/approve',
  },
  'a rejection': {
    who: 'manager',
    route: DETAILS,
    getParams: getLeave,
    // Reject is pressed here to get to the reason, and `last` presses a button of the same name to
    // send it. If both are visible, `named` takes the one that comes later in the page.
    fill: async (page) => {
      await named('Reject')(page).click();
      await write(page, 'Kindly add reason', 'The release is that week.');
    },
    last: named('Reject'),
    unanswered: 'found',
    path: '/requests/approvals/*/reject',
  },
  'a return for correction': {
    who: 'manager',
    route: DETAILS,
    getParams: getLeave,
    // Two buttons of one name again: the press here leads to the reason, and the press that sends
    // it is left to `last`, since that one is repeated at each attempt.
    fill: async (page) => {
      await named('Ask for correction')(page).click();
      await write(page, 'Kindly add reason', 'Three days, please');
    },
    last: named('Ask for correction'),
    method: 'PUT',
    unanswered: 'found',
    path: '/employees/*/requests/return_for_correction',
  },
  'an approval on home': {
    who: 'manager',
    route: 'HomeScreen',
    last: firstNamed('Approve'),
    unanswered: 'found',
    path: '/requests/approvals/*/approve',
  },
  "an approval on somebody's behalf": {
    who: 'administrator',
    route: DETAILS,
    getParams: getLeave,
    fill: openActivity,
    openers: [onScreen('Approve')],
    last: inDialog('Approve'),
    method: 'PUT',
    unanswered: 'found',
    path: '/requests/approvals/*/bypass',
  },
  'a reminder of a request': {
    who: 'employee',
    route: DETAILS,
    getParams: getLeave,
    fill: openActivity,
    last: named('Notify'),
    unanswered: 'repeated',
    path: '/requests/approvals/*/notify',
  },
  'a comment on a request': {
    who: 'manager',
    route: DETAILS,
    getParams: getLeave,
    // The text is typed once, before the attempts, so it has to outlast a refusal for the next
    // press to send it.
    fill: async (page) => {
      await openActivity(page);
      await named('Add comment')(page).click();
      await write(page, 'Comment', 'Is the 22nd needed?');
    },
    last: named('Send'),
    // Goes the same way as `fill` but types nothing, so the text can only be there if the client
    // has kept it.
    findAgain: async (page) => {
      await openActivity(page);
      await named('Add comment')(page).click();
      const field = page.getByRole('textbox', { name: 'Comment' });
      await expect(field).toHaveValue('Is the 22nd needed?');
    },
    place: saidHere('Is the 22nd needed?'),
    path: '/comments',
  },
  'a comment with a file': {
    who: 'employee',
    route: 'RequestsV2CommentAttachmentScreen',
    // Adds the attachment to the request's own fields. Its content is a data URI, so no file has
    // to exist on the disk.
    getParams: async (world) => ({
      ...(await getLeave(world)),
      attachment: { name: 'Ticket.csv', uri: 'data:text/csv,RUH', data: 'data:text/csv,RUH' },
    }),
    // The route is the comment screen itself, so no tab or button has to be pressed before typing.
    fill: (page) => write(page, 'Comment', 'Booked already'),
    last: named('Send'),
    place: {
      route: DETAILS,
      getParams: getLeave,
      reach: openActivity,
      // Doesn't need to leave out a text field as `saidHere` does, because the result is looked
      // for on another screen than the one where it was typed.
      found: (page) => page.getByText('Booked already'),
    },
    path: '/comments',
  },
  'a cancellation': {
    who: 'employee',
    route: DETAILS,
    getParams: getLeave,
    openers: [onScreen('Cancel request')],
    last: inQuestion('Cancel request'),
    unanswered: 'found',
    path: '/requests/approvals/*/cancel',
  },
  'a cancellation request': {
    who: 'employee',
    route: DETAILS,
    // Overrides both defaults of `findRequest`, which would otherwise look for a pending request
    // as the administrator.
    getParams: (world) =>
      findRequest(world, 'LeaveRequest', { who: 'employee', status: 'approved' }),
    // The first press asks for the reason. `last` then presses the button of the same name that
    // sends it.
    fill: async (page) => {
      await named('Cancel request')(page).click();
      await write(page, 'Kindly add reason', 'The hotel is closed');
    },
    last: named('Cancel request'),
    place: inRequests(/Pending Leave cancellation/),
    path: '/employees/*/cancellation_requests',
  },
  "a change of overtime's compensation": {
    who: 'manager',
    route: DETAILS,
    // The rights are patched before the request is returned, so the manager already has them when
    // the screen opens.
    getParams: async (world) => {
      await makeSuperAdmin(world);
      return findRequest(world, 'OvertimeRequest');
    },
    // Edit comes first, because the choice of compensation and the Save button belong to editing.
    fill: async (page) => {
      await named('Edit')(page).click();
      await page.getByRole('radio', { name: 'Time off in lieu' }).click();
    },
    last: named('Save'),
    method: 'PUT',
    isOnce: true,
    path: '/attendance/overtime_requests/*/update_compensation',
  },
  "a sick leave's Seha ID": {
    who: 'manager',
    route: DETAILS,
    // Needs the same rights as the change of compensation. The spread adds `sehaHrList` to a copy
    // and leaves the found request as it is.
    getParams: async (world) => {
      await makeSuperAdmin(world);
      return { ...(await findRequest(world, 'LeaveRequest')), sehaHrList: true };
    },
    // The button that sends the ID is called Retry even at the first attempt.
    fill: async (page) => {
      await page.getByRole('button', { name: 'Seha verification' }).click();
      await write(page, 'Seha ID', 'PSL12345678');
    },
    last: named('Retry'),
    method: 'PUT',
    isOnce: true,
    path: '*/update_seha_id',
  },
};
