/*
 * Checks the lists of requests in a browser, as a manager or an employee sees them: focus, scroll
 * offset, loading, filters, searches and failures. Where a test needs more requests than usual, it
 * sets them in `world` before the sign-in. It then drives the page through roles and texts, and
 * reads the outcome from the page or from the calls that `world` has recorded. `askForLoan` and
 * `rejectElsewhere` change requests behind the client's back. A prepared answer has to be set
 * before the step that sends its request, and reloads are counted by comparing `getQuestions`
 * before and after a step.
 */
import { askForLoan } from './askForLoan.ts';
import { press } from './controls.ts';
import { chooseSeveral, write } from './filings.ts';
import { scrollToRequest, seeRequest } from './forms.ts';
import { comesToRest, isIdle, openScreen, startAt } from './openScreen.ts';
import { getQuestions, openTeamRequests, rejectElsewhere } from './requestListSteps.ts';
import { touchScreen } from './touchScreen.ts';
import { expect, test } from './world.ts';

test('after a request was opened and closed by keyboard, its row has the focus again', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await startAt(page, 'RequestsTabsScreen');
  // A locator is looked up anew at each use, so the last check finds the row that is on the page
  // after the return, even if it was rendered again.
  const row = seeRequest(page, 'Hiring');
  // The client restores the focus only once the keyboard has been used.
  await page.getByRole('textbox').press('Tab');
  await row.press('Enter');
  await page.getByRole('button', { name: 'Back', exact: true }).press('Enter');
  await expect(row).toBeFocused();
});

test('a list that was swiped in can be pressed at once', async ({ page, world }) => {
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  const approve = page.getByText('Approve', { exact: true }).filter({ visible: true }).first();
  // A trial click waits until the button is visible, at rest and not covered, but does not press
  // it. The box that is read next is therefore its final place.
  await approve.click({ trial: true });
  const { x = 0, y = 0 } = (await approve.boundingBox()) ?? {};
  await page.getByRole('tab', { name: 'My Requests' }).click();
  await expect(seeRequest(page, 'Hiring')).toBeInViewport();
  await isIdle(page);
  // The tab is changed by a swipe from 340 to 40 and not by a click on the tab, because the press
  // below has to come right after the movement.
  const finger = await touchScreen(page, 500);
  await finger.start(340);
  await finger.moveTo(40);
  await finger.end();
  // Asking every 20 ms finds the moment at which the button is less than 2 pixels from its former
  // place. The usual, longer intervals would give the list time to become ready unnoticed.
  await expect
    .poll(async () => Math.abs(((await approve.boundingBox())?.x ?? 0) - x), { intervals: [20] })
    .toBeLessThan(2);
  // `page.mouse.click` presses at once, whereas a locator's click would wait until the button can
  // take it and so hide a list that is in place but still deaf. The 10 pixels lead from the corner
  // into the button.
  await page.mouse.click(x + 10, y + 10);
  await expect.poll(() => world.calls({ method: 'POST', path: /\/approve$/ })).toHaveLength(1);
});

test('the keyboard reaches no button of a tab that is not open', async ({ page, world }) => {
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  // The buttons of the team's tab have to be rendered before it is left, or there would be nothing
  // hidden that the focus could get into.
  await expect(page.getByRole('button', { name: 'Approve', exact: true }).first()).toBeVisible();
  await page.getByRole('tab', { name: 'My Requests' }).click();
  await expect(seeRequest(page, 'Hiring')).toBeInViewport();
  const home = page.getByRole('button', { name: 'Home', exact: true });
  const isAtHome = () => home.evaluate((button) => button === document.activeElement);
  // Stops at the Home button or after 40 presses. If 40 were not enough, the check after the loop
  // fails. Inside the loop, `press` is the counter and hides the imported helper.
  for (let press = 0; press < 40 && !(await isAtHome()); press += 1) {
    await page.keyboard.press('Tab');
    // Looks for a focused element inside a hidden part after every single press. `count()` does
    // not wait, so a focus that strays for just one press is noticed too.
    expect(await page.locator('[aria-hidden=true] :focus').count()).toBe(0);
  }
  await expect(home).toBeFocused();
});

