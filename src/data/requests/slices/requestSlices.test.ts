/*
 * Checks the request actions from dispatch to the wire: which call a write makes, which alert
 * follows, and what a load leaves in the store. The actions run through the real store, while
 * `fetch` and the alert are replaced, so a test sets `answer`, dispatches, and then reads what
 * `sent` and `said` recorded. The recorders and `answer` are reset before each test, but the store
 * is not, so its state carries over from one test to the next.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { dedupedInitializeMigratedStorage } from '@/core/storage/migratedStorage';
import { editOrganizationData } from '@/data/profile/profileEdits';
import { store } from '@/data/store';
import { alerts } from '@/platform/alerts';
import { submitDelegationRequest } from '../delegation/delegationRequestActions';
import { createExcuseRequest, updateExcuseRequest } from '../excuse/excuseRequestActions';
import { submitExpenseClaimRequest } from '../expenseClaim/expenseClaimRequestActions';
import { createHiringRequestAPI, updateHiringRequestAPI } from '../hiring/hiringRequestActions';
import {
  getOrgconfigurations,
  requestNewLeaveDates,
  submitLeaveRequest,
  updateLeaveRequest,
} from '../leave/leaveRequestActions';
import { editOvertimeRequest } from '../overtime/overtimeRequestActions';
import { postNewComment } from '../requestDetails/requestsDetailsActions';

/**
 * Read by the stub at the moment of a request, so a test can replace it between two dispatches.
 * Without a status it counts as 200.
 */
let answer: { status?: number; body: object };
const sent = vi.fn();
vi.stubGlobal('fetch', async (address: string, { method, body }: RequestInit) => {
  // The base lets a relative address be parsed; the host is left out of what is recorded.
  const { pathname, search } = new URL(address, 'https://service.test');
  sent(`${method} ${pathname}${decodeURIComponent(search)}`, body && JSON.parse(String(body)));
  // A response body can be read only once, so each request needs a new `Response`.
  return new Response(JSON.stringify(answer.body), { status: answer.status ?? 200 });
});
const said = vi.spyOn(alerts, 'alert').mockImplementation(() => {});

beforeEach(async () => {
  await dedupedInitializeMigratedStorage();
  // Clearing forgets the calls but keeps the implementations, so alerts stay silent.
  sent.mockClear();
  said.mockClear();
  answer = { body: { message: 'Filed', data: { applied_days: 3 } } };
});

/**
 * Both ids are present even when a leave is filed: the POST address uses only the 7, and the PUT
 * address ends in `/9`.
 */
const attribute = { employee_id: 7, request_id: 9 };
const leave = { attribute, body: { leave_request: { reason: 'x' } } };
const excuse = { excuse_request: { employee_id: 7, request_id: 9 } };

test.each([
  ['files a leave', submitLeaveRequest(leave), 'POST /employees/7/leave_requests', leave.body, ''],
  [
    'changes a leave',
    updateLeaveRequest(leave),
    'PUT /employees/7/leave_requests/9',
    leave.body,
    '',
  ],
  [
    'files an excuse, whose body keeps its ids',
    createExcuseRequest(excuse),
    'POST /attendance/employees/7/excuse_requests',
    excuse,
    'Alert',
  ],
  [
    'changes an excuse',
    updateExcuseRequest(excuse),
    'PUT /attendance/employees/7/excuse_requests/9',
    excuse,
    'Alert',
  ],
  [
    'files a delegation, whose ids stand beside it',
    submitDelegationRequest({ delegation_request: { reason: 'x' }, employee_id: 7 }),
    'POST /employees/7/delegation_requests',
    { delegation_request: { reason: 'x' } },
    'Alert',
  ],
  [
    'changes a hiring',
    updateHiringRequestAPI({ hiring_request: { reason: 'x' }, userId: 7, request_id: 9 }),
    'PUT /employees/7/hiring_requests/9',
    { hiring_request: { reason: 'x' } },
    'Alert',
  ],
  [
    'changes an overtime without naming the employee',
    editOvertimeRequest({ attribute, body: { overtime_request: {} } }),
    'PUT /attendance/overtime_requests/9',
    { overtime_request: {} },
    '',
  ],
])('%s', async (_, action, call, body, title) => {
  await store.dispatch(action as ReturnType<typeof submitLeaveRequest>);
  // Reads are left out, because a write may be followed by reloads. The body is compared as parsed
  // JSON, so the order of its keys doesn't matter.
  expect(sent.mock.calls.filter(([asked]) => !asked.startsWith('GET'))).toEqual([
    [`${call}?slug=`, body],
  ]);
  // "Alert" is the plain title for every language but Arabic, so these rows depend on the locale
  // of the test run.
  expect(said).toHaveBeenCalledExactlyOnceWith(title, 'Filed');
});

