import { useEffect, useState } from 'react';

/** What arrives within this time needs no sign that it is on its way: it would only flash. */
const PATIENCE = 300;

/** Whether the component has been waiting for longer than people wait unawares. */
export function useIsLong(): boolean {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return isLong;
}
