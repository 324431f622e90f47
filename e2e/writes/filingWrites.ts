/*
 * Describes as data how people file new requests, extend a leave, hand in documents and change a
 * request before it is decided. Most entries are built by `form`, which opens the common
 * submission screen for a request type, lets `fill` enter the values and leaves Submit as the last
 * press. Entries that start on another screen, or end with a question, are written out in full.
 * The values have to match options, labels and days that the screens offer, so a change in the
 * test data can break a `fill` long before anything is sent.
 */
import type { Page } from '@playwright/test';
import { attach, chooseSeveral, write } from '../filings.ts';
import { choose, pickDay, setDay, setTime } from '../forms.ts';
import { appears } from '../openScreen.ts';
import type { Role } from '../world.ts';
import { button, inQuestion, inRequests, named, type Write, type Writes } from './Write.ts';

/** A request that a person files for themselves. */
const form = (
  request_type: string,
  path: string,
  fill: Write['fill'],
  who: Role = 'employee',
  more: object = {},
): Write => ({
  who,
  route: 'RequestSubmissionScreen',
  // `user_id` is the id of the person who files, looked up when the world is known. `more` is
  // spread last, so it can add parameters or replace these two: the missing punch gets
  // `request_type: 'correction'`, the employee's id and `correctionRequestData`.
  getParams: ({ people }) => ({ request_type, user_id: people[who].id, ...more }),
  fill,
  last: named('Submit'),
  frame: 'request form',
  path,
});

/**
 * Fills in a flight ticket up to Submit. It is exported on its own so that the same steps can be
 * used outside the list below.
 */
export async function fillTicket(page: Page) {
  await choose(page, /^Document issuing country/, /^Saudi/);
  // The form has a step before the trip itself, and the fields below come after Next.
  await named('Next')(page).click();
  await choose(page, /^From/, /RUH/);
  await choose(page, /^To/, /CAI/);
  await setDay(page, /^Departure date/, / 22 March/);
  await choose(page, /^Cabin class/, /^Economy/);
  // Anchored at both ends so that longer names beginning with Select don't match. The plus is
  // escaped because it would otherwise be a quantifier.
  await choose(page, /^Select$/, /^\+966/);
}

/**
 * The keys are the names of the writes, so they have to stay unique within the list. A `*` in a
 * path stands for the id of the person or record.
 */
