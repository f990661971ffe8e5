import type { ReactNode } from 'react';

/** A phone has no Tab key, so there is nothing to skip. */
export const Skippable = ({ children }: { isOffered: boolean; children: ReactNode }) => children;
