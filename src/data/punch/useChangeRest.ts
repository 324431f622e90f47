import { useEffect, useState } from 'react';

/** Longer than a press takes that was begun before the change. */
const REST_TIME = 500;

/** Whether to disable a button because its action has just changed without a press. */
export function useChangeRest(action: string): boolean {
  const [rested, setRested] = useState(action);
  useEffect(() => {
    if (rested === action) return undefined;
    const timer = setTimeout(() => setRested(action), REST_TIME);
    return () => clearTimeout(timer);
  }, [rested, action]);
  return rested !== action;
}
