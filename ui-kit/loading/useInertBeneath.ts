/** A phone has no Tab key that could get beneath a cover. */
export const useInertBeneath = (_isActive: boolean): string | undefined => undefined;
