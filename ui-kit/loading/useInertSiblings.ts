/**
 * Does nothing on phones. In browsers, `useInertSiblings.web.ts` makes the elements behind a loader unreachable for the
 * keyboard.
 */
export const useInertSiblings = (_isActive: boolean): string | undefined => undefined;
