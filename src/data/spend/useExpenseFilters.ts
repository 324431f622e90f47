/*
 * Gives a tab its stored filters together with the setter and defaults that belong to them, and
 * treats reports and claims separately when it flags or resets filters. The choice between the two
 * tabs is made once, so values and setter can't come from different tabs.
 */
import { defaultAllExpensesFilter, defaultMyExpensesFilter } from './ExpenseFilters';
import { getFilterCount } from './filterCounts';
import { type ExpenseTab, useExpenseStore } from './useExpenseStore';

/** The filters of a tab, for its reports and its claims. */
export function useExpenseFilters(source: ExpenseTab = 'myExpenses') {
  const isAll = source === 'allExpenses';
  const filters = useExpenseStore((state) =>
    isAll ? state.allExpenseFilters : state.myExpenseFilters,
  );
  const setFilters = useExpenseStore((state) =>
    isAll ? state.setAllExpenseFilters : state.setMyExpenseFilters,
  );
  const defaultFilters = isAll ? defaultAllExpensesFilter : defaultMyExpensesFilter;
  return {
    filters,
    setFilters,
    defaultFilters,
    isReportFilterApplied: getFilterCount(filters.report) > 0,
    isClaimFilterApplied: getFilterCount(filters.claim) > 0,
    // The setter merges, so the claim filters stay as they are.
    resetReportFilters: () => setFilters({ report: defaultFilters.report }),
    resetClaimFilters: () => setFilters({ claim: defaultFilters.claim }),
  };
}
