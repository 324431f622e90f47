import type { QueryKey } from '@tanstack/react-query';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import type { WriteName } from '@/core/query/runWrite';
import { useWrite, type WriteReactions } from '@/core/query/useWrite';
import type { SpendAnswer } from './callSpend';

export type SpendId = number | string;

const { expense } = QueryKeys;

/** No claim and no report changes what these hold. */
const REFERENCE: readonly unknown[] = [
  'spendCategories',
  'filterData',
  'currencyData',
  'fixRatesData',
] satisfies (keyof typeof expense)[];

/**
 * Claims and reports count each other, and a record is in the lists of its owner, of the team and
 * of the company: after a write all of them ask again, except for one that was deleted or has just been read.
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
  /** Claims and reports, one list alone, or nothing. */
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
  return useWrite({ ...settings, changes: refresh }, options);
}
