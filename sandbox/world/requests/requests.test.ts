import { describe, expect, it } from 'vitest';
import { openWorld } from '../../testing/inMemory.ts';

type World = Awaited<ReturnType<typeof openWorld>>;
type Session = Awaited<ReturnType<World['signIn']>>;

const NOW = '2026-03-10T09:30:00+03:00';
const leave = (from: string, to: string, more = {}) => ({
  leave_request: {
    leave_type_id: 14,
    from,
    to,
    is_require_vacation_salary: false,
    is_re_entry_exit: false,
    require_ticket: false,
    ...more,
  },
});

const list = async (viewer: Session, type: string, status = 'Pending') => {
  const query = `type=${type}&page=1&rpp=20&filter[request_type][]=LeaveRequest&filter[status][]=${status}`;
  return (await viewer.call(`/requests/approvals?${query}`)).body.data.requests;
};
const annual = async (viewer: Session) =>
  (await viewer.call(`/employees/${viewer.id}/leaves/summary`)).body.data.annual_leave;

async function fileLeave(employee: Session, from = '2026-03-17', to = '2026-03-19', more = {}) {
  const path = `/employees/${employee.id}/leave_requests`;
  const answer = await employee.call(path, 'POST', leave(from, to, more));
  expect(answer.status).toBe(200);
  const newest = await employee.call('/requests/approvals?type=employee_requests&page=1&rpp=1');
  return newest.body.data.requests[0].request.id as number;
}

const open = async () => {
  const world = await openWorld({ now: NOW });
  return {
    world,
    employee: await world.signIn('employee'),
    manager: await world.signIn('manager'),
  };
};

it('a request has its reason in the language of the reader', async () => {
  const { world } = await open();
  const reader = await world.signIn('administrator', { locale: 'ar' });
  const path = '/requests/approvals?type=permitted_requests&page=1&rpp=200';
  const rows: { request: { reason_i18n?: string } }[] = (await reader.call(path)).body.data
    .requests;
  const reasons = rows.flatMap(({ request }) => request.reason_i18n ?? []);
  expect(reasons).toContain('موعد طبيب الأسنان');
  expect(reasons.filter((reason) => /[a-z]/i.test(reason))).toEqual([]);
});

describe('a leave', () => {
  it('waits for the manager, leaves the list when approved, and costs its days', async () => {
    const { employee, manager } = await open();
    const before = await annual(employee);
    const waiting = async () =>
      (await manager.call('/requests/statistics')).body.data.actions_count.counts;
    const count = await waiting();

    const id = await fileLeave(employee);
    expect(await waiting()).toBe(count + 1);
    expect((await list(employee, 'employee_requests'))[0].request).toMatchObject({ id });
    const [row] = await list(manager, 'assigned_requests');
    expect(row).toMatchObject({ status: 'Pending', request: { id, applied_days: 3 } });

    const approve = `/requests/approvals/${row.id}/approve`;
    expect((await manager.call(approve, 'POST', {})).status).toBe(200);
    expect((await manager.call(approve, 'POST', {})).status).toBe(400);
    expect(await waiting()).toBe(count);
    expect(await list(employee, 'employee_requests', 'Approved')).toContainEqual(
      expect.objectContaining({ request: expect.objectContaining({ id }) }),
    );
    expect((await annual(employee)).pending).toBe(before.pending - 3);
    const days = await employee.call(
      `/attendance/employees/${employee.id}/records?dates=18-03-2026`,
    );
    expect(days.body.data[0].is_on_leave).toBe(true);
  });

  it('reserves its days only while it waits', async () => {
    const { employee, manager } = await open();
    const left = async () => {
      const path = `/attendance/employee_leaves/applicable?employee_id=${employee.id}&template=public`;
      return (await employee.call(path)).body.data.employee_leaves[0].leaves_pending;
    };
    const before = await left();
    await fileLeave(employee);
    expect(await left()).toBe(before - 3);
    const [row] = await list(manager, 'assigned_requests');
    const reason = { request: { comments: 'No' } };
    await manager.call(`/requests/approvals/${row.id}/reject`, 'POST', reason);
    expect(await left()).toBe(before);
  });

  it('is refused when it overlaps another one, in the reader’s language', async () => {
    const { employee } = await open();
    await fileLeave(employee);
    const path = `/employees/${employee.id}/leave_requests`;
    const again = await employee.call(path, 'POST', leave('2026-03-19', '2026-03-20'), {
      locale: 'ar',
    });
    expect(again).toMatchObject({ status: 400, body: { error: expect.stringContaining('إجازة') } });
  });

  it('goes back to its approver after a correction, with its files', async () => {
    const { employee, manager } = await open();
    const data = `data:text/plain;base64,${btoa('note')}`;
    const id = await fileLeave(employee, '2026-03-17', '2026-03-19', {
      attachments: [{ data, filename: 'note.txt' }],
    });
    const details = async (viewer: Session) =>
      (await viewer.call(`/employees/${employee.id}/requests?request_id=${id}`)).body.data;
    const returning = `/employees/${employee.id}/requests/return_for_correction?request_id=${id}&reason=Shorter`;
    await manager.call(returning, 'PUT');
    const returned = await details(employee);
    expect(returned).toMatchObject({ status: 'pending_for_correction', can_update: true });
    expect((await details(manager)).can_take_action).toBe(false);

    const [file] = returned.attachments;
    const kept = { id: file.id, data: file.url, filename: file.name };
    const path = `/employees/${employee.id}/leave_requests/${id}`;
    await employee.call(path, 'PUT', leave('2026-03-17', '2026-03-18', { attachments: [kept] }));
    const corrected = await details(manager);
    expect(corrected).toMatchObject({ status: 'pending', can_take_action: true, applied_days: 2 });
    expect(corrected.attachments).toEqual([file]);
  });

  it('stays approved until its cancellation is approved, which gives the days back', async () => {
    const { employee, manager } = await open();
    const before = await annual(employee);
    const request_id = await fileLeave(employee);
    const decide = async (type: string) => {
      const query = `type=assigned_requests&page=1&rpp=20&filter[request_type][]=${type}`;
      const { requests } = (await manager.call(`/requests/approvals?${query}`)).body.data;
      await manager.call(`/requests/approvals/${requests[0].id}/approve`, 'POST', {});
    };
    await decide('LeaveRequest');
    const cancellation_request = { request_id, request_type: 'LeaveRequest', reason: 'Ill' };
    const path = `/employees/${employee.id}/cancellation_requests`;
    await employee.call(path, 'POST', { cancellation_request });
    expect((await annual(employee)).pending).toBe(before.pending - 3);
    await decide('LeaveCancellationRequest');
    expect((await annual(employee)).pending).toBe(before.pending);
  });
});

