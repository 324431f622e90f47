import type { TranslationKey } from '@/i18n/i18n';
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

const ALIASES = new Map<string, SehaVerificationStatus>([
  ['verified', 'seha_verified'],
  ['mismatch', 'seha_mismatch'],
  ['date_mismatch', 'seha_mismatch'],
  ['cancelled', 'canceled'],
]);

export type SehaListBadgeConfig = {
  labelKey: TranslationKey;
  appearance: 'success' | 'warning' | 'danger' | 'info';
  /** Name of a member of the kit's icons. */
  iconLeading?: 'CircleCheckSolid' | 'TriangleExclamation' | 'CircleExclamation';
};

const failed = (labelKey: TranslationKey): SehaListBadgeConfig => ({
  labelKey,
  appearance: 'danger',
  iconLeading: 'CircleExclamation',
});

const BADGES: Record<SehaVerificationStatus, SehaListBadgeConfig> = {
  seha_verified: {
    labelKey: 'seha_list_verified',
    appearance: 'success',
    iconLeading: 'CircleCheckSolid',
  },
  seha_mismatch: {
    labelKey: 'seha_list_info_mismatch',
    appearance: 'warning',
    iconLeading: 'TriangleExclamation',
  },
  not_found: failed('seha_list_report_not_found'),
  error: failed('seha_list_verification_error'),
  canceled: failed('seha_list_report_cancelled'),
  // Still being checked; "in_progress" is a check that ended without an answer.
  pending: { labelKey: 'seha_list_in_progress', appearance: 'info' },
  in_progress: { labelKey: 'seha_not_verified', appearance: 'info' },
  not_submitted: { labelKey: 'seha_not_verified', appearance: 'info' },
};

export function normalizeSehaVerificationStatus(
  status: string | null | undefined,
): SehaVerificationStatus | null {
  const text = status?.trim().toLowerCase() ?? '';
  const known = SEHA_VERIFICATION_API_STATUSES.find((candidate) => candidate === text);
  return known ?? ALIASES.get(text) ?? null;
}

/** The badge of a status in request lists. */
export function getSehaVerificationConfig(
  status: string | null | undefined,
): SehaListBadgeConfig | null {
  const known = normalizeSehaVerificationStatus(status);
  return known && BADGES[known];
}

export type SehaStatusFacts = LeaveTypeFacts & {
  seha_verification_status?: string | null;
  metadata?: { seha_verification_status?: unknown } | null;
};

/** As the service wrote it. */
export function resolveSehaVerificationStatus(
  request: SehaStatusFacts | null | undefined,
): string | undefined {
  const fallback = request?.metadata?.seha_verification_status;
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
