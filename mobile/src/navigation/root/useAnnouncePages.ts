/** A phone moves the focus between screens by itself. */
export const useAnnouncePages = (_isNavigationReady: boolean): void => undefined;
