import { useEffect, useState } from 'react';

/** In ms. Nobody sees that a row has moved, and stops a press, in less time. */
const REACTION_TIME = 300;

/**
 * Whether rows have just changed places, because others were loaded above or between them. A press
 * would then meet another row than it was aimed at.
 */
export function useHaveMoved(keys: readonly string[]): boolean {
  const order = keys.map((key) => `${key}\n`).join('');
  const [last, setLast] = useState({ order, moves: 0 });
  if (order !== last.order) {
    const isInPlace = order.startsWith(last.order) || last.order.startsWith(order);
    setLast({ order, moves: last.moves + Number(!isInPlace) });
  }
  const { moves } = last;
  const [seen, setSeen] = useState(0);
  useEffect(() => {
    if (moves === seen) return undefined;
    const timer = setTimeout(() => setSeen(moves), REACTION_TIME);
    return () => clearTimeout(timer);
  }, [moves, seen]);
  return moves !== seen;
}
