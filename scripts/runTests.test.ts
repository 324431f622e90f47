/*
 * Runs Node itself as a failing test runner, to check that `runTests` rejects with the command's
 * output and hands over a report only if one was written.
 */
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { runTests } from './runTests';

const report = join(mkdtempSync(join(tmpdir(), 'report-')), 'tests.json');

test.each([
  ['that could not start fails with its output', '', []],
  [
    'with failed tests still reports its results',
    `fs.writeFileSync(${JSON.stringify(report)}, '{"failed":1}');`,
    [[{ failed: 1 }]],
  ],
])('a run %s', async (_, work, reports) => {
  const onReport = vi.fn();
  // Code run with `-e` finds `fs` as a global, so it needs no import.
  const args = ['-e', `${work}console.error('no such setting'); process.exit(1)`];
  const run = runTests({ command: process.execPath, args, report, onReport });
  await expect(run).rejects.toThrow('no such setting');
  expect(onReport.mock.calls).toEqual(reports);
});
