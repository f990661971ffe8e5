import type { ReactNode } from 'react';
import { CrashPage } from './CrashPage';
import { ErrorBoundary } from './ErrorBoundary';

type Props = {
  routeName: string;
  /** Set this for screens that cover the tabs, because their own close button is gone after a crash. */
  onClose?: () => void;
  children: ReactNode;
};

export function ScreenBoundary({ routeName, onClose, children }: Props) {
  return (
    <ErrorBoundary place={routeName} fallback={(retry) => <CrashPage onRetry={retry} onClose={onClose} />}>
      {children}
    </ErrorBoundary>
  );
}
