/** Does nothing, because phones have no `inert` attribute. */
export const useInertSiblings = (_isActive: boolean): string | undefined => undefined;
