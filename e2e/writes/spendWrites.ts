/*
 * Describes as data the writes about expenses and expense reports, from a draft to the manager's
 * decision. `own` fills in the employee as the person for most entries, and the last two belong to
 * the manager. Expenses and reports are found by merchant or title when `getParams` runs, so the
 * entries hold no ids. Many actions take two steps, a menu or button on the screen and then a
 * dialog, and the press in the dialog is the one that sends the write.
 */
import type { Page } from '@playwright/test';
import { setDay } from '../forms.ts';
import type { JourneyWorld } from '../world.ts';
import {
  button,
  inDialog,
  named,
  saidHere,
  type Write,
  type Writes,
  writeInDialog,
} from './Write.ts';

/**
 * Reads a list as the employee, limited to their own entries and to the first 50. `Data` is only
 * what the caller expects; the response isn't checked against it.
 */
const ask = <Data>(world: JourneyWorld, list: string) =>
  world.ask<Data>('employee', `/spend/spend_management/v1/${list}?scope=myself&page=1&per_page=50`);

/**
 * Takes the title first and returns a function of the world, which is the form that `getParams`
 * needs.
 */
const findReport = (sought: string) => async (world: JourneyWorld) => {
  type Reports = { expense_reports: { id: number; title: string }[] };
  const { expense_reports: all } = await ask<Reports>(world, 'expense_reports');
  // A title that isn't found gives `report_id: undefined` and no error, so the screen would open
  // without its report.
  return { report_id: all.find(({ title }) => title === sought)?.id };
};

/**
 * Works like `findReport`, but for an expense and its merchant. If several have the same merchant,
 * the first one counts.
 */
const findClaim = (sought: string) => async (world: JourneyWorld) => {
  // The merchant may be null. The strict comparison passes over such expenses.
  type Claims = { expense_claims: { id: number; merchant: string | null }[] };
  const { expense_claims: all } = await ask<Claims>(world, 'expense_claims');
  return { claim_id: all.find(({ merchant }) => merchant === sought)?.id };
};

/**
 * A function and not an id: the report is looked up again whenever an entry is opened, so the id
 * fits the world of that moment.
 */
const DRAFT = findReport('Usability tests in Dammam');
/**
 * Has to be a report that is already under review, because the entries that use it remind, recall
 * or comment.
 */
const IN_REVIEW = findReport('Design conference, Dubai');

/**
 * Opens the Manage menu and chooses an action. The name matches any part of an item's text
 * regardless of case, so it has to fit a single item, or Playwright refuses the click.
 */
async function manage(page: Page, action: string) {
  await named('Manage')(page).click();
  await page.getByRole('menuitem', { name: action }).click();
}

/**
 * Fills in a new expense for both the policy check and the creation, which start from the same
 * form.
 */
async function fillExpense(page: Page) {
  await setDay(page, /^Date of purchase/, / 9 March/);
  await page.getByRole('textbox', { name: 'Amount', exact: true }).fill('20');
  // The category is a list that has to be opened before its options can be pressed.
  await page.getByRole('combobox', { name: /^Category/ }).click();
  await page.getByRole('radio', { name: 'Office supplies' }).click();
  // The entry for a new expense looks for this merchant in the list afterwards, so the two names
  // have to change together.
  await page.getByRole('textbox', { name: 'Merchant' }).fill('Jarir Bookstore');
}

/** A write of an employee about their own expenses. */
const own = (write: Omit<Write, 'who'>): Write => ({ who: 'employee', ...write });

