import type { DecidedName } from '@/data/requests/decidedNames';
import type { Decision } from '@/data/requests/decisions';

/** What came of an attempt to decide on a row. */
export type RowOutcome = {
  name: DecidedName;
  /** Undefined when the attempt failed or its outcome is unknown. */
  decision: Decision | undefined;
  /** In ms since 1970. */
  at: number;
  /** The row can't be pressed yet. */
  isResting: boolean;
};

/** The rows of a list as they were when somebody made the first decision on one of them. */
export type KeptRows<Row> = {
  /** The search and filters to which the rows belong. */
  question?: string;
  rows: readonly Row[];
  /** By the row's key. */
  outcomes: Readonly<Record<string, RowOutcome>>;
  /** The rows show their new values as soon as the list has been loaded. */
  isOutdated: boolean;
};

export type RowNames<Row> = {
  getKey: (row: Row) => string;
  /** A record that was replaced by a new one has another key, but still the same name. */
  getName: (row: Row) => string;
};

/** Finds the loaded record of each kept row, and the records that no row shows yet. */
function compare<Row>(
  kept: readonly Row[],
  loaded: readonly Row[],
  { getKey, getName }: RowNames<Row>,
) {
  const others = new Map(loaded.map((row) => [getKey(row), row]));
  const found = new Map<Row, Row>();
  const pair = (row: Row, key = '') => {
    const record = others.get(key);
    if (record && !found.has(row) && others.delete(key)) found.set(row, record);
  };
  for (const row of kept) pair(row, getKey(row));
  const replaced = new Map([...others].map(([key, row]) => [getName(row), key]));
  for (const row of kept) pair(row, replaced.get(getName(row)));
  return { found, added: [...others.values()] };
}

/**
 * Adds to a kept list what was loaded since: below the last row, so that nothing moves. `loaded` is
 * undefined while placeholders are shown. Returns the same object if nothing changes.
 */
export function followRows<Row>(
  kept: KeptRows<Row>,
  loaded: readonly Row[] | undefined,
  names: RowNames<Row>,
): KeptRows<Row> {
  if (!loaded) return kept.isOutdated ? kept : { ...kept, isOutdated: true };
  const { found, added } = compare(kept.rows, loaded, names);
  if (!kept.isOutdated && added.length === 0) return kept;
  const rows = kept.rows.map((row) =>
    kept.isOutdated && !kept.outcomes[names.getKey(row)] ? (found.get(row) ?? row) : row,
  );
  return { ...kept, rows: [...rows, ...added], isOutdated: false };
}

/** Gives a row its new record, with which it can be decided on again. */
export function renewRow<Row>(
  kept: KeptRows<Row>,
  record: Row,
  { getKey, getName }: RowNames<Row>,
): KeptRows<Row> {
  const keys = kept.rows.map(getKey);
  const same = keys.indexOf(getKey(record));
  const place = same < 0 ? kept.rows.findIndex((row) => getName(row) === getName(record)) : same;
  if (place < 0) return kept;
  const { [keys[place] ?? '']: _, ...outcomes } = kept.outcomes;
  const rows = kept.rows.map((row, index) => (index === place ? record : row));
  return { ...kept, rows, outcomes };
}

/** After a failed attempt, the row can be decided on again. Otherwise it goes on showing the outcome. */
export function endRest<Row>(kept: KeptRows<Row>, key: string): KeptRows<Row> {
  const { [key]: outcome, ...others } = kept.outcomes;
  const isDecided = outcome?.decision !== undefined;
  const outcomes = isDecided ? { ...others, [key]: { ...outcome, isResting: false } } : others;
  return { ...kept, outcomes };
}
