/*
 * Turns the filters of a report or claim list into query parameters. Both kinds share the amount
 * and date limits, the order, the status and the submitters, and each then adds its own lists. An
 * amount of '0' is still sent, since only the empty string is falsy.
 */
import type { QueryParams } from '@/core/http/encodeQuery';
import {
  type ClaimFilters,
  type CommonFilters,
  DEFAULT_SORT,
  type ReportFilters,
} from './ExpenseFilters';

/** Absent values are left out of the query, and empty lists name nothing. */
export const getCommonFilterQuery = (filters: CommonFilters): QueryParams => ({
  needs_attention: filters.needsAttention || undefined,
  requested_amount_from: filters.minBillAmount || undefined,
  requested_amount_to: filters.maxBillAmount || undefined,
  date_from: filters.creationDate || undefined,
  submitted_at_from: filters.submissionDate || undefined,
});

/**
 * The field alone decides whether an order is sent, so `updated_at` ascending sends none.
 * `statusAll` overrides a status that is still set.
 */
const getListFilterQuery = (filters: ReportFilters | ClaimFilters): QueryParams => ({
  ...getCommonFilterQuery(filters),
  ...(filters.sort.sort_by !== DEFAULT_SORT.sort_by && filters.sort),
  status: (!filters.statusAll && filters.status) || undefined,
  'employee_ids[]': filters.submitterIds,
});

export const getReportFilterQuery = (filters: ReportFilters): QueryParams => ({
  ...getListFilterQuery(filters),
  'payroll_sync_status[]': filters.payrollSync,
  'account_sync_status[]': filters.accountingSync,
});

export const getClaimFilterQuery = (filters: ClaimFilters): QueryParams => ({
  ...getListFilterQuery(filters),
  'category_ids[]': filters.categoryIds,
});
