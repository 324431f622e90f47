/*
 * Runs the request calls down to `fetch`, which is replaced here together with the alerts. The
 * stub records each call as one line in `sent` and answers from `answers` by path, using the
 * status in `refusal` when the path contains `refused`. Between tests the recorded calls and the
 * refusal are reset, but `answers`, the store and the query cache are not, so a test has to set up
 * the entries it relies on.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { setFailureHandler } from '@/core/http/api';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { store } from '@/data/store';
import { alerts } from '@/platform/alerts';
import { fetchRequestsPage } from './lists/fetchRequestsPage';
import { findListedRequest } from './lists/findListedRequest';
import { updateOvertimeCompensationAndRate } from './overtimeApi';
import { postNewComment, requestDetails } from './requestDetails/requestsDetailsActions';
import { getRequestDetailsQueryOptions } from './requestQueries';
import {
  cancelRequest,
  fetchRequestDetailsBySequentialId,
  postApproveRequest,
  postRequestReject,
  putRequestReturnForCorrection,
} from './requestsApi';

const sent: string[] = [];
/**
 * The key is the path without its query. A path that has no entry is answered with an empty
 * object.
 */
const answers: Record<string, object> = {};
let refused = '';
let refusal = 400;

vi.stubGlobal('fetch', async (address: string, { method, body }: RequestInit) => {
  const { pathname, search } = new URL(address, 'https://service.test');
  // One line for each call: method, path, decoded query and body, such as `POST
  // /requests/approvals/5/cancel?slug=`. Without a body, `trim` removes the space at the end.
  // `decodeURIComponent` leaves a plus sign as it is, hence `a+b` for the reason `a b`.
  sent.push(`${method} ${pathname}${decodeURIComponent(search)} ${body ?? ''}`.trim());
  // Part of a path is enough: 'update_compensation' refuses that action of request 9 but lets its
  // 'hour_rate_update' pass.
  const status = refused && pathname.includes(refused) ? refusal : 200;
  return new Response(JSON.stringify(answers[pathname] ?? {}), { status });
});
vi.spyOn(alerts, 'alert').mockImplementation(() => {});

beforeEach(() => {
  // Emptied in place, because the stub keeps writing to this same array.
  sent.length = 0;
  refused = '';
  refusal = 400;
});

// The first two rows differ only in the option: JSON leaves out an undefined value, but sends
// false.
test.each([
  [
    'an approval from a list is sent without the archiving option',
    () => postApproveRequest({ requestID: 5 }),
    'POST /requests/approvals/5/approve?slug= {}',
  ],
  [
    'an approval from the details is sent with the archiving option',
    () => postApproveRequest({ requestID: 5, archive_leave_request: false }),
    'POST /requests/approvals/5/approve?slug= {"archive_leave_request":false}',
  ],
  [
    'a rejection carries its reason in the body',
    () => postRequestReject({ id: 5, comments: 'No' }),
    'POST /requests/approvals/5/reject?slug= {"request":{"comments":"No"}}',
  ],
  [
    'a return for correction carries its reason in the query',
    () =>
      putRequestReturnForCorrection({ employee_id: 7, params: { request_id: 9, reason: 'a b' } }),
    'PUT /employees/7/requests/return_for_correction?slug=&request_id=9&reason=a+b',
  ],
  [
    'a super admin cancels the request itself',
    () => cancelRequest({ isSuperAdmin: true, employeeId: 7, requestId: 9, approvalId: 5 }),
    'PUT /employees/7/requests/cancel?slug= {"request_type":"Request","request_id":9}',
  ],
  [
    'anybody else cancels through the approval',
    () => cancelRequest({ employeeId: 7, requestId: 9, approvalId: 5 }),
    'POST /requests/approvals/5/cancel?slug=',
  ],
])('%s', async (_, act, call) => {
  await act();
  // Comparing the whole array also fails the test when an additional call was sent.
  expect(sent).toEqual([call]);
});