export const filingWrites: Writes = {
  'a leave': form('leave', '/employees/*/leave_requests', async (page) => {
    // The option's text includes the number of days, so this choice also depends on the balance or
    // allowance shown beside the type.
    await choose(page, /^Leave type/, /^Bereavement 5 days/);
    await setDay(page, /^Start/, / 16 March/);
    // `pickDay` gets no field name, unlike `setDay`. It relies on what the step before has left on
    // the screen, so the two must stay together and in this order.
    await pickDay(page, / 17 March/);
  }),
  'an extended leave': {
    who: 'onLeave',
    route: 'RequestsV2DetailsScreen',
    // Takes the first request of the person who is on leave, which has to be the leave that can be
    // extended. Without any request the screen opens with `{}`.
    getParams: async (world) => (await world.requestsOf('onLeave'))[0] ?? {},
    // Extend Leave turns the details into a form, so it comes before the fields. The button that
    // sends the form is left to `last`.
    fill: async (page) => {
      await named('Extend Leave')(page).click();
      await choose(page, /^Leave type/, /^Unpaid/);
      await setDay(page, /^Return Date/, / 18 March/);
    },
    last: named('Submit'),
    frame: 'request form',
    path: '/employees/*/leave_extensions',
  },
  'a letter': {
    ...form('letter', '/employees/*/letter_requests', async (page) => {
      // The result of `form` is spread and `place` is added outside it, because `more` ends up in
      // the route's parameters and not in the write.
      await choose(page, /^Letter Type/, /^Salary certificate/);
      await write(page, 'Subjected to (EN)', 'Gulf Bank');
    }),
    place: inRequests(/Pending Letter/),
  },
  'a loan': form('loan', '/finance/employees/*/loan_requests', async (page) => {
    await choose(page, /^Type/, /^Personal loan/);
    await write(page, 'Amount', '1000');
    await setDay(page, /^Date/, / 16 March/);
    // Months belongs to this way of calculating, so the choice has to come before the number: here
    // 1000 paid back over 3 months.
    await choose(page, /^Installment Calculation/, /^Specified number of months/);
    await write(page, 'Months', '3');
  }),
  'a delegation': form('delegation', '/employees/*/delegation_requests', async (page) => {
    await choose(page, /^Delegation To/, /^Khalid Al-Harbi/);
    await setDay(page, /^From/, / 16 March/);
    // The anchor matters, because /To/ alone would also match the Delegation To field.
    await setDay(page, /^To/, / 18 March/);
  }),
  'an excuse': form('excuse', '/attendance/employees/*/excuse_requests', async (page) => {
    await choose(page, /^Type/, /^Late arrival/);
    // The space before the day keeps it from matching inside a longer number: without it, the
    // pattern would also fit 13 March and 23 March.
    await setDay(page, /^Date/, / 3 March/);
    await choose(page, /^Specify why/, /^Business/);
  }),
  overtime: form('overtime', '/attendance/employees/*/overtime_requests', async (page) => {
    // The day and the compensation are both set before the wait below, since a later change would
    // start the calculation again.
    await setDay(page, /^Date/, / 3 March/);
    await page.getByRole('radio', { name: 'Time off in lieu' }).click();
    // Calculated by the service, a second after the last change.
    await appears(page.getByText('Total', { exact: true }));
  }),
  'a missing punch': form(
    'correction',
    '/attendance/employees/*/missing_punch_requests',
    async (page) => {
      // The day isn't chosen here. It comes with the route's parameters as 9 March 2026, so only
      // the time and the reason are missing.
      await named('Tap to propose correction')(page).click();
      // The parts are set by their labels on a twelve-hour clock, so this proposes 17:10.
      await setTime(page, { Hour: '05', Min: '10', 'AM / PM': 'PM' });
      // This Submit belongs to the dialog and only confirms the proposed time. The search is
      // limited to the dialog so that the form's own Submit is left for `last`.
      await page.getByRole('dialog').getByRole('button', { name: 'Submit' }).click();
      await choose(page, /^Select reason/, /^Forgot to punch/);
    },
    'employee',
    { correctionRequestData: { date: '2026-03-09' } },
  ),
  'a business trip': form(
    'business_trip',
    '/finance/employees/*/business_trip_requests',
    async (page) => {
      await choose(page, /^Destination/, /^Dubai/);
      // The return on 24 March lies after the departure, and the start is set first so that the
      // end is chosen against it.
      await setDay(page, /^From/, / 22 March/);
      await setDay(page, /^End/, / 24 March/);
    },
  ),
  'a visa': form(
    'exitReentryVisa',
    '/finance/employees/*/exit_reentry_visa_requests',
    async (page) => {
      await choose(page, /^Visa Type/, /^Multiple/);
      await choose(page, /^Visa Period/, /^6 Months/);
      await setDay(page, /^Needed Before/, / 26 March/);
      await write(page, 'Reason', 'My brother gets married');
    },
    // The employee is a citizen and needs no visa.
    'wageAccess',
  ),
  'a flight ticket': form('flightTicket', '*/employees/*/flight_ticket_requests', fillTicket),
  'an asset': form('asset', '/employees/*/asset_requests', async (page) => {
    // `chooseSeveral` takes a list because the field accepts more than one kind. One is enough for
    // the request.
    await chooseSeveral(page, /^Asset Type/, ['Headset']);
    await write(page, 'Reason', 'For the new desk');
  }),
  'an asset clearance': form(
    'asset_clearance',
    '/employees/*/asset_clear_requests',
    async (page) => {
      // Filed as the manager, so the choice has to be among the assets offered to that person and
      // not to the employee.
      await chooseSeveral(page, /^Asset Type/, ['Phone']);
      await write(page, 'Reason', 'Two are too many');
    },
    'manager',
  ),
  'a hiring request': form(
    'hiring',
    '/employees/*/hiring_requests',
    async (page) => {
      await write(page, 'Job title (English)', 'Accountant');
      await write(page, 'Job title (Arabic)', 'محاسب');
      // Numbers are passed as text, because they are typed into a field like any other value.
      await write(page, 'No. of vacancies', '2');
      await setDay(page, /^Expected start date/, / 22 March/);
      await choose(page, /^Location/, /^King Fahd Road/);
      await choose(page, /^Job type/, /^Full time/);
      await choose(page, /^Hiring Manager/, /^Khalid Al-Harbi/);
    },
    'manager',
  ),
  'an expense claim request': form(
    'expense_claim',
    '/finance/employees/*/expense_claim_requests',
    async (page) => {
      await write(page, 'Item Name', 'Taxi');
      await setDay(page, /^Date/, / 9 March/);
      // An amount with a fraction, so this entry also takes a decimal point through the form.
      await write(page, 'Amount', '86.5');
      await write(page, 'Description', 'To the airport');
      await write(page, 'Reason', 'Trade fair');
    },
  ),
  'a resignation': form('resignation', '/employees/*/resignation_requests', async (page) => {
    await setDay(page, /^Last working day/, / 30 March/);
    await choose(page, /^Resignation reason/, /^Further studies/);
  }),
  'an offboarding request': form(
    'action.offboarding_request',
    '/employees/*/offboarding_requests',
    async (page) => {
      await choose(page, /^Offboarding type/, /^Retirement/);
      await write(page, 'What happened', 'I have earned it.');
      await setDay(page, /^Last working day/, / 31 March/);
    },
  ),
  'a request of a custom kind': {
    who: 'employee',
    route: 'RequestsV2CreateScreen',
    // The kind is chosen on the screen and not through a parameter, so Business cards has to be
    // pressed before any field exists. The fields then cover text, a number, a multiple choice,
    // two dates and a person.
    fill: async (page) => {
      await named('Business cards')(page).click();
      await write(page, 'Name on the card', 'Sara Al-Otaibi');
      await write(page, 'Number of cards', '250');
      await chooseSeveral(page, /^Languages/, ['English']);
      await setDay(page, /^Needed from/, / 16 March/);
      await setDay(page, /^Until/, / 18 March/);
      await choose(page, /^Handed over to/, /^Khalid Al-Harbi/);
    },
    last: named('Submit Changes'),
    frame: 'request form',
    path: '/employees/*/requests',
  },
  'a document': {
    who: 'employee',
    route: 'DocumentRequestScreen',
    getParams: () => ({ type: 'ID/iqama-passport' }),
    // Submit isn't pressed here. It is an opener that leads to the question with OK, so it can be
    // pressed again if a refusal has closed the question.
    fill: async (page) => {
      await choose(page, /^Document Type/, /^Passport/);
      await write(page, 'Number', 'P99');
      await attach(page, 'scan.pdf');
    },
    openers: [named('Submit')],
    last: inQuestion('OK'),
    place: inRequests(/Pending Document/),
    path: '/employees/*/document_requests',
  },
  'a document for another employee': {
    who: 'administrator',
    route: 'DocumentRequestScreen',
    // `user` is the employee whom the document concerns, while `who` is the administrator who
    // sends it.
    getParams: ({ people }) => ({ type: 'employee-doc', user: { id: people.employee.id } }),
    fill: async (page) => {
      await choose(page, /^Document Type/, /^Highest degree/);
      await attach(page, 'scan.pdf');
    },
    last: named('Submit'),
    place: {
      route: 'DocumentsScreen',
      // The result is on a screen of its own, which needs the same employee's id to show the right
      // person's documents.
      getParams: ({ people }) => ({ user: { id: people.employee.id } }),
      // The file shows up as a download button with the name of its type, so this has to fit the
      // type chosen in `fill`.
      found: (page) => button(page, 'Download Highest degree'),
    },
    path: '/employees/*/employment_files',
  },
  'a changed request': {
    who: 'employee',
    route: 'RequestsV2DetailsScreen',
    // The path expects a leave, so the first of the employee's requests has to be one.
    getParams: async (world) => (await world.requestsOf('employee'))[0] ?? {},
    // Only the reason is replaced. The other fields keep what the request already holds.
    fill: async (page) => {
      await named('Edit')(page).click();
      await write(page, 'Reason', 'My sister gets married in Abha');
    },
    // Takes the last visible Submit, as `named` would.
    last: (page) => button(page, 'Submit').last(),
    frame: 'request form',
    unanswered: 'found',
    method: 'PUT',
    path: '/employees/*/leave_requests/*',
  },
};
