import { QueryKeys } from '@/core/query/QueryKeys';
import { useWrite, type WriteReactions } from '@/core/query/useWrite';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { nameApproval, nameDetails } from './decidedNames';
import type { Decision } from './decisions';
import { updateOvertimeCompensationAndRate } from './overtimeApi';
import type { RequestDetails, RequestDetailsParams } from './RequestDetails';
import { refreshRequests } from './refreshRequests';
import {
  cancelRequest,
  postApproveRequest,
  postBypassNotify,
  postCancellationRequest,
  postRequestComment,
  postRequestReject,
  putBypassApproval,
  putRequestReturnForCorrection,
} from './requestsApi';
import { updateSehaId } from './seha/sehaApi';
import { useDecisionWrite } from './useDecisionWrite';

/** Approves from a row of a list, which contains the approval but not the request's details. */
export function useRequestApproveMutation(
  approvalId: number | string | undefined,
  reactions?: WriteReactions,
) {
  const dispatch = useAppDispatch();
  const name = nameApproval(approvalId);
  return useDecisionWrite<void>(
    {
      name,
      place: 'list',
      decision: 'approved',
      send: () => postApproveRequest({ requestID: approvalId ?? '' }),
      changes: () => refreshRequests(dispatch, name),
    },
    reactions,
  );
}

type Settings<Variables, Answer> = {
  send: (variables: Variables) => Promise<Answer>;
  decision?: Decision;
  /** The write creates another request. */
  isNew?: boolean;
};

/** A write that decides on a request, or changes the data on which approvers decide. */
const createDecision =
  <Variables, Answer>({ send, decision, isNew = false }: Settings<Variables, Answer>) =>
  (
    { request_id }: RequestDetailsParams,
    reactions?: WriteReactions<Answer, Variables>,
    /** Contains the approval, by which the lists identify the request. */
    details: RequestDetails = { id: Number(request_id) },
  ) => {
    const dispatch = useAppDispatch();
    const name = nameDetails(details);
    const changes = () => refreshRequests(dispatch, isNew ? 'new' : name);
    return useDecisionWrite({ name, place: 'details', decision, send, changes }, reactions);
  };

export const useRequestDetailsApproveMutation = createDecision({
  send: postApproveRequest,
  decision: 'approved',
});

/** Approves in place of the assigned approver. */
export const useBypassApprovalMutation = createDecision({
  send: putBypassApproval,
  decision: 'approved',
});

export const useRequestCancelMutation = createDecision({
  send: cancelRequest,
  decision: 'cancelled',
});

export const useRequestRejectMutation = createDecision({
  send: postRequestReject,
  decision: 'rejected',
});

export const useReturnForCorrectionMutation = createDecision({
  send: putRequestReturnForCorrection,
  decision: 'returned',
});

/** Requests the cancellation of an approved request. */
export const useCancellationRequestMutation = createDecision({
  send: postCancellationRequest,
  isNew: true,
});

export const useOvertimeCompensationUpdateMutation = createDecision({
  send: updateOvertimeCompensationAndRate,
});

export const useSehaVerificationSubmit = createDecision({ send: updateSehaId });

/** A write that changes only the details of one request. */
const createAddition =
  <Variables, Answer>(
    action: string,
    send: (variables: Variables) => Promise<Answer>,
    isRepeatable = false,
  ) =>
  (params: RequestDetailsParams, reactions?: WriteReactions<Answer, Variables>) =>
    useWrite(
      {
        name: [action, params.request_type, params.request_id],
        send,
        changes: [QueryKeys.requests.details(params)],
        // Somebody may have decided on the request meanwhile.
        isReadAfterRefusal: true,
        isRepeatable,
      },
      reactions,
    );

export const useBypassNotifyMutation = createAddition('remind-of-request', postBypassNotify, true);

export const useRequestCommentMutation = createAddition('comment-on-request', postRequestComment);
