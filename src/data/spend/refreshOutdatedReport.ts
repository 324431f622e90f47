import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { nameReport, nameRow } from '../requests/decidedNames';
import { refreshOutdatedLists } from '../requests/lists/refreshRequestLists';
import { refreshOutdatedRows } from './refreshOutdatedRows';
import { hasReportStatus } from './spendRules';
import { ReportStatus } from './spendStatuses';
import type { SpendId } from './useSpendWrite';

const { expense } = QueryKeys;

/**
 * Reloads lists that show another status than a report that was just opened, because somebody else
 * has decided on it. Without a `status`, the report was deleted.
 */
export function refreshOutdatedReport(id: SpendId, status = 'deleted'): void {
  refreshOutdatedRows(expense.expenseReports({}), { id, status }, expense.editExpenseReport(id));
  if (hasReportStatus({ status }, ReportStatus.IN_REVIEW)) return;
  const name = nameReport(id);
  void refreshOutdatedLists(
    queryClient,
    { id: Number(id), status },
    (row) => nameRow(row) === name,
  );
}