test('an overtime rate is not sent when its compensation was refused', async () => {
  refused = 'update_compensation';
  const change = {
    requestId: 9,
    employeeId: 7,
    approvedCompensation: 'paid_overtime',
    hourRate: 2,
  };
  await expect(updateOvertimeCompensationAndRate(change)).rejects.toThrow();
  // One call proves the order: if both were started together, the rate would be recorded as well.
  expect(sent).toHaveLength(1);
});

test('a refused lookup that the person has not asked for shows no alert', async () => {
  [refused, refusal] = ['/requests/approvals', 403];
  const sayNotAuthorized = vi.fn();
  setFailureHandler(sayNotAuthorized);
  await expect(findListedRequest({ id: 1 }, { isTeam: true })).rejects.toThrow();
  // The lookup still rejects, so its caller learns of the failure. Only the handler that would
  // tell the person must stay silent.
  expect(sayNotAuthorized).not.toHaveBeenCalled();
});

test('null is kept where it has a meaning', async () => {
  const changes = {
    changeset: { block: null },
    old_changeset: { avatar: null },
    request_days: [{ employee_shift: null }],
  };
  // `approvals: null` has to disappear, while the nulls inside `changes` have to survive at each
  // depth.
  answers['/employees/7/requests'] = { data: { id: 9, approvals: null, ...changes } };
  const asked = getRequestDetailsQueryOptions({ employee_id: 7, request_id: 9 });
  expect(await queryClient.fetchQuery(asked)).toEqual({ id: 9, ...changes });
  // A request that was loaded by its sequential id uses the same cache entry.
  const { data } = await fetchRequestDetailsBySequentialId(7, 3);
  // `toStrictEqual` also fails if `approvals` is present with the value undefined, which `toEqual`
  // ignores.
  expect(data).toStrictEqual({ id: 9, ...changes });
});

test('a numeric status is converted to text, so that its row and list can be shown', async () => {
  // The status occurs twice, in the row and in its nested request, and both have to change from 5
  // to '5'.
  const row = { id: 1, request_type: 'LoanRequest', status: 5, request: { id: 2, status: 5 } };
  answers['/requests/approvals'] = { data: { requests: [row], pagination: {} } };
  const { requests } = await fetchRequestsPage(1, {}, {});
  expect(requests).toEqual([{ ...row, status: '5', request: { id: 2, status: '5' } }]);
});

test('a cached request of another kind with the same id does not decide the class name', async () => {
  const params = { employee_id: 7, request_id: 9 };
  const ask = async (kind?: string) => {
    // Puts a letter request into the cache under the key of the request that is asked for next.
    queryClient.setQueryData(QueryKeys.requests.details(params), { request_type: 'LetterRequest' });
    sent.length = 0;
    // The entry just written would count as fresh for half an hour. Without `staleTime: 0` nothing
    // would be sent, and `sent[0]` would be undefined.
    await queryClient.fetchQuery({
      ...getRequestDetailsQueryOptions(params, kind),
      staleTime: 0,
    });
    return sent[0]?.includes('request_type=LetterRequest');
  };
  // A given kind takes precedence over the cached class name. Without one, the cached name is the
  // only hint and is sent.
  expect(await ask('LeaveRequest')).toBe(false);
  expect(await ask()).toBe(true);
});

test('a new comment is added to the stored request only if it was written for that request', async () => {
  answers['/employees/7/requests'] = { data: { id: 9, comments: [{ id: 1 }] } };
  answers['/comments'] = { data: { comment: { id: 2 } } };
  // Request 9 has to be in the store before the comments are sent, because they are compared with
  // its id.
  await store.dispatch(requestDetails({ employee_id: 7, request_id: 9 }));
  const comment = { commentable_type: 'LeaveRequest', content: 'Hi' };
  await store.dispatch(postNewComment({ comment: { ...comment, commentable_id: 8 } }));
  await store.dispatch(postNewComment({ comment: { ...comment, commentable_id: 9 } }));
  const { requestDetailsRespons } = store.getState().requestDetails;
  // Both submissions are answered with comment 2, so it would be listed twice if the one written
  // for request 8 had been kept. The new comment comes first.
  expect(requestDetailsRespons).toEqual({ id: 9, comments: [{ id: 2 }, { id: 1 }] });
});
