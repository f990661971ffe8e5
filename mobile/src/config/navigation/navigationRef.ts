import type { NavigationContainerRef } from '@react-navigation/native';
import { createRef } from 'react';

/** Navigation for code outside screens. Empty until the container has mounted: `navigationRef.current?.navigate(…)`. */
export const navigationRef = createRef<NavigationContainerRef<ReactNavigation.RootParamList>>();

export const goBack = () => navigationRef.current?.goBack();

/** Whether a route of the root stack was opened at this screen. Where it has moved on to since is not looked at. */
export function isScreenHasInStack(screenName: string): boolean {
  const routes = navigationRef.current?.getRootState()?.routes ?? [];
  return routes.some(({ params }) => !!params && 'screen' in params && params.screen === screenName);
}

/** The place to hook up a navigation debugger; none is in use. @public */
export const useNavigationDevTools = () => () => {};
