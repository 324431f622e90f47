import { createContext, use } from 'react';
import type { ReportCheck } from '@/data/spend/reportWrites';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import type { ExpenseScope } from '@/data/spend/spendStatuses';

export type Obstacles = ReportCheck & {
  /** Details were missing when the errors were found. */
  wasIncomplete?: boolean | undefined;
};

export type OpenReport = {
  report: ExpenseReportRecord;
  scope: ExpenseScope;
  /** The viewer may edit the report: it is their own, not in review, and not decided for good. */
  isEditable: boolean;
  refetch: () => Promise<{ error: unknown }>;
  /**
   * `true` at each visit until the current record has loaded, because others may have changed the
   * report. Nobody can decide before that.
   */
  isAwaited: boolean;
  hasFailed: boolean;
  /** The report is being checked or sent for review, and must not change meanwhile. */
  isSending: boolean;
  /** Why the report couldn't be sent, and warnings about it. */
  obstacles: Obstacles;
  setObstacles: (obstacles: Obstacles) => void;
};

const OpenReportContext = createContext<OpenReport | undefined>(undefined);

export const OpenReportProvider = OpenReportContext.Provider;

/** The report that is shown in the tabs. */
export function useOpenReport(): OpenReport {
  const report = use(OpenReportContext);
  if (!report) throw new Error('No expense report is open');
  return report;
}
