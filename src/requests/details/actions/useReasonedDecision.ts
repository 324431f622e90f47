/*
 * Chooses the mutation that fits a decision with a reason, and sends it. All four mutations are
 * set up at each render from the route parameters; `decide` then runs exactly one of them, with
 * the caller's reactions. The two flags returned next to it let a screen follow the sending.
 */
import type { RequestRejectRouteParams } from '@/core/navigation/RouteParams';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import {
  useCancellationRequestMutation,
  useRequestRejectMutation,
  useReturnForCorrectionMutation,
} from '@/data/requests/requestMutations';
import type { ActionAnswer } from '@/data/requests/requestsApi';
import { useRejectReport } from '@/data/spend/reportWrites';
import type { ReasonFlow } from './ReasonFlow';

/**
 * Passed along with each single call of `decide`, not when the mutations are set up.
 */
type Reactions = {
  onSuccess: (answer: ActionAnswer) => void;
  onError: (failure: Error) => void;
};

/** Sends the decision for which a reason was entered. */
export function useReasonedDecision(
  { requestId, employeeId, expenseReportId }: RequestRejectRouteParams,
  known: RequestDetails | undefined,
) {
  const params = { request_id: requestId, employee_id: employeeId };
  const cancellation = useCancellationRequestMutation(params, {}, known);
  const correction = useReturnForCorrectionMutation(params, {}, known);
  const rejection = useRequestRejectMutation(params, {}, known);
  // Hooks can't be called conditionally, so this one is also set up without a report. `decide`
  // uses it only if there is an `expenseReportId`.
  const reportRejection = useRejectReport(expenseReportId ?? '', { place: 'list' });

  function decide(
    flow: ReasonFlow,
    reason: string,
    details: RequestDetails | undefined,
    reactions: Reactions,
  ) {
    // Tested before the report id, so a cancellation goes to the request even if the parameters
    // name an expense report.
    if (flow === 'cancellation') {
      const requestType = details?.request_type;
      void cancellation.mutate({ employeeId, requestId, requestType, reason }, reactions);
    } else if (expenseReportId) {
      // A report is rejected by its own id, which the hook already has, so only the comment is
      // sent.
      void reportRejection.mutate({ comments: reason }, reactions);
    } else if (flow === 'correction') {
      const asked = { employee_id: employeeId, params: { request_id: requestId, reason } };
      void correction.mutate(asked, reactions);
    } else void rejection.mutate({ id: details?.approval?.id ?? 0, comments: reason }, reactions);
  }

  return {
    decide,
    /** A decision on the same request is being sent, from this screen or another one. */
    isBusy: rejection.isBusy || reportRejection.isBusy,
    isSending: [cancellation, correction, rejection, reportRejection].some(
      ({ isPending }) => isPending,
    ),
  };
}
