import type { BadgeAppearance } from '@/design-system/Badge/badgeText';

const STATUSES: Record<BadgeAppearance, readonly string[]> = {
  success: [
    'active',
    'approved',
    'earned_salary',
    'paid',
    'received',
    'closed',
    'submitted',
    'completed',
    'eligible',
  ],
  warning: [
    'pending',
    'pending_for_correction',
    'pending for correction',
    'adjusted',
    'late in',
    'early out',
    'policy_compliant_issue',
    'failed',
    'open',
    'exception',
  ],
  danger: ['rejected', 'missing_info', 'cancellation', 'no_policy'],
  info: [
    'draft',
    'inprocess',
    'cancelled_by_employee',
    'expired',
    'cancelled',
    'other',
    'unknown',
    'no record',
    'in_review',
    'in review',
    'paid_overtime',
    'time_off_in_lieu',
  ],
};

/** By the lower-cased status; one that isn't here is "info" as well. */
export const STATUS_BADGE_APPEARANCE: Partial<Record<string, BadgeAppearance>> = Object.fromEntries(
  Object.entries(STATUSES).flatMap(([appearance, statuses]) =>
    statuses.map((status) => [status, appearance as BadgeAppearance]),
  ),
);

export const getStatusBadgeAppearance = (status: string | null | undefined): BadgeAppearance =>
  STATUS_BADGE_APPEARANCE[status?.toLowerCase() ?? ''] ?? 'info';
