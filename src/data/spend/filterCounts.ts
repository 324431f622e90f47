/*
 * Counts the chosen filters for each segment of a filter sheet and in total. A list counts once,
 * however many entries it holds.
 */
import { DEFAULT_SORT, type SpendFilters } from './ExpenseFilters';

/** The segments of a filter sheet. */
export type FilterSegment = 'status' | 'details' | 'submitter' | 'sort';

/**
 * An empty array is truthy, so lists are judged by their length.
 */
const countChosen = (values: (boolean | string | readonly unknown[] | undefined)[]) =>
  values.filter((value) => (typeof value === 'object' ? value.length > 0 : Boolean(value))).length;

/** The number of chosen filters in each segment. */
export function getSegmentCounts(filters: SpendFilters): Record<FilterSegment, number> {
  // Both share one count. `statusAll` must be exactly false: when undefined, a status isn't
  // counted.
  const hasStatus = filters.needsAttention || (filters.statusAll === false && filters.status);
  return {
    status: countChosen([hasStatus, filters.payrollSync, filters.accountingSync]),
    details: countChosen([
      filters.minBillAmount,
      filters.maxBillAmount,
      filters.creationDate,
      filters.submissionDate,
      filters.categoryIds,
    ]),
    submitter: countChosen([filters.submitterIds]),
    sort: countChosen([filters.sort.sort_by !== DEFAULT_SORT.sort_by]),
  };
}

/**
 * Two categories and a minimum amount give 2.
 */
export const getFilterCount = (filters: SpendFilters): number =>
  Object.values(getSegmentCounts(filters)).reduce((total, count) => total + count, 0);
