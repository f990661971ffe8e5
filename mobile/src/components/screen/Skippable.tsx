import type { ReactNode } from 'react';

/**
 * Content that keyboard users can skip in browsers, with a button from `Skippable.web.tsx`. Phones have no such button.
 */
export const Skippable = ({ children }: { isOffered: boolean; children: ReactNode }) => children;
