import { Component, type ErrorInfo, type ReactNode } from 'react';
import { rollbar } from '@/core/telemetry/rollbar';
import { lifecycle } from '@/platform/lifecycle';
import { ErrorFallback } from './ErrorFallback';

type Props = { children: ReactNode };

/** Reports a failure to draw and shows a page that says so. */
export class ErrorHandler extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(failure: unknown, info: ErrorInfo): void {
    void lifecycle.hideBootSplash();
    rollbar.error(failure, {
      errorBoundary: true,
      errorSource: 'Raziziru Error Boundary',
      componentStack: info.componentStack,
    });
  }

  override render(): ReactNode {
    return this.state.hasFailed ? <ErrorFallback /> : this.props.children;
  }
}
