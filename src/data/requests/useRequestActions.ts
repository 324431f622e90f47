import { sayFailure } from '@/core/http/sayFailure';
import { jLogger } from '@/core/logging/jLogger';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { alerts } from '@/platform/alerts';
import type { RequestDetails, RequestDetailsParams } from './RequestDetails';
import {
  useBypassApprovalMutation,
  useBypassNotifyMutation,
  useRequestCancelMutation,
  useRequestDetailsApproveMutation,
} from './requestMutations';
import type { ActionAnswer } from './requestsApi';

export type DecisionReactions = {
  onDone?: (answer: ActionAnswer) => void;
  /** Without a failure when nothing could be sent. */
  onFailure: (failure?: unknown) => void;
};

/** Where the request is not kept on screen: an alert says how it went, and success ends in the lists. */
export function useDecisionAlerts(): DecisionReactions {
  const navigation = useAppNavigation();
  return {
    onDone: ({ message }) => {
      if (message) alerts.alert('', message);
      if (!navigation.isFocused()) return;
      navigation.navigate('RequestsTabsScreen', { resetRequests: true });
    },
    onFailure: sayFailure,
  };
}

/** What can be decided about a request without giving a reason. */
export function useRequestActions(
  request: RequestDetails,
  params: RequestDetailsParams = {
    request_id: request.id ?? 0,
    employee_id: request.employee?.id ?? 0,
  },
  reactions?: DecisionReactions,
) {
  const said = useDecisionAlerts();
  const { onDone, onFailure } = reactions ?? said;
  const isSuperAdmin = useCurrentUser((user) => user?.is_super_admin) === true;
  const options = { onSuccess: onDone, onError: onFailure };
  const approval = useRequestDetailsApproveMutation(params, options, request);
  const cancellation = useRequestCancelMutation(params, options, request);
  const bypass = useBypassApprovalMutation(params, options, request);
  const reminder = useBypassNotifyMutation(params, options);
  const approvalId = request.approval?.id;

  function withApproval(send: (id: number) => void) {
    if (approvalId) return send(approvalId);
    jLogger.debugError(new Error('Approval ID is missing'), 'Request decision error');
    onFailure();
  }

  return {
    /** One of the decisions runs, from whatever screen; others are refused meanwhile. */
    loading: approval.isBusy,
    isApproving: approval.isPending,
    isCancelling: cancellation.isPending,
    isBypassing: bypass.isPending,
    isReminding: reminder.isPending,

    /** `archive`: a sick leave is kept for the record and leaves the balance as it is. */
    onApprove: (archive = false) =>
      withApproval(
        (requestID) => void approval.mutate({ requestID, archive_leave_request: archive }),
      ),
    /** Approves in the place of the one who should. */
    bypassApproval: (archive?: boolean) =>
      withApproval(
        (approval_id) => void bypass.mutate({ approval_id, archive_leave_request: archive }),
      ),
    remind: () => withApproval((approval_id) => void reminder.mutate({ approval_id })),
    onCancel: () => {
      const asked = {
        isSuperAdmin,
        employeeId: request.employee?.id ?? params.employee_id,
        requestId: request.id ?? params.request_id,
        requestType: request.request_type,
      };
      // A super admin cancels the request itself, whether or not anybody was to approve it.
      if (isSuperAdmin) void cancellation.mutate(asked);
      else withApproval((id) => void cancellation.mutate({ ...asked, approvalId: id }));
    },
  };
}
