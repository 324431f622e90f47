import { useState } from 'react';
import { useStay } from '@/core/query/useStay';
import { useNextVisits } from '@/core/query/visits';
import { followRows, type KeptRows, type RowNames } from './keptRows';

export type LoadedRows<Row> = {
  /** Undefined while placeholders are shown. */
  rows: readonly Row[] | undefined;
  /** The list's search and filters. */
  question?: string;
};

const NO_ROWS: readonly never[] = [];

/**
 * From the first call of `change`, a list keeps the rows that it shows, in their order and with their
 * values, so that the next press meets what it was aimed at. What is loaded meanwhile is added below
 * the last row. The next visit, another question and a pull show the loaded rows again; closing what
 * was opened above the list only brings new values.
 */
export function useKeptRows<Row>(
  { rows: loaded, question }: LoadedRows<Row>,
  names: RowNames<Row>,
) {
  const [last, setLast] = useState<KeptRows<Row>>();
  const kept = last && last.question === question ? followRows(last, loaded, names) : undefined;
  if (kept !== last) setLast(kept);
  const rows = (loaded && kept?.rows) ?? loaded ?? NO_ROWS;

  const isThere = useStay(() => setLast(undefined));
  useNextVisits((returnNumber) =>
    setLast((those) => (returnNumber ? undefined : those && { ...those, isOutdated: true })),
  );

  /** Ignored while another tab is open, because the next visit shows the loaded rows. */
  function change(getNext: (those: KeptRows<Row>) => KeptRows<Row>) {
    if (!isThere()) return;
    setLast((those = { question, rows, outcomes: {}, isOutdated: false }) => getNext(those));
  }
  return { rows, outcomes: kept?.outcomes, change };
}
