import { createPersonalStore } from '@/core/session/createPersonalStore';
import {
  defaultAllExpensesFilter,
  defaultMyExpensesFilter,
  defaultToReviewFilter,
  type ExpenseFilters,
  type SpendFilters,
} from './ExpenseFilters';
import { ExpenseScope } from './spendStatuses';

/** The tabs that show either reports or claims. */
export type ExpenseTab = 'myExpenses' | 'allExpenses';
export type SpendTab = 'toReview' | ExpenseTab;

type ExpenseStoreState = {
  currentSelectedTab: SpendTab;
  /** The scope of the tab on screen, in which new claims and reports are made. */
  approvalScope: ExpenseScope;
  toReviewFilters: SpendFilters;
  myExpenseFilters: ExpenseFilters;
  allExpenseFilters: ExpenseFilters;
  /** Whether the tab shows reports instead of claims. */
  isMyReportEnable: boolean;
  isAllReportEnable: boolean;
  setCurrentSelectedTab: (tab: SpendTab) => void;
  setApprovalScope: (scope: ExpenseScope) => void;
  setToReviewFilters: (filters: SpendFilters) => void;
  resetToReviewFilters: () => void;
  /** Members that are left out stay unchanged. */
  setMyExpenseFilters: (filters: Partial<ExpenseFilters>) => void;
  setAllExpenseFilters: (filters: Partial<ExpenseFilters>) => void;
  setIsMyReportEnable: (isEnabled: boolean) => void;
  setIsAllReportEnable: (isEnabled: boolean) => void;
};

/** The selected tab of the spend screen, and the filters of its lists. */
export const useExpenseStore = createPersonalStore<ExpenseStoreState>((set) => ({
  currentSelectedTab: 'toReview',
  approvalScope: ExpenseScope.MYSELF,
  toReviewFilters: defaultToReviewFilter,
  myExpenseFilters: defaultMyExpensesFilter,
  allExpenseFilters: defaultAllExpensesFilter,
  isMyReportEnable: true,
  isAllReportEnable: true,
  setCurrentSelectedTab: (currentSelectedTab) => set({ currentSelectedTab }),
  setApprovalScope: (approvalScope) => set({ approvalScope }),
  setToReviewFilters: (toReviewFilters) => set({ toReviewFilters }),
  resetToReviewFilters: () => set({ toReviewFilters: defaultToReviewFilter }),
  setMyExpenseFilters: (filters) =>
    set((state) => ({ myExpenseFilters: { ...state.myExpenseFilters, ...filters } })),
  setAllExpenseFilters: (filters) =>
    set((state) => ({ allExpenseFilters: { ...state.allExpenseFilters, ...filters } })),
  setIsMyReportEnable: (isMyReportEnable) => set({ isMyReportEnable }),
  setIsAllReportEnable: (isAllReportEnable) => set({ isAllReportEnable }),
}));
