import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { apiGet } from '@/core/http/handleApi';
import { QueryKeys } from '@/core/query/QueryKeys';

export type EmployeeContract = {
  id: number;
  contract_type_i18n?: string | null;
  status?: string | null;
  status_i18n?: string | null;
  contract_period_i18n?: string | null;
  start_date?: string | null;
  end_date?: string | null;
};

type ContractPage = {
  employee_contracts?: EmployeeContract[];
  pagination?: { next_page?: number | null };
};

/** `duration` is in days. */
export type ProbationPeriod = { duration?: number | null; end_date?: string | null };

const PAGE_SIZE = 10;

export const useContractsInfiniteQuery = (employeeId: number | undefined) =>
  useInfiniteQuery({
    queryKey: QueryKeys.employee.contracts(employeeId ?? 0),
    queryFn: async ({ pageParam }) => {
      const { data } = await apiGet<{ data?: ContractPage }>(
        `/employees/${employeeId}/employee_contracts`,
        { page: pageParam, rpp: PAGE_SIZE },
      );
      return data ?? {};
    },
    initialPageParam: 1,
    getNextPageParam: ({ pagination }) => pagination?.next_page || undefined,
    enabled: employeeId !== undefined,
  });

export const useProbationPeriodQuery = (employeeId: number | undefined) =>
  useQuery({
    queryKey: QueryKeys.employee.probationPeriod(employeeId ?? 0),
    queryFn: async () => {
      const { data } = await apiGet<{ data?: { probation_period?: ProbationPeriod | null } }>(
        `employees/${employeeId}/probation_period`,
      );
      return data?.probation_period ?? null;
    },
    enabled: employeeId !== undefined,
  });
