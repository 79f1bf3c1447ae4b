import { type ErrorInfo, PureComponent, type ReactNode } from 'react';
import { createLogger } from './logger';

/** Who looks after the part of the screen, and what else helps them to find the fault. */
export interface ErrorContext {
  team?: string;
  'qv-costcenter'?: number | string;
  scope?: string;
  [attribute: string]: unknown;
}

interface ErrorBoundaryProps {
  children?: ReactNode;
  fallback?: ReactNode;
  errorContext?: ErrorContext;
  onError?: (error: Error, componentStack: string) => void;
  /** What the part is drawn from: one that has failed gets another try when this changes. */
  retryOn?: unknown;
}
interface ErrorBoundaryState {
  hasFailed: boolean;
  failure?: { error: Error; componentStack: string };
  triedWith?: unknown;
}

const defaultContext: ErrorContext = { 'qv-costcenter': 1023313308, scope: 'meinqvapp', team: 'brant' };

function logFailure(
  { error, componentStack }: NonNullable<ErrorBoundaryState['failure']>,
  errorContext = defaultContext,
) {
  const { team, 'qv-costcenter': costCenter, scope, ...further } = errorContext;
  // A script can throw anything, also what is no error.
  const { name, message } = error instanceof Error ? error : new Error(String(error));
  createLogger(team, costCenter?.toString()).error(message, 'errorBoundary', {
    attributes: { name, componentStack, errorScope: scope, ...further },
  });
}

/** Keeps a part of a screen that fails while it is drawn from taking the rest with it. */
export class ErrorBoundary extends PureComponent<ErrorBoundaryProps, ErrorBoundaryState> {
  state: ErrorBoundaryState = { hasFailed: false, triedWith: this.props.retryOn };

  static getDerivedStateFromError(): ErrorBoundaryState {
    return { hasFailed: true };
  }

  static getDerivedStateFromProps({ retryOn }: ErrorBoundaryProps, { triedWith }: ErrorBoundaryState) {
    return Object.is(retryOn, triedWith) ? null : { hasFailed: false, failure: undefined, triedWith: retryOn };
  }

  componentDidCatch(error: Error, info: ErrorInfo) {
    const componentStack = info.componentStack ?? '';
    try {
      this.props.onError?.(error, componentStack);
    } catch {
      // Whoever is told of the failure must not cause another.
    }
    this.setState({ failure: { error, componentStack } });
  }

  componentDidUpdate() {
    if (this.state.failure) logFailure(this.state.failure, this.props.errorContext);
  }

  render() {
    return this.state.hasFailed ? (this.props.fallback ?? null) : this.props.children;
  }
}
