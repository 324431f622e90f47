import { notifyManager, type Query, type QueryKey } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { createPersonalStore } from '@/core/session/createPersonalStore';
import { type DecidedName, nameClaim, nameDetails, nameReport, nameRow } from './decidedNames';
import { getAskedAt, type RequestPages } from './lists/refreshRequestLists';
import type { RequestDetails } from './RequestDetails';

export type Decision = 'approved' | 'rejected' | 'returned' | 'cancelled' | 'expired' | 'removed';

/** What others have done to a listed record: changed it, decided on it, or what a reload will show. */
export type RowChange<Row> =
  { record: Row } | { name: DecidedName; decision: Decision } | 'unknown';

type Place = {
  queryKey: QueryKey;
  /** When the data that a query holds about an item was requested; undefined when it holds none. */
  getAge: (query: Query, name: DecidedName) => number | undefined;
};

const { allMyRequests, allTeamRequests, details } = QueryKeys.requests;
const { expense } = QueryKeys;

const getListAge: Place['getAge'] = ({ state }, name) => {
  for (const page of (state.data as RequestPages | undefined)?.pages ?? []) {
    const row = page.requests?.find((one) => nameRow(one) === name);
    if (row) return getAskedAt(page, row);
  }
  return undefined;
};

type SpendPages = { pages: { rows: { id: number }[] }[] };

const getPagesAge =
  (nameRecord: (id: number) => DecidedName): Place['getAge'] =>
  ({ state }, name) =>
    (state.data as SpendPages | undefined)?.pages.some(({ rows }) =>
      rows.some(({ id }) => nameRecord(id) === name),
    )
      ? state.dataUpdatedAt
      : undefined;

const PLACES = {
  list: [
    { queryKey: allMyRequests(), getAge: getListAge },
    { queryKey: allTeamRequests(), getAge: getListAge },
  ],
  details: [
    {
      queryKey: details(),
      getAge: ({ state }, name) =>
        nameDetails(state.data as RequestDetails | undefined) === name
          ? state.dataUpdatedAt
          : undefined,
    },
  ],
  reports: [
    { queryKey: expense.expenseApprovableClaims({}), getAge: getPagesAge(nameReport) },
    {
      queryKey: expense.editExpenseReport('').slice(0, 2),
      getAge: ({ state }, name) =>
        nameReport((state.data as { id?: number } | undefined)?.id) === name
          ? state.dataUpdatedAt
          : undefined,
    },
  ],
  reportClaims: [{ queryKey: expense.expenseClaimWithReport({}), getAge: getPagesAge(nameClaim) }],
} satisfies Record<string, Place[]>;

export type DecisionPlace = keyof typeof PLACES;

type Kept = { decision?: Decision; at: number };
const useDecisions = createPersonalStore<Record<string, Kept>>(() => ({}));

export const keepDecision = (name: DecidedName, decision: Decision) =>
  useDecisions.setState({ [name]: { decision, at: Date.now() } });

/** Records that a decision has failed, or that its result is unknown. */
export const restDecided = (name: DecidedName) =>
  useDecisions.setState({ [name]: { at: Date.now() } });

/** Decisions for which no response has come yet. */
export const useSentDecisions = createPersonalStore<Partial<Record<string, Decision>>>(() => ({}));

type Decided = { name: DecidedName; at: number };

/** Whether the place still shows data about an item from before the decision. */
const isUnseen = ({ name, at }: Decided, place: DecisionPlace): boolean =>
  PLACES[place].some(({ queryKey, getAge }) =>
    queryClient
      .getQueryCache()
      .findAll({ queryKey, type: 'active' })
      .some((query) => (getAge(query, name) ?? Number.POSITIVE_INFINITY) < at),
  );

/** Returns the decision until the place shows data that was loaded after it. */
export function getDecision(name: DecidedName, place: DecisionPlace): Decision | undefined {
  const kept = useDecisions.getState()[name];
  return kept?.decision && isUnseen({ name, at: kept.at }, place) ? kept.decision : undefined;
}

function subscribe(onChange: () => void) {
  const ends = [
    useDecisions.subscribe(onChange),
    queryClient.getQueryCache().subscribe(notifyManager.batchCalls(onChange)),
  ];
  return () => {
    for (const end of ends) end();
  };
}

/**
 * `getDecision` as a hook for cards and footers. While it returns a decision, nothing can be
 * decided there.
 */
export const useDecision = (name: DecidedName, place: DecisionPlace) =>
  useSyncExternalStore(subscribe, () => getDecision(name, place));

/** The names of the decisions that the place doesn't show yet, one per line. */
export const useUnseenDecisions = (decided: readonly Decided[], place: DecisionPlace) =>
  useSyncExternalStore(subscribe, () =>
    decided.flatMap((one) => (isUnseen(one, place) ? one.name : [])).join('\n'),
  );

/** Calls the listener after each attempt to decide, before the data is loaded again. */
export const onDecision = (listener: (name: DecidedName, decision: Decision | undefined) => void) =>
  useDecisions.subscribe((all, before) => {
    for (const [name, kept] of Object.entries(all)) {
      if (kept !== before[name]) listener(name as DecidedName, kept.decision);
    }
  });
