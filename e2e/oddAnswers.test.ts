import {
  firstGenerationOpenings,
  firstGenerationRequestOpenings,
} from './firstGeneration/firstGenerationOpenings.ts';
import { followCalls } from './followCalls.ts';
import { getShare, NEW_HIRE_OPENINGS, type Opening, toRequestDetail } from './openings.ts';
import { openScreen, start, startAt } from './openScreen.ts';
import { expect, type JourneyWorld, type Role, test } from './world.ts';

/** Faults that don’t hide each other are tested together. */
const FAULTS = {
  'missing lists': ['noLists'],
  'missing parts': ['noParts'],
  'odd entries, numbers and dates': ['oddEntries', 'textsForNumbers', 'unreadableDates'],
} as const;
type Fault = (typeof FAULTS)[keyof typeof FAULTS][number];

/** Runs in the page: adds the faults to all data that the page reads from the service. */
function spoilAnswers(faults: readonly Fault[]) {
  type Json = null | string | number | boolean | Json[] | { [field: string]: Json };
  const ways: Record<Fault, (value: Json, depth: number) => Json> = {
    noLists: (value) => (Array.isArray(value) ? null : value),
    // In a response, `data` is at depth 1, the record at depth 2, and the record's parts are below.
    noParts: (value, depth) =>
      typeof value === 'object' && !Array.isArray(value) && depth > 2 ? null : value,
    oddEntries: (value) =>
      Array.isArray(value) && typeof value[0] === 'object' ? [null, { id: 1 }, ...value] : value,
    textsForNumbers: (value) => (typeof value === 'number' ? String(value) : value),
    unreadableDates: (value) =>
      typeof value === 'string' && /^\d{4}-\d\d-\d\d/.test(value) ? 'soon' : value,
  };
  const spoilMembers = (value: Json, depth: number): Json => {
    if (Array.isArray(value)) return value.map((entry) => spoil(entry, depth));
    if (typeof value !== 'object' || value === null) return value;
    const members = Object.entries(value);
    return Object.fromEntries(members.map(([name, member]) => [name, spoil(member, depth + 1)]));
  };
  const spoil = (value: Json, depth: number): Json =>
    faults.reduce((spoilt, fault) => ways[fault](spoilt, depth), spoilMembers(value, depth));

  const { fetch } = window;
  window.fetch = async (address, options) => {
    const answer = await fetch(address, options);
    // Session data, which include the permissions, stay intact: without them no screen would open.
    const isSpoilt = /\/(mobile|spend_management)\/(?!.*\/sessions)/.test(String(address));
    if (!isSpoilt || !answer.ok || (options?.method ?? 'GET') !== 'GET') return answer;
    const { headers, status } = answer;
    if (!headers.get('content-type')?.includes('json')) return answer;
    return new Response(JSON.stringify(spoil(await answer.json(), 0)), { headers, status });
  };
}

/**
 * Runs in the page: a read whose answer can't be understood is tried again after seconds. Here, its
 * error is shown at once.
 */
function hurryTimers() {
  const { setTimeout: wait } = window;
  window.setTimeout = ((run: () => void, delay = 0) => wait(run, delay / 100)) as typeof wait;
}

/** Runs in the page: returns the errors of components that failed to render since the last call. */
const takeFailures = () =>
  window.device.record.errors
    .splice(0)
    .filter(({ values }) => values?.errorBoundary)
    .map(({ stack }) => stack?.split('\n').slice(0, 4).join(' '));

/**
 * Runs in the page: clicks the tab `wanted`, if given, and returns the names of the screen's
 * unselected tabs. The client's own tabs, at the bottom, and those of pages beside the visible one
 * are left out.
 */
function pressTab(wanted: string | undefined) {
  const tabs = [
    ...document.querySelectorAll<HTMLElement>('[aria-selected=false], [aria-pressed=false]'),
  ].filter((tab) => {
    const { left, right, bottom } = tab.getBoundingClientRect();
    return tab.checkVisibility() && left >= 0 && right <= innerWidth && bottom < innerHeight - 90;
  });
  tabs.find(({ textContent }) => textContent === wanted)?.click();
  return tabs.flatMap(({ textContent }) => textContent ?? []);
}

type Visitor = {
  role: Role;
  getOpenings: (world: JourneyWorld) => Opening[] | Promise<Opening[]>;
  isFirstGeneration?: boolean;
};

