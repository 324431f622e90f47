import type { DecidedName } from '@/data/requests/decidedNames';
import type { Decision } from '@/data/requests/decisions';

export type KeptRow<Row> = {
  row: Row;
  key: string;
  /** Keys of the rows that stood before it. */
  before: ReadonlySet<string>;
};

/** A row that was to be decided on, as it was before. */
export type DecidedRow<Row> = KeptRow<Row> & {
  name: DecidedName;
  /** Nothing when it wasn't done. */
  decision: Decision | undefined;
  /** When something else may take its place, in milliseconds of the clock. */
  restsUntil: number;
  isRested: boolean;
};

/** The rows of a list with those that were decided on in their old place and form. */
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
