import type { DecisionReactions } from '@/data/requests/useRequestCancelAction';
import { useSickLeaveConfirmation } from '@/data/requests/useSickLeaveConfirmation';
import { useOpenRequest } from '../OpenRequestContext';
import { useRequestDecisions } from './useRequestDecisions';

/**
 * The same decisions, but an approval that moves a sick-leave year asks first what happens to the
 * balances: whoever offers it draws the `SickLeaveApprovalSheet` with `sickLeaveSheet`.
 */
export function useConfirmedDecisions(reactions?: DecisionReactions) {
  const { details } = useOpenRequest();
  const decisions = useRequestDecisions(reactions);
  const question = useSickLeaveConfirmation({
    requestDetails: details,
    approve: decisions.onApprove,
    bypassApproval: decisions.bypassApproval,
  });
  const isAsked = question.shouldShowSickConfirmation;
  return {
    ...decisions,
    onApprove: () => (isAsked ? question.openSickLeaveModal() : decisions.onApprove()),
    bypassApproval: (archive?: boolean) =>
      isAsked ? question.openSickLeaveModal(true) : decisions.bypassApproval(archive),
    sickLeaveSheet: {
      showSickConfirmationSheet: question.showSickConfirmationSheet,
      setShowSickConfirmationSheet: question.setShowSickConfirmationSheet,
      onApprove: question.handleApprove,
      onArchive: question.handleArchive,
      requestDetails: details,
    },
  };
}
