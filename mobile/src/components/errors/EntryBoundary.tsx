import type { ReactNode } from 'react';
import { ErrorBoundary } from './ErrorBoundary';

const leaveOut = () => null;

/**
 * Wrap each entry of a list from the back end in an `EntryBoundary`. If an entry can't be rendered, only this entry is
 * missing.
 */
export const EntryBoundary = ({ place, children }: { place: string; children: ReactNode }) => (
  <ErrorBoundary place={place} fallback={leaveOut}>
    {children}
  </ErrorBoundary>
);
