import type { SehaStatusFacts } from './sehaVerificationStatus';

type Text = string | number | null;

/** A person, whose id number may be in one of several fields. */
export type SehaPerson = {
  id?: number;
  is_saudi_national?: boolean | null;
  identification_info?: { document_number?: Text; document_type?: string | null } | null;
  document_number?: Text;
  iqama_number?: Text;
  national_id?: Text;
};

/**
 * The medical report that the service has found on Seha. Older responses use other names for some
 * fields.
 */
export type RawSehaReport = {
  sick_leave_id?: Text;
  certificate_id?: Text;
  leave_type?: string | null;
  leave_dates?: { from?: string | null; to?: string | null } | null;
  leave_duration?: unknown;
  facility_name?: string | null;
  issuing_facility?: string | null;
  dates_match?: unknown;
  leave_type_match?: unknown;
  checked_at?: string | null;
  last_checked_at?: string | null;
  verified_at?: string | null;
  submitted_seha_id?: Text;
};

/** The fields of a leave that concern its verification by Seha. */
export type SehaLeaveRequest = Omit<SehaStatusFacts, 'metadata'> & {
  id?: number;
  is_cancellation_request?: boolean | null;
  /** For a cancellation: the leave to be cancelled. */
  request?: SehaLeaveRequest | null;
  metadata?: { seha_id?: Text; seha_verification_status?: unknown } | null;
  seha_id?: Text;
  seha_verification_details?: RawSehaReport | null;
  seha_verification_rate_limit?: { exceeded?: boolean; resets_at?: string | null } | null;
  seha_beneficiary_id_error?: string | null;
  employee?: SehaPerson | null;
  employee_info?: Pick<SehaPerson, 'identification_info'> & { employee?: SehaPerson | null };
};
