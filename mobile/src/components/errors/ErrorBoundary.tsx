import { LogLevel, logger, quietly } from '@corvane/core';
import { splash } from '@corvane/platform';
import { Component, type ErrorInfo, type ReactNode } from 'react';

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
export class ErrorBoundary extends Component<Props, { hasFailed: boolean; attempt?: unknown }> {
  state = { hasFailed: false, attempt: this.props.attempt };

  static getDerivedStateFromError = () => ({ hasFailed: true });
  static getDerivedStateFromProps = ({ attempt }: Props, state: { attempt?: unknown }) =>
    attempt === state.attempt ? null : { hasFailed: false, attempt };

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    const { place } = this.props;
    void logger({ level: LogLevel.ERROR, eventName: 'render_failure', params: { error, place, componentStack } });
    // Whatever would have hidden the splash may be among the children that are gone.
    void quietly(() => splash.hide({ fade: true }));
  }

  render() {
    return this.state.hasFailed ? this.props.fallback(() => this.setState({ hasFailed: false })) : this.props.children;
  }
}
