import { useQueryClient } from '@tanstack/react-query';
import { nameRow } from '@/data/requests/decidedNames';
import { isRowCurrent } from '@/data/requests/lists/isRowCurrent';
import { refreshRequestLists } from '@/data/requests/lists/refreshRequestLists';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { useChangeCheck } from '../workflow/useChangeCheck';

/** `useChangeCheck` for the row of a list. */
export function useRowCheck(item: RequestApprovalItem) {
  const queryClient = useQueryClient();
  return useChangeCheck(
    () => isRowCurrent(queryClient, item),
    () => refreshRequestLists(queryClient, (row) => nameRow(row) === nameRow(item)),
  );
}
