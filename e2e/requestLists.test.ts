import type { Page } from '@playwright/test';
import { scrollToRequest, seeRequest } from './forms.ts';
import { startAt } from './openScreen.ts';
import { expect, type JourneyWorld, test } from './world.ts';

const openTeamRequests = async (page: Page) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Requests', exact: true }).click();
  await page.getByRole('tab', { name: 'Team Requests' }).click();
};

/** The questions of one list, in the order in which they were asked. */
async function getQuestions(world: JourneyWorld, type: string) {
  const calls = await world.calls({ path: '/requests/approvals' });
  return calls.filter(({ query }) => query.type === type).map(({ query }) => query);
}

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

test('who comes back from a request by keyboard goes on from it', async ({ page, world }) => {
  await world.signIn(page, 'manager');
  await startAt(page, 'RequestsTabsScreen');
  const row = seeRequest(page, 'Hiring');
  // From here on the keyboard leads.
  await page.getByRole('textbox').press('Tab');
  await row.press('Enter');
  await page.getByRole('button', { name: 'Back', exact: true }).press('Enter');
  await expect(row).toBeFocused();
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

test('a thousand requests stay light, and a decision far down keeps its place', async ({
  page,
  world,
}) => {
  await world.patch({ set: { requests: { employee: 1000 } } });
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  const approvals = page.getByRole('button', { name: 'Approve', exact: true });
  await expect(approvals.first()).toBeVisible();
  const countQuestions = async () => (await getQuestions(world, 'assigned_requests')).length;
  await page.mouse.move(180, 500);
  for (let pages = await countQuestions(); pages < 6; pages = await countQuestions()) {
    await expect
      .poll(async () => {
        await page.mouse.wheel(0, 6000);
        return countQuestions();
      })
      .toBeGreaterThan(pages);
    expect(await approvals.count()).toBeLessThan(60);
  }

  // The last turn of the wheel may still be on its way: read only where the list rests.
  const getPlace = () =>
    page.evaluate(async () => {
      const read = () =>
        Math.max(...Array.from(document.querySelectorAll('div'), (one) => one.scrollTop));
      let place = read();
      for (let frames = 0; frames < 10; frames++) {
        await new Promise(requestAnimationFrame);
        if (read() !== place) frames = 0;
        place = read();
      }
      return place;
    });
  const place = await getPlace();
  // Rows that have left the screen wait beyond its edges.
  const boxes = await Promise.all((await approvals.all()).map((button) => button.boundingBox()));
  const shown = boxes.findIndex((box) => box && box.y > 250 && box.y < 650);
  await approvals.nth(shown).click();
  await expect(page.locator('[aria-busy=true]')).toHaveCount(0);
  // The next row has moved up, no more.
  expect(Math.abs((await getPlace()) - place)).toBeLessThan(250);
  // The pages far above it are not loaded again.
  const questions = await getQuestions(world, 'assigned_requests');
  expect(questions.filter((query) => query.page === '2')).toHaveLength(1);

  // Typed and taken back is nothing asked.
  const search = page.getByRole('textbox', { name: /^Search/ });
  await search.fill('sara');
  await search.fill('');
  await search.fill('nobody');
  const getSearches = async () => {
    const asked = await getQuestions(world, 'assigned_requests');
    return [...new Set(asked.map((query) => query.search || ''))];
  };
  await expect.poll(getSearches).toEqual(['', 'nobody']);
  await expect(page.getByText('No results found')).toBeVisible();
});

test('a refresh asks for one page, keeps all rows when it fails, and a reset drops a search', async ({
  page,
  world,
}) => {
  await world.patch({ set: { requests: { employee: 100 } } });
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  const getPages = async () =>
    (await getQuestions(world, 'assigned_requests')).map((query) => query.page);
  const getHeight = () =>
    page.evaluate(() =>
      Math.max(...Array.from(document.querySelectorAll('div'), (one) => one.scrollHeight)),
    );
  const scroll = (distance: number) => async () => {
    await page.mouse.wheel(0, distance);
    return getPages();
  };
  await expect(page.getByRole('button', { name: 'Approve', exact: true }).first()).toBeVisible();
  await page.mouse.move(180, 500);
  await expect.poll(scroll(6000)).toContain('3');
  await expect(page.locator('[aria-busy=true]')).toHaveCount(0);
  await page.mouse.wheel(0, -60_000);

  const refresh = page.getByRole('button', { name: 'Refresh' });
  const height = await getHeight();
  const path = '/requests/approvals';
  await world.answer({ method: 'GET', path, status: 404, body: { error: 'No lists today.' } });
  await refresh.press('Enter');
  await expect(page.getByText('No lists today.')).toBeVisible();
  expect(await getHeight()).toBeGreaterThan(0.9 * height);

  const before = (await getPages()).length;
  await refresh.press('Enter');
  await expect.poll(getHeight).toBeLessThan(0.7 * height);
  expect((await getPages()).slice(before)).toEqual(['1']);

  await page.getByRole('button', { name: 'Filters', exact: true }).click();
  const search = page.getByRole('textbox', { name: 'Search for anything' });
  const reset = page.getByRole('button', { name: 'Reset filters' });
  await expect(reset).toBeVisible();
  // No time passes between typing and the reset, so the search still waits.
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000);
  await search.fill('loan');
  await reset.click();
  await page.clock.runFor(2000);
  await expect(search).toHaveValue('');
});

const WORDS = {
  en: {
    tab: 'Requests',
    filters: 'Filters',
    status: /^Status/,
    pending: 'Pending',
    approved: 'Approved',
    search: 'Search for anything',
    loan: 'Loan',
    letter: 'Letter',
    type: 'Type',
    apply: 'Apply filters',
    reset: 'Reset filters',
    close: 'Close',
    found: 'Salary certificate',
    other: 'Amount: 12,000.00 SAR',
  },
  ar: {
    tab: 'الطلبات',
    filters: 'عوامل التصفية',
    status: /^الحالة/,
    pending: 'قيد المراجعة',
    approved: 'معتمدة',
    search: 'ابحث عن أي شيء',
    loan: 'سلفة',
    letter: 'خطاب',
    type: 'النوع',
    apply: 'تطبيق التصفية',
    reset: 'إعادة ضبط التصفية',
    close: 'إغلاق',
    found: 'شهادة راتب',
    other: '12,000.00 ر.س',
  },
} as const;

for (const locale of ['en', 'ar'] as const) {
  const words = WORDS[locale];
  test(`filters narrow the list and are undone at once (${locale})`, async ({ page, world }) => {
    await world.signIn(page, 'employee', locale);
    await page.goto('/');
    await page.getByRole('button', { name: words.tab, exact: true }).click();
    await expect(seeRequest(page, words.other)).toBeVisible();
    await expect(seeRequest(page, words.found)).toBeHidden();

    const filters = page.getByRole('button', { name: words.filters, exact: true });
    await expect(filters).toHaveText(/1/);
    await filters.click();
    await page.getByRole('textbox', { name: words.search }).fill(words.letter);
    await expect(page.getByRole('checkbox')).toHaveCount(1);
    await page.getByRole('checkbox', { name: words.letter }).click();
    await page.getByRole('textbox', { name: words.search }).fill('');
    await page.getByRole('button', { name: words.status }).click();
    await page.getByRole('checkbox', { name: words.pending, exact: true }).click();
    await page.getByRole('checkbox', { name: words.approved }).click();
    // Nothing reaches the lists before it is applied.
    await expect(filters).toHaveText(/1/);
    await page.getByRole('button', { name: words.apply }).click();
    await expect(seeRequest(page, words.found)).toBeVisible();
    await expect(seeRequest(page, words.other)).toBeHidden();
    await expect(filters).toHaveText(/2/);
    expect((await getQuestions(world, 'employee_requests')).at(-1)).toMatchObject({
      'filter[request_type][]': ['LetterRequest'],
      'filter[status][]': ['Approved'],
    });

    await filters.click();
    await page.getByRole('button', { name: words.reset }).click();
    await page.getByRole('button', { name: words.close }).click();
    await expect(seeRequest(page, words.other)).toBeVisible();
    await expect(filters).not.toHaveText(/\d/);
  });
}

test('a list that could not be loaded says why, and comes when it is asked again', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await page.goto('/');
  // On home, whose list is another one.
  await expect(page.getByRole('button', { name: 'Approve' }).first()).toBeVisible();
  await page.getByRole('button', { name: 'Requests', exact: true }).click();
  await expect(page.getByRole('tab', { name: 'My Requests' })).toBeVisible();
  const error = 'Requests are being counted.';
  await world.answer({ method: 'GET', path: '/requests/approvals', status: 404, body: { error } });
  await page.getByRole('tab', { name: 'Team Requests' }).click();
  await expect(page.getByText(error)).toBeVisible();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(seeRequest(page, 'Amount: 12,000.00 SAR')).toBeVisible();
});
