import { useEffect, useEffectEvent } from 'react';
import { ApiFailure } from '@/core/http/ApiFailure';

/** Calls `onRefused` once what was asked for may not be seen: whoever comes back would be refused again. */
export function useRefusal(error: unknown, onRefused: () => void): void {
  const isRefused = error instanceof ApiFailure && error.status === 403;
  const tell = useEffectEvent(onRefused);
  useEffect(() => {
    if (isRefused) tell();
  }, [isRefused]);
}
