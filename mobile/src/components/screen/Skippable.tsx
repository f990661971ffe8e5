import type { ReactNode } from 'react';

/** Does nothing on phones. In browsers, `Skippable.web.tsx` adds a "skip to bottom" button for keyboard users. */
export const Skippable = ({ children }: { isOffered: boolean; children: ReactNode }) => children;
