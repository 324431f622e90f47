import { existsSync, readFileSync, rmSync } from 'node:fs';
import { runCommand } from './runCommand.ts';

type TestRun<Report> = {
  command: string;
  args: string[];
  env?: Record<string, string>;
  /** The file in which the runner writes down what became of each test. */
  report: string;
  /** Hears also of a run in which tests failed. */
  onReport: (report: Report) => void;
};

export async function runTests<Report>(run: TestRun<Report>): Promise<void> {
  const { command, args, env, report, onReport } = run;
  rmSync(report, { force: true });
  try {
    await runCommand(command, args, env);
  } finally {
    // A runner that could not begin leaves none: what it printed says why.
    if (existsSync(report)) onReport(JSON.parse(readFileSync(report, 'utf8')));
  }
}
