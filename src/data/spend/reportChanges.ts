import type { ExpenseReportRecord } from './SpendRecords';

type Listener = (change: { record: ExpenseReportRecord }) => void;

const listeners = new Set<Listener>();

/**
 * Calls the listener with reports that were found changed when somebody wanted to decide on them, so
 * that their cards show the new values even in a list that stays as it is.
 */
export function onReportChange(listener: Listener): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export function announceReportChange(report: ExpenseReportRecord): void {
  for (const listener of listeners) listener({ record: report });
}
