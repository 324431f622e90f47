import { expect, type Locator, type Page } from '@playwright/test';
import { setDay, write } from './filings.ts';
import { choose, pickDay } from './forms.ts';
import type { JourneyWorld, Role } from './world.ts';

export type Write = {
  who: Role;
  route: string;
  getParams?: (world: JourneyWorld) => object | Promise<object>;
  /** From the opened screen up to what is pressed at each try. */
  fill?: (page: Page, world: JourneyWorld) => Promise<unknown>;
  /** Opens what a refusal may have closed, such as a question. */
  opener?: (page: Page) => Locator;
  last: (page: Page) => Locator;
  /** Back at what was typed, for those who left before a refusal came. */
  findAgain?: (page: Page) => Promise<unknown>;
  method?: string;
  /** `*` stands for any text. */
  path: string;
};

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const named = (name: string | RegExp) => (page: Page) => button(page, name).last();
const inDialog = (name: string) => (page: Page) =>
  page.getByRole('dialog').getByRole('button', { name, exact: true }).last();
const inQuestion = (name: string) => (page: Page) =>
  page.getByRole('alertdialog').getByRole('button', { name, exact: true });

const DETAILS = 'RequestsV2DetailsScreen';
const getLeave = async (world: JourneyWorld) => (await world.requestsOf('employee'))[0] ?? {};

async function getAnnouncement(world: JourneyWorld) {
  type Recipients = { announcement_recipients: { announcement: { title: string } }[] };
  const { announcement_recipients: all } = await world.ask<Recipients>(
    'employee',
    '/mobile/v2/hr/announcement_recipients?page=1&rpp=20',
  );
  const found = all.find(({ announcement }) => announcement.title === 'New cafeteria hours');
  return { announcementRecipient: found };
}

/** Who hasn't joined sees nothing but the way in. */
async function openWageAccess(world: JourneyWorld) {
  await world.patch({ set: { people: { wageAccess: { wageAccess: { isRegistered: true } } } } });
  return { request_type: 'EwaRequest', user_id: world.people.wageAccess.id };
}

async function answerSurvey(page: Page) {
  const next = button(page, 'Next');
  await page.getByRole('radio', { name: 'Strongly agree' }).click();
  await next.click();
  await page.getByRole('radio', { name: '0', exact: true }).click();
  for (let question = 2; question < 5; question++) await next.click();
  await page.getByPlaceholder('Type your answer').fill('Better coffee');
}

/** A request of one's own, in its form. */
const form = (request_type: string, path: string, fill: Write['fill']): Write => ({
  who: 'employee',
  route: 'RequestSubmissionScreen',
  getParams: ({ people }) => ({ request_type, user_id: people.employee.id }),
  fill,
  last: named('Submit'),
  path,
});

async function getReport(world: JourneyWorld) {
  type Reports = { expense_reports: { id: number; title: string }[] };
  const { expense_reports: all } = await world.ask<Reports>(
    'employee',
    '/spend/spend_management/v1/expense_reports?scope=myself&page=1&per_page=50',
  );
  return { report_id: all.find(({ title }) => title === 'Design conference, Dubai')?.id };
}

async function manageReport(page: Page, action: string) {
  await named('Manage')(page).click();
  await page.getByRole('menuitem', { name: action }).click();
}

const writeInDialog = (page: Page, text: string) =>
  page.getByRole('dialog').getByRole('textbox').fill(text);

