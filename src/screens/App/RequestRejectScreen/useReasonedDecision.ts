/*
 * Puts four mutations behind one `decide` function, which picks the call from the flow and the
 * presence of a report id. The caller's reactions go along with that call, and the two flags
 * combine the states of the mutations for the buttons and the loading display.
 */
import type { AppStackParams } from '@/core/navigation/RouteParams';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import {
  useCancellationRequestMutation,
  useRequestRejectMutation,
  useReturnForCorrectionMutation,
} from '@/data/requests/requestMutations';
import { useRejectReport } from '@/data/spend/reportWrites';
import type { ReasonFlow } from './ReasonFlow';

type Reactions = { onSuccess: () => void; onError: (failure: Error) => void };

/** Sends the one call that a reason belongs to. */
export function useReasonedDecision({
  requestId,
  employeeId,
  expenseReportId,
}: AppStackParams['RequestRejectScreen']) {
  const params = { request_id: requestId, employee_id: employeeId };
  const cancellation = useCancellationRequestMutation(params);
  const correction = useReturnForCorrectionMutation(params);
  const rejection = useRequestRejectMutation(params);
  // Hooks can't be called conditionally, so this one also exists for plain requests, with an empty
  // id. `decide` uses it just when there is a report id.
  const reportRejection = useRejectReport(expenseReportId ?? '');

  function decide(
    flow: ReasonFlow,
    reason: string,
    details: RequestDetails | undefined,
    reactions: Reactions,
  ) {
    // The order matters: a cancellation comes before the report id, and the report id before
    // 'correction'.
    if (flow === 'cancellation') {
      const requestType = details?.request_type;
      cancellation.mutate({ employeeId, requestId, requestType, reason }, reactions);
    } else if (expenseReportId) {
      // A second call during a pending report rejection is dropped, and its reactions never run.
      if (!reportRejection.isPending) reportRejection.mutate({ comments: reason }, reactions);
    } else if (flow === 'correction') {
      const asked = { employee_id: employeeId, params: { request_id: requestId, reason } };
      correction.mutate(asked, reactions);
    } else rejection.mutate({ id: details?.approval?.id ?? 0, comments: reason }, reactions);
  }

  return {
    decide,
    /** This decision or another one on the same request is under way. */
    isBusy: rejection.isBusy || reportRejection.isPending,
    isSending: [cancellation, correction, rejection, reportRejection].some(
      ({ isPending }) => isPending,
    ),
  };
}
