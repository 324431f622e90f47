/*
 * Runs the attendance requests end to end against an in-memory world whose clock is set to the
 * morning of 10 March 2026, Riyadh time. Each test opens its own world, so nothing that one test
 * sends or approves can show up in another. The employee sends a request and, where the effect
 * depends on approval, the manager approves it; the test then reads the employee's data again and
 * compares.
 */
import { expect, it } from 'vitest';
import { openWorld } from '../../testing/inMemory.ts';

async function open() {
  const world = await openWorld({ now: '2026-03-10T09:30:00+03:00' });
  const employee = await world.signIn('employee');
  const manager = await world.signIn('manager');
  const base = `/attendance/employees/${employee.id}`;
  return {
    read: async (path: string) => (await employee.call(base + path)).body.data,
    async send(path: string, body: object) {
      expect(await employee.call(base + path, 'POST', body)).toMatchObject({ status: 200 });
    },
    // Approves the first request of this type that waits for the manager. Had the request not been
    // assigned to them, `row` would be undefined and the next line would throw; the check of the
    // employee guards against approving somebody else's request. The effect of the approval is
    // left for the caller to check.
    async approve(type: string) {
      const query = `type=assigned_requests&page=1&rpp=20&filter[request_type][]=${type}`;
      const [row] = (await manager.call(`/requests/approvals?${query}`)).body.data.requests;
      expect(row.employee.id).toBe(employee.id);
      await manager.call(`/requests/approvals/${row.id}/approve`, 'POST', {});
    },
    toil: async () => {
      const path = `/attendance/employee_leaves/applicable?employee_id=${employee.id}`;
      return (await employee.call(path)).body.data.toil_balance;
    },
  };
}

it('an approved correction becomes a punch of its day', async () => {
  const { read, send, approve } = await open();
  const [day] = await read('/records?dates=09 March, 2026&include_attendance_log_details=true');
  await send('/missing_punch_requests', {
    missing_punch_request: {
      attendance_record_id: day.id,
      in_time: '09 March, 2026 08:31 AM',
      out_time: null,
      reason: 'forgot_to_punch',
    },
  });
  await approve('MissingPunchRequest');
  const [corrected] = await read('/records?dates=2026-03-09&include_attendance_log_details=true');
  expect(corrected.employee_shifts[0]).toMatchObject({
    in_time: '08:31 AM',
    in_time_log: { reporting_method: 'correction_punch_request' },
  });
});

it('overtime against time off grants days once it is approved', async () => {
  const { send, approve, toil } = await open();
  expect(await toil()).toBeNull();
  await send('/overtime_requests', {
    overtime_request: {
      input_type: 'single',
      compensation: 'time_off_in_lieu',
      hour_rate: 2,
      overtime_logs_attributes: [{ date: '2026-03-08', duration: '04:00' }],
    },
  });
  await approve('OvertimeRequest');
  // 4 hours at the requested rate of 2 count as 8, and a day off is 8 hours, so the balance
  // becomes 1.
  expect(await toil()).toMatchObject({ toil_available_balance: 1 });
});

it('an excuse uses up the limit of its month, except while it is being changed itself', async () => {
  const { read, send } = await open();
  const question = 'excuse_request[date]=2026-03-09&excuse_request[excuse_type]=middle_of_day';
  const limits = async (more = '') =>
    (await read(`/excuse_requests/new?${question}&excuse_request[reason_type]=personal${more}`))
      .excuse_request;
  const before = await limits();
  await send('/excuse_requests', {
    excuse_request: {
      date: '2026-03-09',
      employee_id: 1,
      excuse_type: 'middle_of_day',
      reason_type: 'personal',
      from_time: '11:00 AM',
      to_time: '12:30 PM',
    },
  });
  const after = await limits();
  // 11:00 AM to 12:30 PM is 90 minutes, hence 1.5 hours. The request is still pending here, so it
  // counts before anybody approves it.
  expect(after.remaining_hours).toBe(before.remaining_hours - 1.5);
  expect(after.existing_excuse_request).toEqual([{ status: 'pending' }]);
});
