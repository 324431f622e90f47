import { useState } from 'react';

/** State for several sheets of one screen, of which at most one is open. */
export function useSheets<Name extends string>() {
  const [shown, setShown] = useState<Name>();
  return {
    open: (name: Name) => setShown(name),
    close: () => setShown(undefined),
    getProps: (name: Name) => ({
      isVisible: shown === name,
      // `onClose` of a sheet may be called after the next one has opened, which then has to stay
      // open.
      onClose: () => setShown((now) => (now === name ? undefined : now)),
    }),
  };
}

export type Sheets<Name extends string> = ReturnType<typeof useSheets<Name>>;
