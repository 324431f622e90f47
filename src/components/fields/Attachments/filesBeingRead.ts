import { create } from 'zustand';

const useCount = create(() => 0);

/** Whether a picked file is still being read: until then, forms can't be sent. */
export const useIsReadingFile = () => useCount((count) => count > 0);

/** Counts a file as being read until the returned function is called. */
export function countReading(): () => void {
  useCount.setState((count) => count + 1);
  return () => useCount.setState((count) => count - 1);
}
