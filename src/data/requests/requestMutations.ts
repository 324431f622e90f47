import { QueryKeys } from '@/core/query/QueryKeys';
import { useWrite, type WriteReactions } from '@/core/query/useWrite';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { nameDetails, nameRow } from './decidedNames';
import type { Decision } from './decisions';
import { updateOvertimeCompensationAndRate } from './overtimeApi';
import type { RequestApprovalItem } from './RequestApprovalItem';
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

/** From a list's row, which knows the approval but not the request's details. */
export function useRequestApproveMutation(row: RequestApprovalItem, reactions?: WriteReactions) {
  const dispatch = useAppDispatch();
  const name = nameRow(row);
  return useDecisionWrite<void>(
    {
      name,
      place: 'list',
      decision: 'approved',
      send: () => postApproveRequest({ requestID: row.id ?? '' }),
      changes: () => refreshRequests(dispatch, { name, details: QueryKeys.requests.details() }),
    },
    reactions,
  );
}

type Settings<Variables, Answer> = {
  send: (variables: Variables) => Promise<Answer>;
  decision?: Decision;
  /** It makes another request. */
  isNew?: boolean;
};

/** A write that moves a request, or changes what is to be decided on. */
const createDecision =
  <Variables, Answer>({ send, decision, isNew = false }: Settings<Variables, Answer>) =>
  (
    params: RequestDetailsParams,
    details: RequestDetails | undefined,
    reactions?: WriteReactions<Answer, Variables>,
  ) => {
    const dispatch = useAppDispatch();
    const name = nameDetails(details);
    const changed = { name, details: QueryKeys.requests.details(params) };
    const changes = () => refreshRequests(dispatch, isNew ? 'new' : changed);
    return useDecisionWrite({ name, place: 'details', decision, send, changes }, reactions);
  };

export const useRequestDetailsApproveMutation = createDecision({
  send: postApproveRequest,
  decision: 'approved',
});

/** In the place of the one who should approve. */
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

/** Asks to cancel a request that was approved. */
export const useCancellationRequestMutation = createDecision({
  send: postCancellationRequest,
  isNew: true,
});

export const useOvertimeCompensationUpdateMutation = createDecision({
  send: updateOvertimeCompensationAndRate,
});

export const useSehaVerificationSubmit = createDecision({ send: updateSehaId });

/** A write that shows in the request's own details alone. */
const createAddition =
  <Variables, Answer>(action: string, send: (variables: Variables) => Promise<Answer>) =>
  (params: RequestDetailsParams, reactions?: WriteReactions<Answer, Variables>) =>
    useWrite(
      { name: [action, params.request_id], send, changes: [QueryKeys.requests.details(params)] },
      reactions,
    );

export const useBypassNotifyMutation = createAddition('remind-of-request', postBypassNotify);

export const useRequestCommentMutation = createAddition('comment-on-request', postRequestComment);
