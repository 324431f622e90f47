import { toastFailure } from '@/components/messages/toastFailure';
import { useRequestActions } from '@/data/requests/useRequestActions';
import type { DecisionReactions } from '@/data/requests/useRequestCancelAction';
import { useSickLeaveConfirmation } from '@/data/requests/useSickLeaveConfirmation';
import { useChangeCheck } from '../../workflow/useChangeCheck';
import { useOpenRequest } from '../OpenRequestContext';
import { askToCancel } from './askToCancel';

/** The details stay open after a decision and show its result, so only failures need a message. */
const IN_PLACE: DecisionReactions = { onFailure: toastFailure };

/**
 * Decisions on the open request. Before an approval that changes a sick-leave year, the approver is
 * asked what happens to the balances. So the caller has to render a `SickLeaveApprovalSheet` with
 * `sickLeaveSheet`.
 */
export function useRequestDecisions(reactions = IN_PLACE) {
  const { details, requestParams, isAwaited, isCurrent, unsentChange } = useOpenRequest();
  const actions = useRequestActions(details, requestParams, reactions);
  const { check, isChecking } = useChangeCheck(isCurrent);
  const afterCheck = async (decide: () => void) => {
    if (!(await check())) return;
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
  const loading = actions.loading || isAwaited || isChecking;
  const isAsked = question.shouldShowSickConfirmation;
  return {
    ...actions,
    loading,
    isApproving: actions.isApproving || isChecking,
    onApprove: () => (isAsked ? question.openSickLeaveModal() : approve()),
    bypassApproval: (archive?: boolean) =>
      isAsked ? question.openSickLeaveModal(true) : bypassApproval(archive),
    sickLeaveSheet: {
      showSickConfirmationSheet: question.showSickConfirmationSheet,
      setShowSickConfirmationSheet: question.setShowSickConfirmationSheet,
      onApprove: question.handleApprove,
      onArchive: question.handleArchive,
      onCancel: question.handleCancel,
      requestDetails: details,
      isBusy: loading,
    },
  };
}