test('a list keeps its scroll offset after opening a request or another tab', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  await expect(page.getByRole('button', { name: 'Approve', exact: true }).first()).toBeVisible();
  // The wheel acts on what is under the pointer, so the pointer has to be over the list first.
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 2000);
  const row = await scrollToRequest(page, 'Payroll');
  await row.click();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  // Unlike a click, this check does not scroll to the row. It passes only if the list itself has
  // come back to its offset.
  await expect(row).toBeInViewport();
  await page.getByRole('button', { name: 'Home', exact: true }).click();
  await page.getByRole('button', { name: 'Requests', exact: true }).click();
  await expect(row).toBeInViewport();
});

test.describe('some minutes after a list was loaded', () => {
  test.use({ plan: { now: '2026-03-10T11:00:00+03:00' } });

  test('an opened request loads it again only if the row is outdated, and the row then shows the new amount', async ({
    page,
    world,
  }) => {
    await askForLoan(world, 13_700);
    const [loan] = await world.requestsOf('employee');
    await world.signIn(page, 'manager');
    await openTeamRequests(page);
    const row = page.getByRole('button').filter({ hasText: /Loan.*13,700/ });
    await expect(row).toBeVisible();
    // Opens the loan five minutes later, goes back, and returns how many times the team's list was
    // asked for meanwhile. `amount` is what a row has to show after the return.
    const open = async (amount: string) => {
      await world.passTime(page, 5);
      // Counted after the time has passed, so that a load which the passing minutes set off is not
      // blamed on the opening.
      const before = (await getQuestions(world, 'assigned_requests')).length;
      // The row is found by "13,700" in the second round too, although the loan is already at
      // 50,000 by then. This works because the list has not heard of the change before the request
      // is opened.
      await row.click();
      await expect(page.getByRole('button', { name: 'Approve', exact: true })).toBeEnabled();
      // Without this wait, a reload that starts late could be missed by the count below.
      await isIdle(page);
      await page.getByRole('button', { name: 'Back' }).click();
      await expect(page.getByRole('button').filter({ hasText: amount }).first()).toBeVisible();
      return (await getQuestions(world, 'assigned_requests')).length - before;
    };
    expect(await open('13,700')).toBe(0);
    // With the ID of the loan, `askForLoan` changes the existing request, so the same row has to
    // go from 13,700 to 50,000.
    await askForLoan(world, 50_000, loan?.requestId);
    expect(await open('50,000')).toBeGreaterThan(0);
  });

  test('what an opened request has shown is in its row after "Back", however recent the row is', async ({
    page,
    world,
  }) => {
    await askForLoan(world, 12_000);
    const [loan] = await world.requestsOf('employee');
    await world.signIn(page, 'manager');
    await openTeamRequests(page);
    // Found by its type and not by its amount, because the amount changes during the test while
    // the row has to stay the same.
    const row = seeRequest(page, 'Loan').first();
    await expect(row).toContainText('12,000');
    // No time is passed between the loading of the list and this change. A rule that goes by the
    // age of the row would therefore keep the old 12,000.
    await askForLoan(world, 50_000, loan?.requestId);
    // The rows of the list have buttons of this name too. The last one belongs to the request that
    // was opened on top of them.
    const approve = page.getByRole('button', { name: 'Approve', exact: true }).last();
    const goBack = () => page.getByRole('button', { name: 'Back' }).click();
    await row.click();
    await expect(approve).toBeEnabled();
    await goBack();
    await expect(row).toContainText('50,000');

    await row.click();
    await expect(approve).toBeEnabled();
    await world.passTime(page, 1);
    // The opened request still offers the approval, as the client is not told of the rejection.
    // `rejectElsewhere` takes the first pending request, so the loan has to be the newest one.
    await rejectElsewhere(world);
    await approve.click();
    await expect(page.getByText('This request no longer waits for your decision')).toBeVisible();
    await goBack();
    // The refused approval has to reach the row as well: it shows the decision that was made
    // elsewhere, although this client has not made one.
    await expect(row.getByLabel('Badge: Rejected')).toBeVisible();
  });
});

