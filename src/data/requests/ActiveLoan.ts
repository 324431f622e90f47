/** A loan that the requester is still paying back. */
export type ActiveLoan = {
  id?: number;
  loan_type?: { name?: string | null } | null;
  status?: string | null;
  status_i18n?: string | null;
  pending_amount?: number | string | null;
  amount?: number | string | null;
  return_date?: string | null;
};
