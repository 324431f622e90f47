import { useSickLeaveConfirmation } from '@/data/requests/useSickLeaveConfirmation';
import { useOpenRequest } from '../OpenRequestContext';
import { useToastedDecisions } from './useToastedDecisions';

/**
 * The same decisions, but an approval that moves a sick-leave year asks first what happens to the
 * balances: whoever offers it draws the `SickLeaveApprovalSheet` with `sickLeaveSheet`.
 */
export function useConfirmedDecisions() {
  const { details } = useOpenRequest();
  const decisions = useToastedDecisions();
  const question = useSickLeaveConfirmation({ ...decisions, requestDetails: details });
  const isAsked = question.shouldShowSickConfirmation;
  return {
    ...decisions,
    approve: () => (isAsked ? question.openSickLeaveModal() : decisions.approve()),
    bypassApproval: () =>
      isAsked ? question.openSickLeaveModal(true) : decisions.bypassApproval(),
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