test('a new request is at the top of the list, also after another one was cancelled', async ({
  page,
  world,
}) => {
  await world.patch({ set: { requests: { employee: 20 } } });
  await world.signIn(page, 'employee');
  await startAt(page, 'RequestsTabsScreen');
  await seeRequest(page, 'Pending').first().click();
  await press(page, 'Cancel request');
  // The button that opens the dialog and the one that confirms it have the same name, so the
  // search is limited to the dialog.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel request' }).click();
  // The cancellation has to be complete before the next request is filed, since the test is about
  // a list that has already been changed by hand once.
  await expect(page.getByLabel('Badge: Cancelled').last()).toBeVisible();
  await press(page, 'Back');
  await press(page, 'New request');
  await press(page, 'Asset');
  await chooseSeveral(page, /^Asset Type/, ['Monitor']);
  await write(page, 'Reason', 'For the new desk');
  await press(page, 'Submit');
  await press(page, 'OK');
  // The list is not scrolled before this check, so a new request that was put further down, below
  // the edge of the screen, would fail it.
  await expect(seeRequest(page, 'For the new desk')).toBeInViewport();
});

test('a press meets no request that has just moved up because an awaited one was never received', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await startAt(page, 'RequestsTabsScreen');
  // The request that is at the top before the filing. It is the one that moves when the awaited
  // request above it goes away.
  const row = seeRequest(page, 'Pending').filter({ visible: true }).first();
  await expect(row).toBeVisible();
  await press(page, 'New request');
  await press(page, 'Asset');
  await chooseSeveral(page, /^Asset Type/, ['Monitor']);
  await write(page, 'Reason', 'For the new desk');
  // The submission gets lost, so the list waits for a request that its next answers do not
  // contain.
  await world.answer({ method: 'POST', path: '*/asset_requests', drop: true });
  // The slow answers keep the awaited request in the list until the test is back there and
  // watches. With quick ones, the row would have moved before anybody looked.
  await world.answer({ method: 'GET', path: '/requests/approvals', delay: 3000, times: 2 });
  await press(page, 'Submit');
  await press(page, 'OK');
  await press(page, 'Back');
  await press(page, 'Back');
  // The row still moves with the screen while that slides in. Without this wait, the watch below
  // would take the slide for the move up.
  await comesToRest(row);
  // Runs inside the page because the question is what lies under a finger in the very frame of the
  // move. A round trip between test and browser would come some frames too late.
  const met = await row.evaluate(
    (element) =>
      new Promise<string | undefined>((resolve) => {
        const { top } = element.getBoundingClientRect();
        const look = () => {
          const now = element.getBoundingClientRect();
          // As long as the row is where it was, the next frame is looked at. If it never moves,
          // the promise stays open and the test times out, so a pass proves that there was a move.
          if (now.top === top) return requestAnimationFrame(look);
          // Takes a point 50 pixels inside the row's new place and asks which element would get a
          // press there. The row itself may be drawn at this point without being the element that
          // is hit.
          const found = document.elementFromPoint(now.left + 50, now.top + 50);
          resolve(found?.closest('[role=button]')?.textContent ?? undefined);
        };
        look();
      }),
  );
  // No button was hit in the frame of the move, so a press that was meant for the vanished request
  // does not open the one that took its place.
  expect(met).toBeUndefined();
  // The protection has to end by itself: the click waits until the row takes presses again, and
  // then opens it.
  await row.click();
  await expect(page.getByRole('button', { name: 'Cancel request' })).toBeVisible();
});

test("a request for a team member is at the top of the team's list, also after a decision", async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  // The decision changes the list in the client before the new request is filed, which is the case
  // that could spoil the order.
  await page.getByRole('button', { name: 'Approve', exact: true }).first().click();
  await expect(page.getByLabel('Badge: Approved')).toBeVisible();
  const user_id = world.people.employee.id;
  // The form is opened with the employee's ID, so the manager files for somebody else and the
  // request belongs in the team's list.
  await openScreen(page, 'RequestSubmissionScreen', { request_type: 'asset', user_id });
  await chooseSeveral(page, /^Asset Type/, ['Monitor']);
  await write(page, 'Reason', 'For the new desk');
  await press(page, 'Submit');
  await press(page, 'OK');
  await expect(seeRequest(page, 'For the new desk')).toBeInViewport();
});

