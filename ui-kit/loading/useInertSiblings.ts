/** Does nothing on phones. In browsers, `useInertSiblings.web.ts` keeps the keyboard out of covered elements. */
export const useInertSiblings = (_isActive: boolean): string | undefined => undefined;
