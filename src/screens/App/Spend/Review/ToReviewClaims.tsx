/*
 * Lists the reports for review and hosts the sheets in which they are decided. Search text and
 * stored filters feed one paged query, whose rows are drawn as cards. A press on a card's button
 * remembers that report and opens the approval or rejection sheet under a name made of the
 * decision and the report's id. The sheets live beside the list, not inside a row, so they don't
 * depend on the row staying in it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { RowDecisions } from '@/components/lists/Decisions/useDecidedRows';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import { searchedListStyles } from '@/components/lists/PagedList/searchedListStyles';
import { useSheets } from '@/components/sheets/useSheets';
import { useRenewedRows } from '@/core/query/useRenewedRows';
import { nameReport } from '@/data/requests/decidedNames';
import { getFilterCount } from '@/data/spend/filterCounts';
import { reportChanges } from '@/data/spend/reportChanges';
import { useApprovablesListData } from '@/data/spend/reportReads';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { isReportToReview } from '@/data/spend/spendRules';
import { ExpenseScope, ReportStatus } from '@/data/spend/spendStatuses';
import { useExpenseStore } from '@/data/spend/useExpenseStore';
import { useSpendEvent } from '@/data/spend/useSpendEvent';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useAboveTabBarThemedStyles } from '@/design-system/layout/useAboveTabBarThemedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { getEmptyList } from '../getEmptyList';
import { SpendCardSkeleton } from '../SpendCardSkeleton';
import { useListSearch } from '../useListSearch';
import { useSelectedTab } from '../useSelectedTab';
import { ApproveExpenseReportSheet } from './ApproveExpenseReportSheet';
import { RejectExpenseReportSheet } from './RejectExpenseReportSheet';
import { RenderReviewReportList } from './RenderReviewReportList';

/**
 * Approved reports are requested too, so the list isn't limited to those still waiting; their
 * cards show a status in place of the buttons. The query takes the statuses as one string joined
 * by commas.
 */
const STATUSES = [ReportStatus.IN_REVIEW, ReportStatus.APPROVED].join(',');

/**
 * Kept outside the component so that the list receives the same object at each render.
 */
const DECISIONS: RowDecisions<ExpenseReportRecord> = {
  // Also passed to the list as its own `getKey`, so that rows and decisions are matched by the
  // same key: id 42 becomes "42" in both.
  getKey: ({ id }) => String(id),
  getName: ({ id }) => nameReport(id),
  isWaiting: isReportToReview,
  place: 'reports',
  onChange: reportChanges.add,
};

/** The expense reports that were sent to the signed-in employee for review. */
export function ToReviewClaims() {
  const { t } = useTranslation();
  const { themedStyles } = useAboveTabBarThemedStyles();
  const sendEvent = useSpendEvent('ExpenseReport');
  const filters = useExpenseStore((state) => state.toReviewFilters);
  const resetFilters = useExpenseStore((state) => state.resetToReviewFilters);
  // Two texts come from the search: `search` goes into the query, while `typed` is what the field
  // holds right now and decides which empty message is shown.
  const { search, typed, clear, field } = useListSearch(resetFilters);
  const query = useApprovablesListData({
    scope: ExpenseScope.ALL,
    status: STATUSES,
    title: search,
    toReviewFilters: filters,
  });
  const shown = useRenewedRows(query, true);
  // Holds the whole record, not just its id, so an open sheet keeps its report when the list is
  // renewed. It is undefined until the first press, and no sheet is mounted before that. Closing a
  // sheet doesn't reset it.
  const [report, setReport] = useState<ExpenseReportRecord>();
  const decisions = useSheets<`${'approval' | 'rejection'} ${number}`>();

  // An effect event may be left out of the dependencies, so the visit is sent on mount and not
  // again when `sendEvent` changes.
  const sayVisit = useEffectEvent(() => sendEvent('expense_report_page_visit_app'));
  useEffect(() => sayVisit(), []);
  useSelectedTab('toReview', ExpenseScope.MYSELF);

  // Returns a handler for one row and one decision. Both calls must use the same report: for id 42
  // a rejection opens "rejection 42", and the sheets below ask for their props under names built
  // from `report`. With another report stored, the opened name would match neither sheet.
  const decide = (about: ExpenseReportRecord, decision: 'approval' | 'rejection') => () => {
    setReport(about);
    decisions.open(`${decision} ${about.id}`);
  };

  return (
    <>
      <PagedList
        query={shown}
        rows={shown.data}
        filters={JSON.stringify(filters)}
        getKey={DECISIONS.getKey}
        renderRow={(row) => (
          <RenderReviewReportList
            reportItem={row}
            onRequestApprove={decide(row, 'approval')}
            onRequestReject={decide(row, 'rejection')}
          />
        )}
        decisions={DECISIONS}
        placeholder={<SpendCardSkeleton hasPerson hasButtons />}
        search={{ ...field, style: searchedListStyles.search }}
        empty={getEmptyList({
          t,
          typed,
          isFiltered: getFilterCount(filters) > 0,
          onClear: clear,
          nothing: {
            icon: IconEnum.ClipboardCheck,
            title: t('spend.expenses.to_review.no_expenses_to_review_admin'),
            description: t('spend.expenses.to_review.no_expenses_to_review.description'),
          },
        })}
        contentContainerStyle={[
          themedStyles.aboveTabBarHorizontalPT12Grow,
          searchedListStyles.rows,
        ]}
      />
      {report ? (
        <>
          <ApproveExpenseReportSheet
            // The sheets are named by report, so that a late response doesn't close the sheet of
            // another one.
            {...decisions.getProps(`approval ${report.id}`)}
            isFromCard
            report={report}
          />
          <RejectExpenseReportSheet
            {...decisions.getProps(`rejection ${report.id}`)}
            isFromCard
            report={report}
          />
        </>
      ) : null}
    </>
  );
}
