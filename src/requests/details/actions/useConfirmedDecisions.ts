import type { DecisionReactions } from '@/data/requests/useRequestCancelAction';
import { useSickLeaveConfirmation } from '@/data/requests/useSickLeaveConfirmation';
import { useOpenRequest } from '../OpenRequestContext';
import { askToCancel } from './askToCancel';
import { useRequestDecisions } from './useRequestDecisions';

/**
 * The same decisions, but an approval that moves a sick-leave year asks first what happens to the
 * balances: whoever offers it draws the `SickLeaveApprovalSheet` with `sickLeaveSheet`.
 */
export function useConfirmedDecisions(reactions?: DecisionReactions) {
  const { details, unsentChange } = useOpenRequest();
  const decisions = useRequestDecisions(reactions);
  const afterChange = async (approve: () => void) => {
    if (!unsentChange.current || (await unsentChange.current())) approve();
  };
  const question = useSickLeaveConfirmation({
    requestDetails: details,
    approve: decisions.onApprove,
    bypassApproval: decisions.bypassApproval,
    cancel: () => askToCancel(decisions.onCancel),
  });
  const isAsked = question.shouldShowSickConfirmation;
  return {
    ...decisions,
    onApprove: () =>
      isAsked ? question.openSickLeaveModal() : void afterChange(() => decisions.onApprove()),
    bypassApproval: (archive?: boolean) =>
      isAsked
        ? question.openSickLeaveModal(true)
        : void afterChange(() => decisions.bypassApproval(archive)),
    sickLeaveSheet: {
      showSickConfirmationSheet: question.showSickConfirmationSheet,
      setShowSickConfirmationSheet: question.setShowSickConfirmationSheet,
      onApprove: question.handleApprove,
      onArchive: question.handleArchive,
      onCancel: question.handleCancel,
      requestDetails: details,
    },
  };
}