/** Everything that a person can send, each with the way to its last press. */
export const WRITES: Record<string, Write> = {
  'punching in': {
    who: 'employee',
    route: 'HomeScreen',
    last: named('Punch in'),
    path: '/attendance/geofencing_logs',
  },
  'a leave': form('leave', '/employees/*/leave_requests', async (page) => {
    await choose(page, /^Leave type/, /^Bereavement 5 days/);
    await setDay(page, /^Start/, / 16 March/);
    await pickDay(page, / 17 March/);
  }),
  'a letter': form('letter', '/employees/*/letter_requests', async (page) => {
    await choose(page, /^Letter Type/, /^Salary certificate/);
    await write(page, 'Subjected to (EN)', 'Gulf Bank');
  }),
  'a loan': form('loan', '/finance/employees/*/loan_requests', async (page) => {
    await choose(page, /^Type/, /^Personal loan/);
    await write(page, 'Amount', '1000');
    await setDay(page, /^Date/, / 16 March/);
    await choose(page, /^Installment Calculation/, /^Specified number of months/);
    await write(page, 'Months', '3');
  }),
  'a delegation': form('delegation', '/employees/*/delegation_requests', async (page) => {
    await choose(page, /^Delegation To/, /^Khalid Al-Harbi/);
    await setDay(page, /^From/, / 16 March/);
    await setDay(page, /^To/, / 18 March/);
  }),
  'an excuse': form('excuse', '/attendance/employees/*/excuse_requests', async (page) => {
    await choose(page, /^Type/, /^Late arrival/);
    await page.getByRole('button', { name: /^Date/ }).last().click();
    await pickDay(page, / 3 March/);
    await choose(page, /^Specify why/, /^Business/);
  }),
  'an approval': {
    who: 'manager',
    route: DETAILS,
    getParams: getLeave,
    last: named('Approve'),
    path: '/requests/approvals/*/approve',
  },
  'a rejection': {
    who: 'manager',
    route: DETAILS,
    getParams: getLeave,
    fill: async (page) => {
      await named('Reject')(page).click();
      await write(page, 'Kindly add reason', 'The release is that week.');
    },
    last: named('Reject'),
    path: '/requests/approvals/*/reject',
  },
  'a return for correction': {
    who: 'manager',
    route: DETAILS,
    getParams: getLeave,
    fill: async (page) => {
      await named('Ask for correction')(page).click();
      await write(page, 'Kindly add reason', 'Three days, please');
    },
    last: named('Ask for correction'),
    method: 'PUT',
    path: '/employees/*/requests/return_for_correction',
  },
  "an approval on home's card": {
    who: 'manager',
    route: 'HomeScreen',
    last: (page) => button(page, 'Approve').first(),
    path: '/requests/approvals/*/approve',
  },
  'a reminder of a request': {
    who: 'employee',
    route: DETAILS,
    getParams: getLeave,
    fill: (page) => page.getByRole('tab', { name: 'Activity' }).click(),
    last: named('Notify'),
    path: '/requests/approvals/*/notify',
  },
  'a comment on a request': {
    who: 'manager',
    route: DETAILS,
    getParams: getLeave,
    fill: async (page) => {
      await page.getByRole('tab', { name: 'Activity' }).click();
      await named('Add comment')(page).click();
      await write(page, 'Comment', 'Is the 22nd needed?');
    },
    last: named('Send'),
    findAgain: async (page) => {
      await page.getByRole('tab', { name: 'Activity' }).click();
      await named('Add comment')(page).click();
      const field = page.getByRole('textbox', { name: 'Comment' });
      await expect(field).toHaveValue('Is the 22nd needed?');
    },
    path: '/comments',
  },
  'a cancellation': {
    who: 'employee',
    route: DETAILS,
    getParams: getLeave,
    opener: named('Cancel request'),
    last: inQuestion('Cancel request'),
    path: '/requests/approvals/*/cancel',
  },
  'an expense': {
    who: 'employee',
    route: 'ExpenseClaimsFormScreen',
    fill: async (page) => {
      await setDay(page, /^Date of purchase/, / 9 March/);
      await write(page, 'Amount', '20');
      await page.getByRole('combobox', { name: /^Category/ }).click();
      await page.getByRole('radio', { name: 'Office supplies' }).click();
      await page.getByRole('textbox', { name: 'Merchant' }).fill('Jarir Bookstore');
    },
    opener: named('Create expense claim'),
    last: inDialog('Create as draft'),
    path: '*/expense_claims',
  },
  'an expense report': {
    who: 'employee',
    route: 'SpendTabScreen',
    fill: (page) => named('Usability tests in Dammam')(page).click(),
    opener: named('Submit report'),
    last: inDialog('Submit for review'),
    path: '*/expense_reports/*/submit',
  },
  "a report's approval": {
    who: 'manager',
    route: 'SpendTabScreen',
    opener: (page) => button(page, 'Trade fair in Jeddah').getByRole('button', { name: 'Approve' }),
    last: inDialog('Approve'),
    path: '*/expense_reports/*/approve',
  },
  "a report's rejection": {
    who: 'manager',
    route: 'SpendTabScreen',
    fill: async (page) => {
      const card = button(page, 'Trade fair in Jeddah');
      await card.getByRole('button', { name: 'Reject' }).click();
      await writeInDialog(page, 'Please book through the travel desk.');
    },
    last: inDialog('Reject'),
    path: '*/expense_reports/*/reject',
  },
  'a new report': {
    who: 'employee',
    route: 'ExpenseReportsFormScreen',
    fill: (page) => page.getByRole('textbox', { name: 'Report name' }).fill('Visit to Abha'),
    last: named('Create report'),
    path: '*/expense_reports',
  },
  'a reminder of a report': {
    who: 'employee',
    route: 'ReportDetailScreen',
    getParams: getReport,
    fill: async (page) => {
      await manageReport(page, 'Send reminder');
      await writeInDialog(page, 'The flight is on Sunday.');
    },
    last: inDialog('Send reminder'),
    path: '*/expense_reports/*/send_reminder',
  },
  'a report taken back': {
    who: 'employee',
    route: 'ReportDetailScreen',
    getParams: getReport,
    fill: (page) => manageReport(page, 'Cancel'),
    last: inDialog('Cancel report'),
    path: '*/expense_reports/*/recall',
  },
  'a comment on an announcement': {
    who: 'employee',
    route: 'AnnouncementDetailsScreen',
    getParams: getAnnouncement,
    fill: async (page) => {
      await named('Comments')(page).click();
      await page.getByPlaceholder('Add comment').fill('Can we order from our phones?');
    },
    last: named('Send'),
    findAgain: async (page) => {
      await named('Comments')(page).click();
      const field = page.getByPlaceholder('Add comment');
      await expect(field).toHaveValue('Can we order from our phones?');
    },
    path: '/comments',
  },
  "a comment's like": {
    who: 'employee',
    route: 'AnnouncementDetailsScreen',
    getParams: getAnnouncement,
    fill: (page) => named('Comments')(page).click(),
    last: (page) => button(page, 'Like').nth(1),
    path: '/common/reactions',
  },
  'a reaction': {
    who: 'employee',
    route: 'AnnouncementDetailsScreen',
    getParams: getAnnouncement,
    opener: named('Like'),
    last: named('Love'),
    path: '/common/reactions',
  },
  'reading all notices': {
    who: 'manager',
    route: 'NotificationScreenV2',
    last: named('Mark all as read'),
    method: 'PUT',
    path: '/notifications/mark_as_read',
  },
  'reading all announcements': {
    who: 'employee',
    route: 'NotificationScreenV2',
    getParams: () => ({ category_type: 'announcements' }),
    last: named('Mark all as read'),
    method: 'PUT',
    path: '/hr/announcement_recipients/mark_as_read',
  },
  "a survey's answers": {
    who: 'employee',
    route: 'SurveyQuestionsScreen',
    getParams: () => ({ id: '7' }),
    fill: answerSurvey,
    last: named('Submit'),
    findAgain: (page) => expect(page.getByRole('radio', { name: 'Strongly agree' })).toBeChecked(),
    path: '/common/survey_answers',
  },
  'wages asked for early': {
    who: 'wageAccess',
    route: 'RequestSubmissionScreen',
    getParams: async (world) => {
      await world.patch({
        set: { people: { wageAccess: { wageAccess: { isRegistered: true } } } },
      });
      return { request_type: 'EwaRequest', user_id: world.people.wageAccess.id };
    },
    fill: async (page) => {
      await page.getByLabel('Request amount').fill('1001');
      await page.getByLabel('Add a reason').fill('The car broke down');
      await page.getByRole('checkbox').click();
    },
    last: named('Continue'),
    path: '/finance/employees/*/ewa/ewa_requests/initiate',
  },
  'joining early wages': {
    who: 'wageAccess',
    route: 'IqamaDetailsScreen',
    getParams: openWageAccess,
    last: named('Confirm and proceed'),
    path: '/finance/ewa/employees/activate',
  },
  'a payslip by e-mail': {
    who: 'employee',
    route: 'PayslipDetailsScreen',
    getParams: ({ people }) => ({ userId: people.employee.id, payslipID: 202602 }),
    last: named('Send by email'),
    path: '/employees/*/payslip_requests',
  },
  'another password': {
    who: 'employee',
    route: 'ChangePasswordScreen',
    fill: async (page, { people }) => {
      await page.getByLabel('Current password').fill(people.employee.password);
      await page.getByLabel('New password').fill('Another-1-word');
      await page.getByLabel('Confirm password').fill('Another-1-word');
    },
    last: named('Change password'),
    path: '/passwords/change',
  },
  'which messages come': {
    who: 'employee',
    route: 'NotificationSettingsScreen',
    last: (page) => page.getByRole('switch').first(),
    method: 'PUT',
    path: '/employees/*/configurations/web_push_notification',
  },
  'another language': {
    who: 'employee',
    route: 'LanguageSettingsScreen',
    last: (page) => page.getByRole('radio', { name: 'عربي' }),
    method: 'PUT',
    path: '/employees/*/configurations/language_preference',
  },
  'another address': {
    who: 'employee',
    route: 'EditPersonalScreen',
    getParams: ({ people }) => ({ user: { id: people.employee.id } }),
    fill: (page) => page.getByLabel('Street Name').fill('Olaya Street'),
    opener: named('Submit Changes'),
    last: inQuestion('OK'),
    path: '/employees/*/info_change_requests',
  },
  "somebody's address": {
    who: 'administrator',
    route: 'EditPersonalScreen',
    getParams: ({ people }) => ({ user: { id: people.employee.id } }),
    fill: (page) => page.getByLabel('District').fill('Malaz'),
    opener: named('Save'),
    last: inQuestion('OK'),
    method: 'PUT',
    path: '/employees/*',
  },
};
