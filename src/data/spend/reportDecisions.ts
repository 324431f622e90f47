import { useMutation, useQueryClient } from '@tanstack/react-query';
import { getSpendUrl } from '@/core/config/regions';
import { handleApi } from '@/core/http/handleApi';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getRequestsStatistics } from '../attendance/attendanceRequestActions';
import { refreshRequestLists } from '../requests/lists/refreshRequestLists';

type Id = number | string;
export type ReportRejection = { comments: string; metadata?: { prevent_resubmission?: boolean } };

/** Decides on an expense report, which is also a request in the lists of its reviewers. */
function useReportDecision<Body = void>(reportId: Id, step: string) {
  const queryClient = useQueryClient();
  const dispatch = useAppDispatch();
  return useMutation<{ message?: string }, Error, Body>({
    mutationFn: (data) =>
      handleApi({
        baseURL: getSpendUrl(),
        url: `/spend_management/v1/expense_reports/${reportId}/${step}`,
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
    },
    // Instead of the cache's own report: callers say the failure beside what was refused.
    onError: () => {},
  });
}

export const useApproveReport = (reportId: Id) => useReportDecision(reportId, 'approve');
export const useRejectReport = (reportId: Id) =>
  useReportDecision<ReportRejection>(reportId, 'reject');
