import type { TranslationKey } from '@/i18n/i18n';

/** The value goes to the service or names a choice; the label is translated when shown. */
export type FilterOption = { value: string; label: TranslationKey };

/** The first option of the sort, status and approver lists applies while nothing is chosen. */
export const SORT_FILTER = [
  { value: 'desc', label: 'newest_first' },
  { value: 'asc', label: 'oldest_first' },
] as const satisfies readonly FilterOption[];

export const APPROVALS_FILTER = [
  { value: 'self', label: 'my_approvals' },
  { value: 'others', label: 'team_requests' },
] as const satisfies readonly FilterOption[];

export const REQ_STATUS_FILTER = [
  { value: 'Pending', label: 'status.pending' },
  { value: 'Pending for Correction', label: 'pending_for_correction' },
  { value: 'Cancelled', label: 'status.cancelled' },
  { value: 'Rejected', label: 'status.rejected' },
  { value: 'Approved', label: 'status.approved' },
  { value: 'Expired', label: 'status.expired' },
] as const satisfies readonly FilterOption[];

export const REQ_TYPE_FILTER = [
  { value: 'Leave', label: 'be.admin_request.LeaveRequest' },
  { value: 'Excuse', label: 'label.excuse' },
  { value: 'Correction', label: 'label.punch_correction' },
  { value: 'Overtime', label: 'label.overtime' },
  { value: 'Business Trip', label: 'business_trip' },
  { value: 'Loan', label: 'be.admin_request.LoanRequest' },
  { value: 'Delegation', label: 'delegation' },
  { value: 'Letter', label: 'be.admin_request.LetterRequest' },
  { value: 'Expense Claim', label: 'label.expense_claim' },
  { value: 'Expense Report', label: 'spend.label.expense_reports' },
  { value: 'Asset', label: 'asset' },
  { value: 'Asset Clear', label: 'asset_clear' },
  { value: 'Hiring', label: 'label.hiring' },
  { value: 'Resignation', label: 'label.resignation' },
  { value: 'Offboarding', label: 'action.offboarding_request' },
  { value: 'Leave Resumption', label: 'be.attendance.timesheet.requests.leave_resumption_request' },
  { value: 'Info Change', label: 'info_change' },
  { value: 'Document', label: 'label.document' },
  { value: 'Exit Ee-entry Visa', label: 'label.exit_re-entry_visa' },
  { value: 'FlightTicketRequest', label: 'label.flight_ticket' },
  { value: 'RegularReviewRequest', label: 'label.payroll_review' },
  { value: 'EwaRequest', label: 'label.earned_salary' },
  { value: 'FinalSettlementRequest', label: 'module.payroll.final_settlement' },
  { value: 'VacationSettlementRequest', label: 'module.payroll.vacation_settlement' },
] as const satisfies readonly FilterOption[];

const FILTERS: Record<string, readonly FilterOption[]> = {
  sort: SORT_FILTER,
  approvers: APPROVALS_FILTER,
  status: REQ_STATUS_FILTER,
  type: REQ_TYPE_FILTER,
};

/** Nothing for the filters whose options come from the service or are no list. */
export function getFilterArrayByType(kind: string): readonly FilterOption[] {
  return FILTERS[kind] ?? [];
}
