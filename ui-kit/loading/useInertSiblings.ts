/**
 * Does nothing on phones. In browsers, `useInertSiblings.web.ts` makes the elements behind a loader or an error page
 * unreachable for keyboards and screen readers. Set the returned id on the loader or error page.
 */
export const useInertSiblings = (_isActive: boolean): string | undefined => undefined;
