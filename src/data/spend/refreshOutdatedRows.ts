import type { InfiniteData, QueryKey } from '@tanstack/react-query';
import { queryClient } from '@/core/query/queryClient';
import { refreshSpendRecords, type SpendId } from './useSpendWrite';

type Row = { id: SpendId; status?: string };
type Pages = InfiniteData<{ rows: Row[] }>;

/**
 * Reloads claims and reports when one of these lists shows another status than a record that was just
 * loaded, because somebody else has decided on it or deleted it. `except` is the record's own query.
 */
export function refreshOutdatedRows(lists: QueryKey, { id, status }: Row, except: QueryKey): void {
  const isOutdated = (row: Row) =>
    String(row.id) === String(id) && row.status?.toLowerCase() !== status?.toLowerCase();
  const isAnyOutdated = queryClient
    .getQueryCache()
    .findAll({ queryKey: lists.slice(0, 2), predicate: ({ state }) => !state.isInvalidated })
    .some(({ state }) =>
      (state.data as Pages | undefined)?.pages.some(({ rows }) => rows.some(isOutdated)),
    );
  if (isAnyOutdated) refreshSpendRecords(except);
}
