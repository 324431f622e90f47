import { Component, type ErrorInfo, type ReactNode } from 'react';
import { rollbar } from '../telemetry/rollbar';

type Props = {
  /** Names the boundary in reports. */
  source: string;
  /** Stands in for what could not be drawn. */
  fallback: (retry: () => void) => ReactNode;
  /** What is drawn: with another one the boundary tries again. */
  subject?: unknown;
  onFailure?: () => void;
  children: ReactNode;
};

type State = { hasFailed: boolean; subject: unknown };

/** Reports a failure to draw, which ends here. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { hasFailed: false, subject: this.props.subject };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  static getDerivedStateFromProps = ({ subject }: Props, state: State) =>
    subject === state.subject ? null : { hasFailed: false, subject };

  override componentDidCatch(failure: unknown, info: ErrorInfo): void {
    this.props.onFailure?.();
    rollbar.error(failure, {
      errorBoundary: true,
      errorSource: this.props.source,
      componentStack: info.componentStack,
    });
  }

  override render(): ReactNode {
    const { fallback, children } = this.props;
    return this.state.hasFailed ? fallback(() => this.setState({ hasFailed: false })) : children;
  }
}
