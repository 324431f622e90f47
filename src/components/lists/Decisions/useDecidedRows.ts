import { useEffect, useEffectEvent, useState } from 'react';
import type { DecidedName } from '@/data/requests/decidedNames';
import {
  type Decision,
  type DecisionPlace,
  onDecision,
  useUnseenDecisions,
} from '@/data/requests/decisions';
import { type DecidedRow, keepDecidedRows } from './keepDecidedRows';

/** Long enough to read what happened, and to keep a hasty second press from the next row. */
export const REST_TIME = 1500;
export const FOLD_TIME = 250;

export type RowDecisions<Row> = {
  getName: (row: Row) => DecidedName;
  place: DecisionPlace;
};

/** What became of a row; `isFolding` when it has said so and makes room. */
export type RowOutcome = { decision: Decision | undefined; isFolding: boolean };

type Settings<Row> = {
  rows: readonly Row[];
  getKey: (row: Row, index: number) => string;
  /** Absent: nothing is decided in this list. */
  decisions: RowDecisions<Row> | undefined;
  /** What the list asks for. Rows of another question don't stay. */
  question?: string;
};

/**
 * After a decision, however it ended, its row stays in its place and says what happened. Then it folds
 * away, or shows itself anew where it is still in the list.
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