test('a list of 1,000 requests renders few rows, and keeps its scroll offset after a decision', async ({
  page,
  world,
}) => {
  await world.patch({ set: { requests: { employee: 1000 } } });
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  const approvals = page.getByRole('button', { name: 'Approve', exact: true });
  await expect(approvals.first()).toBeVisible();
  // Every page of the list is a call of its own, so the number of calls tells how many pages were
  // asked for.
  const countQuestions = async () => (await getQuestions(world, 'assigned_requests')).length;
  await page.mouse.move(180, 500);
  // Each round scrolls until at least one more page has been asked for, and the loop ends at six.
  // The wheel is turned inside the poll because one turn may stop at the end of the rows that are
  // loaded so far.
  for (let pages = await countQuestions(); pages < 6; pages = await countQuestions()) {
    await expect
      .poll(async () => {
        await page.mouse.wheel(0, 6000);
        return countQuestions();
      })
      .toBeGreaterThan(pages);
    // Rows have to be taken away again while others come in. If all loaded ones stayed, this
    // number would grow with the pages.
    expect(await approvals.count()).toBeLessThan(60);
  }

  // The list may still be scrolling, so the offset is read when it no longer changes.
  const getPlace = () =>
    page.evaluate(async () => {
      // The largest offset among all `div` elements is that of the list, so the test need not know
      // which element scrolls.
      const read = () =>
        Math.max(...Array.from(document.querySelectorAll('div'), (one) => one.scrollTop));
      let place = read();
      // Any change sets the counter back. The offset is taken when it has stood still for ten
      // frames from the start, or for nine after a change, as the loop raises the 0 to 1 before
      // the next frame.
      for (let frames = 0; frames < 10; frames++) {
        await new Promise(requestAnimationFrame);
        if (read() !== place) frames = 0;
        place = read();
      }
      return place;
    });
  const place = await getPlace();
  // Some rows beyond the edges of the screen stay rendered.
  const boxes = await Promise.all((await approvals.all()).map((button) => button.boundingBox()));
  // Playwright scrolls to a button that is off the screen before it clicks, which would change the
  // offset that is being tested. Hence a button well inside the screen is chosen, between 250 and
  // 650 pixels from its top.
  const shown = boxes.findIndex((box) => box && box.y > 250 && box.y < 650);
  await approvals.nth(shown).click();
  await expect(page.locator('[aria-busy=true]')).toHaveCount(0);
  // Only the next row has moved up.
  expect(Math.abs((await getPlace()) - place)).toBeLessThan(250);
  // The pages far above it are not loaded again.
  const questions = await getQuestions(world, 'assigned_requests');
  // The second page was asked for on the way down. A decision that reloaded the whole list would
  // ask for it a second time.
  expect(questions.filter((query) => query.page === '2')).toHaveLength(1);

  // A search text that is deleted at once sends no request.
  const search = page.getByRole('textbox', { name: /^Search/ });
  await search.fill('sara');
  await search.fill('');
  await search.fill('nobody');
  const getSearches = async () => {
    const asked = await getQuestions(world, 'assigned_requests');
    // A set keeps the order in which the values first came, and a query without a search counts as
    // an empty one. Had "sara" been sent, it would stand between the two expected values.
    return [...new Set(asked.map((query) => query.search || ''))];
  };
  await expect.poll(getSearches).toEqual(['', 'nobody']);
  await expect(page.getByText('No results found')).toBeVisible();
});

