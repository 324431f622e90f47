import { execFileSync } from 'node:child_process';
import { writeFileSync } from 'node:fs';
import { type BrowserContext, type CDPSession, chromium, type Page } from '@playwright/test';
import { startService } from '../sandbox/startService.ts';
import { build } from './build.ts';
import { findBrowser } from './findBrowser.ts';
import { isStale } from './isStale.ts';
import { measureLongList } from './measureLongList.ts';

/**
 * Measures how long people wait on a slow phone: runs the production build in a browser whose
 * processor is slowed down four times. Prints the table that is kept in `docs/speed.md`.
 */
const RUNS = Number(process.env.RUNS ?? 5);
const SLOWDOWN = 4;
const FOLDER = 'dist/web';
const PORT = Number(process.env.PORT ?? 4390);

process.env.SANDBOX_PORT = String(PORT);
const { JourneyWorld } = await import('../e2e/world.ts');

type Unit = 'ms' | 'KB' | 'MB' | 'rows';
type Figure = { name: string; unit: Unit; limit: number; values: number[] };

const figures = new Map<string, Figure>();

function note(name: string, unit: Unit, limit: number, value: number) {
  const figure = figures.get(name) ?? { name, unit, limit, values: [] };
  figure.values.push(value);
  figures.set(name, figure);
}

const getMedian = (values: number[]) =>
  values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)] ?? 0;

/**
 * Returns a function that tells how many kilobytes of compressed scripts the page has loaded so
 * far.
 */
async function watchScripts(devTools: CDPSession): Promise<() => number> {
  const scripts = new Set<string>();
  let bytes = 0;
  devTools.on('Network.responseReceived', ({ requestId, type }) => {
    if (type === 'Script') scripts.add(requestId);
  });
  devTools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) bytes += encodedDataLength;
  });
  await devTools.send('Network.enable');
  return () => bytes / 1024;
}

/** Presses the element at `pressed` and returns the time until the one at `wanted` is visible. */
function measure(page: Page, wanted: string, pressed?: string): Promise<number> {
  return page.evaluate(
    (paths) =>
      new Promise<number>((resolve, reject) => {
        const find = (path: string) =>
          document.evaluate(path, document, null, XPathResult.FIRST_ORDERED_NODE_TYPE)
            .singleNodeValue as HTMLElement | null;
        const start = paths.pressed ? performance.now() : 0;
        if (paths.pressed) find(paths.pressed)?.click();
        const look = () => {
          if (performance.now() - start > 20_000) reject(new Error(`${paths.wanted} never came`));
          const box = find(paths.wanted)?.getClientRects()[0];
          const [x, y] = box ? [box.x + box.width / 2, box.y + box.height / 2] : [0, 0];
          // While the splash covers the element, it can't be pressed yet.
          const isDrawn = box && !document.elementFromPoint(x, y)?.closest('#splash');
          // The current frame is on the screen when the next one begins.
          requestAnimationFrame(isDrawn ? () => resolve(performance.now() - start) : look);
        };
        look();
      }),
    { wanted, pressed },
  );
}

async function openSlowPage(context: BrowserContext) {
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return { page, devTools, getScriptSize: await watchScripts(devTools) };
}

/** Memory of the page's scripts, after garbage collection. */
async function getMemory(devTools: CDPSession): Promise<number> {
  await devTools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  return usedSize / 1e6;
}

const SIGN_IN = '//input';
/** The shortcut to a form, which is the last thing to appear on home. */
const HOME = '//*[text()="Punch correction"]';
const REQUESTS = '//*[@aria-label="Requests"]';
/**
 * The last badge on the page: home, which also has some, comes before this screen in the document.
 */
const LAST_BADGE = '(//*[text()="Pending"])[last()]';
/** Milliseconds in which the client loads the scripts of frequently used screens. */
const QUIET_MOMENT = 6000;

const OPENINGS = [
  ['Requests tab', 300, REQUESTS, '//*[text()="My Requests"]'],
  [
    'Attendance tab, with its month',
    400,
    '//*[@aria-label="Attendance"]',
    '//*[text()="My leave"]',
  ],
  ['Back to home', 300, '//*[@aria-label="Home"]', HOME],
  ['Leave form', 300, '//button[.//text()="Leave"]', '//*[text()="Leave Details"]'],
] as const;

if (isStale(FOLDER)) await build('web', { out: FOLDER });
await startService({ folder: FOLDER }, PORT);
const browser = await chromium.launch({
  executablePath: findBrowser(),
});
const world = new JourneyWorld('speed');
await world.create({ set: { requests: { employee: 1000 } } });

for (let run = 0; run < RUNS; run += 1) {
  const settings = { baseURL: world.address, viewport: { width: 375, height: 812 } };

  const stranger = await browser.newContext(settings);
  const signIn = await openSlowPage(stranger);
  await signIn.page.goto('/', { waitUntil: 'commit' });
  note('Sign-in usable', 'ms', 800, await measure(signIn.page, SIGN_IN));
  note('Script before sign-in', 'KB', 600, signIn.getScriptSize());
  await stranger.close();

  const hasty = await browser.newContext(settings);
  await world.signIn(hasty, 'manager');
  const tab = await openSlowPage(hasty);
  await tab.page.goto('/', { waitUntil: 'commit' });
  const start = await measure(tab.page, REQUESTS);
  const press = await measure(tab.page, LAST_BADGE, REQUESTS);
  note('Start to the first request, pressed at once', 'ms', 1800, start + press);
  await hasty.close();

  const known = await browser.newContext(settings);
  await world.signIn(known, 'manager');
  const home = await openSlowPage(known);
  await home.page.goto('/', { waitUntil: 'commit' });
  note('Stored session to a complete home', 'ms', 1400, await measure(home.page, HOME));
  note('Script before home', 'KB', 600, home.getScriptSize());
  await home.page.close();
  const next = await openSlowPage(known);
  await next.page.goto('/', { waitUntil: 'commit' });
  note('The same, next start', 'ms', 1400, await measure(next.page, HOME));
  await next.page.waitForTimeout(QUIET_MOMENT);
  // Half of it is compiled script. The limit helps to notice scripts that are loaded too
  // early, and data that is kept for too long.
  note('Memory on home', 'MB', 13, await getMemory(next.devTools));
  for (const [name, limit, pressed, wanted] of OPENINGS) {
    note(name, 'ms', limit, await measure(next.page, wanted, pressed));
  }
  await next.page.goto('/');
  const list = await measureLongList(next.page);
  note('Longest task while requests scroll', 'ms', 50, list.longestTask);
  note('Rows mounted of 1,000 requests', 'rows', 60, list.rows);
  await known.close();
}
await browser.close();

const rows = [...figures.values()].map(({ name, unit, limit, values }) => {
  const median = getMedian(values);
  const verdict = median <= limit ? 'yes' : 'no';
  const shown = unit === 'MB' ? median.toFixed(1) : Math.round(median);
  return `| ${name} | ${shown} ${unit} | ${limit} ${unit} | ${verdict} |`;
});
const table = ['| What | Median | Limit | Holds |', '| --- | --- | --- | --- |', ...rows].join(
  '\n',
);
console.log(table);
if (process.argv.includes('--keep')) {
  writeFileSync(
    'docs/speed.md',
    `# Speed\n\n\`npm run speed -- --keep\` writes this page: ${RUNS} runs each, processor slowed ${SLOWDOWN} times.\n\n${table}\n`,
  );
  execFileSync('biome', ['format', '--write', 'docs/speed.md']);
}
process.exit();
