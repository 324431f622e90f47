import type { Page } from '@playwright/test';
import { isSameRecord } from '../src/data/requests/isSameRecord.ts';
import { askForLoan } from './askForLoan.ts';
import { scrollToRequest } from './forms.ts';
import { findEachKind, toDetails } from './openings.ts';
import { openScreen, start, startAt } from './openScreen.ts';
import { openTeamRequests, rejectElsewhere } from './requestListSteps.ts';
import { expect, type JourneyWorld, test } from './world.ts';
import { fillTicket } from './writes/filingWrites.ts';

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
    await rejectElsewhere(world);
    await world.passTime(page, 10);
    await seeButton(page, 'Approve').click();
    await expect(see(page, 'This request no longer waits for your decision')).toBeVisible();
    await expect(seeButton(page, 'Approve')).toHaveCount(0);
    expect(await countDecisions(world)).toBe(1);
  });
}

for (const isFirstGeneration of [false, true]) {
  const look = isFirstGeneration ? 'the first generation' : "today's look";
  test(`a loan that changes while its rejection is written in the list is shown first, in ${look}`, async ({
    page,
    world,
  }) => {
    await askForLoan(world, 50_000);
    const [loan] = await world.requestsOf('employee');
    await world.signIn(page, 'manager');
    if (isFirstGeneration) await world.showFirstGeneration(page);
    await start(page);
    await openScreen(page, 'RequestsTabsScreen');
    if (!isFirstGeneration) await page.getByRole('tab', { name: 'Team Requests' }).click();
    await expect(see(page, '50,000')).toBeVisible();
    // The service has the change before the reason is asked for, but the row counts as recent.
    await askForLoan(world, 12_000, loan?.requestId);
    const reason = page.getByRole('textbox', { name: /reason/i }).filter({ visible: true });
    await seeButton(page, 'Reject').first().click();
    await reason.fill('Too much');
    await world.passTime(page, 1);
    await seeButton(page, isFirstGeneration ? 'Submit' : 'Reject')
      .last()
      .click();
    await expect(see(page, CHANGED)).toBeVisible();
    await expect(reason).toHaveCount(0);
    await expect(see(page, '12,000')).toBeVisible();
    expect(await countDecisions(world)).toBe(0);
    await seeButton(page, 'Reject').first().click();
    await expect(reason).toHaveValue('Too much');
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

/** Lets the manager return a request of the employee for correction. */
async function giveBack(
  world: JourneyWorld,
  requestId: number | undefined,
  reason = 'Less, please',
) {
  const manager = await world.openSession('manager');
  await manager.call(
    `/employees/${world.people.employee.id}/requests/return_for_correction?request_id=${requestId}&reason=${reason}`,
    { token: manager.token, method: 'PUT' },
  );
}

for (const isSecond of [false, true]) {
  test(`a request that is returned ${isSecond ? 'again ' : ''}while it is edited is sent only after the reason was shown`, async ({
    page,
    world,
  }) => {
    await askForLoan(world, 12_000);
    const [loan] = await world.requestsOf('employee');
    if (isSecond) await giveBack(world, loan?.requestId, 'Which car?');
    await world.signIn(page, 'employee');
    await startAt(page, 'RequestsV2DetailsScreen', loan);
    await page.getByRole('button', { name: 'Edit' }).click();
    await page.getByRole('textbox', { name: 'Reason' }).fill('A car for the site');
    // The first return was answered on another device.
    if (isSecond) await askForLoan(world, 11_000, loan?.requestId);
    await giveBack(world, loan?.requestId);
    const submit = page.getByRole('button', { name: 'Submit' });
    const changes = () => world.calls({ method: 'PUT', path: /loan_requests/ });
    const earlier = await changes();
    await submit.click();
    await expect(page.getByRole('alertdialog')).toContainText('Less, please');
    await page.getByRole('button', { name: 'OK' }).click();
    expect(await changes()).toEqual(earlier);
    await expect(page.getByText('Less, please')).toBeVisible();
    await submit.click();
    await expect.poll(changes).toHaveLength(earlier.length + 1);
  });
}

test('a leave that is returned while its ticket is entered is sent only after the reason was shown', async ({
  page,
  world,
}) => {
  const leave_request = {
    leave_type_id: 14,
    from: '2026-03-16',
    to: '2026-03-18',
    is_require_vacation_salary: false,
    is_re_entry_exit: false,
    require_ticket: true,
  };
  const path = `/mobile/v2/employees/${world.people.employee.id}/leave_requests?`;
  await world.ask('employee', path, { leave_request });
  const [leave] = await world.requestsOf('employee');
  await world.signIn(page, 'employee');
  await startAt(page, 'RequestsV2DetailsScreen', leave);
  await page.getByRole('button', { name: 'Edit' }).click();
  await page.getByRole('button', { name: 'Next' }).click();
  await fillTicket(page);
  await giveBack(world, leave?.requestId);
  const submit = page.getByRole('button', { name: 'Submit' });
  const changes = () => world.calls({ method: 'PUT', path: /leave_requests/ });
  await submit.click();
  await expect(page.getByRole('alertdialog')).toContainText('Less, please');
  await page.getByRole('button', { name: 'OK' }).click();
  expect(await changes()).toEqual([]);
  // The leave below shows the reason too, and the ticket doesn't say it once more.
  const back = seeButton(page, 'Back').first();
  const traveler = page.getByText('Traveler information');
  await back.click();
  await expect(traveler).toBeInViewport();
  await back.click();
  await expect(see(page, 'Less, please')).toBeInViewport();
  const next = seeButton(page, 'Next');
  await next.click();
  await expect(traveler).toBeInViewport();
  await next.click();
  await submit.click();
  await expect.poll(changes).toHaveLength(1);
});

test('the answer to a rejection closes only its own screen', async ({ page, world }) => {
  await openLoan(page, world, false);
  const path = '/requests/approvals/*/reject';
  await world.answer({ method: 'POST', path, delay: 3000 });
  const reason = page.getByRole('textbox', { name: 'Kindly add reason' });
  await seeButton(page, 'Reject').click();
  await reason.fill('Too much');
  await seeButton(page, 'Reject').click();
  await expect.poll(() => countDecisions(world)).toBe(1);

  // Meanwhile, a message leads to another request, which is rejected too.
  const waiting = await world.requestsOf('manager', { type: 'assigned_requests' });
  const next = waiting.find(({ requestType }) => requestType === 'AssetRequest');
  await openScreen(page, 'RequestsV2DetailsScreen', next);
  await seeButton(page, 'Reject').last().click();
  await expect(reason.last()).toBeEditable();
  await expect(see(page, CHANGED)).toBeHidden();
  await reason.last().fill('We have none left');
  const isAnswered = async () => (await world.calls({ path: /\/reject$/ }))[0]?.status;
  await expect.poll(isAnswered).toBe(200);
  await expect(page.getByText('We have none left')).toBeVisible();

  await seeButton(page, 'Back').last().click();
  await expect(page.getByText('We have none left').filter({ visible: true })).toHaveCount(0);
  await seeButton(page, 'Back').last().click();
  await expect(reason.filter({ visible: true })).toHaveCount(0);
  await expect(page.getByLabel('Badge: Rejected').filter({ visible: true })).toBeVisible();
});

test('an expense report is rejected only with the expenses that were read', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  const row = await scrollToRequest(page, 'Design conference, Dubai');
  await row.getByRole('button', { name: 'Reject' }).click();
  const reason = page.getByRole('textbox', { name: 'Kindly add reason' });
  await reason.fill('Too expensive');

  type Lists = Record<'expense_reports' | 'expense_claims', { id: number; title?: string }[]>;
  const ask = <Data>(path: string, body?: object) =>
    world.ask<Data>('employee', `/spend/spend_management/v1/${path}`, body);
  const { expense_reports } = await ask<Lists>('expense_reports?scope=myself&page=1&per_page=50');
  const id = expense_reports.find(({ title }) => title === 'Design conference, Dubai')?.id;
  const free = 'scope=myself&is_attached_to_expense_report=false&merchant=Figma&page=1&per_page=9';
  const { expense_claims } = await ask<Lists>(`expense_claims?${free}`);
  await ask(`expense_reports/${id}/recall?`, {});
  const expense_claim_ids = expense_claims.map((claim) => claim.id);
  await ask(`expense_reports/${id}/attach_claims?`, { expense_claim_ids });
  await ask(`expense_reports/${id}/submit?`, {});
  await world.passTime(page, 10);

  await seeButton(page, 'Reject').last().click();
  await expect(see(page, CHANGED)).toBeVisible();
  await expect(reason).toBeHidden();
  expect(await countDecisions(world)).toBe(0);
  const changed = await scrollToRequest(page, 'Design conference, Dubai');
  await expect(changed).toContainText('2,612.50');
  await changed.getByRole('button', { name: 'Reject' }).click();
  await expect(reason).toHaveValue('Too expensive');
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
