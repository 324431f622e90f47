import type { ActiveLoan } from '../ActiveLoan';
import type { RequestPerson } from '../RequestDetails';
import type { TravelNeeds } from '../TravelNeeds';

type Days = number | string | null;
type Names = {
  name?: string | null;
  name_i18n?: string | null;
  name_en?: string | null;
  name_ar?: string | null;
};

/**
 * A colleague who is on leave at the same time. The overlap is the period in which both are away.
 */
export type TeamOnLeave = RequestPerson & {
  from?: string;
  to?: string;
  overlap_from?: string | null;
  overlap_to?: string | null;
  status?: string | null;
  status_i18n?: string | null;
};

export type AllocatedAsset = Names & { id?: number; asset_type?: Names | null };

export type LeavePayRate = {
  /** In percent. */
  rate: number;
  days: number;
  /**
   * The balance from which these days are deducted. Sick leaves have one for each sick-leave year.
   */
  employee_leave?: { from?: string | null; remaining_balance?: Days } | null;
};

/** The fields that only leaves have in their details. */
export type LeaveFacts = TravelNeeds & {
  leave_type_name_i18n: string | null;
  seha_id: string | number | null;
  is_require_vacation_salary: boolean;
  leave_pay_rates: LeavePayRate[] | null;
  requested_days: Days;
  pending_balance: Days;
  total_deducted_and_reserved_balance: Days;
  toil_balance_deduction_enabled: boolean;
  total_toil_deducted_and_reserved_balance: Days;
  toil_pending_balance: Days;
  active_loans: ActiveLoan[] | null;
  team_on_leave: TeamOnLeave[] | null;
  assets: AllocatedAsset[] | null;
  /** Approving this leave changes the employee's sick-leave year. */
  update_employee_leave_required: boolean;
  /** The approver may also choose to only record the leave, without changing the balance. */
  archive_or_update_employee_leave_required: boolean;
  active_employee_leave_from: string | null;
};
