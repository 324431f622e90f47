import type { InfiniteData } from '@tanstack/react-query';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { nameReport, nameRow } from '../requests/decidedNames';
import { refreshOutdatedLists } from '../requests/lists/refreshRequestLists';
import type { ExpenseReportRecord } from './SpendRecords';
import { hasReportStatus } from './spendRules';
import { ReportStatus } from './spendStatuses';
import { refreshSpendRecords, type SpendId } from './useSpendWrite';

const { expense } = QueryKeys;

type Pages = InfiniteData<{ rows: ExpenseReportRecord[] }>;

/**
 * Reloads lists that show another status than a report that was just opened, because somebody else
 * has decided on it. Without a `status`, the report was deleted.
 */
export function refreshOutdatedReport(id: SpendId, status = 'deleted'): void {
  const isOutdated = (row: ExpenseReportRecord) =>
    String(row.id) === String(id) && row.status !== status;
  const lists = queryClient.getQueriesData<Pages>({
    queryKey: expense.expenseReports({}).slice(0, 2),
  });
  if (lists.some(([, data]) => data?.pages.some(({ rows }) => rows.some(isOutdated)))) {
    refreshSpendRecords(expense.editExpenseReport(id));
  }
  if (hasReportStatus({ status }, ReportStatus.IN_REVIEW)) return;
  const name = nameReport(id);
  void refreshOutdatedLists(
    queryClient,
    { id: Number(id), status },
    (row) => nameRow(row) === name,
  );
}
