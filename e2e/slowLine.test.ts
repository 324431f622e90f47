/*
 * Checks that nothing people could press moves under their finger while responses arrive late,
 * sections change, time passes or results are filtered. Most tests set up `watchRest` and
 * `followCalls` before the client starts, slow the service down, wait until the calls are quiet
 * and then expect `getMoved` to report nothing. Reading the moves also uses them up, so a call
 * whose result is ignored discards what was allowed to move until then.
 */
import type { Page } from '@playwright/test';
import {
  firstGenerationOpenings,
  firstGenerationRequestOpenings,
} from './firstGeneration/firstGenerationOpenings.ts';
import { followCalls } from './followCalls.ts';
import { choose, openCatalogue, pickDay, seeRequest, setDay } from './forms.ts';
import { getShare, NEW_HIRE_OPENINGS, type Opening } from './openings.ts';
import { comesToRest, isIdle, openScreen, start, startAt } from './openScreen.ts';
import { slowDown } from './slowDown.ts';
import { watchRest } from './watchRest.ts';
import { expect, type JourneyWorld, type Role, test } from './world.ts';

/**
 * One person's tour through a list of screens. The list is a function because it may depend on
 * data that exists only once the test has its world.
 */
type Walk = {
  role: Role;
  getOpenings: (world: JourneyWorld) => Promise<Opening[]>;
  whose: string;
  isFirstGeneration?: boolean;
};

/**
 * The manager's screens are split into four tests, so that no single one has to walk through them
 * all.
 */
const WALKS: readonly Walk[] = [
  ...[1, 2, 3, 4].map((share) => ({
    role: 'manager' as const,
    getOpenings: getShare(share, 4),
    whose: `a manager (${share} of 4)`,
  })),
  { role: 'newHire', getOpenings: async () => NEW_HIRE_OPENINGS, whose: 'a new hire' },
  {
    role: 'manager',
    getOpenings: firstGenerationOpenings,
    whose: 'the first generation',
    isFirstGeneration: true,
  },
  {
    role: 'returning',
    // No further screens: this walk checks only what moves at the start.
    getOpenings: async () => [],
    whose: 'the first generation after a leave',
    isFirstGeneration: true,
  },
  {
    role: 'administrator',
    getOpenings: firstGenerationRequestOpenings,
    whose: "the first generation's requests",
    isFirstGeneration: true,
  },
];

for (const { role, getOpenings, whose, isFirstGeneration } of WALKS) {
  test(`late responses move no button on the screens of ${whose}`, async ({ page, world }) => {
    // Waiting for delayed responses on screen after screen adds up, hence three minutes for one
    // walk.
    test.setTimeout(180_000);
    // Both watchers are attached before the client is opened, so that the first calls and moves
    // are not missed.
    const getMoved = await watchRest(page);
    const isQuiet = followCalls(page, 200);
    await world.signIn(page, role);
    if (isFirstGeneration) await world.showFirstGeneration(page);
    const screens = await getOpenings(world);
    await slowDown(page);
    await start(page);
    await isQuiet();
    // Moves are collected as texts and compared once at the end, so that one run names all the
    // screens at fault instead of stopping at the first.
    const faults = (await getMoved()).map((moved) => `At the start: ${moved}`);
    let last = '';
    for (const { route, params } of screens) {
      // With other parameters, an open screen replaces its content, which doesn't count. So another
      // screen is opened first.
      if (route === last) await openScreen(page, 'LanguageSettingsScreen');
      // Throws away what moved since the last reading, such as on the screen opened in between, so
      // that the next moves belong to this route.
      await getMoved();
      await openScreen(page, route, params);
      await isQuiet();
      faults.push(...(await getMoved()).map((moved) => `${route}: ${moved}`));
      last = route;
    }
    expect(faults).toEqual([]);
  });
}