export const spendWrites: Writes = {
  'an expense': own({
    route: 'ExpenseClaimsFormScreen',
    fill: fillExpense,
    openers: [named('Create expense claim')],
    last: inDialog('Create as draft'),
    place: {
      route: 'SpendTabScreen',
      // The tab screen opens on something else, so the expenses have to be chosen before the new
      // one can be seen.
      reach: (page) => named('Expenses')(page).click(),
      found: (page) => button(page, 'Jarir Bookstore'),
    },
    path: '*/expense_claims',
  }),
  'the policy check of an expense': own({
    route: 'ExpenseClaimsFormScreen',
    fill: fillExpense,
    last: named('Create expense claim'),
    unanswered: 'repeated',
    path: '*/expense_claims/check_compliance',
  }),
  'a changed expense': own({
    route: 'ExpenseClaimsFormScreen',
    getParams: findClaim('Careem'),
    // `fill` replaces the whole text, so Careem becomes Uber and not a mixture of both.
    fill: (page) => page.getByRole('textbox', { name: 'Merchant' }).fill('Uber'),
    last: named('Save changes'),
    method: 'PATCH',
    path: '*/expense_claims/*',
  }),
  'a deleted expense': own({
    route: 'ExpenseClaimsFormScreen',
    getParams: findClaim('Careem'),
    // The menu's Delete only opens the dialog. The button of the same name in the dialog deletes
    // the expense.
    fill: (page) => manage(page, 'Delete'),
    last: inDialog('Delete'),
    isOnce: true,
    method: 'DELETE',
    path: '*/expense_claims/*',
  }),
  'expenses put into a report': own({
    route: 'SpendTabScreen',
    // Starts from the report and picks an expense. The entry below goes the other way, from the
    // expense to a report.
    fill: async (page) => {
      const report = button(page, 'March subscriptions');
      // Searched for within the report's card, since other reports may have a button of the same
      // name.
      await report.getByRole('button', { name: 'Add expense claim to report' }).click();
      await page.getByRole('menuitem', { name: 'Add existing expense' }).click();
      await page.getByRole('dialog').getByRole('checkbox', { name: 'Careem' }).click();
    },
    last: inDialog('Add to report'),
    unanswered: 'repeated',
    isOnce: true,
    path: '*/expense_reports/*/attach_claims',
  }),
  'an expense put into a report': own({
    route: 'SpendTabScreen',
    fill: async (page) => {
      await named('Expenses')(page).click();
      // The button has no name here, so the card of this expense has to contain exactly one. With
      // several, Playwright would refuse the click.
      await button(page, 'Careem').getByRole('button').click();
      await page.getByRole('dialog').getByRole('radio', { name: 'March subscriptions' }).click();
    },
    last: inDialog('Add to report'),
    unanswered: 'repeated',
    isOnce: true,
    path: '*/expense_reports/*/expense_claims/*/attach',
  }),
  'an expense taken out of a report': own({
    route: 'ReportDetailScreen',
    getParams: DRAFT,
    // The expenses of a report are on a tab of their own, and the button that takes one out is
    // named after its merchant.
    fill: (page) => page.getByRole('tab', { name: 'Expenses' }).click(),
    last: named('Unlink Saudi Railways Company'),
    unanswered: 'found',
    path: '*/expense_reports/*/expense_claims/*/detach',
  }),
  'a new report': own({
    route: 'ExpenseReportsFormScreen',
    // The same name is looked for in `place`, where the new report is one more button.
    fill: (page) => page.getByRole('textbox', { name: 'Report name' }).fill('Visit to Abha'),
    last: named('Create report'),
    place: { route: 'SpendTabScreen', found: (page) => button(page, 'Visit to Abha') },
    path: '*/expense_reports',
  }),
  'a changed report': own({
    route: 'ExpenseReportsFormScreen',
    getParams: DRAFT,
    fill: (page) => page.getByRole('textbox', { name: 'Report name' }).fill('Visit to Abha'),
    last: named('Save changes'),
    method: 'PATCH',
    path: '*/expense_reports/*',
  }),
  'a deleted report': own({
    route: 'ReportDetailScreen',
    getParams: DRAFT,
    // Unlike a deleted expense, a deleted report is sent to a path that ends in `cancel`, without
    // the DELETE method.
    fill: (page) => manage(page, 'Delete'),
    last: inDialog('Delete'),
    unanswered: 'repeated',
    isOnce: true,
    path: '*/expense_reports/*/cancel',
  }),
  'the policy check of a report': own({
    route: 'ReportDetailScreen',
    getParams: DRAFT,
    last: named('Submit report'),
    unanswered: 'repeated',
    path: '*/expense_reports/*/check_compliance',
  }),
  'a submitted report': own({
    route: 'ReportDetailScreen',
    getParams: DRAFT,
    openers: [named('Submit report')],
    last: inDialog('Submit for review'),
    isOnce: true,
    path: '*/expense_reports/*/submit',
  }),
  'a reminder of a report': own({
    route: 'ReportDetailScreen',
    getParams: IN_REVIEW,
    // The menu item opens the dialog, so the message can be written only after it. `last` then
    // presses the dialog's button of the same name.
    fill: async (page) => {
      await manage(page, 'Send reminder');
      await writeInDialog(page, 'The flight is on Sunday.');
    },
    last: inDialog('Send reminder'),
    unanswered: 'repeated',
    path: '*/expense_reports/*/send_reminder',
  }),
  'a recalled report': own({
    route: 'ReportDetailScreen',
    getParams: IN_REVIEW,
    // Three names for one action: Cancel in the menu, Cancel report in the dialog and `recall` in
    // the path.
    fill: (page) => manage(page, 'Cancel'),
    last: inDialog('Cancel report'),
    unanswered: 'found',
    path: '*/expense_reports/*/recall',
  }),
  'a comment on a report': own({
    route: 'ReportDetailScreen',
    getParams: IN_REVIEW,
    // The dialog's button has the same name as the one that opens it, so `last` is limited to the
    // dialog.
    fill: async (page) => {
      await page.getByRole('tab', { name: 'Activity' }).click();
      await named('Add comment')(page).click();
      await writeInDialog(page, 'The flight is on Sunday.');
    },
    last: inDialog('Add comment'),
    place: saidHere('The flight is on Sunday.'),
    path: '*/expense_reports/*/comments',
  }),
  "a report's approval": {
    who: 'manager',
    route: 'SpendTabScreen',
    openers: [
      (page) => button(page, 'Trade fair in Jeddah').getByRole('button', { name: 'Approve' }),
    ],
    last: inDialog('Approve'),
    unanswered: 'found',
    path: '*/expense_reports/*/approve',
  },
  "a report's rejection": {
    who: 'manager',
    route: 'SpendTabScreen',
    // Reject is pressed here and not as an opener, because the reason has to be typed into the
    // dialog that it opens, and an opener types nothing. The approval needs no text and can use
    // one.
    fill: async (page) => {
      // Limits the search to one report's card, because the manager may see a Reject button for
      // several reports.
      const card = button(page, 'Trade fair in Jeddah');
      await card.getByRole('button', { name: 'Reject' }).click();
      await writeInDialog(page, 'Please book through the travel desk.');
    },
    last: inDialog('Reject'),
    unanswered: 'found',
    path: '*/expense_reports/*/reject',
  },
};
