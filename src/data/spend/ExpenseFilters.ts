export type SpendSort = { sort_by: string; order: 'asc' | 'desc' };

/**
 * The filters and the order of a list in the spend tab. An empty string sets no limit. Filters that
 * are undefined can't be chosen for that list.
 */
export type SpendFilters = {
  needsAttention: boolean;
  statusAll?: boolean;
  /** The chosen status. */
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

/** The service's own order, which isn't sent as a parameter. */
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
