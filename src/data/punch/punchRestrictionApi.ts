import { queryOptions, type UseQueryOptions } from '@tanstack/react-query';
import { FIVE_MINUTES, TEN_MINUTES } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import { fetchPunchRestriction } from './fetchPunchRestriction';
import type { PunchRestriction } from './PunchRestriction';
import { getPunchDay, usePunchDay } from './punchDay';

/** `day` is "DD-MM-YYYY", the day of a punch that is made now when absent. */
export const getPunchRestrictionQueryOptions = (day = getPunchDay()) =>
  queryOptions({
    queryKey: QueryKeys.location.punchRestriction(day),
    queryFn: () => fetchPunchRestriction(day),
    staleTime: FIVE_MINUTES,
    gcTime: TEN_MINUTES,
  });

type Options = Partial<Omit<UseQueryOptions<PunchRestriction>, 'queryKey' | 'queryFn'>>;

/**
 * The rules for punching on one day, "DD-MM-YYYY", by default on the day of a punch that is made
 * now.
 */
export function usePunchRestrictionQuery(date?: string, options?: Options) {
  const day = usePunchDay();
  return useQuery<PunchRestriction>({
    ...(getPunchRestrictionQueryOptions(date ?? day) as UseQueryOptions<PunchRestriction>),
    ...options,
  });
}
