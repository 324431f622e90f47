import { useEffect, useEffectEvent, useState } from 'react';
import type { DecidedName } from '@/data/requests/decidedNames';
import {
  type Decision,
  type DecisionPlace,
  onDecision,
  useUnseenDecisions,
} from '@/data/requests/decisions';
import { type DecidedRow, keepDecidedRows } from './keepDecidedRows';

/**
 * The outcome stays this long (in ms), so that it can be read and a double press doesn't hit the
 * next row.
 */
export const REST_TIME = 1500;
export const FOLD_TIME = 250;

export type RowDecisions<Row> = {
  getName: (row: Row) => DecidedName;
  place: DecisionPlace;
};

/**
 * The outcome of a decision on a row. `isFolding` is true when the outcome has been shown and the
 * row folds away.
 */
export type RowOutcome = { decision: Decision | undefined; isFolding: boolean };

type Settings<Row> = {
  rows: readonly Row[];
  getKey: (row: Row, index: number) => string;
  /** Undefined when the list has no rows to decide on. */
  decisions: RowDecisions<Row> | undefined;
  /** The list's search and filters. When they change, decided rows are dropped at once. */
  question?: string;
};

/**
 * After an attempt to decide, successful or not, the row stays in its place and shows the outcome.
 * Then it folds away, or shows its new data if the reloaded list still holds it.
 */
export function useDecidedRows<Row>({ rows, getKey, decisions, question }: Settings<Row>) {
  const [all, setAll] = useState<(DecidedRow<Row> & { question?: string })[]>([]);
  const decided = all.filter((one) => one.question === question);
  const unseen = useUnseenDecisions(
    decided.map(({ name }) => name),
    decisions?.place ?? 'list',
  ).split('\n');
  const loaded = new Set(decided.length ? rows.map(getKey) : []);
  const isOver = ({ isRested, key, name }: DecidedRow<Row>) =>
    isRested && !(loaded.has(key) && unseen.includes(name));
  const kept = decided.filter((one) => !(isOver(one) && loaded.has(one.key)));
  const shown = keepDecidedRows(rows, kept, getKey);

  const keep = useEffectEvent((name: DecidedName, decision: Decision | undefined) => {
    const index = decisions ? shown.findIndex((row) => decisions.getName(row) === name) : -1;
    const row = shown[index];
    if (row === undefined) return;
    const key = getKey(row, index);
    const before = new Set(shown.slice(0, index).map(getKey));
    const restsUntil = Date.now() + REST_TIME;
    const one = { row, key, name, decision, before, restsUntil, isRested: false, question };
    setAll((others) => [...others.filter((other) => other.key !== key), one]);
  });
  useEffect(() => onDecision((name, decision) => keep(name, decision)), []);

  const resting = all.find(({ isRested }) => !isRested);
  useEffect(() => {
    if (!resting) return;
    const end = () =>
      setAll((those) => those.map((one) => (one === resting ? { ...one, isRested: true } : one)));
    const timer = setTimeout(end, resting.restsUntil - Date.now());
    return () => clearTimeout(timer);
  }, [resting]);

  const ending = all.find((one) => one.question !== question || isOver(one));
  useEffect(() => {
    if (!ending) return;
    const end = () => setAll((those) => those.filter((one) => one !== ending));
    const timer = setTimeout(end, FOLD_TIME);
    return () => clearTimeout(timer);
  }, [ending]);

  const getOutcome = (row: Row): RowOutcome | undefined => {
    const one = kept.find((other) => other.row === row);
    return one && { decision: one.decision, isFolding: isOver(one) };
  };
  return { rows: shown, getOutcome };
}
