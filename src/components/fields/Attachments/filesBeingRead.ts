import { create } from 'zustand';

const useCount = create(() => 0);

/** A form isn't sent without a file that was picked for it and is still being read. */
export const useIsReadingFile = () => useCount((count) => count > 0);

/** Counts a file, until what this answers is called. */
export function countReading(): () => void {
  useCount.setState((count) => count + 1);
  return () => useCount.setState((count) => count - 1);
}
