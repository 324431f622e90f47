import {
  type ClaimFilters,
  DEFAULT_SORT,
  type ReportFilters,
  type ToReviewFilters,
} from './ExpenseFilters';

type AnyFilters = ToReviewFilters | ReportFilters | ClaimFilters;
/** Every field that one of the lists has; what a list lacks counts nothing. */
type AllFields = Partial<ToReviewFilters & ReportFilters & ClaimFilters>;

const SEGMENTS = ['status', 'details', 'submitter', 'sort'] as const;
/** The groups into which a filter sheet sorts its choices. */
export type FilterSegment = (typeof SEGMENTS)[number];

const countChosen = (values: (boolean | string | readonly unknown[] | undefined)[]) =>
  values.filter((value) => (typeof value === 'object' ? value.length > 0 : Boolean(value))).length;

/** How many choices narrow or order a list, by group. */
export function getSegmentCounts(filters: AnyFilters): Record<FilterSegment, number> {
  const all: AllFields = filters;
  const hasStatus = all.needsAttention || (all.statusAll === false && all.status);
  return {
    status: countChosen([hasStatus, all.payrollSync, all.accountingSync]),
    details: countChosen([
      all.minBillAmount,
      all.maxBillAmount,
      all.creationDate,
      all.submissionDate,
      all.categoryIds,
    ]),
    submitter: countChosen([all.submitterIds]),
    sort: countChosen([all.sort?.sort_by !== DEFAULT_SORT.sort_by]),
  };
}

export function getFilterCount(filters: AnyFilters): number {
  const counts = getSegmentCounts(filters);
  return SEGMENTS.reduce((total, segment) => total + counts[segment], 0);
}
