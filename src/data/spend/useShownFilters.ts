/*
 * Brings the differently shaped filters of the tabs into one form, so that a list can show, apply
 * and reset them without knowing the store. The review tab has a single set, while the other tabs
 * keep one set for reports and one for claims, and a stored switch decides which is shown.
 */
import type { SpendFilters } from './ExpenseFilters';
import { useExpenseFilters } from './useExpenseFilters';
import { type SpendTab, useExpenseStore } from './useExpenseStore';

type ShownFilters = {
  filters: SpendFilters;
  /** What the list holds; reports that wait for a review are sorted like claims. */
  kind: 'report' | 'claim' | 'review';
  apply: (filters: SpendFilters) => void;
  reset: () => void;
};

/** The filters of the one list that a tab shows. */
export function useShownFilters(tab: SpendTab): ShownFilters {
  const store = useExpenseStore();
  // Hooks must run on each render, so this one is also called for the review tab, where its result
  // goes unused.
  const expenses = useExpenseFilters(tab === 'toReview' ? undefined : tab);
  if (tab === 'toReview') {
    return {
      filters: store.toReviewFilters,
      kind: 'review',
      apply: store.setToReviewFilters,
      reset: store.resetToReviewFilters,
    };
  }
  const { filters, setFilters, resetReportFilters, resetClaimFilters } = expenses;
  const isReport = tab === 'allExpenses' ? store.isAllReportEnable : store.isMyReportEnable;
  return isReport
    ? {
        filters: filters.report,
        kind: 'report',
        apply: (report) => setFilters({ report }),
        reset: resetReportFilters,
      }
    : {
        filters: filters.claim,
        kind: 'claim',
        apply: (claim) => setFilters({ claim }),
        reset: resetClaimFilters,
      };
}