test.describe('while a form is being filled in', () => {
  // A Tuesday; the office works from Sunday to Thursday, 9 to 5.
  test.use({
    // A large phone shows more elements that could move.
    viewport: { width: 412, height: 915 },
    plan: {
      now: Date.parse('2026-03-10T11:00:00+03:00'),
      set: { policies: { employee: { excuseHoursPerDay: 2 } } },
    },
  });

  type Step = [field: RegExp, choice: RegExp];
  // `shown` is a text that appears only when the form has worked something out from its answers.
  // Without waiting for it, a form that had not reacted yet would pass. The excuse comes twice, as
  // the order of its fields decides which response arrives last.
  const FORMS: { form: string; order?: string; steps: readonly Step[]; shown: string }[] = [
    { form: 'overtime', steps: [[/^Date/, / 3 March/]], shown: '00:25' },
    {
      form: 'excuse',
      steps: [
        [/^Type/, /^Late arrival/],
        [/^Specify why/, /^Business/],
        [/^Date/, / 3 March/],
      ],
      shown: 'Absence duration as per system records is 22 mins',
    },
    {
      form: 'excuse',
      order: ' whose reason comes last',
      steps: [
        [/^Type/, /^Late arrival/],
        [/^Date/, / 3 March/],
        [/^Specify why/, /^Business/],
      ],
      shown: 'Daily allowance for 3 Mar',
    },
    {
      form: 'leave',
      steps: [
        [/^Leave type/, /^Sick/],
        [/^Start/, / 16 March/],
      ],
      shown: '1 Day',
    },
  ];

  for (const { form, order = '', steps, shown } of FORMS) {
    test(`late responses move no button: ${form}${order}`, async ({ page, world }) => {
      const getMoved = await watchRest(page);
      const isQuiet = followCalls(page, 200);
      await world.signIn(page, 'employee');
      await slowDown(page);
      await startAt(page, 'RequestSubmissionScreen', { request_type: form });
      for (const [field, choice] of steps) {
        // The kind of step is read from the pattern: / 3 March/ is a day for the calendar, while
        // /^Sick/ is an entry of a list.
        if (choice.source.includes('March')) await setDay(page, field, choice);
        else await choose(page, field, choice);
      }
      // A leave also needs its last day. Taking the first day again makes it "1 Day".
      if (form === 'leave') await pickDay(page, / 16 March/);
      await expect(page.getByText(shown).first()).toBeAttached();
      await isQuiet();
      expect(await getMoved()).toEqual([]);
    });
  }

  test('the list keeps room for a new request until its row has loaded', async ({
    page,
    world,
  }) => {
    const getMoved = await watchRest(page);
    const isQuiet = followCalls(page, 200);
    await world.signIn(page, 'employee');
    await openCatalogue(page);
    await page.getByRole('button', { name: 'Leave', exact: true }).click();
    await choose(page, /^Leave type/, /^Bereavement/);
    await setDay(page, /^Start/, / 16 March/);
    await pickDay(page, / 17 March/);
    // The form finishes at normal speed, and only the submission and the list after it are slowed
    // down. Moves during the filling in are not discarded, so they count too.
    await isQuiet();
    await slowDown(page);
    await page.getByRole('button', { name: 'Submit' }).click();
    await page.getByRole('button', { name: 'OK' }).click();
    await expect(seeRequest(page, '16 Mar - 17 Mar, 2026')).toBeVisible();
    await isQuiet();
    expect(await getMoved()).toEqual([]);
  });
});

