import { useState } from 'react';

type Action = () => Promise<unknown>;

/** Ignores an action while another one runs. An action has to show its own errors. */
export function createInFlightLock(onChange: (isInFlight: boolean) => void) {
  // Not React state, because a second press may come before the next render.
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

/** For buttons that start a request: ignores further presses until it has ended. */
export function useInFlightLock() {
  const [isInFlight, setIsInFlight] = useState(false);
  const [run] = useState(() => createInFlightLock(setIsInFlight));
  return { isInFlight, run };
}
