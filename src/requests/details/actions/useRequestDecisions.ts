import { useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useRequestActions } from '@/data/requests/useRequestActions';
import type { DecisionReactions } from '@/data/requests/useRequestCancelAction';
import { useSickLeaveConfirmation } from '@/data/requests/useSickLeaveConfirmation';
import { Toast } from '@/design-system/Toast/Toast';
import { useChangeCheck } from '../../workflow/useChangeCheck';
import { useOpenRequest } from '../OpenRequestContext';
import { askToCancel } from './askToCancel';
import type { ReasonFlow } from './ReasonFlow';

/** The details stay open after a decision and show its result. Only people who left need a message. */
function useInPlaceReactions(): DecisionReactions {
  const navigation = useAppNavigation();
  return {
    onDone: ({ message: description }) => {
      if (description && !navigation.isFocused()) Toast.success({ description });
    },
    onFailure: toastFailure,
  };
}

/**
 * Decisions on the open request. Before an approval that changes a sick-leave year, the approver is
 * asked what happens to the balances. So the caller has to render a `SickLeaveApprovalSheet` with
 * `sickLeaveSheet`.
 */
export function useRequestDecisions(given?: DecisionReactions) {
  const inPlace = useInPlaceReactions();
  const reactions = given ?? inPlace;
  const request = useOpenRequest();
  const { details, requestParams, isAwaited, isIncomplete, getStanding, unsentChange } = request;
  const actions = useRequestActions(details, requestParams, {
    ...reactions,
    onDone: (answer) => {
      request.acceptOwn();
      reactions.onDone?.(answer);
    },
  });
  const approval = useChangeCheck(() => getStanding(true), request.countSaidChange);
  const reasoned = useChangeCheck(() => getStanding(false), request.countSaidChange);
  const [flow, setFlow] = useState<ReasonFlow>();
  const afterCheck = async (decide: () => void) => {
    if (!(await approval.check())) return;
    if (!unsentChange.current || (await unsentChange.current())) decide();
  };
  const approve = (archive?: boolean) => void afterCheck(() => actions.onApprove(archive));
  const bypassApproval = (archive?: boolean) =>
    void afterCheck(() => actions.bypassApproval(archive));
  const question = useSickLeaveConfirmation({
    requestDetails: details,
    approve,
    bypassApproval,
    cancel: () => askToCancel(actions.onCancel),
  });
  const loading = actions.loading || isAwaited || approval.isChecking || reasoned.isChecking;
  const cannotApprove = loading || isIncomplete;
  const isAsked = question.shouldShowSickConfirmation;
  return {
    ...actions,
    loading,
    /** Also true while an amount is missing. */
    cannotApprove,
    isApproving: actions.isApproving || approval.isChecking,
    onApprove: () => (isAsked ? question.openSickLeaveModal() : approve()),
    bypassApproval: (archive?: boolean) =>
      isAsked ? question.openSickLeaveModal(true) : bypassApproval(archive),
    /**
     * For decisions with a reason: `proceed` asks for the reason or sends it, if the request is
     * unchanged.
     */
    afterReasonCheck: async (next: ReasonFlow, proceed: () => void) => {
      setFlow(next);
      if (await reasoned.check()) proceed();
    },
    /** The decision with a reason for which the check is running. */
    checkedFlow: reasoned.isChecking ? flow : undefined,
    sickLeaveSheet: {
      showSickConfirmationSheet: question.showSickConfirmationSheet,
      setShowSickConfirmationSheet: question.setShowSickConfirmationSheet,
      onApprove: question.handleApprove,
      onArchive: question.handleArchive,
      onCancel: question.handleCancel,
      requestDetails: details,
      isBusy: cannotApprove,
    },
  };
}
