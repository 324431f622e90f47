/*
 * Maps the service's status texts to a fixed list and decides whether a request in a list carries
 * a badge. The text is first taken from the request unchanged and then normalized; null means that
 * it isn't recognised, and so there is no badge. The type is derived from the array, so a status
 * added there is accepted by both.
 */
import { getLeaveTypeName, type LeaveTypeFacts } from './getLeaveTypeName';
import { isSehaEligibleLeaveType } from './sehaEligibility';

export const SEHA_VERIFICATION_API_STATUSES = [
  'pending',
  'seha_verified',
  'seha_mismatch',
  'not_found',
  'canceled',
  'in_progress',
  'error',
  'not_submitted',
] as const;

export type SehaVerificationStatus = (typeof SEHA_VERIFICATION_API_STATUSES)[number];

/**
 * Keys must be lowercase and trimmed, because the lookup uses cleaned text: ' Verified ' becomes
 * 'verified', then 'seha_verified'.
 */
const ALIASES = new Map<string, SehaVerificationStatus>([
  ['verified', 'seha_verified'],
  ['mismatch', 'seha_mismatch'],
  ['date_mismatch', 'seha_mismatch'],
  ['cancelled', 'canceled'],
]);

export function normalizeSehaVerificationStatus(
  status: string | null | undefined,
): SehaVerificationStatus | null {
  const text = status?.trim().toLowerCase() ?? '';
  const known = SEHA_VERIFICATION_API_STATUSES.find((candidate) => candidate === text);
  return known ?? ALIASES.get(text) ?? null;
}

export type SehaStatusFacts = LeaveTypeFacts & {
  seha_verification_status?: string | null;
  metadata?: { seha_verification_status?: unknown } | null;
};

/** The status as the service sent it. */
export function resolveSehaVerificationStatus(
  request: SehaStatusFacts | null | undefined,
): string | undefined {
  const fallback = request?.metadata?.seha_verification_status;
  // The request's own field wins unless it is null or undefined; metadata counts only if it holds
  // text.
  return request?.seha_verification_status ?? (typeof fallback === 'string' ? fallback : undefined);
}

/** Whether a request in a list carries a badge with its verification status. */
export function shouldShowSehaListSubStatus(
  request: SehaStatusFacts | null | undefined,
  showSehaFeatures: boolean | null | undefined,
): boolean {
  return (
    Boolean(showSehaFeatures) &&
    isSehaEligibleLeaveType(getLeaveTypeName(request)) &&
    normalizeSehaVerificationStatus(resolveSehaVerificationStatus(request)) !== null
  );
}
