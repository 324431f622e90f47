import { defaultToReviewFilter, type SpendFilters } from './ExpenseFilters';
import {
  DEFAULT_FILTERS,
  type ExpenseKind,
  type SpendTab,
  useExpenseStore,
} from './useExpenseStore';

type ListFilters = {
  filters: SpendFilters;
  defaults: SpendFilters;
  /** What the list holds; reports that wait for a review are sorted like claims. */
  kind: ExpenseKind | 'review';
  apply: (filters: SpendFilters) => void;
};

/** The filters of the list that a tab shows. */
export function useSpendFilters(tab: SpendTab): ListFilters {
  const { toReviewFilters, filters, kinds, setToReviewFilters, setFilters } = useExpenseStore();
  if (tab === 'toReview') {
    return {
      filters: toReviewFilters,
      defaults: defaultToReviewFilter,
      kind: 'review',
      apply: setToReviewFilters,
    };
  }
  const kind = kinds[tab];
  return {
    filters: filters[tab][kind],
    defaults: DEFAULT_FILTERS[tab][kind],
    kind,
    apply: (next) => setFilters(tab, { [kind]: next }),
  };
}
