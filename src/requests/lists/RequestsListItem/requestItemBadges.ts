import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import type { RowStatus } from '@/data/requests/RequestStatus';
import type { BadgeAppearance } from '@/design-system/Badge/badgeText';

/** By the lower-cased status; a row's own status has blanks where the request's has underscores. */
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

/** Whether the row still waits for the viewer, or for whoever is asked. */
export const isActionable = ({ status, view_only }: RequestApprovalItem): boolean =>
  status?.toLowerCase() === 'pending' && view_only !== true;
