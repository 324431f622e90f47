import { sayFailure } from '@/core/http/sayFailure';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import type { RequestDetails, RequestDetailsParams } from './RequestDetails';
import {
  useBypassApprovalMutation,
  useBypassNotifyMutation,
  useRequestDetailsApproveMutation,
} from './requestMutations';
import {
  type DecisionReactions,
  reportMissingApproval,
  useRequestCancelAction,
} from './useRequestCancelAction';

/**
 * The default reactions: an alert tells the outcome, and a success leads back to the lists. Those
 * keep their rows, so that the next press meets what it was aimed at, unless `isNew` says that there
 * is another request to show.
 */
export function useDecisionAlerts(isNew = false): DecisionReactions {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return {
    onDone: ({ message }) => {
      alerts.alert('', message || t('updated_succefully'));
      if (!navigation.isFocused()) return;
      navigation.navigate('RequestsTabsScreen', isNew ? { resetRequests: true } : undefined);
    },
    onFailure: sayFailure,
  };
}

/** The decisions on a request that need no reason. */
export function useRequestActions(
  request: RequestDetails,
  params: RequestDetailsParams = {
    request_id: request.id ?? 0,
    employee_id: request.employee?.id ?? 0,
  },
  given?: DecisionReactions,
) {
  const said = useDecisionAlerts();
  const reactions = given ?? said;
  const options = { onSuccess: reactions.onDone, onError: reactions.onFailure };
  const approval = useRequestDetailsApproveMutation(params, options, request);
  const cancellation = useRequestCancelAction(request, params, reactions);
  const bypass = useBypassApprovalMutation(params, options, request);
  const reminder = useBypassNotifyMutation(params, options);
  const approvalId = request.approval?.id;

  const withApproval = (send: (id: number) => void) =>
    approvalId ? send(approvalId) : reportMissingApproval(reactions);

  return {
    /**
     * One of the decisions is being sent, from whichever screen. The others are refused meanwhile.
     */
    loading: approval.isBusy,
    isApproving: approval.isPending,
    isCancelling: cancellation.isPending,
    isBypassing: bypass.isPending,
    isReminding: reminder.isPending,

    /** `archive`: the sick leave is only recorded and doesn't change the balance. */
    onApprove: (archive = false) =>
      withApproval(
        (requestID) => void approval.mutate({ requestID, archive_leave_request: archive }),
      ),
    /** Approves in place of the assigned approver. */
    bypassApproval: (archive?: boolean) =>
      withApproval(
        (approval_id) => void bypass.mutate({ approval_id, archive_leave_request: archive }),
      ),
    remind: () => withApproval((approval_id) => void reminder.mutate({ approval_id })),
    onCancel: () => void cancellation.cancel(),
  };
}
