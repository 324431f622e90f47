import { apiGet } from '@/core/http/handleApi';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';

/**
 * How many excuses an employee may still request for a day. A request that is being changed isn't
 * counted.
 */
export type ExcuseRequestLimits = {
  date?: string;
  requests_count_limit_enabled?: boolean;
  monthly_requests_count_limit?: number;
  remaining_requests_count?: number;
  /** Hours are decimal numbers. */
  requests_hour_limit_enabled?: boolean;
  monthly_requests_hour_limit?: number;
  remaining_hours?: number;
  requests_daily_hour_limit_enabled?: boolean;
  daily_requests_hour_limit?: number;
  remaining_daily_hours?: number;
  /** Excuses are accepted within so many days after the day itself. */
  submission_window_limit_enabled?: boolean;
  submission_window_days_limit?: number | null;
  remaining_window_days_limit?: number;
  /** Requests that were already filed for this day. */
  existing_excuse_request?: { status?: string }[];
};

type Question = {
  excuse_request: {
    date: string;
    excuse_type: string;
    reason_type: string;
    employee_shift_id?: number;
    id?: number;
  };
};

export function useExcuseRequest(employeeId: number, params: Question) {
  const { date, excuse_type, reason_type } = params.excuse_request;
  return useQuery({
    queryKey: QueryKeys.excuse.newExcuseRequest(employeeId, params),
    queryFn: async () => {
      const answer = await apiGet<{ data?: { excuse_request?: ExcuseRequestLimits } }>(
        `/attendance/employees/${employeeId}/excuse_requests/new`,
        params,
      );
      return answer.data?.excuse_request ?? null;
    },
    enabled: !!employeeId && !!date && !!excuse_type && !!reason_type,
    staleTime: ALWAYS_STALE,
  });
}
