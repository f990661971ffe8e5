/** A phone moves the focus between screens by itself. */
export const useFocusFollowsRoute = (_isNavigationReady: boolean): void => undefined;
