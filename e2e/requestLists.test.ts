import { scrollToRequest, seeRequest } from './forms.ts';
import { startAt } from './openScreen.ts';
import { getQuestions, openTeamRequests } from './requestListSteps.ts';
import { expect, test } from './world.ts';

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

test('a list is where it was left, behind a request as behind another tab', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  await expect(page.getByRole('button', { name: 'Approve', exact: true }).first()).toBeVisible();
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 2000);
  const row = await scrollToRequest(page, 'Payroll');
  await row.click();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(row).toBeInViewport();
  await page.getByRole('button', { name: 'Home', exact: true }).click();
  await page.getByRole('button', { name: 'Requests', exact: true }).click();
  await expect(row).toBeInViewport();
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
  await world.answer({ method: 'GET', path, status: 400, body: { error: 'No lists today.' } });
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
    await page.getByRole('checkbox', { name: words.loan, exact: true }).click();
    await page.getByRole('button', { name: words.apply }).click();
    await expect(filters).toHaveText(/3/);
    await filters.click();
    await page.getByRole('checkbox', { name: words.loan, exact: true }).click();
    await page.getByRole('button', { name: words.close }).click();
    await expect(page.getByRole('dialog')).toBeHidden();
    await expect(filters).toHaveText(/3/);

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
