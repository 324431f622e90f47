import { useEffect } from 'react';

let count = 0;

/** Somebody is filling something in: nothing may take the screen away, or restart the client. */
export const isFormOpen = () => count > 0;

/** A form says that it is there, for as long as it has something to lose. */
export function useOpenForm(isOpen = true): void {
  useEffect(() => {
    if (!isOpen) return undefined;
    count += 1;
    return () => {
      count -= 1;
    };
  }, [isOpen]);
}