test.each([
  ['Error', submitLeaveRequest(leave)],
  ['Alert', createExcuseRequest(excuse)],
  ['', submitExpenseClaimRequest({ attribute, body: { expense_claim_request: {} } })],
])('a refusal is shown with the title "%s"', async (title, action) => {
  answer = { status: 400, body: { error: 'Too late' } };
  // The dispatch has to resolve even when the write is refused; a rejection would end the test
  // here, before the alert is checked.
  await store.dispatch(action as ReturnType<typeof submitLeaveRequest>);
  expect(said).toHaveBeenCalledExactlyOnceWith(title, 'Too late');
});

const staff = (userId: number) => editOrganizationData({ userId, body: { employee: {} } });
const hiring = (reason: string) =>
  createHiringRequestAPI({ hiring_request: { reason }, userId: 7 });
const comment = (commentable_type: string) =>
  postNewComment({ comment: { commentable_id: 9, commentable_type } });
// The last column is how many writes reach `fetch`. For `nameSubject`, the two leave changes
// differ as 7, 9 and 7, 10. An argument without a request or approval id is told apart by its
// whole content, so reasons "x" and "y" give two names, and so do the comment types "Loan" and
// "Letter" with the same 9.
test.each([
  ['the same change of an employee', [staff(7), staff(7)], 1],
  ['changes of two employees', [staff(7), staff(8)], 2],
  ['the same new request', [hiring('x'), hiring('x')], 1],
  ['two new requests', [hiring('x'), hiring('y')], 2],
  [
    'changes of two requests',
    [
      updateLeaveRequest(leave),
      updateLeaveRequest({ ...leave, attribute: { employee_id: 7, request_id: 10 } }),
    ],
    2,
  ],
  ['comments on two kinds of requests with one number', [comment('Loan'), comment('Letter')], 2],
])('%s, one directly after the other', async (_, actions, count) => {
  // All dispatches start before the first is awaited, so the second meets the first still under
  // way. Awaiting them in turn would remove that overlap.
  await Promise.all(actions.map((action) => store.dispatch(action as ReturnType<typeof staff>)));
  expect(sent.mock.calls.filter(([asked]) => !asked.startsWith('GET'))).toHaveLength(count);
});

test('a quiet load fails without an alert, and keeps the earlier data', async () => {
  const ask = () => store.dispatch(requestNewLeaveDates({ attribute, params: {} }));
  await ask();
  // The first load has stored 3 applied days; only the second one fails, which shows that a
  // failure lowers the flag without touching the data.
  answer = { status: 400, body: { error: 'No balance' } };
  await ask();
  expect(said).not.toHaveBeenCalled();
  const { requested_days, fetching } = store.getState().leaveRequest;
  expect({ requested_days, fetching }).toEqual({
    requested_days: { applied_days: 3 },
    fetching: false,
  });
});

test('the half-day setting is requested without an employee when none is given', async () => {
  await store.dispatch(getOrgconfigurations(undefined));
  // Only the latest request is compared, and if none was sent, the value is undefined and the test
  // fails.
  expect(sent.mock.lastCall?.[0]).toBe(
    'GET /organization_configurations/enable_half_day_leave?slug=',
  );
});
