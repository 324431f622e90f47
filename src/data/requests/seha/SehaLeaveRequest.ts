import type { SehaStatusFacts } from './sehaVerificationStatus';

type Text = string | number | null;

/** Somebody's identity, whose number stands in one of several places. */
export type SehaPerson = {
  id?: number;
  is_saudi_national?: boolean | null;
  identification_info?: { document_number?: Text; document_type?: string | null } | null;
  document_number?: Text;
  iqama_number?: Text;
  national_id?: Text;
};

/** The medical report as the service found it on Seha; older answers use the second names. */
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

/** What a leave says about its check against Seha. */
export type SehaLeaveRequest = Omit<SehaStatusFacts, 'metadata'> & {
  id?: number;
  is_cancellation_request?: boolean | null;
  /** The leave that would be cancelled. */
  request?: SehaLeaveRequest | null;
  metadata?: { seha_id?: Text; seha_verification_status?: unknown } | null;
  seha_id?: Text;
  seha_verification_details?: RawSehaReport | null;
  seha_verification_rate_limit?: { exceeded?: boolean; resets_at?: string | null } | null;
  seha_beneficiary_id_error?: string | null;
  employee?: SehaPerson | null;
  employee_info?: Pick<SehaPerson, 'identification_info'> & { employee?: SehaPerson | null };
};
