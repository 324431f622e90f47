import {
  type QueryClient,
  type QueryKey,
  useIsMutating,
  useMutation,
  useQueryClient,
} from '@tanstack/react-query';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getRequestsStatistics } from '../attendance/attendanceRequestActions';
import { refreshRequestLists, restartRequestLists } from '../requests/lists/refreshRequestLists';
import type { SpendAnswer } from './callSpend';

export type SpendId = number | string;

const { expense, requests } = QueryKeys;

/** No claim and no report changes what these hold. */
const REFERENCE: readonly unknown[] = [
  'spendCategories',
  'filterData',
  'currencyData',
  'fixRatesData',
] satisfies (keyof typeof expense)[];

/**
 * Claims and reports count each other, and a record is in the lists of its owner, of the team and
 * of the company: after a write all of them ask again. What was deleted is asked for no more.
 */
export const refreshSpendRecords = (queryClient: QueryClient, deleted?: QueryKey) =>
  queryClient.invalidateQueries({
    queryKey: expense.all(),
    predicate: ({ queryKey }) =>
      !REFERENCE.includes(queryKey[1]) && String(queryKey) !== String(deleted),
  });

export type SpendWriteOptions<Data = unknown, Variables = void> = {
  onSuccess?: (answer: SpendAnswer<Data>, variables: Variables) => unknown;
  onError?: (failure: Error) => unknown;
};

type Settings<Variables, Data> = {
  /** What is done to what: such a write runs once at a time, wherever it was pressed. */
  name: readonly [action: string, ...ids: (SpendId | undefined)[]];
  send: (variables: Variables) => Promise<SpendAnswer<Data>>;
  /**
   * Claims and reports, one list alone, or nothing. `reviewed` is a report that its reviewers also
   * know as a request; a `submission` makes that request.
   */
  changes:
    | 'records'
    | 'submission'
    | 'nothing'
    | { reviewed: SpendId }
    | { deleted: QueryKey }
    | { only: QueryKey };
};

/** A write to the spend service. It runs until what it changes on screen has been loaded anew. */
export function useSpendWrite<Variables = void, Data = unknown>(
  { name, send, changes }: Settings<Variables, Data>,
  { onSuccess, onError }: SpendWriteOptions<Data, Variables> = {},
) {
  const queryClient = useQueryClient();
  const dispatch = useAppDispatch();
  const mutationKey = ['expenses', ...name.map(String)];

  async function refresh() {
    if (changes === 'nothing') return;
    if (changes === 'records') return refreshSpendRecords(queryClient);
    if (typeof changes === 'object') {
      if ('only' in changes) return queryClient.invalidateQueries({ queryKey: changes.only });
      if ('deleted' in changes) return refreshSpendRecords(queryClient, changes.deleted);
    }
    void dispatch(getRequestsStatistics());
    await Promise.all([
      refreshSpendRecords(queryClient),
      queryClient.invalidateQueries({ queryKey: requests.details() }),
      changes === 'submission'
        ? restartRequestLists(queryClient)
        : refreshRequestLists(
            queryClient,
            ({ request }) => request?.association_id === Number(changes.reviewed),
          ),
    ]);
  }

  const mutation = useMutation<SpendAnswer<Data>, Error, Variables>({
    mutationKey,
    mutationFn: send,
    onSuccess: async (answer, variables) => {
      await refresh();
      await onSuccess?.(answer, variables);
    },
    // Instead of the cache's own report: callers say the failure beside what was refused.
    onError: (failure) => void onError?.(failure),
  });
  const mutate: typeof mutation.mutate = (...args) => {
    if (queryClient.isMutating({ mutationKey }) === 0) mutation.mutate(...args);
  };
  // Asked of the cache: a list's row may be another record's by now.
  return { ...mutation, mutate, isBusy: useIsMutating({ mutationKey }) > 0 };
}
