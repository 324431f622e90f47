/*
 * Chooses the appearance of a badge from a status by looking it up in a table. The lookup lowers
 * the case but leaves spaces and underscores alone, which is why some statuses are listed in both
 * spellings. The `satisfies` clause makes the type check fail if a `RequestStatus` or `RowStatus`
 * has no entry.
 */
import type { RequestStatus, RowStatus } from '@/data/requests/RequestStatus';
import type { BadgeAppearance } from '@/design-system/Badge/badgeText';

/** Appearance by the lower-case status. Statuses that aren't listed are "info". */
export const STATUS_BADGE_APPEARANCE: Partial<Record<string, BadgeAppearance>> = {
  active: 'success',
  approved: 'success',
  earned_salary: 'success',
  paid: 'success',
  received: 'success',
  closed: 'success',
  submitted: 'success',
  completed: 'success',
  eligible: 'success',
  pending: 'warning',
  pending_for_correction: 'warning',
  'pending for correction': 'warning',
  adjusted: 'warning',
  'late in': 'warning',
  'early out': 'warning',
  policy_compliant_issue: 'warning',
  failed: 'warning',
  open: 'warning',
  exception: 'warning',
  rejected: 'danger',
  missing_info: 'danger',
  cancellation: 'danger',
  no_policy: 'danger',
  draft: 'info',
  inprocess: 'info',
  cancelled_by_employee: 'info',
  expired: 'info',
  cancelled: 'info',
  other: 'info',
  unknown: 'info',
  'no record': 'info',
  in_review: 'info',
  'in review': 'info',
  paid_overtime: 'info',
  time_off_in_lieu: 'info',
} satisfies Record<RequestStatus | RowStatus, BadgeAppearance> & Record<string, BadgeAppearance>;

/**
 * "Approved" is looked up as "approved" and gives "success". A missing status matches no entry and
 * gives "info".
 */
export const getStatusBadgeAppearance = (status: string | null | undefined): BadgeAppearance =>
  STATUS_BADGE_APPEARANCE[status?.toLowerCase() ?? ''] ?? 'info';
