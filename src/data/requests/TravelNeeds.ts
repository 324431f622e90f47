/**
 * The flight ticket and the exit re-entry visa that are requested with a leave or a business trip.
 */
export type TravelNeeds = {
  require_ticket: boolean;
  ticket_info: {
    leaving_date?: string | null;
    returning_date?: string | null;
    family_details?: { id?: number; name?: string | null }[] | null;
    number_of_tickets?: number | string | null;
    status?: string | null;
    status_i18n?: string | null;
  } | null;
  is_re_entry_exit: boolean;
  exit_reentry_info: {
    entry_type?: string | null;
    entry_type_i18n?: string | null;
    /** In months. */
    period?: number | string | null;
    apply_date?: string | null;
  } | null;
};
