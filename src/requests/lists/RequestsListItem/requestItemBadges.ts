import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import type { RowStatus } from '@/data/requests/RequestStatus';
import type { BadgeAppearance } from '@/design-system/Badge/badgeText';

/**
 * Appearance by the lower-case status. The status of a row has spaces where that of a request has
 * underscores.
 */
export const REQUEST_ITEM_BADGE_APPEARANCE_BY_STATUS: Partial<Record<string, BadgeAppearance>> = {
  approved: 'success',
  expired: 'warning',
  pending: 'warning',
  cancelled: 'info',
  'pending for correction': 'warning',
  rejected: 'danger',
} satisfies Record<RowStatus, BadgeAppearance>;

export function getRequestItemBadgeAppearance({
  status,
  request,
}: Pick<RequestApprovalItem, 'status' | 'request'>): BadgeAppearance {
  const [own, row] = [request?.status, status].map(
    (text) => REQUEST_ITEM_BADGE_APPEARANCE_BY_STATUS[text?.toLowerCase() ?? ''],
  );
  return own ?? row ?? 'info';
}
