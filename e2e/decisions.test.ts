import { scrollToRequest, seeRequest } from './forms.ts';
import { getQuestions, openTeamRequests } from './requestListSteps.ts';
import { expect, test } from './world.ts';

test('a manager approves in the list, and everything that shows the request follows', async ({
  page,
  world,
}) => {
  // Lists name one expense report that the service of reports doesn't know.
  await page.addInitScript(() => {
    const { text } = Response.prototype;
    const report = /"association_id":\d+(?=[^{}]*{[^{}]*Design conference)/g;
    Response.prototype.text = async function readWithoutReport() {
      return (await text.call(this)).replace(report, '"association_id":null');
    };
  });
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  const leave = seeRequest(page, 'Leave cancellation');
  const approve = leave.getByRole('button', { name: 'Approve' });
  await expect(approve).toBeVisible();
  const path = '/requests/approvals/*/approve';
  await world.answer({
    method: 'POST',
    path,
    status: 400,
    body: { error: 'The month is closed.' },
  });
  await approve.click();
  await expect(page.getByText('The month is closed.')).toBeVisible();

  await world.answer({ method: 'POST', path, delay: 500 });
  await approve.dblclick();
  await expect(approve).toBeDisabled();
  await expect(leave).toBeHidden();
  expect(await world.calls({ method: 'POST', path: /\/approve$/ })).toHaveLength(2);

  // An expense report is decided by its own service; one that the service doesn't know, not at all.
  const unknown = await scrollToRequest(page, 'Design conference, Dubai');
  await unknown.getByRole('button', { name: 'Approve' }).click();
  await expect(page.getByText('Something went wrong try again')).toBeVisible();
  const report = await scrollToRequest(page, 'Trade fair in Jeddah');
  await report.getByRole('button', { name: 'Approve' }).click();
  await expect(report).toBeHidden();
  const decisions = await world.calls({ path: /expense_reports\/\d+\/approve$/ });
  expect(decisions.map(({ status }) => status)).toEqual([200]);

  await page.getByRole('button', { name: 'Filters', exact: true }).click();
  await page.getByRole('button', { name: 'Reset filters' }).click();
  // A toast may still offer to be closed as well.
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await scrollToRequest(page, 'Leave cancellation');
  await expect(leave.getByLabel('Badge: Approved')).toBeVisible();
  await leave.click();
  const status = page.getByText('Status', { exact: true }).locator('..');
  await expect(status.getByLabel('Badge: Approved')).toBeVisible();
});

/** Ends of an approval: the press counts, or somebody else's did. */
const ENDS = {
  'it was taken': {},
  'no answer came': { isDone: true, drop: true },
  'a colleague was faster': {
    isDone: true,
    status: 400,
    body: { error: 'Somebody has decided on this request already.' },
  },
};

for (const [end, answer] of Object.entries(ENDS)) {
  test(`a second press at the same place decides on nobody else, once ${end}`, async ({
    page,
    world,
  }) => {
    await world.patch({ set: { requests: { employee: 12 } } });
    await world.signIn(page, 'manager');
    const approvals = page.getByRole('button', { name: 'Approve', exact: true });
    const outcome = page.getByText('Approved', { exact: true }).filter({ visible: true });
    const countDecisions = async () =>
      (await world.calls({ method: 'POST', path: /\/approve$/ })).length;
    const pressTwice = async () => {
      await approvals.first().scrollIntoViewIfNeeded();
      const before = await countDecisions();
      const box = await approvals.first().boundingBox();
      if (!box) throw new Error('Nothing to approve');
      const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
      await world.answer({ method: 'POST', path: '/requests/approvals/*/approve', ...answer });
      await page.mouse.click(x, y);
      await expect(outcome.first()).toBeVisible();
      await page.mouse.click(x, y);
      await expect(outcome).toHaveCount(0);
      expect(await countDecisions()).toBe(before + 1);
      await expect(page.getByText(/went wrong|No answer/)).toHaveCount(0);
      // Now the next one has its turn.
      await page.mouse.click(x, y);
      await expect.poll(countDecisions).toBe(before + 2);
    };
    await page.goto('/');
    await pressTwice();
    await openTeamRequests(page);
    await pressTwice();
  });
}

test.describe('by the clock', () => {
  test.use({ plan: { now: '2026-03-10T11:00:00+03:00' } });

  test('after a while away, the requests of the team are read again before anything can be pressed', async ({
    page,
    world,
  }) => {
    await world.patch({ set: { requests: { employee: 60 } } });
    await world.signIn(page, 'manager');
    await openTeamRequests(page);
    const approve = page
      .getByRole('button', { name: 'Approve', exact: true })
      .filter({ visible: true });
    await expect(approve.first()).toBeVisible();
    await page.getByRole('button', { name: 'Home', exact: true }).click();
    await world.passTime(page, 180);
    const path = '/requests/approvals';
    await world.answer({ method: 'GET', path, times: 4, delay: 1000 });
    const before = (await getQuestions(world, 'assigned_requests')).length;
    await page.getByRole('button', { name: 'Requests', exact: true }).click();
    await expect(approve).toHaveCount(0);
    await expect(approve.first()).toBeVisible();
    const questions = (await getQuestions(world, 'assigned_requests')).slice(before);
    expect(new Set(questions.map((question) => question.page))).toEqual(new Set(['1']));
  });
});

test('what is decided on another screen is said in the list as well', async ({ page, world }) => {
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  const reject = page
    .getByRole('button', { name: 'Reject', exact: true })
    .filter({ visible: true });
  // Somebody presses while the list still rolls: the reason is asked for all the same, not missed yet.
  await page.mouse.wheel(0, 60);
  await reject.first().click();
  const reason = page.getByRole('textbox', { name: 'Kindly add reason' });
  await expect(reason).toBeFocused();
  await expect(page.getByText('field is Required')).toBeHidden();
  await reason.fill('The month is closed.');
  const error = 'The budget is used up.';
  await world.answer({ method: 'POST', path: '*/reject', status: 422, body: { error } });
  await reject.last().click();
  await expect(page.getByRole('alertdialog')).toContainText(error);
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText(error), 'said once').toBeHidden();
  await reject.last().click();
  await expect(
    page.getByText('Rejected', { exact: true }).filter({ visible: true }).first(),
  ).toBeVisible();
});

