import type { AppStackParams } from '@/core/navigation/RouteParams';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useOpenRequest } from '../OpenRequestContext';

type Flow = AppStackParams['RequestRejectScreen']['flow'];

/** Leads to where a decision gets its reason. */
export function useOpenReasonScreen() {
  const navigation = useAppNavigation();
  const { requestParams } = useOpenRequest();
  return (flow: Flow) =>
    navigation.navigate('RequestRejectScreen', {
      requestId: Number(requestParams.request_id),
      employeeId: Number(requestParams.employee_id),
      flow,
    });
}
