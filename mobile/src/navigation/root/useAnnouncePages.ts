/** Phones move the focus to a new screen themselves. For browsers, see `useAnnouncePages.web.ts`. */
export const useAnnouncePages = (_isNavigationReady: boolean): void => undefined;
