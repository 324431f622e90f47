import { toastFailure } from '@/components/messages/toastFailure';
import { useRequestActions } from '@/data/requests/useRequestActions';
import type { DecisionReactions } from '@/data/requests/useRequestCancelAction';
import { useSickLeaveConfirmation } from '@/data/requests/useSickLeaveConfirmation';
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
  const { details, requestParams, isAwaited, unsentChange } = useOpenRequest();
  const actions = useRequestActions(details, requestParams, reactions);
  const question = useSickLeaveConfirmation({
    requestDetails: details,
    approve: actions.onApprove,
    bypassApproval: actions.bypassApproval,
    cancel: () => askToCancel(actions.onCancel),
  });
  const afterChange = async (approve: () => void) => {
    if (!unsentChange.current || (await unsentChange.current())) approve();
  };
  const loading = actions.loading || isAwaited;
  const isAsked = question.shouldShowSickConfirmation;
  return {
    ...actions,
    loading,
    onApprove: () =>
      isAsked ? question.openSickLeaveModal() : void afterChange(() => actions.onApprove()),
    bypassApproval: (archive?: boolean) =>
      isAsked
        ? question.openSickLeaveModal(true)
        : void afterChange(() => actions.bypassApproval(archive)),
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
