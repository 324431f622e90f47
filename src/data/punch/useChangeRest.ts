import { useEffect, useState } from 'react';

/** As long as a finger that is already on its way. */
const REST_TIME = 500;

/** Whether a button rests, since it has just come to do something else by itself. */
export function useChangeRest(action: string): boolean {
  const [rested, setRested] = useState(action);
  useEffect(() => {
    if (rested === action) return undefined;
    const timer = setTimeout(() => setRested(action), REST_TIME);
    return () => clearTimeout(timer);
  }, [rested, action]);
  return rested !== action;
}
