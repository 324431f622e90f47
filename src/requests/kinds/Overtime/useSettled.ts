import { useEffect, useState } from 'react';

/** A debounced value; undefined until it hasn't changed for `milliseconds`. */
export function useSettled<Value>(value: Value, milliseconds: number): Value | undefined {
  const text = JSON.stringify(value);
  const [settled, setSettled] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setSettled(text), milliseconds);
    return () => clearTimeout(timer);
  }, [text, milliseconds]);
  return settled === text ? value : undefined;
}
