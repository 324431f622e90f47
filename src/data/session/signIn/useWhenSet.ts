import { useEffect, useEffectEvent, useRef } from 'react';

/** Runs when a value becomes set. One that was set from the start belongs to an earlier screen. */
export function useWhenSet<Value>(value: Value, onSet: (value: NonNullable<Value>) => void): void {
  const previous = useRef(value);
  const handle = useEffectEvent(onSet);
  useEffect(() => {
    if (value && value !== previous.current) handle(value);
    previous.current = value;
  }, [value]);
}
