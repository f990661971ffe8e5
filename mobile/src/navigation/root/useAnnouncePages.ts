/** Does nothing on phones, which move the focus to a new screen themselves. Browsers use `useAnnouncePages.web.ts`. */
export const useAnnouncePages = (_isNavigationReady: boolean): void => undefined;
