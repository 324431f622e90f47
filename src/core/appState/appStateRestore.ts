import { useEffect, useEffectEvent } from 'react';
import { jLogger } from '@/core/logging/jLogger';
import { appState } from '@/platform/appState';
import type { AppStateStatus } from '@/platform/appState/contract';

export const isStateActive = (status: AppStateStatus): boolean => status === 'active';

/**
 * Calls `onRestored` when the client returns to the foreground and `onLeft` when it leaves the
 * foreground. Always calls the functions of the latest render.
 */
export function useAppRestoredFromBackground(
  onRestored: () => void,
  onLeft?: () => void,
  { enableLogging = false } = {},
): void {
  const handleChange = useEffectEvent((previous: AppStateStatus, status: AppStateStatus) => {
    if (enableLogging) jLogger.info(`App state changed from ${previous} to ${status}`);
    if (isStateActive(status) === isStateActive(previous)) return;
    if (isStateActive(status)) onRestored();
    else onLeft?.();
  });

  useEffect(() => {
    let previous: AppStateStatus = 'active';
    return appState.subscribe((status) => {
      handleChange(previous, status);
      previous = status;
    });
  }, []);
}
