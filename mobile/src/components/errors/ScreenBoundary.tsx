import type { ReactNode } from 'react';
import { CrashPage } from './CrashPage';
import { ErrorBoundary } from './ErrorBoundary';

type Props = {
  routeName: string;
  /**
   * Closes the screen. Set this for screens that cover the tabs, because their own close button is gone after a crash.
   */
  onClose?: () => void;
  children: ReactNode;
};

/** Shows an error page instead of a screen that has crashed. The rest of the app keeps working. */
export function ScreenBoundary({ routeName, onClose, children }: Props) {
  return (
    <ErrorBoundary place={routeName} fallback={(retry) => <CrashPage onRetry={retry} onClose={onClose} />}>
      {children}
    </ErrorBoundary>
  );
}
