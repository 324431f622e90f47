import {
  type Mutation,
  type QueryClient,
  type QueryKey,
  useIsMutating,
  useMutation,
  useQueryClient,
} from '@tanstack/react-query';
import { ApiFailure } from '@/core/http/ApiFailure';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getRequestsStatistics } from '../attendance/attendanceRequestActions';
import { refreshRequestLists, restartRequestLists } from './lists/refreshRequestLists';
import { updateOvertimeCompensationAndRate } from './overtimeApi';
import type { RequestApprovalItem } from './RequestApprovalItem';
import type { RequestDetailsParams } from './RequestDetails';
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

type Settings<Variables, Answer> = {
  name: string;
  send: (variables: Variables) => Promise<Answer>;
  /**
   * What the write changes: the request alone, its place in lists and counts too, or the lists
   * themselves, which get a new request.
   */
  changes: 'details' | 'lists' | 'newRequest';
  /** The write has several steps: the first may have been taken when the second fails. */
  isRefreshedAfterFailure?: boolean;
};

type Options<Variables, Answer> = {
  onSuccess?: (answer: Answer, variables: Variables) => unknown;
  onError?: (failure: Error, variables: Variables) => unknown;
};

/** Which request is written to, in each of the places that know it. */
type Target = {
  target: number | string | undefined;
  details: QueryKey;
  isMeant: (row: RequestApprovalItem) => boolean;
};

async function refresh(queryClient: QueryClient, keys: QueryKey[]): Promise<void> {
  await Promise.all(keys.map((queryKey) => queryClient.invalidateQueries({ queryKey })));
}

/** The service may take a call and still refuse what it asks. */
function requireSuccess(answer: unknown): void {
  const { success, message } = (answer ?? {}) as { success?: boolean; message?: string };
  if (success === false) throw new Error(message);
}

/**
 * A decision or another write on one request. It counts as running until everything on screen
 * that it changes has been loaded anew. A request takes one decision at a time, wherever it was
 * pressed: `mutate` drops those that come while `isBusy`.
 */
export function useRequestMutation<Variables, Answer>(
  { target, details, isMeant }: Target,
  { name, send, changes, isRefreshedAfterFailure = false }: Settings<Variables, Answer>,
  options: Options<Variables, Answer> = {},
) {
  const queryClient = useQueryClient();
  const dispatch = useAppDispatch();

  const refreshAll = async () => {
    if (changes === 'details') return refresh(queryClient, [details]);
    dispatch(getRequestsStatistics());
    // Balances and the calendar follow decisions too, but nobody has to wait for them.
    refresh(queryClient, [QueryKeys.leaves.all(), QueryKeys.attendance.all()]);
    if (changes === 'newRequest') return restartRequestLists(queryClient);
    await Promise.all([refresh(queryClient, [details]), refreshRequestLists(queryClient, isMeant)]);
  };

  // Comments and reminders wait for their own kind only.
  const lane = JSON.stringify([changes === 'details' ? name : 'decision', target, details]);
  const sameLane = { predicate: ({ meta }: Mutation) => meta?.lane === lane };

  const mutation = useMutation({
    mutationKey: ['requests', name, target],
    meta: { lane },
    mutationFn: async (variables: Variables) => {
      try {
        const answer = await send(variables);
        requireSuccess(answer);
        await refreshAll();
        return answer;
      } catch (failure) {
        if (isRefreshedAfterFailure) await refreshAll();
        // Somebody else may have decided meanwhile: what is on screen should say so.
        else if (failure instanceof ApiFailure && failure.status) refresh(queryClient, [details]);
        throw failure;
      }
    },
    ...options,
  });
  const mutate: typeof mutation.mutate = (...args) => {
    if (queryClient.isMutating(sameLane) === 0) mutation.mutate(...args);
  };
  return { ...mutation, mutate, isBusy: useIsMutating(sameLane) > 0 };
}

function createDetailsMutation<Variables, Answer>(settings: Settings<Variables, Answer>) {
  return (params: RequestDetailsParams, options?: Options<Variables, Answer>) =>
    useRequestMutation(
      {
        target: params.request_id,
        details: QueryKeys.requests.details(params),
        isMeant: ({ request }) => request?.id === Number(params.request_id),
      },
      settings,
      options,
    );
}

/** From a list row, which knows the approval but not the request's details. */
export const useRequestApproveMutation = (
  approvalId: number | string | undefined,
  options?: Options<void, unknown>,
) =>
  useRequestMutation(
    {
      target: approvalId,
      details: QueryKeys.requests.details(),
      isMeant: ({ id }) => id === approvalId,
    },
    {
      name: 'approve',
      send: () => postApproveRequest({ requestID: approvalId ?? '' }),
      changes: 'lists',
    },
    options,
  );

export const useRequestDetailsApproveMutation = createDetailsMutation({
  name: 'details-approve',
  send: postApproveRequest,
  changes: 'lists',
});

export const useRequestCancelMutation = createDetailsMutation({
  name: 'cancel',
  send: cancelRequest,
  changes: 'lists',
});

export const useRequestRejectMutation = createDetailsMutation({
  name: 'reject',
  send: postRequestReject,
  changes: 'lists',
});

export const useReturnForCorrectionMutation = createDetailsMutation({
  name: 'return-for-correction',
  send: putRequestReturnForCorrection,
  changes: 'lists',
});

/** Asks to cancel a request that was approved. */
export const useCancellationRequestMutation = createDetailsMutation({
  name: 'cancellation-request',
  send: postCancellationRequest,
  changes: 'newRequest',
});

export const useBypassApprovalMutation = createDetailsMutation({
  name: 'bypass-approval',
  send: putBypassApproval,
  changes: 'lists',
});

export const useBypassNotifyMutation = createDetailsMutation({
  name: 'bypass-notify',
  send: postBypassNotify,
  changes: 'details',
});

export const useRequestCommentMutation = createDetailsMutation({
  name: 'comment',
  send: postRequestComment,
  changes: 'details',
});

export const useOvertimeCompensationUpdateMutation = createDetailsMutation({
  name: 'overtime-compensation-update',
  send: updateOvertimeCompensationAndRate,
  changes: 'lists',
  isRefreshedAfterFailure: true,
});

export const useSehaIdMutation = createDetailsMutation({
  name: 'seha-id',
  send: updateSehaId,
  changes: 'lists',
});
