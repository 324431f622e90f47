/*
 * Lists the screens that journeys open directly, each as a route with the parameters that it
 * needs. `openings` builds the list for the seeded company: it asks the world for real requests,
 * claims and kinds, so that the ids exist, and sets the answers for two made-up announcements. The
 * facts about request kinds decide which form or details screen a kind gets. `getShare` cuts that
 * list into parts for separate tests, and the new hire has a fixed list. The functions need a
 * running world, and their results fit that world alone.
 */
import {
  REQUEST_KIND_FACTS,
  type RequestKindFacts,
} from '../src/data/requests/REQUEST_KIND_FACTS.ts';
import { splitRequestType } from '../src/data/requests/REQUEST_TYPES.ts';
import type { JourneyWorld } from './world.ts';

/**
 * The parameters are not checked against the route, so a misspelt field goes unnoticed by the
 * compiler.
 */
export type Opening = { route: string; params?: object };

/**
 * The same table under a wider type: it may be asked for any text, and the compiler then demands
 * that a missing kind is handled.
 */
const FACTS: Readonly<Record<string, RequestKindFacts | undefined>> = REQUEST_KIND_FACTS;

/** A cancellation request is shown on the route of the request that it cancels. */
const getDetailsRoute = (requestType: string) =>
  FACTS[splitRequestType(requestType).kind]?.detailsRoute;

/** Kinds that are filed from a leave or from the profile, not from the catalogue. */
const BEGUN_ELSEWHERE = ['LeaveResumptionRequest', 'InfoChangeRequest', 'DocumentRequest'];

/**
 * Kinds that are filed from the catalogue. The attendance kinds need a day and are added
 * separately.
 */
const FORMS = Object.entries(REQUEST_KIND_FACTS).flatMap(([kind, { section }]) =>
  section && section !== 'attendance' && !BEGUN_ELSEWHERE.includes(kind) ? kind : [],
);

/**
 * Decides between the two families of details screens. The kinds for which this is false are
 * opened through `toRequestDetail`.
 */
const hasNewerDetails = ({ requestType }: { requestType: string }) =>
  getDetailsRoute(requestType) === 'RequestsV2DetailsScreen';

/** Returns one request of every kind, except kinds that only the spend screens show. */
export async function findEachKind(world: JourneyWorld) {
  // Asked as the administrator, whose permitted requests are not limited to the person's own.
  const requests = await world.requestsOf('administrator', { type: 'permitted_requests' });
  // Keeps a request if it is the first with its type. With the types A, B, A, the third finds
  // index 0 instead of its own 2 and is dropped. The full type is compared, so a cancellation
  // counts as a kind of its own beside the request that it cancels. A details route of `null`
  // excludes a kind, whereas a kind without an entry gives `undefined` and stays.
  return requests.filter(
    ({ requestType }, index) =>
      getDetailsRoute(requestType) !== null &&
      requests.findIndex((other) => other.requestType === requestType) === index,
  );
}

/**
 * The older details screen expects the fields nested and in snake case, so the three that it needs
 * are renamed here instead of passing on the whole request.
 */
export const toRequestDetail = (
  request: Awaited<ReturnType<typeof findEachKind>>[number],
): Opening => ({
  route: 'RequestDetailScreen',
  params: {
    request_detail: {
      id: request.requestId,
      employee: { id: request.employeeId },
      request_type: request.requestType,
    },
  },
});

/** The details of a request of one of the newer kinds, in either look. */
export const toDetails = (
  request: Parameters<typeof toRequestDetail>[0],
  isFirstGeneration: boolean,
): Opening =>
  isFirstGeneration
    ? toRequestDetail(request)
    : { route: 'RequestsV2DetailsScreen', params: request };

