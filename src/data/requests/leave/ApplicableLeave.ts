/** A type of leave that the employee can request, with the balance for it. */
export type ApplicableLeave = {
  leave_type: {
    id: number;
    leave_type?: string;
    name_i18n?: string;
    category?: string | null;
    is_reason_required?: boolean;
    is_attachment_required?: boolean;
    is_seha_id_required?: boolean;
  };
  leaves_pending?: number | null;
  is_seha_id_required?: boolean;
  id?: number;
  name_en?: string;
};

export type ToilBalance = { toil_available_balance?: number; booked_toil_balance?: number };

/** What the service calculates for a leave before it is filed. */
export type LeaveRequestPreview = {
  applied_days?: number;
  pay_rates?: {
    rate: number;
    days: number;
    employee_leave?: { from?: string; remaining_balance?: number };
  }[];
  total_deducted_and_reserved_balance?: number;
  total_toil_deducted_and_reserved_balance?: number;
  pending_balance?: number;
  toil_pending_balance?: number;
  leave_type?: { leave_type?: string; label?: string };
  update_employee_leave_required?: boolean;
  archive_or_update_employee_leave_required?: boolean;
  allowed_pregnancy_sick_leave?: boolean;
  /** The first day of the current sick-leave year. */
  active_employee_leave_from?: string | null;
};