const VISITORS: Record<string, Visitor> = {
  'screen of the first third': { role: 'manager', getOpenings: getShare(1, 3) },
  'screen of the second third': { role: 'manager', getOpenings: getShare(2, 3) },
  'screen of the last third': { role: 'manager', getOpenings: getShare(3, 3) },
  'first-generation screen': {
    role: 'manager',
    getOpenings: firstGenerationOpenings,
    isFirstGeneration: true,
  },
  'first-generation request': {
    role: 'administrator',
    getOpenings: firstGenerationRequestOpenings,
    isFirstGeneration: true,
  },
  'step of a new hire': { role: 'newHire', getOpenings: () => NEW_HIRE_OPENINGS },
};

for (const [name, { role, getOpenings, isFirstGeneration }] of Object.entries(VISITORS)) {
  for (const [fault, faults] of Object.entries(FAULTS)) {
    test(`no ${name} breaks with ${fault}`, async ({ page, world }) => {
      test.setTimeout(120_000);
      await world.signIn(page, role);
      if (isFirstGeneration) await world.showFirstGeneration(page);
      await page.addInitScript(spoilAnswers, faults);
      await page.addInitScript(hurryTimers);
      const isQuiet = followCalls(page, 60);
      await start(page);
      const fallen: string[] = [];
      const look = async (place: string) => {
        await isQuiet();
        const text = await page.locator('body').innerText();
        const reasons = await page.evaluate(takeFailures);
        const odd = text.match(
          /.*(Invalid Date|Cannot read|is not a function|is not iterable|\b(?:label|spend)\.[a-z_]|\b(NaN|undefined|null)\b|\[object ).*/,
        )?.[0];
        const hasFallen = /Problem loading page|^Something went wrong$/m.test(text);
        if (hasFallen || odd) fallen.push(`${place}: ${odd ?? reasons.join()}`);
      };
      for (const { route, params } of await getOpenings(world)) {
        const kind = JSON.stringify(params)?.match(/"request_?type":"(\w+)/i)?.[1] ?? '';
        await openScreen(page, route, params);
        await look(`${route} ${kind}`);
        for (const tab of await page.evaluate(pressTab, undefined)) {
          await page.evaluate(pressTab, tab);
          await look(`${route} ${kind}, ${tab}`);
        }
      }
      expect(fallen).toEqual([]);
    });
  }
}

/** The reads of each kind of request about a pay run, and whether they bring an amount. */
const PAYRUN_READS = {
  RegularReviewRequest: { approvals: true, summary: true },
  VacationSettlementRequest: { approvals: true, remarks: true, manual_remarks: false },
  FinalSettlementRequest: { approvals: true, remarks: true, manual_remarks: false, details: false },
};

/** Runs in the page: the service's answers to this read become refusals. */
function refuseRead(read: string) {
  const { fetch } = window;
  window.fetch = async (address, options) => {
    const answer = await fetch(address, options);
    if (!new URL(String(address)).pathname.endsWith(`/${read}`)) return answer;
    return Response.json({ error: 'Payroll is closed.' }, { status: 400 });
  };
}

for (const isFirstGeneration of [false, true]) {
  const look = isFirstGeneration ? 'the first generation' : "today's look";
  for (const [kind, reads] of Object.entries(PAYRUN_READS)) {
    test(`${kind}: a refused read prevents only the approval of an unknown amount, in ${look}`, async ({
      context,
      world,
    }) => {
      await world.signIn(context, 'manager');
      if (isFirstGeneration) await world.showFirstGeneration(context);
      const waiting = await world.requestsOf('manager', { type: 'assigned_requests' });
      const found = waiting.find(({ requestType }) => requestType === kind);
      if (!found) throw new Error('Nothing waits');
      const { route, params } = toRequestDetail(found);
      for (const [read, isAmount] of Object.entries(reads)) {
        const page = await context.newPage();
        await page.addInitScript(refuseRead, read);
        await startAt(page, route, params);
        const press = (name: string) => page.getByRole('button', { name, exact: true }).last();
        await expect(press('Reject'), read).toBeEnabled();
        await expect(press('Approve'), read).toBeEnabled({ enabled: !isAmount });
        await expect(press('Retry'), read).toBeVisible();
        await expect(page.getByText('Workflow').last(), read).toBeVisible();
        await page.close();
      }
    });
  }
}
