/*
 * Reads leave records whose Seha facts may sit in several places and brings them into one shape
 * for display. The main path is parseSehaShowRequest, which settles the status, the Seha ID, the
 * report and the employee and copies everything else. For a cancellation, the raw records are
 * merged first, so that the parser can pick from the result. No function here changes its input.
 */
import type { RawSehaReport, SehaLeaveRequest, SehaPerson } from './SehaLeaveRequest';
import { normalizeSehaVerificationStatus } from './sehaVerificationStatus';

/** The medical report, prepared for display. */
export type SehaVerificationDetails = {
  /**
   * This ID, the leave type and both dates are empty strings when the report lacks them.
   */
  sick_leave_id: string;
  leave_type: string;
  facility_name?: string;
  leave_dates: { from: string; to: string };
  leave_duration?: number;
  /** Undefined when the service doesn't say; that doesn't count as a mismatch. */
  dates_match?: boolean;
  leave_type_match?: boolean;
  checked_at?: string;
};

export type SehaEmployee = {
  id?: number;
  is_saudi_national?: boolean;
  identification_info?: { document_number: string };
};

/**
 * A leave with its medical report prepared for display. All other fields are as the service sent
 * them.
 */
export type SehaShowRequest = Omit<SehaLeaveRequest, 'seha_verification_details'> & {
  seha_verification_details: SehaVerificationDetails | null;
};

function pickTrimmedString(...values: unknown[]): string | undefined {
  // Earlier arguments win, blank ones are skipped and numbers become text: ' ', 42 and undefined
  // give '42'.
  return values.map((value) => String(value ?? '').trim()).find((text) => text !== '');
}

type SehaIdPlaces = Pick<SehaLeaveRequest, 'metadata' | 'seha_id'> & {
  seha_verification_details?: object | null;
};

/** The ID that was sent for verification. */
export function resolveSehaLeaveId(leave: SehaIdPlaces): string | undefined {
  const report = leave.seha_verification_details as RawSehaReport | null | undefined;
  // The report's own sick_leave_id isn't consulted, because it doesn't show what was sent. A
  // parsed report no longer has submitted_seha_id, so parseSehaShowRequest reads the ID from the
  // raw leave and keeps it in seha_id.
  return pickTrimmedString(leave.metadata?.seha_id, leave.seha_id, report?.submitted_seha_id);
}

/** The ID to show: the one that was sent, or else that of the report. */
export const getSehaLeaveId = (leave: SehaIdPlaces): string | undefined =>
  resolveSehaLeaveId(leave) ??
  pickTrimmedString((leave.seha_verification_details as RawSehaReport | null)?.sick_leave_id);

export const getSehaReportCheckedAt = (leave: SehaShowRequest): string | undefined =>
  pickTrimmedString(leave.seha_verification_details?.checked_at);

function readDuration(value: unknown): number | undefined {
  // Number('') and Number(null) are both 0, which would pass for a known duration of zero days.
  const days = value === '' || (value ?? null) === null ? Number.NaN : Number(value);
  return Number.isNaN(days) ? undefined : days;
}

export function parseSehaVerificationDetails(value: unknown): SehaVerificationDetails | null {
  if (typeof value !== 'object' || value === null) return null;
  const raw = value as RawSehaReport;
  const sick_leave_id = String(raw.sick_leave_id ?? raw.certificate_id ?? '');
  const leave_type = String(raw.leave_type ?? '');
  const from = String(raw.leave_dates?.from ?? '');
  const checked_at = pickTrimmedString(raw.checked_at, raw.last_checked_at, raw.verified_at);
  // A facility, a duration or match flags alone don't make a report.
  if (!sick_leave_id && !leave_type && !from && !checked_at) return null;
  const facility_name = String(raw.facility_name ?? raw.issuing_facility ?? '');
  const leave_duration = readDuration(raw.leave_duration);
  const { dates_match, leave_type_match } = raw;
  // Optional fields are left out rather than set to undefined. A match flag must be a real
  // boolean: the text 'false' is truthy, so it is dropped instead of being converted.
  return {
    sick_leave_id,
    leave_type,
    leave_dates: { from, to: String(raw.leave_dates?.to ?? '') },
    ...(facility_name && { facility_name }),
    ...(leave_duration !== undefined && { leave_duration }),
    ...(typeof dates_match === 'boolean' && { dates_match }),
    ...(typeof leave_type_match === 'boolean' && { leave_type_match }),
    ...(checked_at && { checked_at }),
  };
}

/**
 * The order sets the precedence, as the first number that isn't blank is taken.
 */
const numbersOf = (person: SehaPerson | null | undefined) => [
  person?.identification_info?.document_number,
  person?.document_number,
  person?.iqama_number,
  person?.national_id,
];

