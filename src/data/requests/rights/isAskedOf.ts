import type { RequestApprovalItem } from '../RequestApprovalItem';

/** Whether a row waits for this person, or has no assignee. Nobody else can decide on it. */
export const isAskedOf = (
  { assignee }: Pick<RequestApprovalItem, 'assignee'>,
  userId: number | undefined,
): boolean => !assignee?.id || assignee.id === userId;
