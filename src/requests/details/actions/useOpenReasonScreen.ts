import type { RequestRejectRouteParams } from '@/core/navigation/RouteParams';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useOpenRequest } from '../OpenRequestContext';

type Flow = RequestRejectRouteParams['flow'];

/** Leads to where a decision gets its reason. */
export function useOpenReasonScreen() {
  const navigation = useAppNavigation();
  const { details, requestParams } = useOpenRequest();
  return (flow: Flow) =>
    navigation.navigate('RequestRejectScreen', {
      requestId: details.id ?? Number(requestParams.request_id),
      // Not the one under whom it was opened: a notification may name nobody.
      employeeId: details.employee?.id ?? Number(requestParams.employee_id),
      flow,
    });
}
