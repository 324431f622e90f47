export type SpendSort = { sort_by: string; order: 'asc' | 'desc' };

/**
 * What a list of the spend tab is narrowed and ordered by. An empty text is no bound; what is
 * absent can't be chosen for that list.
 */
export type SpendFilters = {
  needsAttention: boolean;
  statusAll?: boolean;
  /** The one status chosen. */
  status?: string;
  minBillAmount: string;
  maxBillAmount: string;
  /** "07 Mar, 2026": created, or submitted, on that day or later. */
  creationDate: string;
  submissionDate: string;
  categoryIds?: number[];
  submitterIds?: number[];
  payrollSync?: string[];
  accountingSync?: string[];
  sort: SpendSort;
};

/** Each tab has filters for its reports and others for its claims. */
export type ExpenseFilters = { report: SpendFilters; claim: SpendFilters };

/** Stands for the service's own order. */
export const DEFAULT_SORT: SpendSort = { sort_by: 'updated_at', order: 'desc' };

const common: SpendFilters = {
  needsAttention: false,
  minBillAmount: '',
  maxBillAmount: '',
  creationDate: '',
  submissionDate: '',
  sort: DEFAULT_SORT,
};
const anyStatus = { ...common, statusAll: true, status: '' };

export const defaultToReviewFilter: SpendFilters = { ...common, submitterIds: [] };

export const defaultMyExpensesFilter: ExpenseFilters = {
  report: anyStatus,
  claim: { ...anyStatus, categoryIds: [] },
};

export const defaultAllExpensesFilter: ExpenseFilters = {
  report: { ...anyStatus, submitterIds: [], payrollSync: [], accountingSync: [] },
  claim: { ...anyStatus, categoryIds: [], submitterIds: [] },
};
