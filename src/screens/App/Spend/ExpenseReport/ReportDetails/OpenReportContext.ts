import { createContext, use } from 'react';
import type { ComplianceResult, ExpenseReportRecord } from '@/data/spend/SpendRecords';
import type { ExpenseScope } from '@/data/spend/spendStatuses';

/** What kept a report from being sent, or speaks against it. */
export type Obstacles = ComplianceResult & {
  /** Some of its claims lack details. */
  isIncomplete?: boolean;
};

export type OpenReport = {
  report: ExpenseReportRecord;
  scope: ExpenseScope;
  /** The viewer may change it: it is their own, and nobody reviews it or has decided for good. */
  isEditable: boolean;
  refetch: () => Promise<{ error: unknown }>;
  /** Others may have changed it since the last visit: nobody decides before the answer to this one is there. */
  isAwaited: boolean;
  hasFailed: boolean;
  /** It is being checked or sent for review, and must not change meanwhile. */
  isSending: boolean;
  obstacles: Obstacles;
  setObstacles: (obstacles: Obstacles) => void;
};

const OpenReportContext = createContext<OpenReport | undefined>(undefined);

export const OpenReportProvider = OpenReportContext.Provider;

/** The report that the tabs show. */
export function useOpenReport(): OpenReport {
  const report = use(OpenReportContext);
  if (!report) throw new Error('No expense report is open');
  return report;
}
