import { ignoreErrors, LogLevel, logger } from '@corvane/core';
import { splash } from '@corvane/platform';
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { DevelopmentErrorPage } from './DevelopmentErrorPage';

type Props = {
  /** Names the children in the error report, for example "deal" or a route's name. */
  place: string;
  /** Renders what replaces the children after an error. `retry` mounts the children again. */
  fallback: (retry: () => void) => ReactNode;
  /** If this value changes after an error, the children are mounted again. */
  attempt?: unknown;
  children: ReactNode;
};

export class ErrorBoundary extends Component<Props, { hasFailed: boolean; error?: unknown; attempt?: unknown }> {
  state = { hasFailed: false, error: undefined, attempt: this.props.attempt };

  static getDerivedStateFromError = (error: unknown) => ({ hasFailed: true, error });
  static getDerivedStateFromProps = ({ attempt }: Props, state: { attempt?: unknown }) =>
    attempt === state.attempt ? null : { hasFailed: false, attempt };

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    const { place } = this.props;
    void logger({ level: LogLevel.ERROR, eventName: 'render_failure', params: { error, place, componentStack } });
    // Hide the splash screen here, because the component that normally hides it may have crashed.
    void ignoreErrors(() => splash.hide({ fade: true }));
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    if (process.env.NODE_ENV === 'development') return <DevelopmentErrorPage error={this.state.error} />;
    return this.props.fallback(() => this.setState({ hasFailed: false }));
  }
}
