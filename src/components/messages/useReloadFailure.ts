import { onlineManager } from '@tanstack/react-query';
import { useEffect } from 'react';
import { toastFailure } from './toastFailure';

/**
 * Shows a toast when data that is on screen couldn't be refetched. Without data, the error is shown
 * in its place instead. Without a connection nothing is shown: the offline cover says why, and the
 * data is refetched when the connection returns.
 */
export function useReloadFailure(error: unknown, isShown: boolean): void {
  useEffect(() => {
    if (error && isShown && onlineManager.isOnline()) toastFailure(error);
  }, [error, isShown]);
}
