import { onlineManager } from '@tanstack/react-query';
import { useEffect } from 'react';
import { toastFailure } from './toastFailure';

/**
 * Shows a toast when data that is on screen couldn't be refetched. Without a connection nothing is
 * shown: the offline cover says why, and the data is refetched when the connection returns.
 */
export function toastReloadFailure(error: unknown): void {
  if (onlineManager.isOnline()) toastFailure(error);
}

/** Does the same for the error of a query. Without data, it is shown in its place instead. */
export function useReloadFailure(error: unknown, isShown: boolean): void {
  useEffect(() => {
    if (error && isShown) toastReloadFailure(error);
  }, [error, isShown]);
}
