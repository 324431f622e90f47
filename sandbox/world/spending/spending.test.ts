/*
 * Drives the spend service through its paths in an in-memory world, with one caller for each role.
 * The first test takes a report from draft through recall, approval and rejection; the second
 * follows a receipt from upload to the end of its reading. Both fix the world's clock at the
 * start, and their steps build on each other, so their order matters.
 */
import { expect, it } from 'vitest';
import { openWorld } from '../../testing/inMemory.ts';

type World = Awaited<ReturnType<typeof openWorld>>;

/** Signs somebody in at the spend service; answers the payload, or the reason of a refusal. */
async function spender(world: World, role: string) {
  const person = await world.signIn(role);
  // The returned function gives data on status 200 and the error otherwise, so a test can compare
  // a refusal's text directly.
  return async (path: string, method = 'GET', body?: unknown) => {
    const address = `/spend_management${path}`;
    const answer = await person.call(address, method, body, { service: 'spend' });
    return answer.status === 200 ? answer.body.data : answer.body.error;
  };
}

/**
 * Complete on purpose, and at 120 low enough to need no receipt.
 */
const lunch = {
  purchase_date: '05 Mar, 2026',
  amount: 120,
  merchant: 'Barn’s',
  spend_category_id: 1,
  expense_report_id: null,
};

it('a report goes through its reviewers, and its claims with it', async () => {
  const world = await openWorld({ now: '2026-03-10T09:00:00+03:00' });
  const [employee, manager, administrator] = await Promise.all(
    ['employee', 'manager', 'administrator'].map((role) => spender(world, role)),
  );
  // Narrows the types, since destructuring a mapped array may yield undefined.
  if (!employee || !manager || !administrator) return expect.fail();

  const { expense_report } = await employee('/v1/expense_reports', 'POST', { title: 'Lunches' });
  const report = `/v1/expense_reports/${expense_report.id}`;
  expect(await employee(`${report}/submit`, 'POST')).toBe('Add a claim first.');
  await employee('/v1/expense_claims', 'POST', lunch);
  // The claim's id is taken from the list, which also shows that the new claim appears there.
  const { expense_claims } = await employee('/v1/expense_claims?scope=myself&page=1');
  const claim = expense_claims.find(({ merchant }: { merchant: string }) => merchant === 'Barn’s');
  await employee(`${report}/attach_claims`, 'POST', { expense_claim_ids: [claim.id] });
  // One after the other, as each step depends on the state the last one left. The second submit
  // shows that a recalled report can be sent again.
  for (const step of ['submit', 'recall', 'submit']) await employee(`${report}/${step}`, 'POST');
  expect(await employee(`${report}/applicable_approvals`)).toHaveLength(1);
  // 1200 is above the receipt limit of 1000 and lunch has no receipt, so the claim is refused.
  expect(await employee('/v1/expense_claims', 'POST', { ...lunch, amount: 1200 })).toMatch(
    /^Add the receipt/,
  );
  expect(await employee(`${report}/send_reminder`, 'POST', { content: '' })).toBeUndefined();

  // Asks anew on each call. The manager finds the report even after approving it, because approved
  // steps count as well as pending ones.
  const waiting = async () => {
    const list = '/v1/expense_reports/approvables?scope=all&page=1&status=in_review,approved';
    return (await manager(list)).expense_reports.find(
      ({ id }: { id: number }) => id === expense_report.id,
    );
  };
  const managerId = world.people.manager?.id;
  const { requested_amount: amount, next_approver_ids } = await waiting();
  // The amount may arrive as a number or as a text, hence the conversion.
  expect([Number(amount), next_approver_ids]).toEqual([120, [managerId]]);
  // The report waits for the manager, so its own author can't approve it.
  expect(await employee(`${report}/approve`, 'POST')).toMatch(/does not wait for you/);
  await manager(`${report}/approve`, 'POST');
  // After the manager's approval the next step, the administrator's, is the current one.
  expect((await waiting()).next_approver_ids).toEqual([world.people.administrator?.id]);

  await administrator(`${report}/reject`, 'POST', {
    comments: 'Who took part?',
    metadata: { prevent_resubmission: true },
  });
  // Statuses may come in upper case, so the patterns ignore case.
  expect((await employee(report)).expense_report).toMatchObject({
    status: expect.stringMatching(/^rejected$/i),
    prevent_resubmission: true,
  });
  // The reason for the rejection has become a comment by the administrator.
  expect((await employee(`${report}/comments?page=1`)).comments).toMatchObject([
    { content: 'Who took part?', employee_id: world.people.administrator?.id },
  ]);
  // Nobody touched the claim itself; its status comes from the report.
  expect((await employee(`/v1/expense_claims/${claim.id}`)).expense_claim.status).toMatch(
    /^rejected$/i,
  );
  // Unlike the recall above, this rejection forbids another submission.
  expect(await employee(`${report}/submit`, 'POST')).toMatch(/no longer/);
});

it('a receipt is read while its claim exists already', async () => {
  const world = await openWorld({ now: '2026-03-10T09:00:00+03:00' });
  const employee = await spender(world, 'employee');
  const attachment = {
    content: 'data:image/jpeg;base64,AAAA',
    content_type: 'image/jpeg',
    filename: 'receipt.jpg',
  };
  const scan = await employee('/v3/expense_claims', 'POST', { attachment });
  const path = `/v1/expense_claims/${scan.expense_claim_ocr.expense_claim.id}`;
  expect((await employee(path)).expense_claim).toMatchObject({
    ocr_status: 'processing',
    merchant: null,
  });
  // Moves the world's clock on by ten seconds instead of waiting. The values are entered when the
  // claim is next asked for.
  await world.control('PATCH', '', { now: '2026-03-10T09:00:10+03:00' });
  // Being valid means that the reading supplied amount, date and category too, not just the
  // merchant.
  expect((await employee(path)).expense_claim).toMatchObject({
    ocr_status: 'processed',
    merchant: expect.any(String),
    valid: { value: true },
  });
});
