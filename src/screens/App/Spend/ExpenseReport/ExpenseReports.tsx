/*
 * Feeds the tab's report filters and the search text into one query and draws its rows in a paged
 * list. A row's buttons don't open a sheet themselves: they pass their report to a shared handler,
 * which stores it and opens the matching sheet beside the list. When there are no rows, the empty
 * state gets both the means to clear the search and filters and the action that creates a report.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import { searchedListStyles } from '@/components/lists/PagedList/searchedListStyles';
import { useSheets } from '@/components/sheets/useSheets';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useExpenseReportListData } from '@/data/spend/reportReads';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { ExpenseScope } from '@/data/spend/spendStatuses';
import { useExpenseFilters } from '@/data/spend/useExpenseFilters';
import type { ExpenseTab } from '@/data/spend/useExpenseStore';
import { useSpendEvent } from '@/data/spend/useSpendEvent';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useAboveTabBarThemedStyles } from '@/design-system/layout/useAboveTabBarThemedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { getEmptyList } from '../getEmptyList';
import { SpendCardSkeleton } from '../SpendCardSkeleton';
import { useListSearch } from '../useListSearch';
import { RenderReportList } from './RenderReportList';
import { ReportListSheets, type ReportSheet } from './ReportListSheets';

type Props = { tab: ExpenseTab; scope: ExpenseScope };

/** The expense reports of a scope, with the tab's filters and a search field. */
export function ExpenseReports({ tab, scope }: Props) {
  const { t } = useTranslation();
  const { themedStyles } = useAboveTabBarThemedStyles();
  const navigation = useAppNavigation();
  const sendEvent = useSpendEvent('ExpenseReport');
  const { filters: all, isReportFilterApplied, resetReportFilters } = useExpenseFilters(tab);
  const filters = all.report;
  // The filter reset is handed to the search hook, and the function it returns as clear is what
  // the empty list offers. The query uses search, while the empty list looks at typed.
  const { search, typed, clear, field } = useListSearch(resetReportFilters);
  const query = useExpenseReportListData({
    scope,
    status: filters.status,
    statusAll: filters.statusAll,
    title: search,
    expenseFilters: { report: filters },
  });
  // Stays undefined until a row button is pressed, so no sheets are mounted before that. It isn't
  // reset on closing, so they stay mounted with the last report.
  const [report, setReport] = useState<ExpenseReportRecord>();
  const sheets = useSheets<ReportSheet>();

  // An effect event sees the current sendEvent without being a dependency, so the visit is
  // reported when the component mounts and not again when sendEvent changes.
  const sayVisit = useEffectEvent(() => sendEvent('expense_report_page_visit_app'));
  useEffect(() => sayVisit(), []);

  const open = (next: 'entry' | 'reminder', about: ExpenseReportRecord) => {
    setReport(about);
    // The sheet name includes the id, for example "reminder 7" for report 7, so the same sheet of
    // two reports has two names. ReportListSheets needs the report as well, which is why it is
    // stored in the same step.
    sheets.open(`${next} ${about.id}`);
  };
  const create = () => {
    sendEvent('expense_report_form_open_app');
    // The title is passed as a translation key, not as translated text.
    navigation.navigate('ExpenseReportsFormScreen', {
      title: 'spend.action.create_expense_report',
      scope,
    });
  };

  // The filters go to the list as a JSON string, because equal filters then compare as equal even
  // when the object is a new one.
  return (
    <>
      <PagedList
        query={query}
        rows={query.data}
        filters={JSON.stringify(filters)}
        getKey={({ id }) => String(id)}
        renderRow={(row) => (
          <RenderReportList
            reportItem={row}
            scope={scope}
            onAddClaims={() => open('entry', row)}
            onRemind={() => open('reminder', row)}
          />
        )}
        placeholder={
          scope === ExpenseScope.ALL ? (
            <SpendCardSkeleton hasPerson hasAction />
          ) : (
            <SpendCardSkeleton hasAction lineCount={2} />
          )
        }
        search={{ ...field, style: searchedListStyles.search }}
        empty={getEmptyList({
          t,
          typed,
          isFiltered: isReportFilterApplied,
          onClear: clear,
          nothing: {
            icon: IconEnum.Receipt,
            title: t('spend.label.no_expense_reports_yet'),
            description: t('spend.my_expenses.expense_reports.no_reports.description'),
            actionText: t('spend.action.create_expense_report'),
            actionIcon: IconEnum.Plus,
            onAction: create,
          },
        })}
        contentContainerStyle={[
          themedStyles.aboveTabBarHorizontalPT12Grow,
          searchedListStyles.rows,
        ]}
      />
      {report ? <ReportListSheets report={report} scope={scope} sheets={sheets} /> : null}
    </>
  );
}
