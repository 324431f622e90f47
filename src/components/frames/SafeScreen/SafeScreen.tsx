import { useQueryClient } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { ErrorBoundary } from '@/core/errors/ErrorBoundary';
import { ScreenFallback } from '../ScreenFallback/ScreenFallback';
import { ScreenLayout } from '../ScreenLayout/ScreenLayout';

type Props = {
  /** What the screen was opened for: it is drawn anew for something else. */
  subject?: unknown;
  children: ReactNode;
};

/** A screen that can't be drawn says so in its own place, and can be loaded again. */
export function SafeScreen({ subject, children }: Props) {
  const queryClient = useQueryClient();
  return (
    <ErrorBoundary
      source="Raziziru Screen"
      subject={subject}
      fallback={(retry) => (
        <ScreenLayout>
          <ScreenFallback
            onRetry={() => {
              // A cached answer may have caused the error and would cause it again.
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
