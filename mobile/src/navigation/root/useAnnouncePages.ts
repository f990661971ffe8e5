/**
 * Does nothing on phones, which move the focus to a new screen themselves. In browsers, `useAnnouncePages.web.ts` tells
 * users of screen readers which page is open.
 */
export const useAnnouncePages = (_isNavigationReady: boolean): void => undefined;
