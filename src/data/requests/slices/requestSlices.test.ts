import { beforeEach, expect, test, vi } from 'vitest';
import { dedupedInitializeMigratedStorage } from '@/core/storage/migratedStorage';
import { store } from '@/data/store';
import { alerts } from '@/platform/alerts';
import { createExcuseRequest, updateExcuseRequest } from '../excuse/excuseRequestActions';
import {
  getOrgconfigurations,
  requestNewLeaveDates,
  submitLeaveRequest,
  updateLeaveRequest,
} from '../leave/leaveRequestActions';
import { editOvertimeRequest } from '../overtime/overtimeRequestActions';

let answer: { status?: number; body: object };
const sent = vi.fn();
vi.stubGlobal('fetch', async (address: string, { method, body }: RequestInit) => {
  const { pathname, search } = new URL(address, 'https://service.test');
  sent(`${method} ${pathname}${decodeURIComponent(search)}`, body && JSON.parse(String(body)));
  return new Response(JSON.stringify(answer.body), { status: answer.status ?? 200 });
});
const said = vi.spyOn(alerts, 'alert').mockImplementation(() => {});

beforeEach(async () => {
  await dedupedInitializeMigratedStorage();
  sent.mockClear();
  said.mockClear();
  answer = { body: { message: 'Filed', data: { applied_days: 3 } } };
});

const attribute = { employee_id: 7, request_id: 9 };
const leave = { attribute, body: { leave_request: { reason: 'x' } } };
const excuse = { excuse_request: { employee_id: 7, request_id: 9 } };

test.each([
  ['files a leave', submitLeaveRequest(leave), 'POST /employees/7/leave_requests', leave.body],
  ['changes a leave', updateLeaveRequest(leave), 'PUT /employees/7/leave_requests/9', leave.body],
  [
    'files an excuse, whose body keeps its ids',
    createExcuseRequest(excuse),
    'POST /attendance/employees/7/excuse_requests',
    excuse,
  ],
  [
    'changes an excuse',
    updateExcuseRequest(excuse),
    'PUT /attendance/employees/7/excuse_requests/9',
    excuse,
  ],
  [
    'changes an overtime without naming the employee',
    editOvertimeRequest({ attribute, body: { overtime_request: {} } }),
    'PUT /attendance/overtime_requests/9',
    { overtime_request: {} },
  ],
])('%s', async (_, action, call, body) => {
  await store.dispatch(action as ReturnType<typeof submitLeaveRequest>);
  expect(sent.mock.calls.filter(([asked]) => !asked.startsWith('GET'))).toEqual([
    [`${call}?slug=`, body],
  ]);
  // Some kinds put a title over it.
  const title = call.includes('excuse') ? 'Alert' : '';
  expect(said).toHaveBeenCalledExactlyOnceWith(title, 'Filed');
});

test('a load that the form reports on itself fails without an alert, and leaves what was there', async () => {
  const ask = () => store.dispatch(requestNewLeaveDates({ attribute, params: {} }));
  await ask();
  answer = { status: 400, body: { error: 'No balance' } };
  await ask();
  expect(said).not.toHaveBeenCalled();
  const { requested_days, fetching } = store.getState().leaveRequest;
  expect({ requested_days, fetching }).toEqual({
    requested_days: { applied_days: 3 },
    fetching: false,
  });
});

test('half a day is asked for without an employee when there is none', async () => {
  await store.dispatch(getOrgconfigurations(undefined));
  expect(sent.mock.lastCall?.[0]).toBe(
    'GET /organization_configurations/enable_half_day_leave?slug=',
  );
});
