import type { QueryParams } from '@/core/http/encodeQuery';
import { DEFAULT_SORT, type SpendFilters } from './ExpenseFilters';

/** The requested status. `statusAll` overrides it. */
type AskedStatus = Pick<SpendFilters, 'status' | 'statusAll'>;

/**
 * The filters as query parameters. Undefined values and empty lists are left out of the address.
 */
export const getFilterQuery = (
  { status, statusAll }: AskedStatus,
  filters: SpendFilters | undefined,
): QueryParams => ({
  ...(filters?.sort.sort_by !== DEFAULT_SORT.sort_by && filters?.sort),
  status: (!statusAll && status) || undefined,
  needs_attention: filters?.needsAttention || undefined,
  requested_amount_from: filters?.minBillAmount || undefined,
  requested_amount_to: filters?.maxBillAmount || undefined,
  date_from: filters?.creationDate || undefined,
  submitted_at_from: filters?.submissionDate || undefined,
  'category_ids[]': filters?.categoryIds,
  'employee_ids[]': filters?.submitterIds,
  'payroll_sync_status[]': filters?.payrollSync,
  'account_sync_status[]': filters?.accountingSync,
});
