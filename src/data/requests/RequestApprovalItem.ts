/*
 * Describes the rows of the request lists as types only, with nothing checked at run time. A row
 * carries the approval and its people, and nests the request itself. All kinds share one flat
 * request shape, which `RequestDetails` builds on too, so `request_type` doesn't narrow which
 * members are present.
 */
import type { LeaveTypeFacts } from './seha/getLeaveTypeName';

type Named = { name?: string | null };
type NamedI18n = { name_i18n?: string | null };
type Airport = NamedI18n & { code?: string | null };
/**
 * Convert it before calculating: with "100" and 50, `+` gives "10050".
 */
type Amount = number | string | null;

/** A person in a row of the request lists. */
export type RequestListPerson = {
  id?: number;
  code?: string | null;
  name?: string | null;
  name_ar?: string | null;
  name_i18n?: string | null;
  full_name_i18n?: string | null;
  job_title?: string | null;
  job_title_i18n?: string | null;
  avatar?: string | null;
  avatar_thumb?: string | null;
  currency?: { code?: string | null } | null;
};

/** The request in such a row. Most members of `metadata` exist only for some kinds. */
export type ListedRequest = Pick<LeaveTypeFacts, 'leave_type_name'> & {
  /**
   * Id of the request itself, not of the approval that the row's `id` names.
   */
  id?: number;
  sequential_id?: number;
  status?: string | null;
  status_i18n?: string | null;
  created_at?: string | null;
  association_id?: number | null;
  reason?: string | null;
  reason_i18n?: string | null;
  seha_verification_status?: string | null;
  /**
   * Optional here, so that rows of other kinds can leave it out.
   */
  leave_type?: LeaveTypeFacts['leave_type'];
  returned_for_correction_by?: Named | null;
  cancelled_by?: Named | null;
  /**
   * Some names, such as `return_date`, also exist on the request itself. The type doesn't tie the
   * two together, so one may be set without the other.
   */
  metadata?: {
    title?: string | null;
    total_amount?: Amount;
    requested_amount?: Amount;
    /**
     * Has to be narrowed before use, unlike the member of the same name outside `metadata`.
     */
    seha_verification_status?: unknown;
    automation_event_action_id?: number | string | null;
    issue_date?: string | null;
    return_date?: string | null;
    total_cost_of_hours?: Amount;
  } | null;

  amount?: Amount;
  applied_days?: number | string | null;
  apply_date?: string | null;
  asset_types?: NamedI18n[] | null;
  assets?: NamedI18n[] | null;
  business_trip_city?: Named | null;
  category_i18n?: string | null;
  /**
   * A key that isn't in the record gives undefined, even where the compiler reports a string.
   */
  changeset?: Record<string, string> | null;
  charges?: Amount;
  city_name?: string | null;
  date?: string | null;
  departure_date?: string | null;
  document_file_type_name?: string | null;
  duration?: number | string | null;
  entry_type?: string | null;
  entry_type_i18n?: string | null;
  excuse_time?: number | string | null;
  excuse_type_i18n?: string | null;
  from?: string | null;
  from_date?: string | null;
  fund_date?: string | null;
  half_day_leave?: { time?: string | null } | null;
  hour_rate?: number | string | null;
  in_time?: string | null;
  included_additions?: { text?: string | null }[] | null;
  is_asset_clear?: boolean | null;
  issue_date?: string | null;
  last_working_day?: string | null;
  leave_date?: string | null;
  /**
   * The whole object can be null, but its `from` and `to` can only be absent.
   */
  leave_request?: {
    from?: string;
    to?: string;
    leave_type?: (Named & { label?: string | null }) | null;
  } | null;
  letter_type?: Named | null;
  loan_type?: Named | null;
  no_of_vacancies?: number | null;
  organization?: { currency_type?: string | null } | null;
  out_time?: string | null;
  payrun_amount?: Amount;
  payrun_month?: string | null;
  period?: number | string | null;
  reason_type_i18n?: string | null;
  request_days?: { date?: string | null }[] | null;
  resignation_reason?: string | null;
  return_date?: string | null;
  round_trip?: boolean | null;
  termination_type?: string | null;
  termination_type_i18n?: string | null;
  title?: string | null;
  title_ar?: string | null;
  title_en?: string | null;
  title_i18n?: string | null;
  to?: string | null;
  to_date?: string | null;
  total?: Amount;
  total_cost_of_hours?: Amount;
  travel_destination?: NamedI18n | null;
  travel_destinations?: {
    origin_airport?: Airport | null;
    destination_airport?: Airport | null;
    destination?: Airport | null;
  } | null;
};

/** One row of the request lists. */
export type RequestApprovalItem = {
  /** Id of the approval, with which the request is approved. */
  id?: number;
  /**
   * The only member that each row must have. It is a plain string, so a class name that
   * `REQUEST_TYPES` lacks also fits; `isRequestType` narrows it. For "LeaveCancellationRequest",
   * `splitRequestType` gives the kind "LeaveRequest".
   */
  request_type: string;
  request_type_i18n?: string | null;
  request_name_i18n?: string | null;
  /**
   * `RowStatus` spells these with spaces, as in "pending for correction", while a request's own
   * record has "pending_for_correction". As both are plain strings here, the compiler doesn't
   * notice a comparison with the wrong spelling.
   */
  status?: string | null;
  received_at?: string | null;
  time?: string | null;
  view_only?: boolean | null;
  assignee?: RequestListPerson | null;
  employee?: RequestListPerson | null;
  /**
   * May be missing or null, so check it before reading a member.
   */
  request?: ListedRequest | null;
  /** When the client requested this row, if that was before the page that holds it. */
  askedAt?: number;
};