test.describe('on a screen that shows all of home', () => {
  test.use({
    viewport: { width: 375, height: 1700 },
    plan: { now: Date.parse('2026-03-10T11:00:00+03:00') },
  });

  // Holds an empty list under both names, so that one body can answer either section.
  const NOTHING = { announcement_recipients: [], requests: [], pagination: {} };
  const SECTIONS = {
    announcements: /announcement_recipients/,
    'team leave': /approvals.*duration/,
  };

  for (const [section, address] of Object.entries(SECTIONS)) {
    test(`a section that becomes empty, or is filled again, moves no button: ${section}`, async ({
      page,
      world,
    }) => {
      const getMoved = await watchRest(page);
      const isQuiet = followCalls(page, 200);
      await world.signIn(page, 'manager');
      await slowDown(page);
      let isEmpty = true;
      // Playwright asks the handler registered last first, so this one goes before that of
      // `slowDown`, and `fallback` passes the request on to it. `isEmpty` is read anew at each
      // request, which lets the loop below switch the answer.
      await page.route(address, async (route) => {
        if (!isEmpty) return route.fallback();
        // This response arrives after all others.
        await new Promise((resolve) => setTimeout(resolve, 1500));
        // The wait is 1500 ms, while `slowDown` adds 550, 850 or 1150 ms. The page may be closed
        // by then, which must not fail the test.
        await route.fulfill({ json: { data: NOTHING } }).catch(() => {});
      });
      await start(page);
      await isQuiet();
      const heading = page.getByRole('heading', { name: new RegExp(section, 'i') });
      await expect(heading).toBeHidden();
      const faults = await getMoved();
      const pull = () => page.getByRole('button', { name: 'Refresh' }).press('Enter');
      const comeBack = async () => {
        await page.evaluate(() => window.device.set({ appState: 'background' }));
        // Lets 45 minutes pass, so that the client has a reason to read its data again when it
        // comes back.
        await world.passTime(page, 45);
        // Elements that moved while the client was in the background don't count.
        await getMoved();
        await page.evaluate(() => window.device.set({ appState: 'active' }));
      };
      for (const readAnew of [pull, comeBack]) {
        // The loop assigns the outer `isEmpty`, so each way of reading anew first fills the
        // section and then empties it.
        for (isEmpty of [false, true]) {
          const answer = page.waitForResponse(address);
          await readAnew();
          await answer;
          await isQuiet();
          // At the start the empty section had no heading. Once it has been filled it keeps its
          // place even when empty, because removing it would pull up what is below.
          await expect(heading).toBeVisible();
          faults.push(...(await getMoved()));
        }
      }
      expect(faults).toEqual([]);
    });
  }
});

test.describe('while a day goes by', () => {
  test.use({ plan: { now: Date.parse('2026-03-10T07:45:00+03:00') } });

  for (const isFirstGeneration of [false, true]) {
    const look = isFirstGeneration ? 'the first generation’s home' : 'home';
    test(`the clock moves no button on ${look}`, async ({ page, world }) => {
      const getMoved = await watchRest(page);
      const isQuiet = followCalls(page, 200);
      await world.signIn(page, 'employee', 'ar');
      if (isFirstGeneration) await world.showFirstGeneration(page);
      await start(page);
      await expect(page.getByText('00:00')).toBeVisible();
      await isQuiet();
      // Whatever moved while home was loading is left out; only the clock counts from here.
      await getMoved();
      const faults: string[] = [];
      // From before the shift until after the last minute in which people can punch.
      for (let hour = 7.75; hour < 19.5; hour += 0.25) {
        // Goes from 07:45 to 19:30 in 47 steps of 15 minutes. `hour` is the time before the step,
        // and quarters are exact in floating point, so the end of the loop is too.
        await world.passTime(page, 15);
        await isIdle(page);
        faults.push(...(await getMoved()).map((moved) => `After ${hour}: ${moved}`));
      }
      expect(faults).toEqual([]);
    });
  }
});

test.describe('while somebody searches', () => {
  // The ways to reach a search box: inside the list that a field opens, and on a screen of its
  // own.
  const SEARCHES: Record<string, (page: Page) => Promise<void>> = {
    'the choices of a field': async (page) => {
      await startAt(page, 'RequestSubmissionScreen', { request_type: 'DelegationRequest' });
      await page.getByRole('button', { name: /Select Delegator/ }).click();
    },
    'the team': (page) => startAt(page, 'TeamScreenV2'),
  };

  for (const [place, open] of Object.entries(SEARCHES)) {
    test(`the search box doesn't move while the results change: ${place}`, async ({
      page,
      world,
    }) => {
      await world.signIn(page, 'manager');
      await open(page);
      const box = page.getByRole('textbox', { name: 'Search' }).last();
      await box.click();
      // A list that is still sliding in would give a starting place that the box leaves by itself.
      await comesToRest(box);
      const getPlace = async () => {
        // Only the position is compared, not the size. `boundingBox` gives null for an invisible
        // box, which the empty object turns into undefined coordinates.
        const { x, y } = (await box.boundingBox()) ?? {};
        return { x, y };
      };
      const place = await getPlace();
      // The place is compared after every key, since a jump could be undone by the next result.
      for (const letter of 'sarah?') {
        await box.press(letter);
        await isIdle(page);
        expect(await getPlace()).toEqual(place);
      }
    });
  }
});
