/** Does nothing on phones. In browsers, `useInertBeneath.web.ts` keeps the keyboard out of covered elements. */
export const useInertBeneath = (_isActive: boolean): string | undefined => undefined;
