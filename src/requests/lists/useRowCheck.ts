import { useQueryClient } from '@tanstack/react-query';
import { nameRow } from '@/data/requests/decidedNames';
import { checkRow } from '@/data/requests/lists/checkRow';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useChangeCheck } from '../workflow/useChangeCheck';

/** `useChangeCheck` for the row of a list, to be called before anything is decided there. */
export function useRowCheck(item: RequestApprovalItem) {
  const queryClient = useQueryClient();
  const userId = useCurrentUser((user) => user?.id);
  const isCurrent = () => checkRow(queryClient, item, { userId });
  return { isCurrent, ...useChangeCheck(isCurrent, undefined, nameRow(item)) };
}
