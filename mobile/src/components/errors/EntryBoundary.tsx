import type { ReactNode } from 'react';
import { ErrorBoundary } from './ErrorBoundary';

const leaveOut = () => null;

/**
 * Wrap each entry of a list that comes from the back end in this. If an entry can't be rendered, only that one is
 * missing.
 */
export const EntryBoundary = ({ place, children }: { place: string; children: ReactNode }) => (
  <ErrorBoundary place={place} fallback={leaveOut}>
    {children}
  </ErrorBoundary>
);
