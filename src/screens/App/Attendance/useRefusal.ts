import { useEffect, useEffectEvent } from 'react';
import { ApiFailure } from '@/core/http/ApiFailure';

/**
 * Calls `onRefused` when the service refuses access (403). The screen can then return to a period
 * that is permitted, instead of being refused again at each visit.
 */
export function useRefusal(error: unknown, onRefused: () => void): void {
  const isRefused = error instanceof ApiFailure && error.status === 403;
  const tell = useEffectEvent(onRefused);
  useEffect(() => {
    if (isRefused) tell();
  }, [isRefused]);
}
