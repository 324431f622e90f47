import type { ReactNode } from 'react';
import { ErrorBoundary } from '@/core/errors/ErrorBoundary';
import { lifecycle } from '@/platform/lifecycle';
import { ErrorFallback } from './ErrorFallback';

/** The outermost error boundary. Screens and rows have their own. */
export const ErrorHandler = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary
    source="Raziziru Error Boundary"
    fallback={() => <ErrorFallback />}
    onFailure={() => void lifecycle.hideBootSplash()}
  >
    {children}
  </ErrorBoundary>
);
