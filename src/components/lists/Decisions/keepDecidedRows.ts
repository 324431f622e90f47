import type { DecidedName } from '@/data/requests/decidedNames';
import type { Decision } from '@/data/requests/decisions';

export type KeptRow<Row> = {
  row: Row;
  key: string;
  /** Keys of the rows above this one when the decision was made. */
  before: ReadonlySet<string>;
};

/** A row on which a decision was attempted, with its data from before. */
export type DecidedRow<Row> = KeptRow<Row> & {
  name: DecidedName;
  /** Undefined when the attempt failed or its outcome is unknown. */
  decision: Decision | undefined;
  /** Time (in ms since 1970) until which the row stays in its place. */
  restsUntil: number;
  isRested: boolean;
};

/** Puts the decided rows back into a reloaded list, with their old data and in their old place. */
export function keepDecidedRows<Row>(
  rows: readonly Row[],
  decided: readonly KeptRow<Row>[],
  getKey: (row: Row, index: number) => string,
): readonly Row[] {
  if (decided.length === 0) return rows;
  const kept = new Map(decided.map((one) => [one.key, one.row]));
  const entries = rows.map((row, index) => {
    const key = getKey(row, index);
    return { key, row: kept.get(key) ?? row };
  });
  for (const { key, row, before } of decided) {
    if (entries.some((entry) => entry.key === key)) continue;
    const previous = entries.findLastIndex((entry) => before.has(entry.key));
    entries.splice(previous + 1, 0, { key, row });
  }
  return entries.map(({ row }) => row);
}
