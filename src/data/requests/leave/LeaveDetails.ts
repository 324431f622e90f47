import type { RequestDetails } from '../RequestDetails';

/** A type of leave as a request carries it, and as forms offer it. */
export type LeaveTypeRecord = {
  id: number;
  /** One of `LeaveTypeEnum`, or another kind. */
  leave_type?: string;
  category?: string | null;
  label?: string;
  is_reason_required?: boolean;
  is_attachment_required?: boolean;
  is_seha_id_required?: boolean;
};

/** What a leave has beside the fields of every request. */
export type LeaveDetails = Omit<RequestDetails, 'leave_type'> & {
  leave_type?: LeaveTypeRecord;
  is_require_vacation_salary?: boolean;
  toil_balance_deduction_enabled?: boolean;
  require_ticket?: boolean;
  ticket_info?: { family_details?: { id: number; name?: string }[] } | null;
  is_re_entry_exit?: boolean;
  exit_reentry_info?: {
    entry_type?: 'Single' | 'Multiple';
    /** Months. */
    period?: number | string;
    apply_date?: string;
  } | null;
  seha_id?: string | null;
};
