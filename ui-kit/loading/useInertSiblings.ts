/** Phones need nothing. */
export const useInertSiblings = (_isActive: boolean): string | undefined => undefined;