test('a refresh loads one page and keeps all rows if it fails, and a reset cancels a search', async ({
  page,
  world,
}) => {
  await world.patch({ set: { requests: { employee: 100 } } });
  await world.signIn(page, 'manager');
  await openTeamRequests(page);
  const getPages = async () =>
    (await getQuestions(world, 'assigned_requests')).map((query) => query.page);
  // The height of the scrolled content stands for the number of rows that the list holds,
  // including those that are not rendered at the moment.
  const getHeight = () =>
    page.evaluate(() =>
      Math.max(...Array.from(document.querySelectorAll('div'), (one) => one.scrollHeight)),
    );
  // Returns a function for `expect.poll`: every attempt scrolls once more, and then reports the
  // pages that were asked for so far.
  const scroll = (distance: number) => async () => {
    await page.mouse.wheel(0, distance);
    return getPages();
  };
  await expect(page.getByRole('button', { name: 'Approve', exact: true }).first()).toBeVisible();
  await page.mouse.move(180, 500);
  await expect.poll(scroll(6000)).toContain('3');
  // The third page has been asked for but may not have come. The height below is a fair measure
  // only when its rows are there.
  await expect(page.locator('[aria-busy=true]')).toHaveCount(0);
  await page.mouse.wheel(0, -60_000);

  const refresh = page.getByRole('button', { name: 'Refresh' });
  const height = await getHeight();
  const path = '/requests/approvals';
  // Is used up by the first refresh, so the second one further down gets a normal answer.
  await world.answer({ method: 'GET', path, status: 400, body: { error: 'No lists today.' } });
  await refresh.press('Enter');
  await expect(page.getByText('No lists today.')).toBeVisible();
  // The limits leave room for small changes of the layout. With a height of 3,000, a failed
  // refresh has to leave more than 2,700, and a successful one has to bring the list below 2,100,
  // as one page is left of three.
  expect(await getHeight()).toBeGreaterThan(0.9 * height);

  const before = (await getPages()).length;
  await refresh.press('Enter');
  await expect.poll(getHeight).toBeLessThan(0.7 * height);
  // Cuts off the pages that were asked for earlier. Exactly one call may remain, for the first
  // page, although three pages had been loaded.
  expect((await getPages()).slice(before)).toEqual(['1']);

  await page.getByRole('button', { name: 'Filters', exact: true }).click();
  const search = page.getByRole('textbox', { name: 'Search for anything' });
  const reset = page.getByRole('button', { name: 'Reset filters' });
  await expect(reset).toBeVisible();
  // The clock stands still between typing and the reset, so the search is still being debounced.
  await page.clock.install();
  // `pauseAt` can only go forward, so it is given a time that lies a minute ahead.
  await page.clock.pauseAt(Date.now() + 60_000);
  await search.fill('loan');
  await reset.click();
  // Two seconds of the page's time let any search fire that is still waiting. One that survived
  // the reset would bring "loan" back into the field.
  await page.clock.runFor(2000);
  await expect(search).toHaveValue('');
});

/**
 * The texts by which the filter test finds its way, with the same keys in both languages. `found`
 * is in the row that passes the filters for approved letters, and `other` in a pending one that
 * they hide. The status is a pattern because the name of its button goes on after the label.
 */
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
  test(`filters narrow the list, and can be reset together (${locale})`, async ({
    page,
    world,
  }) => {
    await world.signIn(page, 'employee', locale);
    await page.goto('/');
    await page.getByRole('button', { name: words.tab, exact: true }).click();
    await expect(seeRequest(page, words.other)).toBeVisible();
    await expect(seeRequest(page, words.found)).toBeHidden();

    const filters = page.getByRole('button', { name: words.filters, exact: true });
    // The button shows how many filters are set. The one at the start is the status "Pending",
    // which is why the approved request is hidden at first.
    await expect(filters).toHaveText(/1/);
    await filters.click();
    await page.getByRole('textbox', { name: words.search }).fill(words.letter);
    await expect(page.getByRole('checkbox')).toHaveCount(1);
    await page.getByRole('checkbox', { name: words.letter }).click();
    // The search hides the other filters too, so it has to be emptied before the status can be
    // reached.
    await page.getByRole('textbox', { name: words.search }).fill('');
    await page.getByRole('button', { name: words.status }).click();
    // This click takes the preset "Pending" away. With the letter and "Approved", two filters
    // remain.
    await page.getByRole('checkbox', { name: words.pending, exact: true }).click();
    await page.getByRole('checkbox', { name: words.approved }).click();
    // The lists change only when the filters are applied.
    await expect(filters).toHaveText(/1/);
    await page.getByRole('button', { name: words.apply }).click();
    await expect(seeRequest(page, words.found)).toBeVisible();
    await expect(seeRequest(page, words.other)).toBeHidden();
    await expect(filters).toHaveText(/2/);
    // The newest query has to contain exactly these values: had "Pending" stayed, the second array
    // would have two entries.
    expect((await getQuestions(world, 'employee_requests')).at(-1)).toMatchObject({
      'filter[request_type][]': ['LetterRequest'],
      'filter[status][]': ['Approved'],
    });

    await filters.click();
    await page.getByRole('checkbox', { name: words.loan, exact: true }).click();
    await page.getByRole('button', { name: words.apply }).click();
    await expect(filters).toHaveText(/3/);
    // The loan is taken out again, but the dialog is closed without applying it. The number
    // therefore has to stay at 3.
    await filters.click();
    await page.getByRole('checkbox', { name: words.loan, exact: true }).click();
    await page.getByRole('button', { name: words.close }).click();
    await expect(page.getByRole('dialog')).toBeHidden();
    await expect(filters).toHaveText(/3/);

    await filters.click();
    // In contrast to a single choice, a reset counts at once: the dialog is closed without "Apply
    // filters". It also removes the preset status, so no number is left on the button.
    await page.getByRole('button', { name: words.reset }).click();
    await page.getByRole('button', { name: words.close }).click();
    await expect(seeRequest(page, words.other)).toBeVisible();
    await expect(filters).not.toHaveText(/\d/);
  });
}

