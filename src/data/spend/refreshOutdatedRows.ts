import type { InfiniteData, QueryKey } from '@tanstack/react-query';
import { queryClient } from '@/core/query/queryClient';
import type { Decimal, SpendCheck } from './SpendRecords';
import { refreshSpendRecords, type SpendId } from './useSpendWrite';

/** What cards of reports or claims show. */
const SHOWN = [
  'status',
  'title',
  'merchant',
  'purchase_date',
  'amount',
  'requested_amount',
  'expense_claims_count',
  'valid',
  'compliance',
] as const;

type Value = Decimal | SpendCheck | null;
type Row = { id: SpendId; expense_report_id?: SpendId | null } & {
  [Field in (typeof SHOWN)[number]]?: Value | undefined;
};
type Pages = InfiniteData<{ rows: Row[] }>;

/** Amounts may be numbers or texts, statuses in upper or lower case. */
function read(shown: Value) {
  const value = typeof shown === 'object' ? shown?.value : shown;
  return Number.isNaN(Number(value)) ? String(value).toLowerCase() : Number(value);
}

/** A field that one of the records lacks doesn't count, except for the report: a claim may have none. */
export const isSameCard = (left: Row, right: Row): boolean =>
  String(left.expense_report_id) === String(right.expense_report_id) &&
  SHOWN.every((field) => {
    const [one, other] = [left[field], right[field]];
    return one === undefined || other === undefined || read(one) === read(other);
  });

/**
 * Reloads claims and reports when one of these lists shows something else than a record that was just
 * loaded, because it was changed, decided on or deleted elsewhere. `except` is the record's own query.
 */
export function refreshOutdatedRows(lists: QueryKey, record: Row, except: QueryKey): void {
  const isOutdated = (row: Row) => String(row.id) === String(record.id) && !isSameCard(row, record);
  const isAnyOutdated = queryClient
    .getQueryCache()
    .findAll({ queryKey: lists.slice(0, 2), predicate: ({ state }) => !state.isInvalidated })
    .some(({ state }) =>
      (state.data as Pages | undefined)?.pages.some(({ rows }) => rows.some(isOutdated)),
    );
  if (isAnyOutdated) refreshSpendRecords(except);
}
