/*
 * Loads an employee's contracts or assets page by page and hands them out as one flat list. `kind`
 * serves as part of the cache key, as the end of the path and as the property that holds the rows.
 */
import { apiGet } from '@/core/http/handleApi';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { usePagedQuery } from '@/core/query/usePagedQuery';

type Page<Kind extends string, Row> = { [Name in Kind]?: Row[] } & {
  pagination?: { next_page?: number | null };
};

const PAGE_SIZE = 10;

/** A paged list of an employee's records. `kind` is its name in the service. */
export function useEmployeeRecordsQuery<Row extends { id: number }>(
  employeeId: number | undefined,
  kind: 'employee_contracts' | 'employee_assets',
) {
  return usePagedQuery({
    queryKey: QueryKeys.employee.records(employeeId ?? 0, kind),
    queryFn: async ({ pageParam }) => {
      const { data } = await apiGet<{ data?: Page<typeof kind, Row> }>(
        `/employees/${employeeId}/${kind}`,
        { page: pageParam, rpp: PAGE_SIZE },
      );
      return data ?? {};
    },
    initialPageParam: 1,
    // A next page of null or 0, or no pagination at all, becomes undefined, which ends the paging.
    getNextPageParam: ({ pagination }) => pagination?.next_page || undefined,
    // Pages of 10 and 4 rows become one list of 14; a page without rows adds nothing.
    select: ({ pages }) => pages.flatMap((page) => page[kind] ?? []),
    enabled: employeeId !== undefined,
    staleTime: ALWAYS_STALE,
  });
}
