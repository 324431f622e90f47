import { apiGet } from '@/core/http/handleApi';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';

/**
 * How many corrections an employee may still request for a day. A request that is being changed
 * isn't counted.
 */
export type MissingPunchRequestLimits = {
  /** Requests that were already filed for this day. */
  existing_missing_punch_request?: { status?: string }[];
  request_count_limit_enabled?: boolean;
  request_count_monthly_limit?: number;
  remaining_requests_count?: number;
  /** Corrections are accepted within so many days after the day itself. */
  submission_window_limit_enabled?: boolean;
  submission_window_days_limit?: number;
  remaining_window_days_limit?: number;
};

type Question = {
  /** `date` is "DD MMMM, YYYY". */
  missing_punch_request: { date: string; employee_shift_id?: number; id?: number };
};

/** The limits for corrections. Not requested for a day without shifts, which has none. */
export function useCorrectionReq(employeeId: number, input: Question) {
  const { date, employee_shift_id } = input.missing_punch_request;
  return useQuery({
    queryKey: QueryKeys.correction.newCorrectionReq(employeeId, input),
    queryFn: async () => {
      const answer = await apiGet<{
        data?: { missing_punch_request?: MissingPunchRequestLimits };
      }>(`/attendance/employees/${employeeId}/missing_punch_requests/new`, input);
      return answer.data?.missing_punch_request ?? null;
    },
    enabled: !!employeeId && !!date && !!employee_shift_id,
    staleTime: ALWAYS_STALE,
  });
}
