/*
 * Checks what the client does when it comes back, either from the background or from a time
 * without a connection. The first part compares what a screen reads when it is opened with what it
 * reads on the return. The second part changes a loan meanwhile and makes sure that no approval is
 * sent for an amount that is out of date. The third part cuts the connection and expects that
 * failed reads are made up for without a leftover error. Time is moved with `world.passTime` or
 * the page's clock, and listeners have to be set up before the step that they observe.
 */
import type { Locator, Page } from '@playwright/test';
import { askForLoan } from './askForLoan.ts';
import {
  firstGenerationOpenings,
  firstGenerationRequestOpenings,
} from './firstGeneration/firstGenerationOpenings.ts';
import { followCalls } from './followCalls.ts';
import { getShare, type Opening, toDetails } from './openings.ts';
import { openScreen, start, startAt } from './openScreen.ts';
import { openTeamRequests } from './requestListSteps.ts';
import { expect, type JourneyWorld, type Role, test } from './world.ts';
import { findRequest, makeSuperAdmin } from './writes/decisionWrites.ts';

/**
 * One round through a set of screens. `getOpenings` is a function because the screens depend on
 * the requests in `world`, which exists only once a test runs. `whose` completes the title of the
 * test.
 */
type Walk = {
  role: Role;
  getOpenings: (world: JourneyWorld) => Promise<Opening[]>;
  whose: string;
  isFirstGeneration?: boolean;
};

/**
 * The manager's screens are split into four shares, so that each one is a test of its own with its
 * own time limit.
 */
const WALKS: readonly Walk[] = [
  ...[1, 2, 3, 4].map((share) => ({
    role: 'manager' as const,
    getOpenings: getShare(share, 4),
    whose: `a manager (${share} of 4)`,
  })),
  {
    role: 'manager',
    getOpenings: firstGenerationOpenings,
    whose: 'the first generation',
    isFirstGeneration: true,
  },
  {
    role: 'administrator',
    getOpenings: firstGenerationRequestOpenings,
    whose: "the first generation's requests",
    isFirstGeneration: true,
  },
];

/**
 * Records the paths of the page's GET requests. The returned function returns them and starts over.
 */
