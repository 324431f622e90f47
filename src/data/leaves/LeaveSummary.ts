/** One leave of the summary; dates are "YYYY-MM-DD". */
export type LeaveEntry = {
  id?: number;
  leave_type?: string | null;
  start_date?: string | null;
  end_date?: string | null;
  applied_days?: number | null;
  deducted_balance?: number | null;
  reserved_balance?: number | null;
  status?: string | null;
  leave_resumption_keys?: { confirm?: boolean } | null;
};

export type LeaveSummary = {
  /** Days, possibly fractions of one. */
  annual_leave?: {
    annual_leave_days?: number | null;
    year_starting_balance?: number | null;
    used?: number | null;
    pending?: number | null;
    year_end_balance?: number | null;
  } | null;
  running_leaves?: LeaveEntry[] | null;
  /** Spelled as the service spells it. */
  upcomming_leaves?: LeaveEntry[] | null;
};
