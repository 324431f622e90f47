import { describe, expect, it } from 'vitest';
import { openWorld } from '../testing/inMemory.ts';

const RESTRICTION =
  '/attendance/configurations/punch_restriction_policies/employee_punch_restriction';

type Plan = Parameters<typeof openWorld>[0];

async function openDay(plan: Plan) {
  const world = await openWorld(plan);
  const employee = await world.signIn('employee');
  const { code, organization } = (await employee.call('/sessions/employee')).body.data.employee;
  return {
    setClock: (now: string) => world.control('PATCH', '', { now }),
    punch: (log_type?: string) =>
      employee.call('/attendance/geofencing_logs', 'POST', {
        device_brand: 'x',
        device_identifier: 'd',
        device_version: 'x',
        employee_identifier: code,
        identifier: organization.id,
        latitude: '24.7',
        longitude: '46.6',
        location_id: 0,
        operating_system: 'android',
        os_version: '14',
        platform: 'android',
        serial_number: 'd',
        timestamp: 1,
        log_type,
      }),
    read: async (date: string) => {
      const query = `date=${date}&template=public&device_identifier=d`;
      const { data } = (await employee.call(`${RESTRICTION}?${query}`)).body;
      return { window: data.current_punch_window, ...data.attendance_records[0] };
    },
  };
}

describe('an ordinary day', () => {
  it('counts a first punch at the end of the shift as punching out', async () => {
    const day = await openDay({ now: '2026-03-10T17:05:00+03:00' });
    expect(await day.read('10-03-2026')).toMatchObject({ window: 'out_punch' });
    await day.punch();
    expect((await day.read('10-03-2026')).employee_shifts[0]).toMatchObject({
      in_time: '',
      out_time: '05:05 PM',
    });
  });

  it('follows its punches and its break to the minute', async () => {
    const day = await openDay({ now: '2026-03-10T08:50:10+03:00' });
    expect(await day.read('10-03-2026')).toMatchObject({ window: 'in_punch', in_punch: null });

    await day.punch();
    await day.setClock('2026-03-10T12:00:00+03:00');
    await day.punch('break_start');
    expect((await day.read('10-03-2026')).employee_shifts[0]).toMatchObject({
      in_time: '08:50 AM',
      out_time: '',
      last_break_started_at: expect.any(String),
    });
    await day.setClock('2026-03-10T12:20:30+03:00');
    await day.punch('break_end');
    await day.setClock('2026-03-10T17:05:00+03:00');
    await day.punch();

    const record = await day.read('10-03-2026');
    expect(record.employee_shifts[0]).toMatchObject({
      out_time: '05:05 PM',
      actual_break_duration: 20,
    });
    expect(record.employee_shifts[0]).not.toHaveProperty('last_break_started_at');
    expect(record).toMatchObject({ status: 'is_present', total_actual_work_duration: 475 });
  });

  it('records a punch outside of all shifts without changing a shift', async () => {
    const day = await openDay({ now: '2026-03-10T03:00:00+03:00' });
    await day.punch();
    const record = await day.read('10-03-2026');
    expect(record).toMatchObject({ punch_count: 1 });
    expect(record.employee_shifts[0].in_time).toBe('');
  });
});

it('a night shift goes on after midnight under the new date, and ends there', async () => {
  const day = await openDay({
    now: '2026-03-10T21:55:00+03:00',
    set: { punching: { employee: { shifts: [{ start: '22:00', end: '06:00' }] } } },
  });
  await day.punch();
  await day.setClock('2026-03-11T02:00:00+03:00');
  expect((await day.read('11-03-2026')).employee_shifts).toMatchObject([
    { in_time: '09:55 PM', out_time: '' },
  ]);
  await day.setClock('2026-03-11T06:01:00+03:00');
  await day.punch();
  expect((await day.read('11-03-2026')).employee_shifts).toMatchObject([{ out_time: '06:01 AM' }]);
  await day.setClock('2026-03-11T12:00:00+03:00');
  expect((await day.read('11-03-2026')).employee_shifts).toMatchObject([{ in_time: '' }]);
  expect(await day.read('10-03-2026')).toMatchObject({ status: 'is_present' });
});

it('an open shift may fill the day, and takes its punches whenever they come', async () => {
  const shift = { start: '00:00', end: '23:59', openType: 'open' };
  const day = await openDay({
    now: '2026-03-10T11:00:00+03:00',
    set: { punching: { employee: { shifts: [shift] } } },
  });
  expect(await day.read('10-03-2026')).toMatchObject({
    window: 'in_punch',
    employee_shifts: [{ clocking_in_start_time: '12:00 AM', clocking_out_end_time: '11:59 PM' }],
  });
  await day.punch();
  await day.setClock('2026-03-10T13:00:00+03:00');
  await day.punch();
  expect((await day.read('10-03-2026')).employee_shifts).toMatchObject([
    { in_time: '11:00 AM', out_time: '01:00 PM' },
  ]);
});

it('between two shifts of a day one may punch out of the first until one may punch in to the second', async () => {
  const shifts = [
    { start: '08:00', end: '12:00' },
    { start: '13:00', end: '17:00' },
  ];
  const day = await openDay({
    now: '2026-03-10T07:55:00+03:00',
    set: { punching: { employee: { shifts } } },
  });
  await day.punch();
  await day.setClock('2026-03-10T12:29:00+03:00');
  expect(await day.read('10-03-2026')).toMatchObject({ window: 'out_punch' });
  await day.setClock('2026-03-10T12:30:00+03:00');
  expect(await day.read('10-03-2026')).toMatchObject({ window: 'in_punch' });
});