function followReads(page: Page): () => string[] {
  let reads: string[] = [];
  page.on('request', (request) => {
    const { pathname } = new URL(request.url());
    // The query is left out, so a screen that reads the same path with other parameters still
    // counts as having read it.
    if (request.method() === 'GET' && /\/(mobile|spend)\//.test(pathname)) reads.push(pathname);
  });
  return () => {
    // The list is exchanged and not emptied, so the one that was handed out does not change with
    // later requests.
    const taken = reads;
    reads = [];
    return taken;
  };
}

const setState = (page: Page, appState: 'background' | 'active') =>
  page.evaluate((state) => window.device.set({ appState: state }), appState);

test.describe('after some hours in the background', () => {
  test.use({ plan: { now: Date.now() } });

  for (const { role, getOpenings, whose, isFirstGeneration } of WALKS) {
    test(`the screens of ${whose} load their data again`, async ({ page, world }) => {
      test.setTimeout(240_000);
      const isQuiet = followCalls(page, 200);
      // Home gets a longer quiet time than the other screens, because its loads come with pauses
      // between them.
      const isHomeQuiet = followCalls(page, 1000);
      const takeReads = followReads(page);
      await world.signIn(page, role);
      if (isFirstGeneration) await world.showFirstGeneration(page);
      const screens = await getOpenings(world);
      await start(page);
      await isQuiet();
      // Faults are collected and compared at the end, so one run names all screens that fail and
      // not just the first.
      const faults: string[] = [];
      let count = 0;
      // Home still loads data for other tabs while the first screen is open.
      const idle: Opening = { route: 'LanguageSettingsScreen' };
      for (const screen of [idle, ...screens]) {
        const { route, params } = screen;
        // Throws away what was read since the last screen, so that `opened` holds the reads of
        // this one.
        takeReads();
        await openScreen(page, route, params);
        await (screen === idle ? isHomeQuiet : isQuiet)();
        const opened = new Set(takeReads());
        await setState(page, 'background');
        // 125 minutes, which is a little more than two hours.
        await world.passTime(page, 125);
        await setState(page, 'active');
        await isQuiet();
        count += opened.size;
        const again = new Set(takeReads());
        // Looks in one direction only: a path that was read at the opening has to be read again,
        // while additional reads on the return are no fault.
        const missing = [...opened].filter((path) => !again.has(path));
        if (missing.length > 0 && screen !== idle) faults.push(`${route}: ${missing}`);
      }
      // Guards against an empty success. If no reads were recorded, nothing could be missing
      // either, and the test would pass without having checked anything. On average, a screen has
      // to read more than one path.
      expect(count).toBeGreaterThan(screens.length);
      expect(faults).toEqual([]);
    });
  }
});

test.describe('a loan that was changed overnight', () => {
  test.use({ plan: { now: '2026-03-10T16:30:00+03:00' } });

  /** Brings the client to the foreground, and clicks on this place in the browser's next task. */
  async function returnAndPress(page: Page, place: Locator) {
    // The place is measured before the client wakes up, as a user would aim at what is still on
    // the screen. The click goes to its middle.
    const { x = 0, y = 0, width = 0, height = 0 } = (await place.boundingBox()) ?? {};
    // Waking and clicking happen in one call, since a second call to the browser would give the
    // client time to update.
    await page.evaluate(
      async ([left, top]) => {
        window.device.set({ appState: 'active' });
        // A message to oneself arrives as a task of its own and waits for no timer. The client can
        // thus react to the return, but has no answer from the server yet.
        const { port1, port2 } = new MessageChannel();
        await new Promise<unknown>((resolve) => {
          port1.onmessage = resolve;
          port2.postMessage('The next thing that a browser does');
        });
        // Sends the event straight to the element that is there now. Playwright's own click would
        // wait until the button is enabled, and so avoid the very moment that is tested. The event
        // bubbles, so a button is reached through its text as well.
        document
          .elementFromPoint(left, top)
          ?.dispatchEvent(new MouseEvent('click', { bubbles: true }));
      },
      [x + width / 2, y + height / 2] as const,
    );
  }

  for (const isFirstGeneration of [false, true]) {
    const look = isFirstGeneration ? 'the first generation' : "today's look";
    test(`can't be approved before its new amount is shown, in ${look}`, async ({
      page,
      world,
    }) => {
      await askForLoan(world, 12_000);
      const [loan] = await world.requestsOf('employee');
      if (!loan) throw new Error('The loan was not taken');
      await world.signIn(page, 'manager');
      if (isFirstGeneration) await world.showFirstGeneration(page);
      await start(page);
      const { route, params } = toDetails(loan, isFirstGeneration);
      await openScreen(page, route, params);
      // The last match is the button of the opened request, as screens below it may have buttons
      // of the same name.
      const approve = page.getByRole('button', { name: 'Approve', exact: true }).last();
      await expect(approve).toBeEnabled();
      await expect(page.getByText('12,000').filter({ visible: true }).first()).toBeVisible();

      await setState(page, 'background');
      await askForLoan(world, 50_000, loan.requestId);
      // Fifteen hours after 16:30 it is 7:30 on the next morning.
      await world.passTime(page, 15 * 60);
      // The slow answer keeps the old 12,000 current in the client for 1.5 seconds, so the early
      // press is sure to fall before the new amount is known.
      await world.answer({ method: 'GET', path: '*/requests/*', times: 1, delay: 1500 });
      await returnAndPress(page, approve);
      await expect(page.getByText('50,000').filter({ visible: true }).first()).toBeVisible();
      const approvals = () => world.calls({ method: 'POST', path: '/approve' });
      // Read after the new amount has appeared, when an approval by the early press would have
      // been sent already.
      expect(await approvals()).toEqual([]);
      // The block must not outlast the update: a press on the new amount approves the loan, and
      // does so once.
      await approve.click();
      await expect.poll(async () => (await approvals()).length).toBe(1);
    });

    test(`can't be approved on a screen that has stayed open, in ${look}`, async ({
      page,
      world,
    }) => {
      const shown = (text: string) => page.getByText(text).filter({ visible: true }).first();
      const approve = page.getByRole('button', { name: 'Approve', exact: true }).last();
      await askForLoan(world, 12_000);
      const [loan] = await world.requestsOf('employee');
      if (!loan) throw new Error('The loan was not taken');
      await world.signIn(page, 'manager');
      if (isFirstGeneration) await world.showFirstGeneration(page);
      const { route, params } = toDetails(loan, isFirstGeneration);
      await startAt(page, route, params);
      await expect(approve).toBeEnabled();

      await askForLoan(world, 50_000, loan.requestId);
      // The client stays in the foreground here, so no return makes it read the loan again. It has
      // to learn of the change from the press itself.
      await world.passTime(page, 1);
      // The second press of a double click must not slip through as a confirmation of the amount
      // that has just been replaced.
      await approve.dblclick();
      await expect(shown('This request was changed')).toBeVisible();
      await expect(shown('50,000')).toBeVisible();
      const approvals = () => world.calls({ method: 'POST', path: '/approve' });
      expect(await approvals()).toEqual([]);
      await approve.click();
      await expect.poll(async () => (await approvals()).length).toBe(1);
    });

    test(`can't be approved in a list that still shows the old amount, in ${look}`, async ({
      page,
      world,
    }) => {
      const shown = (text: string) => page.getByText(text).filter({ visible: true }).first();
      // The first visible button belongs to the row at the top, where the loan is as the newest
      // request.
      const approve = page
        .getByRole('button', { name: 'Approve', exact: true })
        .filter({ visible: true })
        .first();
      await askForLoan(world, 12_000);
      const [loan] = await world.requestsOf('employee');
      await world.signIn(page, 'manager');
      if (isFirstGeneration) await world.showFirstGeneration(page);
      await start(page);
      await openScreen(page, 'RequestsTabsScreen');
      // The first generation's tab begins with what the manager has to decide on.
      if (!isFirstGeneration) await page.getByText('Team Requests', { exact: true }).click();
      await expect(shown('12,000')).toBeVisible();

      await setState(page, 'background');
      await askForLoan(world, 50_000, loan?.requestId);
      await world.passTime(page, 10);
      await setState(page, 'active');
      // Pressed right after the return, while the row may still show 12,000.
      await approve.click();
      await expect(shown('This request was changed')).toBeVisible();
      await expect(shown('50,000')).toBeVisible();
      const approvals = () => world.calls({ method: 'POST', path: '/approve' });
      expect(await approvals()).toEqual([]);
      await approve.click();
      await expect.poll(async () => (await approvals()).length).toBe(1);
    });
  }
});

test.describe('without a connection', () => {
  test.use({ plan: { now: Date.parse('2026-03-10T11:00:00+03:00') } });

  test('a return is no error, and the open request is read once there is one', async ({
    page,
    world,
  }) => {
    const path = /\/employees\/\d+\/requests$/;
    // Counts the reads that have arrived at the server, whereas `failures` counts those that broke
    // off in the browser. While offline, only the second number can grow.
    const countReads = async () => (await world.calls({ path })).length;
    let failures = 0;
    page.on('requestfailed', (request) => {
      if (path.test(new URL(request.url()).pathname)) failures += 1;
    });
    await world.signIn(page, 'employee');
    await startAt(page, 'RequestsV2DetailsScreen', (await world.requestsOf('employee'))[0]);
    await expect(page.getByText('Pending', { exact: true }).last()).toBeVisible();
    const before = await countReads();

    await setState(page, 'background');
    await page.context().setOffline(true);
    await world.passTime(page, 2);
    await setState(page, 'active');
    // The first attempt and three more, with pauses of one, two and four seconds.
    await expect
      .poll(async () => {
        // The pauses follow the page's clock, so each attempt of the poll moves it on by a second.
        // Seven seconds are needed for the pauses of 1, 2 and 4.
        await page.clock.runFor(1000);
        return failures;
      })
      .toBe(4);
    await expect(page.getByText('No internet connection')).toBeVisible();
    await page.context().setOffline(false);
    await expect(page.getByText('No internet connection')).toBeHidden();
    // At once: a toast would go away by itself.
    expect(await page.getByText('Something went wrong try again').isVisible()).toBe(false);
    await expect.poll(countReads).toBeGreaterThan(before);
  });

  test('whoever loses it while approving is told so once there is one again', async ({
    page,
    world,
  }) => {
    await world.signIn(page, 'manager');
    await openTeamRequests(page);
    // The connection is lost in the moment in which the approval is sent. The client cannot know
    // whether it has arrived, which is a different case from a request that was never sent.
    await page.route(/\/approve\?/, async (route) => {
      await page.context().setOffline(true);
      await route.abort();
    });
    await page.getByRole('button', { name: 'Approve', exact: true }).first().click();
    await expect(page.getByText('No internet connection')).toBeVisible();
    // The message must not use up its time while nobody can act on it. After a minute offline it
    // still has to appear.
    await page.clock.runFor(60_000);
    await page.context().setOffline(false);
    await expect(page.getByText('No answer came. Look whether it is there')).toBeInViewport();
  });

  test('a receipt that was not loaded is loaded once there is one', async ({ page, world }) => {
    type Claims = { expense_claims: { id: number; attachment_url: string | null }[] };
    const path = '/spend/spend_management/v1/expense_claims?scope=myself&page=1&per_page=50';
    const { expense_claims } = await world.ask<Claims>('employee', path);
    const claim = expense_claims.find(({ attachment_url }) => attachment_url);
    await world.signIn(page, 'employee');
    // Spoils the first loading of the file only. The connection is still there at this point, so
    // the receipt fails for a reason of its own.
    await page.route('**/files/**', (route) => route.abort(), { times: 1 });
    await startAt(page, 'ExpenseClaimDetails', { claim_id: claim?.id });
    await expect(page.getByText('Something went wrong')).toBeVisible();
    // A loss and a return of the connection are what makes the client try again. Nobody presses
    // anything.
    await page.context().setOffline(true);
    await expect(page.getByText('No internet connection')).toBeVisible();
    await page.context().setOffline(false);
    await expect(page.getByRole('img', { name: 'Receipt.pdf' })).toBeVisible();
  });

  // Screens that read several things, with the parameters to open them. `last` matches the read
  // that is answered last, so that the check for an error comes after the others.
  const PARTS: Record<string, { route: string; params: object; last: RegExp }> = {
    profile: { route: 'EditPersonalScreen', params: {}, last: /profile_tab=salary/ },
    form: {
      route: 'RequestSubmissionScreen',
      params: {
        request_type: 'excuse',
        excuseRequestData: { date: '2026-03-03', excuse_type: 'late_arrival' },
      },
      last: /employees\/\d+\/records/,
    },
  };

  for (const [name, { route, params, last }] of Object.entries(PARTS)) {
    test(`what a ${name} could not refetch is no error afterwards`, async ({ page, world }) => {
      const isQuiet = followCalls(page, 200);
      await world.signIn(page, 'employee');
      await startAt(page, route, { user: { id: world.people.employee.id }, ...params });
      await isQuiet();
      await setState(page, 'background');
      await page.context().setOffline(true);
      await world.passTime(page, 2);
      await setState(page, 'active');
      // Lets the repeated attempts run out while offline. The clock goes on in single seconds,
      // because the next pause starts only when the attempt before it has failed.
      for (let second = 0; second < 10; second += 1) {
        await page.clock.runFor(1000);
        await isQuiet();
      }
      await page.route(last, async (route) => {
        // This second is real time in the test and not the page's time. It gives an error message
        // of the earlier failures the chance to appear before the check.
        await new Promise((resolve) => setTimeout(resolve, 1000));
        await route.continue();
      });
      // The wait begins before the connection is back. Begun afterwards, it could miss an answer
      // that came quickly.
      const answer = page.waitForResponse(last);
      await page.context().setOffline(false);
      await answer;
      expect(await page.getByText('Something went wrong try again').isVisible()).toBe(false);
    });
  }

  test('a form asks for its preview again without an alert', async ({ page, world }) => {
    await makeSuperAdmin(world);
    await world.signIn(page, 'manager');
    await startAt(page, 'RequestsV2DetailsScreen', await findRequest(world, 'OvertimeRequest'));
    await page.getByRole('button', { name: 'Edit', exact: true }).click();
    await page.getByRole('radio', { name: 'Time off in lieu' }).click();
    // Cut right after the choice, so that the preview for it cannot be loaded. The three seconds
    // that follow let the client's timers run.
    await page.context().setOffline(true);
    await page.clock.runFor(3000);
    await expect(page.getByText('No internet connection')).toBeVisible();
    // `isVisible` answers at once and does not wait for an alert to go away, so one that is shown
    // for a short time is caught.
    expect(await page.getByRole('alertdialog').isVisible()).toBe(false);
    const preview = page.waitForResponse(/overtime_requests\/new/);
    await page.context().setOffline(false);
    expect((await preview).ok()).toBe(true);
  });

  test('a list goes on with the page that was not loaded', async ({ page, world }) => {
    const fault = page.getByText('Something went wrong try again');
    await world.patch({ set: { requests: { employee: 60 } } });
    const isQuiet = followCalls(page, 200);
    await world.signIn(page, 'employee');
    await startAt(page, 'RequestsTabsScreen');
    await isQuiet();
    // Spoils the second page while the connection is there, so the list ends in a fault that has
    // nothing to do with being offline.
    await page.route(/[?&]page=2/, (route) => route.abort());
    await page.mouse.move(180, 500);
    await page.mouse.wheel(0, 20_000);
    for (let second = 0; second < 10; second += 1) {
      await page.clock.runFor(1000);
      await isQuiet();
    }
    await expect(fault).toBeVisible();
    await page.context().setOffline(true);
    await expect(page.getByText('No internet connection')).toBeVisible();
    // The block is lifted while the client is offline. The page can thus be loaded only through
    // the attempt that follows the return of the connection.
    await page.unrouteAll();
    const nextPage = page.waitForResponse(/approvals.*[?&]page=2/);
    await page.context().setOffline(false);
    await nextPage;
    expect(await fault.isVisible()).toBe(false);
  });

  test('a screen that was opened meanwhile is complete once there is one', async ({
    page,
    world,
  }) => {
    const isQuiet = followCalls(page, 200);
    await world.signIn(page, 'employee');
    await start(page);
    await isQuiet();
    await page.context().setOffline(true);
    // Opened for the first time while offline, so whatever it needs beyond the start of the client
    // is missing at first.
    await openScreen(page, 'PaySlipsScreen');
    await expect(page.getByText('Something went wrong')).toBeAttached();
    await page.context().setOffline(false);
    await expect(page.getByText('February 2026')).toBeVisible();
    await isQuiet();
    // A font whose file could not be loaded stays in the state "error" until it is requested anew.
    // The text would be readable all the same, so this is checked separately.
    const faces = await page.evaluate(() => [...document.fonts].map(({ status }) => status));
    expect(faces).not.toContain('error');
  });

  for (const isFirstGeneration of [false, true]) {
    const look = isFirstGeneration ? 'the first generation' : "today's look";
    test(`a photo that was not loaded is loaded once there is one, in ${look}`, async ({
      page,
      world,
    }) => {
      await world.signIn(page, 'employee');
      if (isFirstGeneration) await world.showFirstGeneration(page);
      await page.route(/portrait/, (route) => route.abort());
      // The wait is set up before the screen opens, and makes sure that the photo has really
      // failed before the block is lifted.
      const failure = page.waitForEvent('requestfailed', (request) =>
        request.url().includes('portrait'),
      );
      await startAt(page, 'ProfileScreen');
      await failure;
      await page.context().setOffline(true);
      await expect(page.getByText('No internet connection')).toBeVisible();
      await page.unrouteAll();
      const photo = page.waitForResponse(/portrait/);
      await page.context().setOffline(false);
      expect((await photo).ok()).toBe(true);
    });
  }
});
