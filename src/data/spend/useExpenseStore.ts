import { createPersonalStore } from '@/core/session/createPersonalStore';
import {
  defaultAllExpensesFilter,
  defaultMyExpensesFilter,
  defaultToReviewFilter,
  type SpendFilters,
  type TabFilters,
} from './ExpenseFilters';
import { ExpenseScope } from './spendStatuses';

/** The tabs that show either reports or claims. */
export type ExpenseTab = 'myExpenses' | 'allExpenses';
export type SpendTab = 'toReview' | ExpenseTab;
export type ExpenseKind = keyof TabFilters;

type ExpenseStoreState = {
  currentSelectedTab: SpendTab;
  /** The scope of the tab that was shown first last, in which new claims and reports are made. */
  approvalScope: ExpenseScope;
  toReviewFilters: SpendFilters;
  filters: Record<ExpenseTab, TabFilters>;
  /** What each tab shows. */
  kinds: Record<ExpenseTab, ExpenseKind>;
  setCurrentSelectedTab: (tab: SpendTab) => void;
  setApprovalScope: (scope: ExpenseScope) => void;
  setToReviewFilters: (filters: SpendFilters) => void;
  setFilters: (tab: ExpenseTab, filters: Partial<TabFilters>) => void;
  setKind: (tab: ExpenseTab, kind: ExpenseKind) => void;
};

export const DEFAULT_FILTERS: Record<ExpenseTab, TabFilters> = {
  myExpenses: defaultMyExpensesFilter,
  allExpenses: defaultAllExpensesFilter,
};

/** Where somebody stands in the spend tab, and what its lists are narrowed by. */
export const useExpenseStore = createPersonalStore<ExpenseStoreState>((set) => ({
  currentSelectedTab: 'toReview',
  approvalScope: ExpenseScope.MYSELF,
  toReviewFilters: defaultToReviewFilter,
  filters: DEFAULT_FILTERS,
  kinds: { myExpenses: 'report', allExpenses: 'report' },
  setCurrentSelectedTab: (currentSelectedTab) => set({ currentSelectedTab }),
  setApprovalScope: (approvalScope) => set({ approvalScope }),
  setToReviewFilters: (toReviewFilters) => set({ toReviewFilters }),
  setFilters: (tab, filters) =>
    set((state) => ({
      filters: { ...state.filters, [tab]: { ...state.filters[tab], ...filters } },
    })),
  setKind: (tab, kind) => set((state) => ({ kinds: { ...state.kinds, [tab]: kind } })),
}));
