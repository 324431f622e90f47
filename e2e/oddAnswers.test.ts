import { followCalls } from './followCalls.ts';
import {
  NEW_HIRE_OPENINGS,
  type Opening,
  olderOpenings,
  olderRequestOpenings,
  openings,
} from './openings.ts';
import { expect, type JourneyWorld, type Role, test } from './world.ts';

type Fault =
  | 'no lists'
  | 'odd entries in lists'
  | 'records without their parts'
  | 'numbers as texts'
  | 'unreadable dates';
const FAULTS: readonly Fault[] = [
  'no lists',
  'odd entries in lists',
  'records without their parts',
  'numbers as texts',
  'unreadable dates',
];

/** Runs in the page: what it reads from the service has the fault everywhere. */
function spoilAnswers(fault: Fault) {
  type Json = null | string | number | boolean | Json[] | { [field: string]: Json };
  const faults: Record<Fault, (value: Json, depth: number) => Json> = {
    'no lists': (value) => (Array.isArray(value) ? null : value),
    'odd entries in lists': (value) =>
      Array.isArray(value) && typeof value[0] === 'object' ? [null, { id: 1 }, ...value] : value,
    // An answer's data hold the record, and that its parts.
    'records without their parts': (value, depth) =>
      typeof value === 'object' && !Array.isArray(value) && depth > 2 ? null : value,
    'numbers as texts': (value) => (typeof value === 'number' ? String(value) : value),
    'unreadable dates': (value) =>
      typeof value === 'string' && /^\d{4}-\d\d-\d\d/.test(value) ? 'soon' : value,
  };
  const spoil = (value: Json, depth: number): Json => {
    if (Array.isArray(value)) {
      return faults[fault](
        value.map((entry) => spoil(entry, depth)),
        depth,
      );
    }
    if (typeof value !== 'object' || value === null) return faults[fault](value, depth);
    const fields = Object.entries(value).map(([name, field]) => [name, spoil(field, depth + 1)]);
    return faults[fault](Object.fromEntries(fields), depth);
  };
  const { fetch } = window;
  window.fetch = async (address, options) => {
    const answer = await fetch(address, options);
    // Who signed in, and with which rights, stays: without it nobody is let in at all.
    const isSpoilt = /\/(mobile|spend_management)\/(?!.*\/sessions)/.test(String(address));
    if (!isSpoilt || !answer.ok || (options?.method ?? 'GET') !== 'GET') return answer;
    const { headers, status } = answer;
    if (!headers.get('content-type')?.includes('json')) return answer;
    return new Response(JSON.stringify(spoil(await answer.json(), 0)), { headers, status });
  };
}

type Visitor = {
  role: Role;
  getOpenings: (world: JourneyWorld) => Opening[] | Promise<Opening[]>;
  isOlder?: boolean;
};

const half = (isSecond: boolean) => async (world: JourneyWorld) => {
  const all = await openings(world);
  const middle = Math.ceil(all.length / 2);
  return isSecond ? all.slice(middle) : all.slice(0, middle);
};

const VISITORS: Record<string, Visitor> = {
  'screen of the first half': { role: 'manager', getOpenings: half(false) },
  'screen of the second half': { role: 'manager', getOpenings: half(true) },
  'older screen': { role: 'manager', getOpenings: olderOpenings, isOlder: true },
  'older request': { role: 'administrator', getOpenings: olderRequestOpenings, isOlder: true },
  'step of a new hire': { role: 'newHire', getOpenings: () => NEW_HIRE_OPENINGS },
};

for (const [name, { role, getOpenings, isOlder }] of Object.entries(VISITORS)) {
  for (const fault of FAULTS) {
    test(`no ${name} falls over ${fault}`, async ({ page, world }) => {
      test.setTimeout(120_000);
      await world.signIn(page, role);
      if (isOlder) await world.showFirstGeneration(page);
      await page.addInitScript(spoilAnswers, fault);
      const isQuiet = followCalls(page);
      await page.goto('/');
      await expect(page.getByRole('tab').or(page.getByRole('button')).first()).toBeVisible();
      const fallen: string[] = [];
      for (const { route, params } of await getOpenings(world)) {
        await page.evaluate(([screen, values]) => window.device.openScreen(screen, values), [
          route,
          params,
        ] as const);
        await isQuiet();
        const text = await page.locator('body').innerText();
        const screen = `${route} ${JSON.stringify(params)?.slice(0, 160) ?? ''}`;
        if (/Problem loading page|^Something went wrong$/m.test(text)) {
          fallen.push(`${screen} fell`);
        }
        const odd = text.match(/.*(Invalid Date|\b(NaN|undefined|null)\b|\[object ).*/);
        if (odd) fallen.push(`${screen}: ${odd[0]}`);
      }
      expect(fallen).toEqual([]);
    });
  }
}
