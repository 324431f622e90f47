import type { QueryKey } from '@tanstack/react-query';
import type { QueryParams } from '@/core/http/encodeQuery';
import { usePagedQuery } from '@/core/query/usePagedQuery';
import { useReportedRequests } from '../requests/lists/useReportedRequests';
import { callSpend } from './callSpend';

type Settings = {
  queryKey: QueryKey;
  path: `/v1/${string}`;
  /** The member of the response that contains the rows. */
  list: 'expense_reports' | 'expense_claims' | 'comments';
  params?: QueryParams;
  enabled?: boolean;
  staleTime?: number;
};

type SpendPage = { [List in Settings['list']]?: unknown[] } & {
  pagination?: { next_page?: number | null };
};

/** A paged list of the spend service. `data` contains all rows that have been loaded so far. */
export const useSpendPages = <Row extends { id: number }>({
  path,
  list,
  params,
  ...options
}: Settings) => {
  useReportedRequests(options.queryKey);
  return usePagedQuery({
    ...options,
    initialPageParam: 1,
    queryFn: async ({ pageParam }) => {
      const query = { params: { ...params, page: pageParam } };
      const { data = {} } = await callSpend<SpendPage>('GET', path, query);
      return { rows: (data[list] ?? []) as Row[], next: data.pagination?.next_page };
    },
    getNextPageParam: ({ next }) => next || undefined,
    select: ({ pages }) => pages.flatMap(({ rows }) => rows),
  });
};
