/*
 * Draws a team member's request through `RequestListRow` and puts decision buttons inside it when
 * `useCanDecide` allows them. Approving uses `onApproveAction`, while `onReject` is handed over as
 * the way to ask for a reason, so the parent handles that step and reports the sending back
 * through `isReasonSent`.
 */
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { onApproveAction } from '../../data/requests/requestsListActions';
import { useCanDecide } from '../../widgets/RequestRows/useCanDecide';
import { useRowDecision } from '../../widgets/RequestRows/useRowDecision';
import { RequestListRow } from '../card/RequestListRow';
import { RowDecision } from '../card/RowDecision';

type Props = {
  item: RequestApprovalItem;
  /** A rejection of this request is being sent. */
  isReasonSent: boolean;
  onPress: () => void;
  onReject: () => void;
};

/**
 * The `typeof` check also lets null through, hence the `?.` after it. Sick leave hides the approve
 * button only; the reject button stays.
 */
const isSickLeave = ({ request }: RequestApprovalItem) =>
  typeof request?.leave_type === 'object' && request.leave_type?.leave_type === 'sick';

/** A request of a team member, with buttons for the decisions that the viewer can make. */
export function TeamRequestRow({ item, isReasonSent, onPress, onReject }: Props) {
  const { approve, reject, isBusy } = useRowDecision(item, {
    approveRequest: onApproveAction,
    askReason: onReject,
    isReasonSent,
  });
  const canDecide = useCanDecide(item);
  return (
    <RequestListRow isTeam item={item} onPress={onPress}>
      {canDecide ? (
        <RowDecision
          hideApproveBtn={isSickLeave(item)}
          isBusy={isBusy}
          onApprove={() => void approve()}
          onReject={() => void reject()}
        />
      ) : undefined}
    </RequestListRow>
  );
}
