import type { ReactNode } from 'react';
import { CrashPage } from './CrashPage';
import { ErrorBoundary } from './ErrorBoundary';

type Props = {
  routeName: string;
  /** For a screen that covers the tabs: its own way out has gone with it. */
  onClose?: () => void;
  children: ReactNode;
};

/** Keeps a screen's crash to that screen. */
export function ScreenBoundary({ routeName, onClose, children }: Props) {
  return (
    <ErrorBoundary place={routeName} fallback={(retry) => <CrashPage onRetry={retry} onClose={onClose} />}>
      {children}
    </ErrorBoundary>
  );
}
