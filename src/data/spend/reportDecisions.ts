import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { getSpendUrl } from '@/core/config/regions';
import { handleApi } from '@/core/http/handleApi';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getRequestsStatistics } from '../attendance/attendanceRequestActions';
import { refreshRequestLists } from '../requests/lists/refreshRequestLists';

type Id = number | string;
export type ReportRejection = { comments: string; metadata?: { prevent_resubmission?: boolean } };

type Options = { onSuccess?: () => unknown; onError?: (failure: Error) => unknown };
type Decision = 'approve' | 'reject';

/** Decides on an expense report, which is also a request in the lists of its reviewers. */
function useReportDecision<Body = void>(
  reportId: Id,
  decision: Decision,
  { onSuccess, onError }: Options = {},
) {
  const queryClient = useQueryClient();
  const dispatch = useAppDispatch();
  const mutationKey = ['expenses', decision, String(reportId)];
  const mutation = useMutation<{ message?: string }, Error, Body>({
    mutationKey,
    mutationFn: (data) =>
      handleApi({
        baseURL: getSpendUrl(),
        url: `/spend_management/v1/expense_reports/${reportId}/${decision}`,
        method: 'POST',
        data: data ?? undefined,
      }),
    onSuccess: async () => {
      void dispatch(getRequestsStatistics());
      await Promise.all([
        queryClient.invalidateQueries({ queryKey: QueryKeys.expense.all() }),
        queryClient.invalidateQueries({ queryKey: QueryKeys.requests.details() }),
        refreshRequestLists(
          queryClient,
          ({ request }) => request?.association_id === Number(reportId),
        ),
      ]);
      onSuccess?.();
    },
    // Instead of the cache's own report: callers say the failure beside what was refused.
    onError: (failure) => void onError?.(failure),
  });
  // Asked of the cache: a list's row may be another report's by now.
  return { ...mutation, isBusy: useIsMutating({ mutationKey }) > 0 };
}

export const useApproveReport = (reportId: Id, options?: Options) =>
  useReportDecision(reportId, 'approve', options);
export const useRejectReport = (reportId: Id, options?: Options) =>
  useReportDecision<ReportRejection>(reportId, 'reject', options);
