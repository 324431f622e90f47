import {
  type QueryClient,
  type QueryKey,
  useMutation,
  useQueryClient,
} from '@tanstack/react-query';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getRequestsStatistics } from '../attendance/attendanceRequestActions';
import { refreshRequestLists } from './lists/refreshRequestLists';
import { updateOvertimeCompensationAndRate } from './overtimeApi';
import type { RequestApprovalItem } from './RequestApprovalItem';
import type { RequestDetailsParams } from './RequestDetails';
import {
  cancelRequest,
  postApproveRequest,
  postBypassNotify,
  postRequestComment,
  putBypassApproval,
} from './requestsApi';

type Settings<Variables, Answer> = {
  name: string;
  send: (variables: Variables) => Promise<Answer>;
  /** What the write changes: the request alone, or its place in lists and counts too. */
  changes: 'details' | 'lists';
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

/**
 * A decision or another write on one request. It counts as running until everything on screen
 * that it changes has been loaded anew.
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
    // Balances follow decisions too, but nobody has to wait for them.
    refresh(queryClient, [QueryKeys.leaves.all()]);
    await Promise.all([refresh(queryClient, [details]), refreshRequestLists(queryClient, isMeant)]);
  };

  return useMutation({
    mutationKey: ['requests', name, target],
    mutationFn: async (variables: Variables) => {
      try {
        const answer = await send(variables);
        await refreshAll();
        return answer;
      } catch (failure) {
        if (isRefreshedAfterFailure) await refreshAll();
        throw failure;
      }
    },
    ...options,
  });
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