type People = Pick<SehaLeaveRequest, 'employee' | 'employee_info'>;

/**
 * All places in employee come before those in employee_info, so a national_id on the former
 * outweighs a document number in the latter.
 */
export const getSehaEmployeeDocumentNumber = ({
  employee,
  employee_info,
}: People): string | undefined =>
  pickTrimmedString(
    ...numbersOf(employee),
    ...numbersOf(employee_info?.employee),
    employee_info?.identification_info?.document_number,
  );

/** Undefined when the request contains nothing about the employee. */
export function parseSehaEmployee(leave: People): SehaEmployee | undefined {
  const other = leave.employee_info?.employee;
  // Null becomes undefined here, so the checks below need only one comparison. An id of 0 and a
  // nationality of false still count as known.
  const id = leave.employee?.id ?? other?.id ?? undefined;
  const isSaudi = leave.employee?.is_saudi_national ?? other?.is_saudi_national ?? undefined;
  const document_number = getSehaEmployeeDocumentNumber(leave);
  if (id === undefined && isSaudi === undefined && !document_number) return undefined;
  return {
    ...(id !== undefined && { id }),
    ...(isSaudi !== undefined && { is_saudi_national: Boolean(isSaudi) }),
    ...(document_number && { identification_info: { document_number } }),
  };
}

export function parseSehaShowRequest(leave: SehaLeaveRequest): SehaShowRequest {
  const raw = leave.seha_verification_status ?? leave.metadata?.seha_verification_status;
  // The status keeps its original spelling, and an absent one doesn't turn into the text 'null'.
  const status = (raw ?? null) === null ? undefined : String(raw);
  const identity = parseSehaEmployee(leave);
  // The copy comes first so that the four settled fields replace the raw ones. A leave that wasn't
  // submitted loses its ID even if the record contains one. The two identification_info objects
  // are merged, because replacing the first would lose its other fields, such as the document
  // type.
  return {
    ...leave,
    seha_verification_status: status,
    seha_id:
      normalizeSehaVerificationStatus(status) === 'not_submitted'
        ? null
        : (resolveSehaLeaveId(leave) ?? leave.seha_id),
    seha_verification_details: parseSehaVerificationDetails(leave.seha_verification_details),
    employee: identity
      ? {
          ...leave.employee,
          ...identity,
          identification_info: {
            ...leave.employee?.identification_info,
            ...identity.identification_info,
          },
        }
      : leave.employee,
  };
}

/**
 * The metadata isn't listed, because it is merged key by key.
 */
const REPEATED = [
  'seha_id',
  'seha_verification_status',
  'seha_verification_details',
  'seha_verification_rate_limit',
  'seha_beneficiary_id_error',
] as const;

/** The fields that are missing in the first record and present in the second. */
const lacking = <Facts extends object>(
  facts: Facts,
  other: Facts,
  names: readonly (keyof Facts)[],
) =>
  Object.fromEntries(
    names
      .filter((name) => (facts[name] ?? null) === null && (other[name] ?? null) !== null)
      .map((name) => [name, other[name]]),
  );

/**
 * A cancellation repeats some of these fields of its leave. Either of the two records may contain
 * them.
 */
export function withOuterSehaFallback(
  inner: SehaLeaveRequest,
  outer?: SehaLeaveRequest | null,
): SehaLeaveRequest {
  if (!outer) return { ...inner };
  const metadata = inner.metadata ?? {};
  // The inner record wins, and the outer one fills only null or undefined fields. With seha_id
  // null and metadata { seha_id: 5, source: 'web' } inside, and 42 and { seha_id: 6 } outside, the
  // result has 42 and the inner metadata unchanged.
  return {
    ...inner,
    ...lacking(inner, outer, REPEATED),
    ...(outer.metadata && {
      metadata: {
        ...metadata,
        ...lacking(metadata, outer.metadata, ['seha_id', 'seha_verification_status']),
      },
    }),
  };
}

/**
 * The leave to verify on the first generation's details screen, from the record in the store. A
 * record that is left over from another request is ignored.
 */
export function buildSehaVerificationRequestForLegacyLeaveDetails(
  stored: SehaLeaveRequest | null | undefined,
  shownId: unknown,
): SehaLeaveRequest | undefined {
  // Without the null check, a record without an id would match an undefined shownId. The
  // comparison is strict, so 7 doesn't match '7'.
  if (!stored || (stored.id ?? null) === null || stored.id !== shownId) return undefined;
  if (!stored.is_cancellation_request) return stored;
  // The shown id is the cancellation's own, but the result carries the id of the leave that it is
  // about.
  return stored.request ? withOuterSehaFallback(stored.request, stored) : undefined;
}
