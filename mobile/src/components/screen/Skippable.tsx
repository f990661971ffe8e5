import type { ReactNode } from 'react';

/** In browsers, `Skippable.web.tsx` adds a button that skips the content. Phones have no such button. */
export const Skippable = ({ children }: { isOffered: boolean; children: ReactNode }) => children;
