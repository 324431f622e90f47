import { useEffect, useEffectEvent } from 'react';
import type { DecidedName } from '@/data/requests/decidedNames';
import {
  type Decision,
  type DecisionPlace,
  onDecision,
  type RowChange,
  useUnseenDecisions,
} from '@/data/requests/decisions';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { endRest, renewRow } from './keptRows';
import { type LoadedRows, useKeptRows } from './useKeptRows';

/**
 * After an attempt to decide, the row can't be pressed for so long (in ms), so that a double press
 * does nothing else.
 */
const REST_TIME = 1500;

/** In ms. The cache changes a little earlier than the rows that a list is given. */
const SETTLING_TIME = 100;

export type RowDecisions<Row> = {
  getKey: (row: Row) => string;
  getName: (row: Row) => DecidedName;
  /** Whether a loaded row waits for this person's decision. */
  isWaiting: (row: Row, userId: number | undefined) => boolean;
  place: DecisionPlace;
  /** Calls the listener when others have changed the record of a row, or decided on it. */
  onChange?: (listener: (change: RowChange<Row>) => void) => () => void;
};

const NO_DECISIONS = {
  getKey: () => '',
  getName: (): DecidedName => 'request ',
  isWaiting: () => false,
  place: 'list',
} as const;

/**
 * `useKeptRows` for lists whose rows can be decided on: it begins with the first decision, and the
 * decided rows show their outcome. `decisions` is undefined for other lists.
 */
export function useDecidedRows<Row>(
  loaded: LoadedRows<Row>,
  decisions: RowDecisions<Row> | undefined,
) {
  const names: RowDecisions<Row> = decisions ?? NO_DECISIONS;
  const { getKey, getName, isWaiting, place, onChange } = names;
  const userId = useCurrentUser((user) => user?.id);
  const { rows, outcomes = {}, change } = useKeptRows(loaded, names);

  const find = (name: string) => {
    const meant = rows.filter((row) => getName(row) === name);
    return meant.find((row) => isWaiting(row, userId)) ?? meant[0];
  };
  const keepOutcome = useEffectEvent((name: DecidedName, decision: Decision | undefined) => {
    const row = find(name);
    if (!row) return;
    const outcome = { name, decision, at: Date.now(), isResting: true };
    change((kept) => ({ ...kept, outcomes: { ...kept.outcomes, [getKey(row)]: outcome } }));
  });
  const showRecord = useEffectEvent((record: Row) => {
    if (find(getName(record))) change((kept) => renewRow(kept, record, names));
  });
  useEffect(() => onDecision((name, decision) => keepOutcome(name, decision)), []);
  const follow = useEffectEvent((made: RowChange<Row>) => {
    if (made === 'unknown') {
      // Without buttons, rows may go: an outcome that nobody knows here can't be shown in them.
      if (rows.some((row) => isWaiting(row, userId))) change((kept) => kept);
    } else if ('record' in made) showRecord(made.record);
    else keepOutcome(made.name, made.decision);
  });
  useEffect(() => onChange?.((made) => follow(made)), [onChange]);

  const endOutcomeRest = useEffectEvent((key: string) => change((kept) => endRest(kept, key)));
  const [key, { at = 0 } = {}] =
    Object.entries(outcomes).find(([, { isResting }]) => isResting) ?? [];
  useEffect(() => {
    if (!key) return undefined;
    const timer = setTimeout(() => endOutcomeRest(key), at + REST_TIME - Date.now());
    return () => clearTimeout(timer);
  }, [key, at]);

  // The next step of a decided record may wait for the same person, who then gets the buttons back.
  const decided = new Map(
    Object.values(outcomes).flatMap((outcome) =>
      outcome.isResting ? [] : [[outcome.name, outcome]],
    ),
  );
  const waiting = decided.size
    ? (loaded.rows ?? []).filter((row) => decided.has(getName(row)) && isWaiting(row, userId))
    : [];
  const unseen = useUnseenDecisions(
    waiting.flatMap((row) => decided.get(getName(row)) ?? []),
    place,
  ).split('\n');
  const again = waiting.find((row) => !unseen.includes(getName(row)));
  useEffect(() => {
    if (!again) return undefined;
    // Right after a reload, `loaded` may still have the old row for a moment, which is waiting.
    const timer = setTimeout(() => showRecord(again), SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [again]);

  return { rows, getOutcome: (row: Row) => outcomes[getKey(row)] };
}