test('a list that fails to load shows the reason, and can be loaded again', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await page.goto('/');
  // Home has loaded its own list, so the next request for a list comes from the tab that is opened
  // below.
  await expect(page.getByRole('button', { name: 'Approve' }).first()).toBeVisible();
  await page.getByRole('button', { name: 'Requests', exact: true }).click();
  await expect(page.getByRole('tab', { name: 'My Requests' })).toBeVisible();
  const error = 'Requests are being counted.';
  await world.answer({ method: 'GET', path: '/requests/approvals', status: 404, body: { error } });
  await page.getByRole('tab', { name: 'Team Requests' }).click();
  await expect(page.getByText(error)).toBeVisible();
  // The prepared failure was used up by the tab, so the second attempt gets the real list.
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(seeRequest(page, 'Amount: 12,000.00 SAR')).toBeVisible();
});

test.describe('when others file requests', () => {
  // Outside the peak hours, in which the first generation opens with the punch screen.
  test.use({ plan: { now: '2026-03-10T11:00:00+03:00' } });
  const MESSAGE = { data: { category_type: 'requests' } };

  for (const look of ['redesign', 'first generation']) {
    test(`a request that a push message reports is in the lists of the next stay, and moves no row before (${look})`, async ({
      page,
      world,
    }) => {
      const isFirstGeneration = look === 'first generation';
      // Screens that are covered or left may stay in the page, so hidden matches are dropped. The
      // first visible one is the topmost.
      const see = (name: string | RegExp) =>
        page.getByRole('button', { name }).filter({ visible: true }).first();
      const select = (name: string) =>
        page.getByRole(isFirstGeneration ? 'tab' : 'button', { name, exact: true }).click();
      const back = () => page.getByRole('button', { name: 'Back', exact: true }).last().click();
      const countLists = async () => (await getQuestions(world, 'assigned_requests')).length;

      await world.patch({ set: { requests: { employee: 45 } } });
      // The amounts 7,100, 7,200 and 7,300 tell the loans apart in the order of their filing, so
      // the highest one known to a list belongs at its top.
      await askForLoan(world, 7100);
      await world.signIn(page, 'manager');
      if (isFirstGeneration) await world.showFirstGeneration(page);
      await page.goto('/');
      if (isFirstGeneration) {
        await page.getByTestId('dropdown-button').click();
        await page.getByTestId('team_requests-button').click();
      }
      await expect(see(/7,100/)).toBeVisible();
      await select('Requests');
      if (!isFirstGeneration) await page.getByRole('tab', { name: 'Team Requests' }).click();
      const row = see(/7,100/);
      await expect(row).toBeVisible();
      const getPlace = async (text: RegExp) => (await see(text).boundingBox())?.y;
      // The height at which the first row of the list stands. Later it serves for two checks: that
      // this row has not moved, and that a newer loan has taken exactly its place.
      const place = await getPlace(/7,100/);

      await askForLoan(world, 7200);
      await page.evaluate((message) => window.device.deliverMessage(message), MESSAGE);
      // Opening the request and going back must not count as a new stay. A row for 7,200 that was
      // put in now would push this one down.
      await row.click();
      await back();
      await expect(row).toBeInViewport();
      expect(await getPlace(/7,100/)).toBe(place);

      await select('Home');
      await expect(see(/7,200/)).toBeVisible();
      // With a slow answer, old rows would be visible for a while if the list still showed them on
      // arrival. No "Approve" may be there until the new rows have come.
      await world.answer({ method: 'GET', path: '/requests/approvals', delay: 1500 });
      await select('Requests');
      await expect(see('Approve')).toBeHidden();
      await expect(see(/7,200/)).toBeInViewport();
      expect(await getPlace(/7,200/)).toBe(place);

      await askForLoan(world, 7300);
      // A pressed message opens the request itself, in contrast to one that was just delivered.
      // The list below it still may not change, so 7,200 keeps the top after the return.
      await page.evaluate((message) => window.device.pressMessage(message), MESSAGE);
      await expect(see(/Loan, asked for by Sara Al-Otaibi/)).toBeVisible();
      await back();
      await expect(see(/7,200/)).toBeInViewport();
      expect(await getPlace(/7,200/)).toBe(place);

      await select('Home');
      await select('Requests');
      await expect(see(/7,300/)).toBeInViewport();
      await select('Home');
      await expect(see(/7,300/)).toBeVisible();
      // Nothing was reported since the list was last loaded, so another stay has to do without a
      // new call. This shows that the reloads above came from the messages and not from every
      // change of the tab.
      const before = await countLists();
      await select('Requests');
      await expect(see(/7,300/)).toBeInViewport();
      expect(await countLists()).toBe(before);
    });
  }

  test("in the first generation, a reported request is in the team's list when its tab is selected", async ({
    page,
    world,
  }) => {
    await world.signIn(page, 'manager');
    await world.showFirstGeneration(page);
    await page.goto('/');
    const select = (name: string) => page.getByRole('tab', { name, exact: true }).click();
    await select('Requests');
    const approve = page.getByRole('button', { name: 'Approve' }).filter({ visible: true });
    await expect(approve.first()).toBeVisible();
    // The message arrives while the team's list is out of sight. Selecting its tab has to be
    // enough to see the request, without leaving the screen.
    await select('My requests');
    await askForLoan(world, 7400);
    await page.evaluate((message) => window.device.deliverMessage(message), MESSAGE);
    await select('Team Requests');
    await expect(page.getByRole('button', { name: /7,400/ })).toBeInViewport();
  });
});

