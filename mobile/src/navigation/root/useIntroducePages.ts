/** A phone moves the focus between screens by itself. */
export const useIntroducePages = (_isNavigationReady: boolean): void => undefined;