test('what a colleague has decided leaves the list once it was opened', async ({
  page,
  browser,
  world,
}) => {
  // Two people start the client, one after the other.
  test.setTimeout(60_000);
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  const leave = seeRequest(page, 'Leave cancellation');
  await expect(leave).toBeVisible();

  const office = await browser.newContext({ baseURL: world.address });
  const desk = await office.newPage();
  await world.signIn(desk, 'manager');
  await openTeamRequests(desk);
  const decided = seeRequest(desk, 'Leave cancellation');
  await decided.getByRole('button', { name: 'Approve' }).click();
  await expect(decided).toBeHidden();
  await office.close();

  await leave.click();
  await expect(page.getByLabel('Badge: Approved').filter({ visible: true }).first()).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('tab', { name: 'Team Requests' })).toBeVisible();
  await expect(leave).toBeHidden();
});

test('of two requests with the same number, the one whose row was pressed is rejected', async ({
  page,
  world,
}) => {
  const waiting = await world.requestsOf('manager', { type: 'assigned_requests' });
  const [leave, asset] = ['LeaveRequest', 'AssetRequest'].map((kind) =>
    waiting.find(({ requestType }) => requestType === kind),
  );
  if (!leave || !asset) throw new Error('Nothing waits');
  // Gives two requests of different kinds the same id.
  await page.addInitScript(
    ([one, other]) => {
      const { text } = Response.prototype;
      Response.prototype.text = async function readWithSameNumbers() {
        const answer = await text.call(this);
        if (!/requests\/approvals\?/.test(this.url)) return answer;
        const { data } = JSON.parse(answer);
        for (const { request, employee } of data.requests) {
          if (request.id !== other.requestId) continue;
          request.id = one.requestId;
          employee.id = one.employeeId;
        }
        return JSON.stringify({ data });
      };
    },
    [leave, asset] as const,
  );
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  await seeRequest(page, 'Seha report not found').click();
  await expect(page.getByText('Influenza')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();

  const details = { id: leave.requestId, request_type: 'AssetRequest', approval: { id: 701 } };
  const path = `/employees/${leave.employeeId}/requests`;
  await world.answer({ method: 'GET', path, times: 5, body: { data: details } });
  await world.answer({ method: 'POST', path: '/requests/approvals/701/reject', body: {} });
  const row = await scrollToRequest(page, 'Second screen');
  await row.getByRole('button', { name: 'Reject' }).click();
  await page.getByRole('textbox', { name: 'Kindly add reason' }).fill('We have none left.');
  await page.getByRole('button', { name: 'Reject', exact: true }).last().click();
  await expect
    .poll(async () => (await world.calls({ method: 'POST', path: /\/reject$/ })).map((c) => c.path))
    .toEqual(['/requests/approvals/701/reject']);
});
