import type { RequestApprovalItem } from '../RequestApprovalItem';
import { isAskedOf } from './isAskedOf';

/** Whether the request is still pending and can be decided on, not only viewed. */
export const isActionable = ({ status, view_only }: RequestApprovalItem): boolean =>
  status?.toLowerCase() === 'pending' && view_only !== true;

/** Whether a row has buttons for this person's decision. */
export const isWaitingFor = (row: RequestApprovalItem, userId: number | undefined): boolean =>
  isActionable(row) && isAskedOf(row, userId);
