/*
 * Loads an employee's probation period and describes the fields of a contract.
 */
import { apiGet } from '@/core/http/handleApi';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';

export type EmployeeContract = {
  id: number;
  contract_type_i18n?: string | null;
  status?: string | null;
  status_i18n?: string | null;
  contract_period_i18n?: string | null;
  start_date?: string | null;
  end_date?: string | null;
};

/** `duration` is in days. */
export type ProbationPeriod = { duration?: number | null; end_date?: string | null };

/**
 * Without an id the cache key falls back to 0, but `enabled` then keeps the query from fetching by
 * itself, so no path with "undefined" in it is requested.
 */
export const useProbationPeriodQuery = (employeeId: number | undefined) =>
  useQuery({
    queryKey: QueryKeys.employee.probationPeriod(employeeId ?? 0),
    queryFn: async () => {
      const { data } = await apiGet<{ data?: { probation_period?: ProbationPeriod | null } }>(
        `employees/${employeeId}/probation_period`,
      );
      // TanStack Query treats undefined as a failed result, so a missing probation period must
      // become null.
      return data?.probation_period ?? null;
    },
    enabled: employeeId !== undefined,
    staleTime: ALWAYS_STALE,
  });