/** Screens that a person of the seeded company can open, in the order of the contact sheet. */
export async function openings(world: JourneyWorld): Promise<Opening[]> {
  const { employee, manager } = world.people;
  const lastMonth = new Date();
  // Day 0 of a month is the last day of the month before, across the turn of the year too.
  lastMonth.setDate(0);
  // Year and month as one number. In January 2031, `lastMonth` is 31 December 2030, which gives
  // 203000 + 11 + 1 = 203012; the 1 is added because `getMonth` counts from 0.
  const newestPayslip = lastMonth.getFullYear() * 100 + lastMonth.getMonth() + 1;
  const user = { id: employee.id };
  // Made up in full rather than read from the world, to have the long title, the formatted text,
  // the attachment and the three-digit count of comments on one screen.
  const announcementRecipient = {
    id: 1,
    is_read: true,
    announcement: {
      id: 1,
      title: 'A long title of an announcement that goes on in a second line',
      body: '<ul><li>One</li><li>Two</li></ul><p><a href="https://example.com">More</a></p>',
      priority_level: 'critical',
      priority_level_i18n: 'Important',
      allow_comment: true,
      comments_count: 120,
      reaction: { id: 1, reaction_type: 'celebrate' },
      attachments: [{ url: `${world.address}/x.pdf`, name: 'Policy.pdf', size: 2048 }],
    },
  };
  const { announcement } = announcementRecipient;
  // Copies the announcement and then overrides some fields, so the spread has to come first. The
  // id must differ, because the two are read under separate addresses.
  const followUp = {
    ...announcement,
    id: 2,
    is_follow_up: true,
    title: 'What people ask about it',
  };
  // A new object, so that `announcement` itself stays without follow-ups. Adding them there would
  // leave the screen's parameters and the answer of the service no longer distinct.
  const thread = { ...announcement, follow_ups: [followUp] };
  // Calling `openings` thus changes the world: the answers are set before the list is returned,
  // and the announcement screens count on them. Both ids get the whole thread, so the follow-up is
  // shown with the announcement that it belongs to.
  for (const id of [1, 2]) {
    await world.answer({
      method: 'GET',
      path: `/hr/announcement_recipients/${id}`,
      body: { data: { announcement_recipient: { id, is_read: true, announcement: thread } } },
    });
  }
  // Split further down into the newer kinds and the rest, so each request found here is opened on
  // one of the two details screens.
  const ofEachKind = await findEachKind(world);
  const details = ofEachKind.filter(hasNewerDetails);
  const spending = '/spend/spend_management/v1';
  const own = '?scope=myself&page=1&per_page=50';
  type Claims = { expense_claims: { id: number; expense_report_id: number | null }[] };
  const { expense_claims: claims } = await world.ask<Claims>(
    'employee',
    `${spending}/expense_claims${own}`,
  );
  // The first claim that is part of a report serves three screens: its own form, its details and,
  // through `expense_report_id`, the report. If there is none, the ids are `undefined` and the
  // screens open without one.
  const claim = claims.find(({ expense_report_id }) => expense_report_id);
  // The list also contains the built-in kinds, whose id is `null`. The first entry with an id is
  // used for the form of a custom kind.
  const { request_types: kinds } = await world.ask<{ request_types: { id: number | null }[] }>(
    'employee',
    `/mobile/v2/employees/${employee.id}/applicable_request_types?`,
  );
  // The first ten characters of the ISO text, in the form 2031-01-31. It is the day in UTC, which
  // can differ from the local one around midnight.
  const date = new Date().toISOString().slice(0, 10);
  // Several routes occur more than once with other parameters, for instance with and without a
  // claim, because they then show something different. The order also decides which part of
  // `getShare` a screen falls into, so an inserted entry moves the later ones.
  return [
    { route: 'HomeScreen' },
    { route: 'AttendanceScreen', params: { user } },
    { route: 'TeamLeavesScreen', params: { from: '2020-01-01', to: '2040-01-01' } },
    { route: 'RequestsTabsScreen' },
    { route: 'SpendTabScreen' },
    { route: 'ExpenseReportsScreen' },
    { route: 'RequestsV2CreateScreen' },
    ...FORMS.map((request_type) => ({
      route: 'RequestSubmissionScreen',
      params: { request_type, user_id: employee.id },
    })),
    // Only custom kinds of the company have an id.
    {
      route: 'RequestSubmissionScreen',
      params: { request_type: 'Request', request_id: kinds.find(({ id }) => id)?.id },
    },
    ...details.map((params) => ({ route: 'RequestsV2DetailsScreen', params })),
    ...details.slice(0, 1).flatMap((params) => [
      { route: 'RequestRejectScreen', params },
      {
        route: 'RequestsV2CommentAttachmentScreen',
        params: { ...params, attachment: { name: 'Ticket.csv', uri: 'data:text/csv,RUH' } },
      },
    ]),
    ...ofEachKind.filter((request) => !hasNewerDetails(request)).map(toRequestDetail),
    ...['excuse', 'overtime', 'correction'].map((request_type) => ({
      route: 'RequestSubmissionScreen',
      params: {
        request_type,
        excuseRequestData: { date, excuse_type: 'late_arrival' },
        correctionRequestData: { date },
      },
    })),
    { route: 'ExpenseClaimsFormScreen' },
    { route: 'ExpenseClaimsFormScreen', params: { claim_id: claim?.id } },
    { route: 'ExpenseClaimDetails', params: { claim_id: claim?.id } },
    { route: 'ExpenseReportsFormScreen' },
    { route: 'ReportDetailScreen', params: { report_id: claim?.expense_report_id } },
    { route: 'ReceiptScanningScreen' },
    { route: 'QuickActionsSettingsScreen' },
    { route: 'ChangePasswordScreen' },
    { route: 'MoreScreen' },
    { route: 'ProfileScreen' },
    { route: 'ProfileScreen', params: { userData: { ...user, name: employee.name } } },
    { route: 'PersonalScreen', params: { user } },
    { route: 'EditPersonalScreen', params: { user } },
    { route: 'OrganizationScreen', params: { user } },
    { route: 'EditOrganizationScreen', params: { user } },
    { route: 'ContractsScreen', params: { user } },
    { route: 'SalaryAndFinancialScreen' },
    { route: 'PaySlipsScreen' },
    { route: 'PayslipDetailsScreen', params: { userId: manager.id, payslipID: newestPayslip } },
    { route: 'LoansScreen' },
    { route: 'LeavesScreen' },
    { route: 'AssetsScreen' },
    { route: 'DocumentsScreen' },
    { route: 'DocumentRequestScreen', params: { type: 'employee-doc' } },
    { route: 'TeamScreenV2' },
    { route: 'LanguageSettingsScreen' },
    { route: 'NotificationSettingsScreen' },
    {
      route: 'NotificationDetailsScreen',
      params: {
        notification: {
          id: 1,
          category: 'birthday',
          category_text: 'Birthday',
          title: `It is ${employee.name}'s birthday`,
          message: '<p>Say <strong>congratulations</strong>.</p>',
          attachment: { url: `${world.address}/x.pdf`, name: 'Card.pdf', size: 2048 },
        },
      },
    },
    { route: 'WebViewScreen', params: { html: '<h1>Terms</h1>' } },
    { route: 'NotificationScreen' },
    { route: 'NotificationScreenV2' },
    { route: 'NotificationScreenV2', params: { category_type: 'announcements' } },
    { route: 'AnnouncementScreen' },
    { route: 'AnnouncementDetailsScreen', params: { announcementRecipient } },
    {
      route: 'AnnouncementDetailsScreen',
      params: { announcementRecipient: { id: 2, is_read: true, announcement: followUp } },
    },
    { route: 'KelvoAiScreen' },
    { route: 'WelcomeEwaScreen' },
    { route: 'IqamaDetailsScreen' },
    { route: 'VerifyIdentityScreen' },
    { route: 'StartSurveyScreen', params: { id: '7' } },
    { route: 'StartSurveyScreen', params: { id: '8' } },
    { route: 'SurveyQuestionsScreen', params: { id: '7' } },
    { route: 'BioMetricScreen' },
  ];
}