for (const title of [
  'Design conference in Dubai with colleagues of the Jeddah and Dammam offices',
  'Workshop on warehouse management, Jeddah',
]) {
  test(`on a small phone, the amount of a report is not cut off by the title "${title}"`, async ({
    page,
    world,
  }) => {
    await page.setViewportSize({ width: 360, height: 640 });
    // Has to be set up before the page loads, as the script runs ahead of the client's own code.
    // It puts the long title into the text of the answers, so a title must not contain characters
    // that JSON would escape.
    await page.addInitScript((long) => {
      const { text } = Response.prototype;
      // A function with its own `this` is needed here, because `this` is the response whose text
      // is read. An arrow function would not get it.
      Response.prototype.text = async function readLongTitle() {
        return (await text.call(this)).replaceAll('Design conference, Dubai', long);
      };
    }, title);
    await world.signIn(page, 'manager');
    await openTeamRequests(page);
    const row = await scrollToRequest(page, title);
    const amount = row.getByText(/[\d,]+\.\d\d/).last();
    await expect(amount).toBeVisible();
    // Text that needs more height than its element has is cut off. The visibility check above
    // would not notice this, since a cut text still counts as visible.
    const isCut = () =>
      amount.evaluate(({ scrollHeight, clientHeight }) => scrollHeight > clientHeight);
    expect(await isCut()).toBe(false);
  });
}

test("the team's requests are there when home opens them before the lists are loaded", async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  // Goes straight to the team's tab, without a visit to home that could have loaded the list
  // before.
  await startAt(page, 'RequestsTabsScreen', { screen: 'RequestsV2ListTeamScreen' });
  const approve = page.getByRole('button', { name: 'Approve', exact: true });
  await expect(approve.filter({ visible: true }).first()).toBeInViewport();
});
