import type { QueryKey } from '@tanstack/react-query';
import { isUnsure } from '@/core/http/ApiFailure';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import type { WriteName } from '@/core/query/runWrite';
import { useWrite, type WriteReactions } from '@/core/query/useWrite';
import type { SpendAnswer } from './callSpend';

export type SpendId = number | string;

const { expense } = QueryKeys;

/** Queries whose data doesn't depend on claims or reports. */
const REFERENCE: readonly unknown[] = [
  'spendCategories',
  'filterData',
  'currencyData',
  'fixRatesData',
] satisfies (keyof typeof expense)[];

/**
 * Reloads all claims and reports after a write, because they contain numbers about each other, and
 * each record may be in several lists. `except` is the query of a record that was deleted or has
 * just been loaded.
 */
export const refreshSpendRecords = (except?: QueryKey) =>
  void queryClient.invalidateQueries({
    queryKey: expense.all(),
    predicate: ({ queryKey }) =>
      !REFERENCE.includes(queryKey[1]) && String(queryKey) !== String(except),
  });

export type SpendWriteOptions<Data = unknown, Variables = void> = WriteReactions<
  SpendAnswer<Data>,
  Variables
>;

type Settings<Variables, Data> = {
  name: WriteName;
  isRepeatable?: boolean;
  send: (variables: Variables) => Promise<SpendAnswer<Data>>;
  /** What is reloaded afterwards: claims and reports, a single query, or nothing. */
  changes: 'records' | 'nothing' | { deleted: QueryKey } | { only: QueryKey };
};

/** A write to the spend service. */
export function useSpendWrite<Variables = void, Data = unknown>(
  { changes, ...settings }: Settings<Variables, Data>,
  options?: SpendWriteOptions<Data, Variables>,
) {
  const refresh = () => {
    if (changes === 'nothing') return;
    if (changes === 'records') refreshSpendRecords();
    else if ('deleted' in changes) refreshSpendRecords(changes.deleted);
    else void queryClient.invalidateQueries({ queryKey: changes.only });
  };
  const send = (variables: Variables) =>
    settings.send(variables).catch((failure) => {
      // What couldn't be deleted is still there, and may have changed.
      if (typeof changes === 'object' && 'deleted' in changes && !isUnsure(failure)) {
        void queryClient.invalidateQueries({ queryKey: changes.deleted });
      }
      throw failure;
    });
  // After a refusal too: another device may have sent the report for review.
  return useWrite({ ...settings, send, isReadAfterRefusal: true, changes: refresh }, options);
}