/** Screens of the onboarding, the only ones that a new hire can open. */
export const NEW_HIRE_OPENINGS: Opening[] = [
  { route: 'OnboardingWelcomeScreen' },
  // The form reads `stepName` when it opens, so it has to be closed in between.
  ...[
    'personal_info',
    'passport',
    'id_iqama',
    'address',
    'emergency_contact',
    'additional_info',
    'employee_docs',
  ].flatMap((stepName) => [
    { route: 'OnboardingOverviewScreen' },
    { route: 'OnboardingFormScreen', params: { stepName } },
  ]),
  { route: 'OnboardingSettings' },
];

/**
 * Returns one of `of` equal parts of the screens, since a single test would take too long for all.
 */
export const getShare = (share: number, of: number) => async (world: JourneyWorld) => {
  // Each part builds the complete list in its own world. The parts cover all screens as long as
  // the list has the same length and order each time.
  const all = await openings(world);
  // Rounded up, so that no screen is left over. Ten screens in three parts give a size of 4 and
  // parts of 4, 4 and 2.
  const size = Math.ceil(all.length / of);
  // `share` counts from 1: part 2 of 3 with a size of 4 takes the indexes 4 to 7. For the last
  // part the end may lie beyond the list, which `slice` accepts.
  return all.slice(size * (share - 1), size * share);
};
