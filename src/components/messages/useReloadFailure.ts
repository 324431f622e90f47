import { useEffect } from 'react';
import { toastFailure } from './toastFailure';

/** Says that what stands on screen could not be refetched. With nothing there, its place says it. */
export function useReloadFailure(error: unknown, isShown: boolean): void {
  useEffect(() => {
    if (error && isShown) toastFailure(error);
  }, [error, isShown]);
}
