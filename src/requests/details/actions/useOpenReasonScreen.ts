/*
 * Prepares the query cache and then navigates to the screen on which a reason is entered. The
 * cache entry and the route parameters use the same two ids, so the details can be found there
 * under the ids that the screen receives.
 */
import { useQueryClient } from '@tanstack/react-query';
import type { RequestRejectRouteParams } from '@/core/navigation/RouteParams';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { QueryKeys } from '@/core/query/QueryKeys';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { useOpenRequest } from '../OpenRequestContext';

/** Returns a function that opens the screen for the reason of a decision. */
export function useOpenReasonScreen() {
  const navigation = useAppNavigation();
  const queryClient = useQueryClient();
  const { details, requestParams, employeeId } = useOpenRequest();
  return (flow: RequestRejectRouteParams['flow']) => {
    // The route parameter fills in if the details lack an id: "42" becomes 42.
    const requestId = details.id ?? Number(requestParams.request_id);
    // Details that are already cached win, so an entry that may be newer isn't overwritten.
    queryClient.setQueryData<RequestDetails>(
      QueryKeys.requests.details({ request_id: requestId, employee_id: employeeId }),
      (known) => known ?? details,
    );
    const requestType = details.request_type;
    navigation.navigate('RequestRejectScreen', { requestId, employeeId, requestType, flow });
  };
}
