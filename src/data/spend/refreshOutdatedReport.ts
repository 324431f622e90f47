import type { InfiniteData } from '@tanstack/react-query';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { nameReport, nameRow } from '../requests/decidedNames';
import { updateRow } from '../requests/lists/checkRow';
import { refreshOutdatedLists } from '../requests/lists/refreshRequestLists';
import type { RequestApprovalItem } from '../requests/RequestApprovalItem';
import { isSameCard, refreshOutdatedRows } from './refreshOutdatedRows';
import { reportChanges } from './reportChanges';
import type { ExpenseReportRecord } from './SpendRecords';
import { hasReportStatus } from './spendRules';
import { ReportStatus } from './spendStatuses';
import type { SpendId } from './useSpendWrite';

const { expense } = QueryKeys;

type Pages = InfiniteData<{ rows: ExpenseReportRecord[] }>;

const createIsMeant = (id: SpendId) => {
  const name = nameReport(id);
  return (row: RequestApprovalItem) => nameRow(row) === name;
};

/**
 * Brings a report's row in the lists of requests up to date, if it waits there for this person: it
 * gets the new total, or says what was decided.
 */
export const updateReportRow = (id: SpendId, userId: number | undefined) =>
  updateRow(queryClient, createIsMeant(id), { userId, freshFor: 0 });

/**
 * Reloads lists that show something else than a report that was just opened, because it was changed
 * or decided on elsewhere. Without a `record`, the report was deleted.
 */
export async function refreshOutdatedReport(
  id: SpendId,
  userId: number | undefined,
  record?: ExpenseReportRecord | null,
): Promise<void> {
  const status = record?.status ?? 'deleted';
  const cards = {
    queryKey: expense.expenseApprovableClaims({}).slice(0, 2),
    type: 'active',
  } as const;
  // Cards for review stay in place even if a reload has dropped their report, so they are told of its
  // new values. From then on their list keeps its rows, so nothing is told when one is right already.
  const isOnCard = queryClient
    .getQueriesData<Pages>(cards)
    .some(([, data]) =>
      data?.pages.some(({ rows }) =>
        rows.some((row) => record && row.id === record.id && isSameCard(row, record)),
      ),
    );
  if (record && !isOnCard) reportChanges.emit({ record });
  for (const lists of [expense.expenseReports({}), expense.expenseApprovableClaims({})]) {
    refreshOutdatedRows(lists, record ?? { id, status }, expense.editExpenseReport(id));
  }
  // First, so that the row says in its place what was decided. A reload may drop it.
  await updateReportRow(id, userId);
  if (hasReportStatus({ status }, ReportStatus.IN_REVIEW)) return;
  await refreshOutdatedLists(queryClient, status, createIsMeant(id));
}
