/*
 * Reads the loosely typed facts of a leave into a strict record for display.
 * `parseSehaShowRequest` first settles the status and the leave type, and gives up if either
 * doesn't qualify; then it takes its fields through small converters that turn blank or unusable
 * values into undefined. It looks only at the record it is given, so the leave inside a
 * cancellation has to go through `withOuterSehaFallback` beforehand.
 */
import { getLeaveTypeName } from './getLeaveTypeName';
import type { RawSehaReport, SehaFacts, SehaPerson } from './SehaFacts';
import type { SehaBeneficiaryIdentification } from './sehaBeneficiaryRules';
import { isSehaEligibleLeaveType } from './sehaEligibility';
import {
  normalizeSehaVerificationStatus,
  resolveSehaVerificationStatus,
  type SehaVerificationStatus,
} from './sehaVerificationStatus';

export type SehaVerificationDetails = {
  sickLeaveId?: string;
  leaveType?: string;
  from?: string;
  to?: string;
  duration?: number;
  facilityName?: string;
  /** Only an explicit answer of the service tells: absent is no mismatch. */
  datesMatch?: boolean;
  leaveTypeMatch?: boolean;
  checkedAt?: string;
};

/** A leave that Seha checks, read for display. */
export type SehaShowRequest = {
  status: SehaVerificationStatus;
  leaveRequestId?: number;
  employeeId?: number;
  sehaId?: string;
  report?: SehaVerificationDetails;
  /** The employee's identity as the request knows it. */
  beneficiary: SehaBeneficiaryIdentification;
  /** What Seha said of that identity at the last check. */
  beneficiaryError?: string;
  /** Present when all attempts are used up. */
  limit?: { resetsAt?: string };
};

/**
 * The order of the arguments is their precedence. Numbers become text, so 0 counts as present:
 * `(null, ' ', 1020)` gives "1020", and `(0, 5)` gives "0".
 */
function pickTrimmedString(...values: unknown[]): string | undefined {
  return values.map((value) => String(value ?? '').trim()).find((text) => text !== '');
}

/**
 * `Number(null)` is 0 and `Number(undefined)` is NaN, so the two conditions together turn both
 * into undefined; "42" gives 42.
 */
function toId(value: unknown): number | undefined {
  const id = Number(value);
  return Number.isFinite(id) && id > 0 ? id : undefined;
}

/**
 * The text "false" isn't an answer: it becomes undefined and so can't count as a mismatch.
 */
const toBoolean = (value: unknown) => (typeof value === 'boolean' ? value : undefined);

function toNumber(value: unknown): number | undefined {
  // Going through the trimmed text keeps a blank from becoming 0, which is what `Number('')`
  // returns. "3" gives 3, "3 days" gives undefined.
  const text = pickTrimmedString(value);
  const number = Number(text);
  return text === undefined || Number.isNaN(number) ? undefined : number;
}

export function parseSehaVerificationDetails(
  raw: RawSehaReport | null | undefined,
): SehaVerificationDetails | undefined {
  if (typeof raw !== 'object' || raw === null) return undefined;
  const report = {
    sickLeaveId: pickTrimmedString(raw.sick_leave_id, raw.certificate_id),
    leaveType: pickTrimmedString(raw.leave_type),
    from: pickTrimmedString(raw.leave_dates?.from),
    checkedAt: pickTrimmedString(raw.checked_at, raw.last_checked_at, raw.verified_at),
  };
  // Only the four fields above prove that there is a report. An answer with nothing but a facility
  // or `dates_match` counts as none.
  if (!Object.values(report).some(Boolean)) return undefined;
  return {
    ...report,
    to: pickTrimmedString(raw.leave_dates?.to),
    duration: toNumber(raw.leave_duration),
    facilityName: pickTrimmedString(raw.facility_name, raw.issuing_facility),
    datesMatch: toBoolean(raw.dates_match),
    leaveTypeMatch: toBoolean(raw.leave_type_match),
  };
}

const numbersOf = (person: SehaPerson | null | undefined) => [
  person?.identification_info?.document_number,
  person?.document_number,
  person?.iqama_number,
  person?.national_id,
];

/**
 * The number, the type and the nationality are looked up separately, each on `employee` before the
 * person nested in `employee_info`. A nationality of `false` is kept; null moves on to the other
 * person.
 */
function parseBeneficiary({ employee, employee_info }: SehaFacts): SehaBeneficiaryIdentification {
  const other = employee_info?.employee;
  return {
    documentNumber: pickTrimmedString(
      ...numbersOf(employee),
      ...numbersOf(other),
      employee_info?.identification_info?.document_number,
    ),
    documentType: pickTrimmedString(
      employee?.identification_info?.document_type,
      other?.identification_info?.document_type,
    ),
    isSaudiNational: toBoolean(employee?.is_saudi_national ?? other?.is_saudi_national),
  };
}

/**
 * These are copied from the outer record where the leave has null or nothing. An empty text or
 * `false` on the leave counts as present and stays.
 */
const REPEATED = [
  'seha_id',
  'seha_verification_status',
  'seha_verification_details',
  'seha_verification_rate_limit',
  'seha_beneficiary_id_error',
] as const;

/** What the second record has and the first lacks. */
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

/** A cancellation repeats some of these facts of its leave: they stand on either record. */
export function withOuterSehaFallback(inner: SehaFacts, outer: SehaFacts = {}): SehaFacts {
  // Metadata is merged key by key, since taking the outer object whole would overwrite the leave's
  // own facts. An inner `seha_id` of "A" with an outer "B" and status "pending" gives "A" and
  // "pending". If the outer record has no metadata, the leave's stays untouched.
  const metadata = inner.metadata ?? {};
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

/** Nothing for leaves that Seha doesn't check. */
export function parseSehaShowRequest(leave: SehaFacts): SehaShowRequest | undefined {
  // A status that isn't one of Seha's, such as "approved", is normalized to null and ends the
  // parsing here.
  const status = normalizeSehaVerificationStatus(resolveSehaVerificationStatus(leave));
  if (!status || !isSehaEligibleLeaveType(getLeaveTypeName(leave))) return undefined;
  // `not_submitted` hides an ID even if one is stored; otherwise the metadata's comes before the
  // leave's own and the report's. The limit can be present without a `resetsAt`, when the service
  // names no time.
  const { metadata, seha_verification_details: raw, seha_verification_rate_limit: limit } = leave;
  return {
    status,
    leaveRequestId: toId(leave.id),
    employeeId: toId(leave.employee?.id ?? leave.employee_info?.employee?.id),
    sehaId:
      status === 'not_submitted'
        ? undefined
        : pickTrimmedString(metadata?.seha_id, leave.seha_id, raw?.submitted_seha_id),
    report: parseSehaVerificationDetails(raw),
    beneficiary: parseBeneficiary(leave),
    beneficiaryError: pickTrimmedString(leave.seha_beneficiary_id_error),
    limit: limit?.exceeded ? { resetsAt: pickTrimmedString(limit.resets_at) } : undefined,
  };
}
