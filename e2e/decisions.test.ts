/*
 * Checks how a manager's approvals and rejections show in the list of team requests, on home and
 * in the details. The tests press a button, steer the server's answer with `world.answer`, and
 * then compare the badges on the page with the calls that `world.calls` has recorded. Several
 * tests make the client's data out of date or ambiguous: time passes, another device decides, or
 * two requests share an id. Answers have to be arranged before the press that they are meant for,
 * and rows have to be visible before something changes elsewhere.
 */
import { askForLoan } from './askForLoan.ts';
import { scrollToRequest, seeRequest } from './forms.ts';
import { isIdle } from './openScreen.ts';
import { getQuestions, openTeamRequests, rejectElsewhere } from './requestListSteps.ts';
import { expect, test } from './world.ts';

test('a request approved in the list is shown as approved in the list and in its details', async ({
  page,
  world,
}) => {
  // One expense report in the lists lacks the id that it has in the spend service.
  await page.addInitScript(() => {
    // Keeps the real method, because the replacement calls it. An init script runs before the
    // scripts of the page, so the client's first response is already covered.
    const { text } = Response.prototype;
    // Finds the id whose next nested object mentions the conference. In
    // `{"association_id":12,"report":{"title":"Design conference"}}` only `"association_id":12` is
    // replaced, as the lookahead consumes nothing. Since no other brace may come between, ids of
    // other reports stay.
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
  // The delay keeps the first press under way while the second one lands.
  await approve.dblclick();
  await expect(approve).toBeDisabled();
  await expect(leave.getByLabel('Badge: Approved')).toBeVisible();
  // The refused attempt and one for the double click. A third call would mean that the second
  // click was sent as well.
  expect(await world.calls({ method: 'POST', path: /\/approve$/ })).toHaveLength(2);

  // Expense reports are decided in the spend service, which is impossible without that id.
  const unknown = await scrollToRequest(page, 'Design conference, Dubai');
  await unknown.getByRole('button', { name: 'Approve' }).click();
  await expect(page.getByText('Something went wrong try again')).toBeVisible();
  const report = await scrollToRequest(page, 'Trade fair in Jeddah');
  await report.getByRole('button', { name: 'Approve' }).click();
  await expect(report.getByLabel('Badge: Approved')).toBeVisible();
  const decisions = await world.calls({ path: /expense_reports\/\d+\/approve$/ });
  // One numbered report was approved, the trade fair. The press on the other report added no such
  // call.
  expect(decisions.map(({ status }) => status)).toEqual([200]);

  // Resetting the filters must not bring back the row as it was before the decision.
  await page.getByRole('button', { name: 'Filters', exact: true }).click();
  await page.getByRole('button', { name: 'Reset filters' }).click();
  // An open toast has a "Close" button, too.
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await scrollToRequest(page, 'Leave cancellation');
  await expect(leave.getByLabel('Badge: Approved')).toBeVisible();
  await leave.click();
  // Goes up to the element around the label "Status", so that a badge elsewhere on the page can't
  // satisfy the check.
  const status = page.getByText('Status', { exact: true }).locator('..');
  await expect(status.getByLabel('Badge: Approved')).toBeVisible();
});

/**
 * How the first approval may end: it is accepted, gets no response, or comes after a colleague's.
 */
const ENDS = {
  'the first was accepted': {},
  'the first got no response': { isDone: true, drop: true },
  'a colleague was faster': {
    isDone: true,
    status: 400,
    body: { error: 'Somebody has decided on this request already.' },
  },
};

// An empty entry leaves the usual answer as it is. The others replace or drop it through the
// spread in `pressTwice`.
for (const [end, answer] of Object.entries(ENDS)) {
  test(`a second press at the same place approves no other request, after ${end}`, async ({
    page,
    world,
  }) => {
    await world.patch({ set: { requests: { employee: 12 } } });
    await world.signIn(page, 'manager');
    const approvals = page.getByRole('button', { name: 'Approve', exact: true });
    const outcome = page.getByText('Approved', { exact: true }).filter({ visible: true });
    const countDecisions = async () =>
      (await world.calls({ method: 'POST', path: /\/approve$/ })).length;
    // Presses twice at the same coordinates and then on the next request. Raw mouse clicks are
    // needed because a locator would look for a button again and follow the list, whereas a finger
    // hits whatever has moved there.
    const pressTwice = async () => {
      await approvals.first().scrollIntoViewIfNeeded();
      const before = await countDecisions();
      const box = await approvals.first().boundingBox();
      // Measured before the decision. Once the first row has lost its button, `approvals.first()`
      // means what was `nth(1)`, and it has to stand exactly here: the list must not have moved
      // up.
      const next = await approvals.nth(1).boundingBox();
      if (!box) throw new Error('Nothing to approve');
      const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
      await world.answer({ method: 'POST', path: '/requests/approvals/*/approve', ...answer });
      await page.mouse.click(x, y);
      await expect(outcome.first()).toBeVisible();
      await page.mouse.click(x, y);
      await expect(page.getByText(/went wrong|No answer/)).toHaveCount(0);
      expect(await approvals.first().boundingBox(), 'where the next one was').toEqual(next);
      await approvals.first().click();
      // With 3 decisions before, 5 are expected: the first press and the deliberate one on the
      // next request. If the second press at the old place had approved something, there would be
      // 6.
      await expect.poll(countDecisions).toBe(before + 2);
    };
    await page.goto('/');
    // Home and the list of team requests both offer approvals, so the same steps run in both.
    await pressTwice();
    await openTeamRequests(page);
    await pressTwice();
  });
}

test.describe('at a fixed time', () => {
  test.use({ plan: { now: '2026-03-10T11:00:00+03:00' } });

  test("after three hours on another tab, the team's requests are reloaded before they can be approved", async ({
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
    // The time is given in minutes, so this is three hours.
    await world.passTime(page, 180);
    const path = '/requests/approvals';
    // Slow answers leave a second in which the old rows could still be seen with their buttons.
    // With quick answers, the check for no "Approve" might come too late.
    await world.answer({ method: 'GET', path, times: 4, delay: 1000 });
    // Only the questions after this count are looked at, as the first visit has asked for pages,
    // too.
    const before = (await getQuestions(world, 'assigned_requests')).length;
    await page.getByRole('button', { name: 'Requests', exact: true }).click();
    await expect(approve).toHaveCount(0);
    await expect(approve.first()).toBeVisible();
    const questions = (await getQuestions(world, 'assigned_requests')).slice(before);
    // The set ignores repeated questions but fails if none was asked or if a page other than the
    // first was.
    expect(new Set(questions.map((question) => question.page))).toEqual(new Set(['1']));
  });

  test('a request stays open when the list that is compared with it is refused', async ({
    page,
    world,
  }) => {
    await askForLoan(world, 13_700);
    // The new loan is expected to come first in the employee's list. Its id lets the second
    // `askForLoan` change this request instead of adding one.
    const [changed] = await world.requestsOf('employee');
    await world.signIn(page, 'manager');
    await openTeamRequests(page);
    const loan = seeRequest(page, '13,700');
    await expect(loan).toBeVisible();
    await world.passTime(page, 10);
    await askForLoan(world, 50_000, changed?.requestId);
    const lists = { method: 'GET', path: '/requests/approvals' };
    // Refuses repeated attempts as well, so that none of them quietly succeeds.
    await world.answer({ ...lists, times: 9, status: 403, body: { error: 'Not yours' } });
    await loan.click();
    // Waits until the refusal has happened. Checked earlier, the request would be open simply
    // because nothing had been compared yet.
    await expect.poll(async () => (await world.calls(lists)).at(-1)?.status).toBe(403);
    // The row was loaded with 13,700, so the new amount shows that the details were loaded afresh.
    await expect(page.getByText('50,000').filter({ visible: true }).first()).toBeVisible();
    await expect(page.getByRole('alertdialog')).toBeHidden();
  });
});

test.describe('a decided request', () => {
  test.use({ plan: { now: '2026-03-10T11:00:00+03:00' } });

  test('stays in the list while another one is open, and leaves it at the next visit, with a pull and with a search', async ({
    page,
    world,
  }) => {
    await world.signIn(page, 'manager');
    await openTeamRequests(page);
    const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
    const setState = (appState: 'background' | 'active') =>
      page.evaluate((state) => window.device.set({ appState: state }), appState);
    // Each entry ends a visit in its own way. The search has to stay last, because its text
    // remains in the field and narrows the list for whatever follows.
    const endings = {
      'another tab': async () => {
        await press('Home');
        await press('Requests');
      },
      'a pull': () => page.getByRole('button', { name: 'Refresh' }).last().press('Enter'),
      'a return to the client': async () => {
        await setState('background');
        await world.passTime(page, 1);
        await setState('active');
      },
      'a search': () => page.getByRole('textbox').last().fill('Sara'),
    };
    // A row is itself a button that contains further buttons. `decided` therefore picks rows by
    // the badge inside them, while `approve` picks the inner buttons.
    const row = page.getByRole('button').filter({ visible: true });
    const decided = row.filter({ has: page.getByLabel('Badge: Approved') });
    const approve = row.and(page.getByRole('button', { name: 'Approve', exact: true }));
    for (const [ending, end] of Object.entries(endings)) {
      await approve.first().click();
      await expect(decided).toHaveCount(1);
      // Opens a request that still has its button, thus not the decided one. Coming back from it
      // doesn't count as a new visit, so the badge has to be there still.
      await row.filter({ has: approve }).first().click();
      await press('Back');
      await expect(page.getByRole('tab', { name: 'Team Requests' })).toBeVisible();
      await expect(decided).toHaveCount(1);
      await end();
      // Also prepares the next round, which expects exactly one decided row again.
      await expect(decided, ending).toHaveCount(0);
    }
  });

  test('stays on home when a pull on the tab that was left ends', async ({ page, world }) => {
    await world.signIn(page, 'manager');
    await openTeamRequests(page);
    // A gate for the pull's request: the route waits for this promise, so the test decides when
    // the list arrives. With `times: 1`, later requests for the list pass freely.
    const line = Promise.withResolvers<void>();
    await page.route(
      /requests\/approvals\?/,
      async (route) => {
        await line.promise;
        await route.continue();
      },
      { times: 1 },
    );
    await page.getByRole('button', { name: 'Refresh' }).last().press('Enter');
    await page.getByRole('button', { name: 'Home', exact: true }).click();
    const visible = { visible: true };
    await page
      .getByRole('button', { name: 'Approve', exact: true })
      .filter(visible)
      .first()
      .click();
    const decided = page.getByLabel('Badge: Approved').filter(visible);
    await expect(decided).toHaveCount(1);
    // Has to listen before the gate opens, or the response could slip by.
    const answer = page.waitForResponse(/requests\/approvals\?/);
    line.resolve();
    await (await answer).finished();
    // The badge is already there before the list arrives. Only after the response is complete and
    // the client has come to rest does the next check say anything about the late list.
    await isIdle(page);
    await expect(decided).toHaveCount(1);
  });
});

test('a rejection on the screen for its reason is shown in the list', async ({ page, world }) => {
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  const reject = page
    .getByRole('button', { name: 'Reject', exact: true })
    .filter({ visible: true });
  // A press while the list is still scrolling opens the screen for the reason. No error about the
  // empty reason is shown yet.
  await page.mouse.wheel(0, 60);
  await reject.first().click();
  const reason = page.getByRole('textbox', { name: 'Kindly add reason' });
  // The reason can be typed at once, and the empty field isn't reported as an error before the
  // person has tried to send it.
  await expect(reason).toBeFocused();
  await expect(page.getByText('field is Required')).toBeHidden();
  await reason.fill('The month is closed.');
  const error = 'The budget is used up.';
  await world.answer({ method: 'POST', path: '*/reject', status: 422, body: { error } });
  // The last "Reject" belongs to the screen for the reason, which lies above the list with its own
  // buttons.
  await reject.last().click();
  await expect(page.getByRole('alertdialog')).toContainText(error);
  await page.getByRole('button', { name: 'OK' }).click();
  // Closing the dialog must not leave the same message in a second place.
  await expect(page.getByText(error), 'said once').toBeHidden();
  // The reason isn't typed again, so this succeeds only if the refused attempt has kept it.
  await reject.last().click();
  await expect(
    page.getByText('Rejected', { exact: true }).filter({ visible: true }).first(),
  ).toBeVisible();
});

test('a request that a colleague has approved says so in its row after it was opened', async ({
  page,
  browser,
  world,
}) => {
  // The client is started twice, which takes longer than the default timeout.
  test.setTimeout(60_000);
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  const leave = seeRequest(page, 'Leave cancellation');
  await expect(leave).toBeVisible();

  // A new context shares no cookies or storage with the first page, so it acts as a second device
  // of the same manager.
  const office = await browser.newContext({ baseURL: world.address });
  const desk = await office.newPage();
  await world.signIn(desk, 'manager');
  await openTeamRequests(desk);
  const decided = seeRequest(desk, 'Leave cancellation');
  await decided.getByRole('button', { name: 'Approve' }).click();
  await expect(decided.getByLabel('Badge: Approved')).toBeVisible();
  await office.close();

  // This page loaded its list before the approval and learns of it by opening the request. The row
  // has to show the badge after "Back", too.
  await leave.click();
  await expect(page.getByLabel('Badge: Approved').filter({ visible: true }).first()).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('tab', { name: 'Team Requests' })).toBeVisible();
  await expect(leave.getByLabel('Badge: Approved')).toBeVisible();
});

test('if two requests have the same id, the one whose row was pressed is rejected', async ({
  page,
  world,
}) => {
  const waiting = await world.requestsOf('manager', { type: 'assigned_requests' });
  // One request of each kind is enough, as the ids in the lists are made equal below.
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
        // Only the list has a question mark right after `approvals`. Other responses, such as
        // those to decisions, pass unchanged.
        if (!/requests\/approvals\?/.test(this.url)) return answer;
        const { data } = JSON.parse(answer);
        for (const { request, employee } of data.requests) {
          if (request.id !== other.requestId) continue;
          request.id = one.requestId;
          // The employee is made the same as well, so that the kind alone tells the two requests
          // apart.
          employee.id = one.employeeId;
        }
        return JSON.stringify({ data });
      };
    },
    [leave, asset] as const,
  );
  // The script above is handed to the browser as text and can't see the variables of the test,
  // which is why both requests are passed to it as an argument.
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  await seeRequest(page, 'Seha report not found').click();
  await expect(page.getByText('Influenza')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();

  // Details that the server gives for the shared id. Their approval has the number 701, which the
  // rejection has to use.
  const details = { id: leave.requestId, request_type: 'AssetRequest', approval: { id: 701 } };
  const path = `/employees/${leave.employeeId}/requests`;
  await world.answer({ method: 'GET', path, times: 5, body: { data: details } });
  await world.answer({ method: 'POST', path: '/requests/approvals/701/reject', body: {} });
  const row = await scrollToRequest(page, 'Second screen');
  await row.getByRole('button', { name: 'Reject' }).click();
  await page.getByRole('textbox', { name: 'Kindly add reason' }).fill('We have none left.');
  await page.getByRole('button', { name: 'Reject', exact: true }).last().click();
  // The whole list is compared, so a rejection sent to another approval fails the test, even if
  // 701 was rejected as well.
  await expect
    .poll(async () => (await world.calls({ method: 'POST', path: /\/reject$/ })).map((c) => c.path))
    .toEqual(['/requests/approvals/701/reject']);
});

test('a request that was decided on another device can no longer be rejected from its row', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  const row = seeRequest(page, 'Seha report not found');
  await expect(row).toBeVisible();
  // Happens after the row has appeared, so the page still offers "Reject" for a request that is
  // already decided.
  await rejectElsewhere(world);
  await row.getByRole('button', { name: 'Reject' }).click();
  await expect(page.getByText('This request no longer waits for your decision')).toBeVisible();
  // The person is told before typing a reason that could no longer be sent, and the row takes over
  // the decision.
  await expect(page.getByRole('textbox', { name: 'Kindly add reason' })).toBeHidden();
  await expect(row.getByLabel('Badge: Rejected')).toBeVisible();
});
