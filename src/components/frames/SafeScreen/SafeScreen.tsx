import { useQueryClient } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { ErrorBoundary } from '@/core/errors/ErrorBoundary';
import { ScreenFallback } from '../ScreenFallback/ScreenFallback';
import { ScreenLayout } from '../ScreenLayout/ScreenLayout';

/** A screen that can't be drawn says so in its own place, and can be loaded again. */
export function SafeScreen({ children }: { children: ReactNode }) {
  const queryClient = useQueryClient();
  return (
    <ErrorBoundary
      source="Raziziru Screen"
      fallback={(retry) => (
        <ScreenLayout>
          <ScreenFallback
            onRetry={() => {
              // The answer that it fell over would only make it fall again.
              queryClient.removeQueries({ type: 'inactive' });
              retry();
            }}
          />
        </ScreenLayout>
      )}
    >
      {children}
    </ErrorBoundary>
  );
}
