import { useEffect, useLayoutEffect, useRef } from 'react';
import { isSameRecord, RECENT } from '@/data/requests/isSameRecord';

/** A query with something that people read before they decide. */
export type ReadQuery<Data = unknown> = {
  data: Data;
  dataUpdatedAt: number;
  refetch: (options: { cancelRefetch: boolean }) => Promise<ReadQuery<Data> & { error: unknown }>;
};

type Records = readonly unknown[];
export type RecordsChange = { read: Records; fresh: Records };

type Settings = {
  /** Id of the request. The screen may show another one later. */
  requestId: number | undefined;
  /** Identifies the visit to the screen. */
  visit: string;
  /** Not all of the visit's data are there yet. */
  isAwaited: boolean;
  /** Called when a later visit finds other values than those that were read before. */
  onReturn: (change: RecordsChange) => void;
};

/** Members that approvers enter themselves: the compensation for overtime, and a sick leave's ID. */
const ENTERED =
  /^(hour_rate|total_cost_of_hours|approved_compensation|compensation_reflection|seha_)/;
/** Members that a decision changes. */
const DECIDED = /^(approvals?|status|can_)/;
const OWN = new RegExp(`${ENTERED.source}|${DECIDED.source}`);

/** What could not be loaded, before or now, is no change. */
const isSame = (read: Records, fresh: Records, others?: RegExp) =>
  read.every(
    (record, place) =>
      record === undefined ||
      fresh[place] === undefined ||
      isSameRecord(record, fresh[place], others),
  );

/** Returns the query's data, which are loaded again unless they are recent. */
export async function getNewest<Data>(query: ReadQuery<Data>): Promise<Data> {
  const { data, dataUpdatedAt, refetch } = query;
  if (Date.now() - dataUpdatedAt < RECENT) return data;
  const fresh = await refetch({ cancelRefetch: false });
  if (fresh.error) throw fresh.error;
  // Another reload may have cancelled this one, and the data are still the old ones.
  return getNewest(fresh);
}

/**
 * Remembers what stood on the screen at the beginning of a visit. Reloads during the visit, such as
 * the one after a comment, don't change that: nobody may have looked at the values again.
 */
export function useReadRecords(queries: readonly ReadQuery[], settings: Settings) {
  const { requestId, visit, isAwaited, onReturn } = settings;
  const newest = useRef(queries);
  const read = useRef<{ requestId?: number; visit?: string; records: Records }>({ records: [] });
  const ownChangeAt = useRef<number>(undefined);

  useLayoutEffect(() => {
    newest.current = queries;
  });
  useEffect(() => {
    if (isAwaited) return;
    const fresh = queries.map(({ data }) => data);
    const records = read.current.requestId === requestId ? read.current.records : [];
    if (read.current.visit !== visit) {
      if (!isSame(records, fresh, ENTERED)) onReturn({ read: records, fresh });
      const shown = fresh.map((data, place) => data ?? records[place]);
      read.current = { requestId, visit, records: shown };
    } else {
      // What could not be loaded at first is read once it is there.
      read.current.records = fresh.map((data, place) => records[place] ?? data);
    }
    const changedAt = ownChangeAt.current;
    if (!changedAt || queries.some(({ dataUpdatedAt }) => dataUpdatedAt <= changedAt)) return;
    if (isSame(records, fresh, OWN)) read.current.records = fresh;
    ownChangeAt.current = undefined;
  });

  return {
    /** Returns what has changed. The new values count as read from then on. */
    findChange: async (): Promise<RecordsChange | undefined> => {
      // What has not been read isn't loaded again either: its error must not prevent a rejection.
      const fresh = await Promise.all(
        newest.current.map((query, place) =>
          read.current.records[place] === undefined ? undefined : getNewest(query),
        ),
      );
      const { records } = read.current;
      read.current.records = fresh;
      return isSame(records, fresh, ownChangeAt.current ? OWN : undefined)
        ? undefined
        : { read: records, fresh };
    },
    /**
     * To be called after this person has decided or entered something. That counts as read, but not
     * what others have changed in the meantime.
     */
    acceptOwn: () => {
      ownChangeAt.current = Date.now();
    },
  };
}
