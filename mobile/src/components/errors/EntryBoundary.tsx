import type { ReactNode } from 'react';
import { ErrorBoundary } from './ErrorBoundary';

const leaveOut = () => null;

/** Leaves out a list entry that can't be rendered, so that the rest of the list is still shown. */
export const EntryBoundary = ({ place, children }: { place: string; children: ReactNode }) => (
  <ErrorBoundary place={place} fallback={leaveOut}>
    {children}
  </ErrorBoundary>
);
