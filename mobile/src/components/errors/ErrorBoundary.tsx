import { ignoreErrors, LogLevel, logger } from '@corvane/core';
import { splash } from '@corvane/platform';
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { DevelopmentError } from './DevelopmentError';

type Props = {
  /** Tells the report where it happened: a route's name. */
  place: string;
  /** `retry` mounts the children anew. */
  fallback: (retry: () => void) => ReactNode;
  /** A new value also mounts them anew. */
  attempt?: unknown;
  children: ReactNode;
};

/** Reports what its children throw while they render or run an effect, and shows the fallback in their place. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean; error?: unknown; attempt?: unknown }> {
  state = { hasFailed: false, error: undefined, attempt: this.props.attempt };

  static getDerivedStateFromError = (error: unknown) => ({ hasFailed: true, error });
  static getDerivedStateFromProps = ({ attempt }: Props, state: { attempt?: unknown }) =>
    attempt === state.attempt ? null : { hasFailed: false, attempt };

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    const { place } = this.props;
    void logger({ level: LogLevel.ERROR, eventName: 'render_failure', params: { error, place, componentStack } });
    // Whatever would have hidden the splash may be among the children that are gone.
    void ignoreErrors(() => splash.hide({ fade: true }));
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    if (process.env.NODE_ENV === 'development') return <DevelopmentError error={this.state.error} />;
    return this.props.fallback(() => this.setState({ hasFailed: false }));
  }
}
