import { Component, type ErrorInfo, type ReactNode } from 'react';
import { rollbar } from '../telemetry/rollbar';

type Props = {
  /** Name of this boundary in error reports. */
  source: string;
  /** Rendered instead of the children after an error. */
  fallback: (retry: () => void) => ReactNode;
  /** The data that the children render. When it changes after an error, they are rendered again. */
  subject?: unknown;
  onFailure?: () => void;
  children: ReactNode;
};

type State = { hasFailed: boolean; subject: unknown };

/** Catches and reports errors that its children throw while rendering. */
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
