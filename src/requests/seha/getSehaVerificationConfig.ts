/*
 * Maps a raw check status to the label, colour and optional icon of its badge. The status is
 * normalized first, and the result is the key into a fixed table.
 */
import {
  normalizeSehaVerificationStatus,
  type SehaVerificationStatus,
} from '@/data/requests/seha/sehaVerificationStatus';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import type { TranslationKey } from '@/i18n/i18n';

export type SehaListBadgeConfig = {
  labelKey: TranslationKey;
  appearance: 'success' | 'warning' | 'danger' | 'info';
  /** A member of `IconEnum`. */
  iconLeading?: string;
};

/**
 * Shared look of the statuses where the check gave no usable report; they differ in the label
 * alone.
 */
const failed = (labelKey: TranslationKey): SehaListBadgeConfig => ({
  labelKey,
  appearance: 'danger',
  iconLeading: IconEnum.CircleExclamation,
});

/**
 * Typed as a `Record` over the status type, so a status added there without a badge here fails to
 * compile.
 */
const BADGES: Record<SehaVerificationStatus, SehaListBadgeConfig> = {
  seha_verified: {
    labelKey: 'seha_list_verified',
    appearance: 'success',
    iconLeading: IconEnum.CircleCheckSolid,
  },
  seha_mismatch: {
    labelKey: 'seha_list_info_mismatch',
    appearance: 'warning',
    iconLeading: IconEnum.TriangleExclamation,
  },
  not_found: failed('seha_list_report_not_found'),
  error: failed('seha_list_verification_error'),
  canceled: failed('seha_list_report_cancelled'),
  // The check still runs; "in_progress" is one that ended without a result.
  pending: { labelKey: 'seha_list_in_progress', appearance: 'info' },
  in_progress: { labelKey: 'seha_not_verified', appearance: 'info' },
  not_submitted: { labelKey: 'seha_not_verified', appearance: 'info' },
};

/** The badge of a status in request lists. */
export function getSehaVerificationConfig(
  status: string | null | undefined,
): SehaListBadgeConfig | null {
  // Spelling variants are settled here: "Verified" ends up at the `seha_verified` badge, whereas
  // "approved" is not a known status and gives null, which callers must handle.
  const known = normalizeSehaVerificationStatus(status);
  return known && BADGES[known];
}
