import { followCalls } from './followCalls.ts';
import { expect, test } from './world.ts';

type Fault = 'no lists' | 'odd entries in lists' | 'numbers as texts' | 'unreadable dates';
const FAULTS: readonly Fault[] = [
  'no lists',
  'odd entries in lists',
  'numbers as texts',
  'unreadable dates',
];

/** Runs in the page: what it reads from the service has the fault everywhere. */
function spoilAnswers(fault: Fault) {
  type Json = null | string | number | boolean | Json[] | { [field: string]: Json };
  const faults: Record<Fault, (value: Json) => Json> = {
    'no lists': (value) => (Array.isArray(value) ? null : value),
    'odd entries in lists': (value) =>
      Array.isArray(value) && typeof value[0] === 'object' ? [null, { id: 1 }, ...value] : value,
    'numbers as texts': (value) => (typeof value === 'number' ? String(value) : value),
    'unreadable dates': (value) =>
      typeof value === 'string' && /^\d{4}-\d\d-\d\d/.test(value) ? 'soon' : value,
  };
  const spoil = (value: Json): Json => {
    if (Array.isArray(value)) return faults[fault](value.map(spoil));
    if (typeof value !== 'object' || value === null) return faults[fault](value);
    return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, spoil(field)]));
  };
  const { fetch } = window;
  window.fetch = async (address, options) => {
    const answer = await fetch(address, options);
    // Who signed in, and with which rights, stays: without it nobody is let in at all.
    const isSpoilt = /\/(mobile|spend_management)\/(?!.*\/sessions)/.test(String(address));
    if (!isSpoilt || !answer.ok || (options?.method ?? 'GET') !== 'GET') return answer;
    const { headers, status } = answer;
    return new Response(JSON.stringify(spoil(await answer.json())), { headers, status });
  };
}

const SCREENS = [
  'HomeScreen',
  'AttendanceScreen',
  'RequestsTabsScreen',
  'SpendTabScreen',
  'ExpenseReportsScreen',
  'RequestsV2CreateScreen',
  'NotificationScreenV2',
  'ProfileScreen',
  'PersonalScreen',
  'OrganizationScreen',
  'ContractsScreen',
  'SalaryAndFinancialScreen',
  'PaySlipsScreen',
  'LoansScreen',
  'LeavesScreen',
  'AssetsScreen',
  'DocumentsScreen',
  'TeamScreenV2',
  'MoreScreen',
  'NotificationSettingsScreen',
];

for (const fault of FAULTS) {
  test(`no screen falls over ${fault}`, async ({ page, world }) => {
    test.setTimeout(120_000);
    await world.signIn(page, 'manager');
    await page.addInitScript(spoilAnswers, fault);
    const isQuiet = followCalls(page);
    await page.goto('/');
    await expect(page.getByRole('tab').or(page.getByRole('button')).first()).toBeVisible();
    const fallen: string[] = [];
    for (const name of SCREENS) {
      await page.evaluate((route) => window.device.openScreen(route), name);
      await isQuiet();
      const text = await page.locator('body').innerText();
      if (/Problem loading page|^Something went wrong$/m.test(text)) fallen.push(`${name} fell`);
      const odd = text.match(/.*(Invalid Date|\bNaN\b|\bundefined\b|\[object ).*/);
      if (odd) fallen.push(`${name}: ${odd[0]}`);
    }
    expect(fallen).toEqual([]);
  });
}
