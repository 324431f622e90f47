import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Calls `onSet` when a value becomes set. A value that was already set at the first render belongs
 * to an earlier screen.
 */
export function useWhenSet<Value>(value: Value, onSet: (value: NonNullable<Value>) => void): void {
  const previous = useRef(value);
  const handle = useEffectEvent(onSet);
  useEffect(() => {
    if (value && value !== previous.current) handle(value);
    previous.current = value;
  }, [value]);
}
