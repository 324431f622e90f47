import { jLogger } from '@/core/logging/jLogger';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import type { RequestDetails, RequestDetailsParams } from './RequestDetails';
import { useRequestCancelMutation } from './requestMutations';
import type { ActionAnswer } from './requestsApi';

export type DecisionReactions = {
  onDone?: (answer: ActionAnswer) => void;
  /** Called without a failure when nothing could be sent. */
  onFailure: (failure?: unknown) => void;
};

/** Every decision needs the pending approval, except those of a super admin. */
export function reportMissingApproval({ onFailure }: DecisionReactions): void {
  jLogger.debugError(new Error('Approval ID is missing'), 'Request decision error');
  onFailure();
}

/** Cancels a request that can be cancelled without a cancellation request. */
export function useRequestCancelAction(
  data: RequestDetails | undefined,
  requestParams: RequestDetailsParams,
  reactions: DecisionReactions,
) {
  const isSuperAdmin = useCurrentUser((user) => user?.is_super_admin) === true;
  const { onDone: onSuccess, onFailure: onError } = reactions;
  const { mutate, isPending } = useRequestCancelMutation(
    requestParams,
    { onSuccess, onError },
    data,
  );

  async function cancel() {
    if (!data) return;
    const { id, employee, request_type, approval } = data;
    // A super admin can cancel a request even without a pending approval.
    if (!isSuperAdmin && !approval?.id) return reportMissingApproval(reactions);
    await mutate({
      isSuperAdmin,
      employeeId: employee?.id ?? requestParams.employee_id,
      requestId: id ?? requestParams.request_id,
      requestType: request_type,
      approvalId: approval?.id,
    });
  }

  return { cancel, isPending };
}
