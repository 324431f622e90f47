import { useEffect } from 'react';
import { toastFailure } from './toastFailure';

/**
 * Shows a toast when data that is on screen couldn't be refetched. Without data, the error is shown
 * in its place instead.
 */
export function useReloadFailure(error: unknown, isShown: boolean): void {
  useEffect(() => {
    if (error && isShown) toastFailure(error);
  }, [error, isShown]);
}
