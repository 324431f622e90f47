export type SpendSort = { sort_by: string; order: 'asc' | 'desc' };

/** What every list of the spend tab can be narrowed by; an empty text is no bound. */
export type CommonFilters = {
  needsAttention: boolean;
  minBillAmount: string;
  maxBillAmount: string;
  /** "07 Mar, 2026": created, or submitted, on that day or later. */
  creationDate: string;
  submissionDate: string;
  sort: SpendSort;
};

type StatusFilters = {
  statusAll: boolean;
  /** The one status chosen. */
  status: string;
};

export type ToReviewFilters = CommonFilters & { submitterIds: number[] };

export type ReportFilters = CommonFilters &
  StatusFilters & {
    submitterIds?: number[];
    payrollSync?: string[];
    accountingSync?: string[];
  };

export type ClaimFilters = CommonFilters &
  StatusFilters & { categoryIds: number[]; submitterIds?: number[] };

/** Each tab has filters for its reports and others for its claims. */
export type TabFilters = { report: ReportFilters; claim: ClaimFilters };

/** Stands for the service's own order. */
export const DEFAULT_SORT: SpendSort = { sort_by: 'updated_at', order: 'desc' };

const common: CommonFilters = {
  needsAttention: false,
  minBillAmount: '',
  maxBillAmount: '',
  creationDate: '',
  submissionDate: '',
  sort: DEFAULT_SORT,
};
const anyStatus: StatusFilters = { statusAll: true, status: '' };

export const defaultToReviewFilter: ToReviewFilters = { ...common, submitterIds: [] };

export const defaultMyExpensesFilter: TabFilters = {
  report: { ...common, ...anyStatus },
  claim: { ...common, ...anyStatus, categoryIds: [] },
};

export const defaultAllExpensesFilter: TabFilters = {
  report: {
    ...defaultMyExpensesFilter.report,
    submitterIds: [],
    payrollSync: [],
    accountingSync: [],
  },
  claim: { ...defaultMyExpensesFilter.claim, submitterIds: [] },
};
