import { useQuery } from '@tanstack/react-query';
import { QueryKeys } from '@/core/query/QueryKeys';
import { fetchLeavesByEmployeeId } from './fetchLeavesByEmployeeId';

type Params = Parameters<typeof fetchLeavesByEmployeeId>[1];
type Options = { enabled?: boolean; staleTime?: number };

/** An employee's balance, the leaves under way and those to come. */
export const useLeavesByEmployeeIdQuery = (
  employeeId: number | string,
  params?: Params,
  options: Options = {},
) =>
  useQuery({
    queryKey: QueryKeys.leaves.summary(employeeId, params),
    queryFn: () => fetchLeavesByEmployeeId(employeeId, params),
    staleTime: 1_200_000,
    ...options,
  });
