import type { ReactNode } from 'react';
import { ErrorBoundary } from './ErrorBoundary';

const leaveOut = () => null;

/** For an entry of a list, whose record comes from the back end: if it cannot be drawn, only this entry is missing. */
export const EntryBoundary = ({ place, children }: { place: string; children: ReactNode }) => (
  <ErrorBoundary place={place} fallback={leaveOut}>
    {children}
  </ErrorBoundary>
);