it('an early return gives the days back that remain', async () => {
  const { world, manager } = await open();
  const person = await world.signIn('onLeave');
  const summary = async () =>
    (await person.call(`/employees/${person.id}/leaves/summary`)).body.data;
  const { running_leaves, annual_leave } = await summary();
  expect(running_leaves).toMatchObject([{ status: 'Currently on leave', applied_days: 7 }]);

  const leave_resumption_request = {
    is_early_return: true,
    leave_request_id: running_leaves[0].id,
    return_date: '2026-03-11',
  };
  const path = `/employees/${person.id}/leave_resumption_requests`;
  expect((await person.call(path, 'POST', { leave_resumption_request })).status).toBe(200);
  const query =
    'type=assigned_requests&page=1&rpp=20&filter[request_type][]=LeaveResumptionRequest';
  const [row] = (await manager.call(`/requests/approvals?${query}`)).body.data.requests;
  await manager.call(`/requests/approvals/${row.id}/approve`, 'POST', {});
  expect(await summary()).toMatchObject({
    running_leaves: [],
    annual_leave: { used: annual_leave.used - 4 },
  });
});

it('nobody files or decides for people outside their team', async () => {
  const { employee, manager } = await open();
  const path = `/employees/${manager.id}/leave_requests`;
  expect((await employee.call(path, 'POST', leave('2026-03-17', '2026-03-18'))).status).toBe(400);
  await fileLeave(employee);
  const [row] = await list(manager, 'assigned_requests');
  expect((await employee.call(`/requests/approvals/${row.id}/approve`, 'POST', {})).status).toBe(
    400,
  );
});

it('lists of every scope carry all members that rows need', async () => {
  const { manager, world } = await open();
  const administrator = await world.signIn('administrator');
  for (const [viewer, type] of [
    [manager, 'employee_requests'],
    [manager, 'assigned_requests'],
    [administrator, 'permitted_requests'],
  ] as const) {
    const { data } = (await viewer.call(`/requests/approvals?type=${type}&page=1&rpp=20`)).body;
    expect(data.requests.length).toBeGreaterThan(0);
    for (const row of data.requests) {
      expect(row).toMatchObject({
        employee: { id: expect.any(Number) },
        request: { id: expect.any(Number) },
      });
      const query = `request_id=${row.request.id}`;
      const details = await viewer.call(`/employees/${row.employee.id}/requests?${query}`);
      expect(details).toMatchObject({ status: 200, body: { data: { id: row.request.id } } });
    }
  }
});

it('what is filed after midnight belongs to the new day', async () => {
  const world = await openWorld({ now: '2026-03-11T01:30:00+03:00' });
  const employee = await world.signIn('employee');
  const letter = {
    letter_type_id: 1,
    directed_to_en: 'Bank',
    directed_to_ar: '',
    date: '2026-03-12',
  };
  const path = `/employees/${employee.id}/letter_requests`;
  await employee.call(path, 'POST', { letter_request: letter });
  const today = 'type=employee_requests&filter[duration][from]=2026-03-11';
  const { requests } = (await employee.call(`/requests/approvals?${today}`)).body.data;
  expect(requests[0].request_type).toBe('LetterRequest');
});
