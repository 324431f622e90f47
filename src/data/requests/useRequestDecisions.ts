import { jLogger } from '@/core/logging/jLogger';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import type { RequestDetails, RequestDetailsParams } from './RequestDetails';
import {
  useBypassApprovalMutation,
  useBypassNotifyMutation,
  useRequestCancelMutation,
  useRequestDetailsApproveMutation,
} from './requestMutations';
import type { ActionAnswer } from './requestsApi';

type Reactions = {
  onDone?: (answer: ActionAnswer) => void;
  /** Without a failure when nothing could be sent. */
  onFailure: (failure?: unknown) => void;
};

/** What can be decided about an open request without giving a reason. */
export function useRequestDecisions(
  details: RequestDetails,
  params: RequestDetailsParams,
  { onDone, onFailure }: Reactions,
) {
  const isSuperAdmin = useCurrentUser((user) => user?.is_super_admin) === true;
  const options = { onSuccess: onDone, onError: onFailure };
  const approval = useRequestDetailsApproveMutation(params, options);
  const cancellation = useRequestCancelMutation(params, options);
  const bypass = useBypassApprovalMutation(params, options);
  const reminder = useBypassNotifyMutation(params, options);
  const approvalId = details.approval?.id;

  function withApproval(send: (id: number) => void) {
    if (approvalId) return send(approvalId);
    jLogger.debugError(new Error('Approval ID is missing'), 'Request decision error');
    onFailure();
  }

  return {
    /** One of the decisions runs, from whatever screen; others are refused meanwhile. */
    isBusy: approval.isBusy,
    isApproving: approval.isPending,
    isCancelling: cancellation.isPending,
    isBypassing: bypass.isPending,
    isReminding: reminder.isPending,

    /** `archive`: a sick leave is kept for the record and leaves the balance as it is. */
    approve: (archive = false) =>
      withApproval((requestID) => approval.mutate({ requestID, archive_leave_request: archive })),
    /** Approves in the place of the one who should. */
    bypassApproval: (archive?: boolean) =>
      withApproval((approval_id) => bypass.mutate({ approval_id, archive_leave_request: archive })),
    remind: () => withApproval((approval_id) => reminder.mutate({ approval_id })),
    cancel: () => {
      const asked = {
        isSuperAdmin,
        employeeId: details.employee?.id ?? params.employee_id,
        requestId: details.id ?? params.request_id,
        requestType: details.request_type,
      };
      // A super admin cancels the request itself, whether or not anybody was to approve it.
      if (isSuperAdmin) cancellation.mutate(asked);
      else withApproval((id) => cancellation.mutate({ ...asked, approvalId: id }));
    },
  };
}

export type RequestDecisions = ReturnType<typeof useRequestDecisions>;
