import { resolve } from 'node:path';
import { buildBundle, findBundle } from '../e2e/phone/buildBundle.ts';
import { build } from './build.ts';
import { checkAndroidProject } from './checkAndroidProject.ts';
import { compileForPhone } from './compileForPhone.ts';
import { runCommand } from './runCommand.ts';
import { runTests } from './runTests.ts';

/**
 * Runs all checks that must pass before a change lands, in parallel where possible. The output of a
 * step is printed only if it fails, and all at once.
 */
const counts = { passed: 0, failed: 0 };
const failedSteps: string[] = [];

/** Returns whether the step has succeeded. */
async function step(name: string, action: () => Promise<unknown>): Promise<boolean> {
  const start = performance.now();
  let isPassed = true;
  try {
    await action();
  } catch (error) {
    isPassed = false;
    failedSteps.push(name);
    console.log(`\n${error instanceof Error ? error.message : error}`);
  }
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  console.log(`${isPassed ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
  return isPassed;
}

function addCounts(passed: number, failed: number) {
  counts.passed += passed;
  counts.failed += failed;
}

function unitTests() {
  const report = 'test-results/unit.json';
  return runTests<{ numPassedTests: number; numFailedTests: number }>({
    command: 'vitest',
    args: ['run', '--reporter=default', '--reporter=json', `--outputFile.json=${report}`],
    report,
    onReport: ({ numPassedTests, numFailedTests }) => addCounts(numPassedTests, numFailedTests),
  });
}

type Journeys = { report: string; config?: string; env?: Record<string, string> };

function journeys({ report, config = 'playwright.config.ts', env = {} }: Journeys) {
  return runTests<{ stats: { expected: number; flaky: number; unexpected: number } }>({
    command: 'playwright',
    args: ['test', `--config=${config}`, '--reporter=list,json'],
    env: { PLAYWRIGHT_JSON_OUTPUT_FILE: resolve(report), WORKERS: '8', ...env },
    report,
    onReport: ({ stats }) => {
      addCounts(stats.expected + stats.flaky, stats.unexpected);
      if (stats.flaky > 0) console.log(`${stats.flaky} journeys passed only when run again`);
    },
  });
}

const browserJourneys = () =>
  journeys({ report: 'test-results/journeys.json', env: { CLIENT_DIR: 'dist/test' } });

const phoneJourneys = () =>
  journeys({ report: 'test-results/phone.json', config: 'e2e/phone/playwright.config.ts' });

await Promise.all([
  step('format and lint', () => runCommand('biome', ['check', '--error-on-warnings', '.'])),
  step('types', () => runCommand('tsc', ['-p', 'tsconfig.json'])),
  step("types of the phone's code", () => runCommand('tsc', ['-p', 'tsconfig.phone.json'])),
  step('rules', unitTests),
]);

const isClientBuilt = await step('browser client', () =>
  build('web', { out: 'dist/test', withDeviceHooks: true }),
);
// Bundling for the phone uses half of the processor for 20 seconds. Beside it, journeys would time
// out.
const isPhoneBuilt = await step('phone client', buildBundle);
// Compiling takes long but uses a single core, so other steps run at the same time.
const bytecode =
  isPhoneBuilt && step("bytecode for the phone's engine", () => compileForPhone(findBundle()));
await Promise.all([
  step('Android project', checkAndroidProject),
  isPhoneBuilt && step('journeys on the phone', phoneJourneys),
]);
if (isClientBuilt) await step('journeys', browserJourneys);
await bytecode;

console.log(`\n${counts.passed} passed, ${counts.failed} failed`);
if (failedSteps.length > 0) {
  console.log(`Not in order: ${failedSteps.join(', ')}`);
  process.exit(1);
}
