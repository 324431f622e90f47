import { spawn } from 'node:child_process';
import { readFileSync, rmSync } from 'node:fs';
import { build } from './build.ts';

/**
 * Everything that must hold before a change lands. The steps run side by side where they can;
 * each prints its output whole when it ends, so that nothing interleaves.
 */
type Outcome = { name: string; isPassed: boolean; seconds: number; output: string };
type Counts = { passed: number; failed: number };

const outcomes: Outcome[] = [];
const counts: Counts = { passed: 0, failed: 0 };

function run(command: string, args: string[], env: Record<string, string> = {}): Promise<string> {
  return new Promise((resolve, reject) => {
    const output: string[] = [];
    const child = spawn(command, args, {
      stdio: ['ignore', 'pipe', 'pipe'],
      env: { ...process.env, ...env },
    });
    child.stdout.on('data', (chunk) => output.push(String(chunk)));
    child.stderr.on('data', (chunk) => output.push(String(chunk)));
    child.on('error', reject);
    child.on('exit', (code) =>
      code === 0 ? resolve(output.join('')) : reject(new Error(output.join(''))),
    );
  });
}

async function step(name: string, action: () => Promise<unknown>): Promise<boolean> {
  const start = performance.now();
  let outcome: Outcome;
  try {
    const output = await action();
    outcome = {
      name,
      isPassed: true,
      seconds: 0,
      output: typeof output === 'string' ? output : '',
    };
  } catch (error) {
    outcome = {
      name,
      isPassed: false,
      seconds: 0,
      output: error instanceof Error ? error.message : String(error),
    };
  }
  outcome.seconds = (performance.now() - start) / 1000;
  outcomes.push(outcome);
  if (!outcome.isPassed) console.log(`\n${outcome.output}`);
  console.log(
    `${outcome.isPassed ? 'ok    ' : 'FAILED'} ${name} (${outcome.seconds.toFixed(1)} s)`,
  );
  return outcome.isPassed;
}

function addCounts(passed: number, failed: number) {
  counts.passed += passed;
  counts.failed += failed;
}

async function unitTests() {
  const report = 'test-results/unit.json';
  rmSync(report, { force: true });
  try {
    return await run('vitest', [
      'run',
      '--reporter=default',
      '--reporter=json',
      `--outputFile.json=${report}`,
    ]);
  } finally {
    const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(report, 'utf8'));
    addCounts(numPassedTests, numFailedTests);
  }
}

async function journeys() {
  const report = 'test-results/journeys.json';
  rmSync(report, { force: true });
  try {
    return await run('playwright', ['test', '--reporter=list,json'], {
      PLAYWRIGHT_JSON_OUTPUT_FILE: report,
      CLIENT_DIR: 'dist/test',
      WORKERS: '6',
    });
  } finally {
    const { stats } = JSON.parse(readFileSync(report, 'utf8'));
    addCounts(stats.expected + stats.flaky, stats.unexpected);
    if (stats.flaky > 0) console.log(`${stats.flaky} journeys passed only when run again`);
  }
}

async function androidProject() {
  try {
    await run('expo', ['prebuild', '--platform', 'android', '--no-install', '--clean'], {
      CI: '1',
      EXPO_OFFLINE: '1',
    });
  } finally {
    rmSync('android', { recursive: true, force: true });
  }
}

await Promise.all([
  step('format and lint', () => run('biome', ['check', '--error-on-warnings', '.'])),
  step('types', () => run('tsc', ['-p', 'tsconfig.json'])),
  step("types of the phone's code", () => run('tsc', ['-p', 'tsconfig.phone.json'])),
  step('rules', unitTests),
]);

const isClientBuilt = await step('browser client', () =>
  build('web', { out: 'dist/test', withDeviceHooks: true }),
);
// The phone's bundle takes half the machine for 20 seconds: beside it, journeys would time out.
await step('phone bundle', () => build('phone'));
await step('Android project', androidProject);
if (isClientBuilt) await step('journeys', journeys);

const failures = outcomes.filter(({ isPassed }) => !isPassed);
console.log(`\n${counts.passed} passed, ${counts.failed} failed`);
if (failures.length > 0) {
  console.log(`Not in order: ${failures.map(({ name }) => name).join(', ')}`);
  process.exit(1);
}
