import { useState } from 'react';

/** Several sheets of one screen, of which at most one is open. */
export function useSheets<Name extends string>() {
  const [shown, setShown] = useState<Name>();
  return {
    open: (name: Name) => setShown(name),
    close: () => setShown(undefined),
    getProps: (name: Name) => ({
      isVisible: shown === name,
      // One that slides out when the next has been opened already doesn't close that one.
      onClose: () => setShown((now) => (now === name ? undefined : now)),
    }),
  };
}

export type Sheets<Name extends string> = ReturnType<typeof useSheets<Name>>;
