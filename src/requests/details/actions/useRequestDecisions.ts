import { toastFailure } from '@/components/messages/toastFailure';
import { useRequestActions } from '@/data/requests/useRequestActions';
import type { DecisionReactions } from '@/data/requests/useRequestCancelAction';
import { useSickLeaveConfirmation } from '@/data/requests/useSickLeaveConfirmation';
import { useOpenRequest } from '../OpenRequestContext';
import { askToCancel } from './askToCancel';

/** Today's details stay open: what succeeds shows itself in them. */
const IN_PLACE: DecisionReactions = { onFailure: toastFailure };

/**
 * Decisions on the open request. An approval that moves a sick-leave year asks first what happens
 * to the balances: whoever offers it draws the `SickLeaveApprovalSheet` with `sickLeaveSheet`.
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
