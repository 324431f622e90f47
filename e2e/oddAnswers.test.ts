import {
  firstGenerationOpenings,
  firstGenerationRequestOpenings,
} from './firstGeneration/firstGenerationOpenings.ts';
import { followCalls } from './followCalls.ts';
import { getShare, NEW_HIRE_OPENINGS, type Opening } from './openings.ts';
import { openScreen, start } from './openScreen.ts';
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
      const isQuiet = followCalls(page, 60);
      await start(page);
      const fallen: string[] = [];
      const look = async (place: string) => {
        await isQuiet();
        const text = await page.locator('body').innerText();
        const reasons = await page.evaluate(takeFailures);
        const odd = text.match(/.*(Invalid Date|\b(NaN|undefined|null)\b|\[object ).*/)?.[0];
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
