import { expect, it } from 'vitest';
import { openWorld } from '../../testing/inMemory.ts';

const open = async () => {
  const world = await openWorld({ now: '2026-03-10T09:30:00+03:00' });
  const employee = await world.signIn('employee');
  const manager = await world.signIn('manager');
  /** The id of the employee's latest request. */
  const newest = async (): Promise<number> => {
    const path = '/requests/approvals?type=employee_requests&page=1&rpp=1';
    return (await employee.call(path)).body.data.requests[0].request.id;
  };
  return { employee, manager, newest, base: `/employees/${employee.id}` };
};

it('returned assets leave the employee once the manager has approved', async () => {
  const { employee, manager, base, newest } = await open();
  const held = async () =>
    (await employee.call(`${base}/asset_clear_requests/new`)).body.data.employee_assets;
  const [laptop, phone] = await held();
  const body = { asset_clear_request: { asset_ids: [laptop.id], reason: '' } };
  await employee.call(`${base}/asset_clear_requests`, 'POST', body);
  const details = (await manager.call(`${base}/requests?request_id=${await newest()}`)).body.data;
  expect(details.assets).toEqual([expect.objectContaining(laptop)]);
  expect(await held()).toHaveLength(2);
  await manager.call(`/requests/approvals/${details.approval.id}/approve`, 'POST', {});
  expect(await held()).toEqual([phone]);
});

it('changing a request for assets keeps those that the change does not mention', async () => {
  const { employee, base, newest } = await open();
  const send = (path: string, method: string, changes: object[]) =>
    employee.call(`${base}/asset_requests${path}`, method, {
      asset_request: { asset_request_types_attributes: changes },
    });
  const read = async (id: number) =>
    (await employee.call(`${base}/requests?request_id=${id}`)).body.data;
  await send('', 'POST', [{ asset_type_id: 1 }, { asset_type_id: 2 }]);
  const id = await newest();
  const [, phone] = (await read(id)).asset_request_types;
  await send(`/${id}`, 'PUT', [
    { asset_type_id: 4 },
    { id: phone.id, asset_type_id: 2, _destroy: true },
  ]);
  const { asset_types } = await read(id);
  expect(asset_types.map((type: { name_i18n: string }) => type.name_i18n)).toEqual([
    'Laptop',
    'Headset',
  ]);
});

it.each([
  ['70000', '7000', 'This loan goes up to 60,000.'],
  ['60000', '2000', 'This loan is paid back within 24 months.'],
])('a loan of %s at %s a month is refused', async (amount, monthly_deduction, error) => {
  const { employee, base } = await open();
  const loan = { loan_type_id: '1', issue_date: '01-04-2026', amount, monthly_deduction };
  const answer = await employee.call(`/finance${base}/loan_requests`, 'POST', {
    loan_request: loan,
  });
  expect(answer).toMatchObject({ status: 400, body: { error } });
});
