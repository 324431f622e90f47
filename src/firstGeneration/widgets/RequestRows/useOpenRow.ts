/*
 * Returns a function that hands a row to `openRequestItem`, together with the navigation, the
 * viewer's id and the kind of list. The callback passed along makes 'RequestDetailScreen' the
 * target for the details.
 */
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { openRequestItem } from '@/requests/lists/RequestsListItem/openRequestItem';

/** Opens a row in the first generation's details screen, whatever the kind of request. */
export function useOpenRow(isTeamRequest: boolean) {
  const navigation = useAppNavigation();
  const userId = useCurrentUser((user) => user?.id);
  // `sehaHrList` is added only if it has a value. Otherwise the screen's parameters lack the key
  // altogether.
  return (item: RequestApprovalItem) =>
    openRequestItem(
      item,
      { navigation, userId, isTeamRequest },
      (request_detail, _, { sehaHrList }) =>
        navigation.navigate('RequestDetailScreen', {
          request_detail,
          ...(sehaHrList && { sehaHrList }),
        }),
    );
}
