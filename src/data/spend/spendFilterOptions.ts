/*
 * Fixed lists of filter choices for claims and reports, each choice pairing a value with the
 * translation key of its label. Claims and reports share the common statuses and differ only in
 * what is added to them. `getFilterArrayByType` picks a list by the kind of filter and the type of
 * record. It doesn't return the sync lists, which have to be imported directly.
 */
import type { TranslationKey } from '@/i18n/i18n';
import { SORT_FILTER } from '../requests/requestFilters';
import { ClaimStatus, ExpenseScope, ReportStatus } from './spendStatuses';

export type SpendFilterOption = { value: string; label: TranslationKey };

const { MYSELF, MYSELF_SUBORDINATES, ALL } = ExpenseScope;

export const EXPENSE_REPORT_APPROVAL_FILTER: readonly SpendFilterOption[] = [
  { value: MYSELF, label: 'spend.label.my_reports' },
  { value: MYSELF_SUBORDINATES, label: 'spend.label.team_reports' },
  { value: ALL, label: 'spend.label.all' },
];

export const EXPENSE_APPROVAL_FILTER: readonly SpendFilterOption[] = [
  { value: MYSELF, label: 'spend.label.my_expense_claims' },
  { value: MYSELF_SUBORDINATES, label: 'spend.label.team_expense_claims' },
  { value: ALL, label: 'spend.label.all' },
];

/**
 * Reports are offered these values too, although they come from `ClaimStatus`, so `ReportStatus`
 * has to use the same texts for these four.
 */
const COMMON_STATUSES: readonly SpendFilterOption[] = [
  { value: ClaimStatus.DRAFT, label: 'spend.status.draft' },
  { value: ClaimStatus.IN_REVIEW, label: 'spend.status.in_review' },
  { value: ClaimStatus.APPROVED, label: 'spend.status.approved' },
  { value: ClaimStatus.REJECTED, label: 'spend.status.rejected' },
];
/**
 * Kept apart from the common statuses so that it can stay last, behind the paid status in the list
 * for reports.
 */
const NEEDS_ATTENTION: SpendFilterOption = {
  value: 'needs_attention',
  label: 'spend.label.needs_attention',
};

export const CLAIM_STATUS_FILTER = [...COMMON_STATUSES, NEEDS_ATTENTION];

/** Only reports are paid. */
export const CLAIM_REPORT_STATUS_FILTER: readonly SpendFilterOption[] = [
  ...COMMON_STATUSES,
  { value: ReportStatus.PAID, label: 'spend.status.paid' },
  NEEDS_ATTENTION,
];

export const ACCOUNTING_SYNC_FILTER: readonly SpendFilterOption[] = [
  { value: 'synced', label: 'spend.status.synced' },
  { value: 'partially_synced', label: 'spend.label.partially_synced' },
  { value: 'sync_failed', label: 'spend.label.sync_failed' },
  { value: 'not_synced', label: 'spend.status.not_synced' },
];

/** A payroll contains a report as a whole, so it is never partially synced. */
export const PAYROLL_SYNC_FILTER = ACCOUNTING_SYNC_FILTER.filter(
  ({ value }) => value !== 'partially_synced',
);

/** "claimReport" selects the options for reports, anything else those for claims. */
export function getFilterArrayByType(
  kind: string,
  type?: string,
): readonly { value: string; label: string }[] {
  const isReport = type === 'claimReport';
  if (kind === 'status') return isReport ? CLAIM_REPORT_STATUS_FILTER : CLAIM_STATUS_FILTER;
  if (kind === 'approvers') {
    // These options are scopes, such as own or team records, not a list of approvers as the kind
    // suggests.
    return isReport ? EXPENSE_REPORT_APPROVAL_FILTER : EXPENSE_APPROVAL_FILTER;
  }
  // Sort options are the same for both types. An unknown kind gives an empty list rather than
  // undefined.
  return kind === 'sort' ? SORT_FILTER : [];
}
