import type { Page } from '@playwright/test';
import { isSameRecord } from '../src/data/requests/isSameRecord.ts';
import { askForLoan } from './askForLoan.ts';
import { findEachKind, toDetails } from './openings.ts';
import { startAt } from './openScreen.ts';
import { expect, type JourneyWorld, test } from './world.ts';

test.use({ plan: { now: '2026-03-10T11:00:00+03:00' } });

const CHANGED = 'This request was changed. Look at it again before you decide';

const see = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first();
const seeButton = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

const countDecisions = async (world: JourneyWorld) =>
  (await world.calls({ path: /\/(approve|reject|bypass|return_for_correction)$/ })).length;

async function openLoan(page: Page, world: JourneyWorld, isFirstGeneration: boolean) {
  await askForLoan(world, 12_000);
  const [loan] = await world.requestsOf('employee');
  if (!loan) throw new Error('The loan was not taken');
  await world.signIn(page, 'manager');
  if (isFirstGeneration) await world.showFirstGeneration(page);
  const { route, params } = toDetails(loan, isFirstGeneration);
  await startAt(page, route, params);
  await expect(seeButton(page, 'Approve').last()).toBeEnabled();
  return async (amount: number) => {
    await askForLoan(world, amount, loan.requestId);
    await world.passTime(page, 10);
  };
}

for (const isFirstGeneration of [false, true]) {
  const look = isFirstGeneration ? 'the first generation' : "today's look";
  const submit = isFirstGeneration ? 'Submit' : 'Reject';

  test(`a loan is rejected only with the amount that was read, in ${look}`, async ({
    page,
    world,
  }) => {
    const change = await openLoan(page, world, isFirstGeneration);
    const reason = page.getByRole('textbox').filter({ visible: true }).last();
    await change(50_000);
    await seeButton(page, 'Reject').click();
    await expect(see(page, CHANGED)).toBeVisible();
    await expect(see(page, '50,000')).toBeVisible();
    await expect(page.getByRole('textbox').filter({ visible: true })).toHaveCount(0);

    await seeButton(page, 'Reject').click();
    await reason.fill('Too much');
    await change(60_000);
    await seeButton(page, submit).last().click();
    await expect(see(page, CHANGED)).toBeVisible();
    await expect(see(page, '60,000')).toBeVisible();
    await expect(page.getByRole('textbox').filter({ visible: true })).toHaveCount(0);
    expect(await countDecisions(world)).toBe(0);

    await seeButton(page, 'Reject').click();
    await expect(reason).toHaveValue('Too much');
    await seeButton(page, submit).last().click();
    await expect.poll(() => countDecisions(world)).toBe(1);
  });

  test(`a loan that was decided elsewhere offers no decision any more, in ${look}`, async ({
    page,
    world,
  }) => {
    await openLoan(page, world, isFirstGeneration);
    const [row] = (
      await world.ask<{ requests: { id: number }[] }>(
        'manager',
        '/mobile/v2/requests/approvals?type=assigned_requests&rpp=1',
      )
    ).requests;
    await world.ask('manager', `/mobile/v2/requests/approvals/${row?.id}/reject?`, {
      request: { comments: 'No' },
    });
    await world.passTime(page, 10);
    await seeButton(page, 'Approve').click();
    await expect(see(page, 'This request no longer waits for your decision')).toBeVisible();
    await expect(seeButton(page, 'Approve')).toHaveCount(0);
    expect(await countDecisions(world)).toBe(1);
  });
}

test('a comment first: the changed loan is shown before it can be approved from the tab with the comments', async ({
  page,
  world,
}) => {
  const change = await openLoan(page, world, true);
  await page.getByText('Workflow & Comments').click();
  await change(50_000);
  await page.getByRole('textbox', { name: 'Add a comment' }).fill('Fine with me');
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByTestId('comment-item')).toBeVisible();
  await seeButton(page, 'Approve').click();
  await expect(see(page, CHANGED)).toBeVisible();
  await expect(see(page, '50,000')).toBeVisible();
  expect(await countDecisions(world)).toBe(0);
  await seeButton(page, 'Approve').click();
  await expect.poll(() => countDecisions(world)).toBe(1);
});

/** Runs in the page: multiplies the amounts of pay runs in all answers. */
function multiplyAmounts() {
  const { text } = Response.prototype;
  Response.prototype.text = async function readAmounts() {
    const { factor } = document.documentElement.dataset;
    return (await text.call(this)).replace(
      /"(net_salary|payrun_amount)":([\d.]+)/g,
      (_, name, amount) => `"${name}":${Number(amount) * Number(factor ?? 2)}`,
    );
  };
}

/** Twice and three times the amount that the service has. */
const AMOUNTS = {
  RegularReviewRequest: ['800,400.00', '1,200,600.00'],
  VacationSettlementRequest: ['27,510.00', '41,265.00'],
  FinalSettlementRequest: ['79,100.00', '118,650.00'],
} as const;

for (const isFirstGeneration of [false, true]) {
  const look = isFirstGeneration ? 'the first generation' : "today's look";
  for (const [kind, [opened, changed]] of Object.entries(AMOUNTS)) {
    test(`${kind}: only the amount on the screen is approved, in ${look}`, async ({
      page,
      world,
    }) => {
      const path = '/mobile/v2/requests/approvals?type=assigned_requests&rpp=200';
      type Answer = { requests: { request_type: string }[] };
      const { requests } = await world.ask<Answer>('manager', path);
      await page.addInitScript(multiplyAmounts);
      await world.signIn(page, 'manager');
      if (isFirstGeneration) await world.showFirstGeneration(page);
      // The row from which the request is opened still has the old amount.
      const request_detail = requests.find(({ request_type }) => request_type === kind);
      await startAt(page, 'RequestDetailScreen', { request_detail });
      await expect(see(page, opened)).toBeVisible();
      await expect(seeButton(page, 'Approve').last()).toBeEnabled();

      await page.evaluate(() => {
        document.documentElement.dataset.factor = '3';
      });
      await world.passTime(page, 10);
      await seeButton(page, 'Approve').last().click();
      await expect(see(page, CHANGED)).toBeVisible();
      await expect(see(page, changed)).toBeVisible();
      expect(await countDecisions(world)).toBe(0);
      await seeButton(page, 'Approve').last().click();
      await expect.poll(() => countDecisions(world)).toBe(1);
    });
  }
}

test('no kind of request counts as changed because time has passed', async ({ world }) => {
  const requests = await findEachKind(world);
  const read = ({ requestId, employeeId, requestType }: (typeof requests)[number]) =>
    world.ask(
      'administrator',
      `/mobile/v2/employees/${employeeId}/requests?request_id=${requestId}&request_type=${requestType}`,
    );
  const before = await Promise.all(requests.map(read));
  await world.patch({ now: '2026-03-10T13:10:00+03:00' });
  const after = await Promise.all(requests.map(read));
  const changed = requests.filter((_, place) => !isSameRecord(before[place], after[place]));
  expect(changed).toEqual([]);
});
