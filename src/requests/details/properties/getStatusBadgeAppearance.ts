import type { BadgeAppearance } from '@/design-system/Badge/badgeText';

const STATUSES: Record<Exclude<BadgeAppearance, 'info'>, readonly string[]> = {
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
};

/** By the lower-cased status; what isn't here is "info". */
export const STATUS_BADGE_APPEARANCE: Partial<Record<string, BadgeAppearance>> = Object.fromEntries(
  Object.entries(STATUSES).flatMap(([appearance, statuses]) =>
    statuses.map((status) => [status, appearance as BadgeAppearance]),
  ),
);

export const getStatusBadgeAppearance = (status: string | null | undefined): BadgeAppearance =>
  STATUS_BADGE_APPEARANCE[status?.toLowerCase() ?? ''] ?? 'info';
