import type { ReactNode } from 'react';
import { ErrorBoundary } from './ErrorBoundary';

const leaveOut = () => null;

/** If a list entry can't be rendered, leaves out this entry and keeps the rest of the list. */
export const EntryBoundary = ({ place, children }: { place: string; children: ReactNode }) => (
  <ErrorBoundary place={place} fallback={leaveOut}>
    {children}
  </ErrorBoundary>
);
