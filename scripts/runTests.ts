import { existsSync, readFileSync, rmSync } from 'node:fs';
import { runCommand } from './runCommand.ts';

type TestRun<Report> = {
  command: string;
  args: string[];
  env?: Record<string, string>;
  /** The file into which the test runner writes its results. */
  report: string;
  /** Also called when tests have failed. */
  onReport: (report: Report) => void;
};

export async function runTests<Report>(run: TestRun<Report>): Promise<void> {
  const { command, args, env, report, onReport } = run;
  rmSync(report, { force: true });
  try {
    await runCommand(command, args, env);
  } finally {
    // If the test runner could not start, there is no report, and the error contains its output.
    if (existsSync(report)) onReport(JSON.parse(readFileSync(report, 'utf8')));
  }
}
