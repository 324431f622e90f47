import { useQueryClient } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { ErrorBoundary } from '@/core/errors/ErrorBoundary';
import { ScreenFallback } from '../ScreenFallback/ScreenFallback';
import { ScreenLayout } from '../ScreenLayout/ScreenLayout';

type Props = {
  /** The route's parameters. When they change after an error, the screen is rendered again. */
  subject?: unknown;
  children: ReactNode;
};

/** Shows a message and a retry button in place of a screen that throws while rendering. */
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
              // A cached response may have caused the error and would cause it again.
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
