import { useState } from 'react';

type Action = () => Promise<unknown>;

/** Drops an action while another one runs. What an action fails with is its own to say. */
export function createInFlightLock(onChange: (isInFlight: boolean) => void) {
  // Not drawn state: a second press may come before the screen has redrawn.
  let isHeld = false;

  async function hold(action: Action) {
    isHeld = true;
    onChange(true);
    await action().catch(() => undefined);
    isHeld = false;
    onChange(false);
  }

  return (action: Action): void => {
    if (!isHeld) void hold(action);
  };
}

/** For buttons that start a request: one press, one run. */
export function useInFlightLock() {
  const [isInFlight, setIsInFlight] = useState(false);
  const [run] = useState(() => createInFlightLock(setIsInFlight));
  return { isInFlight, run };
}
